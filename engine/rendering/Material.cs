using System.Collections.Concurrent;

namespace Wick;

/// <summary>
/// What may change about a surface while playing: a name, a tint, an outline, and whether it is glass.
/// Colour and structure themselves are in the mesh.
/// </summary>
public sealed class Material(string name)
{
    static readonly ConcurrentDictionary<string, Material> loaded = new();

    public static readonly Material Plain = new("Plain");

    public string Name { get; } = name;

    /// <summary>Multiplies the colours of the mesh.</summary>
    public Color Tint { get; init; } = Color.White;

    /// <summary>Width of the line round the thing; 0 is none.</summary>
    public float Outline { get; init; }

    public Color OutlineColor { get; init; } = Color.White;

    /// <summary>One sees through it.</summary>
    public bool Glass { get; init; }

    /// <summary>Makes a material known under its load path.</summary>
    public static void Add(string path, Material material) => loaded[path] = material;

    /// <summary>Null, named once in the log, when there is none.</summary>
    public static Material? Load(string path)
    {
        if (loaded.TryGetValue(path, out var material)) return material;
        Log.Once($"no material {path}");
        return null;
    }

    /// <summary>Another look under the same name: whoever asks for the variants of this name still finds them.</summary>
    internal Material With(Color? tint = null, float? outline = null, Color? outlineColor = null) => new(Name)
    {
        Tint = tint ?? Tint,
        Outline = outline ?? Outline,
        OutlineColor = outlineColor ?? OutlineColor,
        Glass = Glass,
    };
}
