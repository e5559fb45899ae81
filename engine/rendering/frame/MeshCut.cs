using Raylib_cs;

namespace Wick;

/// <summary>
/// A mesh as the card draws it. The camera never turns, so a large one is prepared for the way it stands: faces that look
/// away are dropped, the rest is cut into squares of the view, front to back, and only squares that touch a tile are drawn.
/// What casts shadows is cut a second time, by squares of the ground, as points alone.
/// </summary>
public sealed unsafe class MeshCut
{
    const int MostVertices = 32000;
    const float ViewSquare = 4, GroundSquare = 6;

    /// <summary>A run of triangles in one buffer, and the box round them as the object stands, counted from its place.</summary>
    public readonly record struct Part(int Chunk, int First, int Count, Vector3 Middle, Vector3 Half, Area View, bool Unseen);

    sealed class Chunk
    {
        public Vertex[]? Vertices;
        public Vector3[]? Points;
        public ushort[] Indices = [];
        public uint Array, VertexBuffer, IndexBuffer;
    }

    readonly List<Chunk> chunks = [];
    readonly List<Part> seen = [], casting = [];

    public ReadOnlySpan<Part> Seen => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(seen);
    public ReadOnlySpan<Part> Casting => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(casting);

    /// <summary>How many chunks are on the card; the others follow when they are needed, or one in each frame.</summary>
    public int Uploaded { get; private set; }

    public bool Complete => Uploaded == chunks.Count;

    /// <param name="standing">How the object stands: its rotation and scale. Null where it doesn't matter or changes all the time.</param>
    public MeshCut(Mesh mesh, Matrix4x4? standing)
    {
        if (standing is not { } turn) Whole(mesh);
        else
        {
            CutForView(mesh, turn);
            CutForShadows(mesh, turn);
        }
    }

    void Whole(Mesh mesh)
    {
        if (mesh.Indices.Length == 0) return;
        chunks.Add(new Chunk { Vertices = mesh.Vertices, Indices = Array.ConvertAll(mesh.Indices, i => (ushort)i) });
        var middle = (mesh.Min + mesh.Max) / 2;
        var half = (mesh.Max - mesh.Min) / 2;
        Add(seen, 0, mesh.SeenTo, false);
        Add(casting, mesh.CastFrom, mesh.SeenTo, false);
        Add(casting, mesh.SeenTo, mesh.Indices.Length, true);

        void Add(List<Part> parts, int from, int to, bool unseen)
        {
            if (to > from) parts.Add(new(0, from, to - from, middle, half, Area.None, unseen));
        }
    }

    void CutForView(Mesh mesh, Matrix4x4 turn)
    {
        int count = mesh.SeenTo / 3, kept = 0;
        var keys = Spare<ulong>.Arrays.Rent(count);
        var triangles = Spare<int>.Arrays.Rent(count);
        for (int i = 0; i < count; i++)
        {
            var (a, b, c) = Corners(mesh, i, turn);
            // the normal of a triangle as it is stored looks into the thing
            if (Vector3.Dot(Vector3.Cross(b - a, c - a), Camera.Eye) >= 0) continue;
            var p = (a + b + c) / 3;
            uint x = (uint)(Vector3.Dot(p, Camera.ViewRight) / ViewSquare + 4096), y = (uint)(Vector3.Dot(p, Camera.ViewUp) / ViewSquare + 4096);
            uint depth = (uint)Math.Clamp((Vector3.Dot(p, Camera.ViewForward) + 1000) * 100, 0, 0x3ffff);
            triangles[kept] = i;
            keys[kept++] = (ulong)x << 44 | (ulong)y << 20 | depth;
        }
        Array.Sort(keys, triangles, 0, kept);
        Join(mesh, turn, keys, triangles, kept, 20, seen, false, false);
    }

    void CutForShadows(Mesh mesh, Matrix4x4 turn)
    {
        foreach (bool unseen in new[] { false, true })
        {
            int first = (unseen ? mesh.SeenTo : mesh.CastFrom) / 3, count = (unseen ? mesh.Indices.Length : mesh.SeenTo) / 3 - first;
            if (count <= 0) continue;
            var keys = Spare<ulong>.Arrays.Rent(count);
            var triangles = Spare<int>.Arrays.Rent(count);
            for (int i = 0; i < count; i++)
            {
                var (a, b, c) = Corners(mesh, first + i, turn);
                var p = (a + b + c) / 3;
                triangles[i] = first + i;
                keys[i] = (ulong)(uint)(p.X / GroundSquare + 4096) << 20 | (uint)(p.Z / GroundSquare + 4096);
            }
            Array.Sort(keys, triangles, 0, count);
            Join(mesh, turn, keys, triangles, count, 0, casting, unseen, true);
        }
    }

