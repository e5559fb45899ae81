using System.Collections.Concurrent;

namespace Tallowmark.Content;

/// <summary>Meshes by number, each made once and shared by everybody who shows it. Any thread may ask; null means that there is none.</summary>
sealed class MeshStore(Func<int, Mesh?> make)
{
    readonly ConcurrentDictionary<int, Lazy<Mesh?>> made = new();

    public Mesh? this[int number] => made.GetOrAdd(number, n => new(() => make(n))).Value;

    public static MeshStore Drawn(Func<int, Action<MeshKit>?> drawing) => new(n => drawing(n) is { } draw ? Mesh.Make(draw, n) : null);
}
