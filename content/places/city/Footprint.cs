using System.Collections.Concurrent;
using System.Reflection;

namespace Tallowmark.Content;

/// <summary>
/// What of a thing is in somebody's way, found from its triangles: nothing below the knee, nothing over the head, no leaves,
/// and no chair that one pushes aside. Where it looks open one gets through.
/// </summary>
sealed class Footprint
{
    const float Flat = .2f, Knee = .85f, Head = 2.8f, Square = .2f;

    /// <summary>Nobody fits through a gap of this size.</summary>
    const float Narrow = 1.1f;

    /// <summary>A solid box in the thing's own frame.</summary>
    public readonly record struct Part(Vector2 Min, Vector2 Max, float Height)
    {
        public Vector2 Middle => (Min + Max) / 2;

        public Vector2 Size => Vector2.Max(Max - Min, new(.2f));
    }

    static readonly ConcurrentDictionary<MethodInfo, Footprint> known = [];

    public readonly Part[] Parts;

    /// <summary>All ground that it covers, and the smallest box round what is solid of it.</summary>
    public readonly Part Whole, Solid;

    /// <summary>The same for every copy: for things whose size is no matter of luck or of what they were given.</summary>
    public static Footprint Of(Action<MeshKit> shape) => known.GetOrAdd(shape.Method, _ => new(Mesh.Make(shape)));

    Footprint(Mesh mesh)
    {
        List<Part> parts = [];
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        for (int i = 0; i < mesh.Indices.Length; i += 3)
        {
            var (a, b, c) = (mesh.Vertices[mesh.Indices[i]], mesh.Vertices[mesh.Indices[i + 1]], mesh.Vertices[mesh.Indices[i + 2]]);
            if (a.Color >> 24 == (uint)Surface.Leaf) continue;
            foreach (var corner in new[] { a.Position, b.Position, c.Position })
                if (corner.Y is > Flat and < Head) (min, max) = (Vector2.Min(min, OnGround(corner)), Vector2.Max(max, OnGround(corner)));
            if (Within(a.Position, b.Position, c.Position) is { } part) parts.Add(part);
        }
        if (min.X < max.X) Whole = new(min, max, 0);
        Join(parts, .01f);
        parts.RemoveAll(part => part.Height < 2.2f && MathF.Max(part.Size.X, part.Size.Y) < .95f);
        Join(parts, Narrow);
        Parts = [.. parts];
        if (Parts.Length > 0) Solid = Parts.Aggregate(Both);
    }

    static Vector2 OnGround(Vector3 at) => new(at.X, at.Z);

    /// <summary>As much of a triangle as stands between knee and head.</summary>
    static Part? Within(Vector3 a, Vector3 b, Vector3 c)
    {
        if (MathF.Max(a.Y, MathF.Max(b.Y, c.Y)) < Knee || MathF.Min(a.Y, MathF.Min(b.Y, c.Y)) > Head) return null;
        Part? part = null;
        int steps = 1 + (int)(MathF.Max(Vector3.Distance(a, b), MathF.Max(Vector3.Distance(b, c), Vector3.Distance(a, c))) / Square);
        for (int i = 0; i <= steps; i++)
            for (int j = 0; j <= steps - i; j++)
            {
                var at = a + (b - a) * i / steps + (c - a) * j / steps;
                if (at.Y is < Knee or > Head) continue;
                Part point = new(OnGround(at), OnGround(at), at.Y);
                part = part is { } before ? Both(before, point) : point;
            }
        return part;
    }

    static Part Both(Part a, Part b) => new(Vector2.Min(a.Min, b.Min), Vector2.Max(a.Max, b.Max), MathF.Max(a.Height, b.Height));

    /// <summary>Makes one box of those that are closer to each other than a gap.</summary>
    static void Join(List<Part> parts, float gap)
    {
        for (int i = 0; i < parts.Count; i++)
            for (int j = parts.Count - 1; j > i; j--)
            {
                var apart = Vector2.Max(parts[i].Min - parts[j].Max, parts[j].Min - parts[i].Max);
                if (MathF.Max(apart.X, apart.Y) >= gap) continue;
                parts[i] = Both(parts[i], parts[j]);
                parts.RemoveAt(j);
                // it may reach others now
                j = parts.Count;
            }
    }
}