    static (Vector3, Vector3, Vector3) Corners(Mesh mesh, int triangle, in Matrix4x4 turn)
    {
        int i = triangle * 3;
        return (
            Vector3.TransformNormal(mesh.Vertices[mesh.Indices[i]].Position, turn),
            Vector3.TransformNormal(mesh.Vertices[mesh.Indices[i + 1]].Position, turn),
            Vector3.TransformNormal(mesh.Vertices[mesh.Indices[i + 2]].Position, turn));
    }

    // Writes sorted triangles into chunks of 16-bit indices, one part for each run of the same square, and returns the rented arrays.
    void Join(Mesh mesh, Matrix4x4 turn, ulong[] keys, int[] triangles, int count, int square, List<Part> parts, bool unseen, bool pointsOnly)
    {
        var known = Spare<int>.Arrays.Rent(mesh.Vertices.Length);
        Array.Clear(known);
        var vertices = new List<int>(Math.Min(count * 3, MostVertices));
        var indices = new List<ushort>(Math.Min(count, MostVertices) * 3);
        for (int i = 0; i < count;)
        {
            if (vertices.Count > MostVertices - 300) Flush();
            ulong key = keys[i] >> square;
            int first = indices.Count;
            Vector3 min = new(float.MaxValue), max = new(float.MinValue);
            var view = Area.None;
            for (; i < count && keys[i] >> square == key && vertices.Count < MostVertices; i++)
                for (int j = 0; j < 3; j++)
                {
                    int v = mesh.Indices[triangles[i] * 3 + j];
                    if (known[v] == 0)
                    {
                        vertices.Add(v);
                        known[v] = vertices.Count;
                    }
                    indices.Add((ushort)(known[v] - 1));
                    var p = Vector3.TransformNormal(mesh.Vertices[v].Position, turn);
                    min = Vector3.Min(min, p);
                    max = Vector3.Max(max, p);
                    view = view.With(Vector3.Dot(p, Camera.ViewRight), Vector3.Dot(p, Camera.ViewUp));
                }
            parts.Add(new(chunks.Count, first, indices.Count - first, (min + max) / 2, (max - min) / 2, view, unseen));
        }
        Flush();
        Spare<int>.Arrays.Return(known);
        Spare<int>.Arrays.Return(triangles);
        Spare<ulong>.Arrays.Return(keys);

        void Flush()
        {
            if (indices.Count == 0) return;
            var chunk = new Chunk { Indices = [.. indices] };
            if (pointsOnly) chunk.Points = [.. vertices.Select(v => mesh.Vertices[v].Position)];
            else chunk.Vertices = [.. vertices.Select(v => mesh.Vertices[v])];
            chunks.Add(chunk);
            foreach (int v in vertices) known[v] = 0;
            vertices.Clear();
            indices.Clear();
        }
    }

    /// <summary>Gives the next chunk to the card and lets go of the arrays.</summary>
    public void UploadNext()
    {
        var chunk = chunks[Uploaded++];
        chunk.Array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(chunk.Array);
        fixed (Vertex* vertices = chunk.Vertices)
        fixed (Vector3* points = chunk.Points)
            chunk.VertexBuffer = chunk.Vertices != null
                ? Rlgl.LoadVertexBuffer(vertices, chunk.Vertices.Length * Vertex.Size, false)
                : Rlgl.LoadVertexBuffer(points, chunk.Points!.Length * 12, false);
        fixed (ushort* indices = chunk.Indices) chunk.IndexBuffer = Rlgl.LoadVertexBufferElement(indices, chunk.Indices.Length * 2, false);
        Gl.Layout(chunk.Vertices != null);
        (chunk.Vertices, chunk.Points, chunk.Indices) = (null, null, []);
    }

    public void Draw(in Part part)
    {
        while (Uploaded <= part.Chunk) UploadNext();
        Rlgl.EnableVertexArray(chunks[part.Chunk].Array);
        Rlgl.DrawVertexArrayElements(part.First, part.Count, null);
    }

    public void Free()
    {
        for (int i = 0; i < Uploaded; i++)
        {
            Rlgl.UnloadVertexArray(chunks[i].Array);
            Rlgl.UnloadVertexBuffer(chunks[i].VertexBuffer);
            Rlgl.UnloadVertexBuffer(chunks[i].IndexBuffer);
        }
        chunks.Clear();
    }
}
