namespace Wick;

/// <summary>
/// Triangles in plain arrays. Any thread may make one; the card gets it when it is first drawn and
/// gives the memory back when nobody has shown it for a while. Copies of a template share theirs.
/// </summary>
public sealed class Mesh
{
    public readonly Vertex[] Vertices;

    /// <summary>Three for each triangle. First those that cast no shadow, then the ordinary ones, last those that do nothing else.</summary>
    public readonly int[] Indices;

    /// <summary>Indices from here on cast a shadow.</summary>
    public readonly int CastFrom;

    /// <summary>Indices before this one are seen.</summary>
    public readonly int SeenTo;

    /// <summary>The box round all vertices.</summary>
    public readonly Vector3 Min, Max;

    readonly Action<MeshKit>? shape;
    readonly int seed;

    public static readonly Mesh Empty = new([], [], 0, 0);

    public Mesh(Vertex[] vertices, int[] indices, int castFrom, int seenTo)
    {
        Vertices = vertices;
        Indices = indices;
        CastFrom = castFrom;
        SeenTo = seenTo;
        if (vertices.Length == 0) return;

        Min = Max = vertices[0].Position;
        foreach (ref readonly var v in vertices.AsSpan())
        {
            Min = Vector3.Min(Min, v.Position);
            Max = Vector3.Max(Max, v.Position);
        }
    }

    internal Mesh(Faces faces) : this(faces.Vertices.ToArray(), faces.Indices.ToArray(), faces.CastFrom, faces.SeenTo) { }

    Mesh(Vector3 min, Vector3 max, Action<MeshKit> shape, int seed) : this([], [], 0, 0) => (Min, Max, this.shape, this.seed) = (min, max, shape, seed);

    /// <summary>Makes a mesh in one go: <c>Mesh.Make(kit => kit.Ink(0x8C6A48).Box(0, 0, 0, 1, 1, 1))</c>.</summary>
    /// <param name="seed">The same seed gives the same mesh, also where the kit draws by chance.</param>
    public static Mesh Make(Action<MeshKit> shape, int seed = 1) => Draw(shape, seed).ToMesh();

    /// <summary>
    /// Scenery that takes no memory while nobody is near: it is made on a thread of its own whenever the card needs it, and
    /// only the card keeps it. The same shape and seed must always give the same mesh.
    /// </summary>
    /// <param name="min">The box round everything that it may contain.</param>
    /// <param name="max">Its other corner.</param>
    public static Mesh Later(Vector3 min, Vector3 max, Action<MeshKit> shape, int seed = 1) => new(min, max, shape, seed);

    static MeshKit Draw(Action<MeshKit> shape, int seed)
    {
        MeshKit kit = new(seed);
        shape(kit);
        return kit;
    }

    internal bool IsLater => shape != null;

    internal bool IsEmpty => Indices.Length == 0 && shape == null;

    /// <summary>With its triangles, made now if need be.</summary>
    public Mesh Whole => shape == null ? this : Make(shape, seed);

    /// <summary>Shows its triangles for a moment; those that are made now are gone afterwards.</summary>
    internal void Read(Action<Faces> reader)
    {
        if (shape == null)
        {
            reader(new(Vertices, Indices, CastFrom, SeenTo));
            return;
        }
        using var corners = Draw(shape, seed).Corners;
        reader(corners.Finish());
    }

    public int Triangles => Indices.Length / 3;

    /// <summary>They differ in colours at most.</summary>
    internal bool HasShapeOf(Mesh other) =>
        this == other || Vertices.Length > 0 && Vertices.Select(v => v.Position).SequenceEqual(other.Vertices.Select(v => v.Position));

    /// <summary>What it looks like from afar.</summary>
    public Color Tone
    {
        get
        {
            Vector3 sum = default;
            foreach (ref readonly var vertex in Vertices.AsSpan()) sum += new Vector3(vertex.Color & 255, vertex.Color >> 8 & 255, vertex.Color >> 16 & 255);
            sum /= Math.Max(1, Vertices.Length) * 255;
            return new(sum.X, sum.Y, sum.Z);
        }
    }
}

/// <summary>The triangles of a <see cref="Mesh"/>, wherever they are kept.</summary>
readonly ref struct Faces(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<int> indices, int castFrom, int seenTo)
{
    public readonly ReadOnlySpan<Vertex> Vertices = vertices;
    public readonly ReadOnlySpan<int> Indices = indices;
    public readonly int CastFrom = castFrom, SeenTo = seenTo;
}
