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

    /// <summary>What one call can draw, with whole vertices or with points alone. It keeps them until the card has them.</summary>
    sealed class Chunk(bool points)
    {
        public readonly NativeList<Vertex> Vertices = new();
        public readonly NativeList<Vector3> Points = new();
        public readonly NativeList<ushort> Indices = new();
        uint array, vertexBuffer, indexBuffer;

        public int Count => points ? Points.Count : Vertices.Count;

        public void Add(in Vertex vertex)
        {
            if (points) Points.Add(vertex.Position);
            else Vertices.Add(vertex);
        }

        public void Upload()
        {
            array = Rlgl.LoadVertexArray();
            Rlgl.EnableVertexArray(array);
            vertexBuffer = points ? Rlgl.LoadVertexBuffer(Points.Items, Count * 12, false) : Rlgl.LoadVertexBuffer(Vertices.Items, Count * Vertex.Size, false);
            indexBuffer = Rlgl.LoadVertexBufferElement(Indices.Items, Indices.Count * 2, false);
            Gl.Layout(!points);
            LetGo();
        }

        void LetGo()
        {
            Vertices.Dispose();
            Points.Dispose();
            Indices.Dispose();
        }

        public void Draw(int first, int count)
        {
            Rlgl.EnableVertexArray(array);
            Rlgl.DrawVertexArrayElements(first, count, null);
        }

        public void Free()
        {
            LetGo();
            if (array == 0) return;
            Rlgl.UnloadVertexArray(array);
            Rlgl.UnloadVertexBuffer(vertexBuffer);
            Rlgl.UnloadVertexBuffer(indexBuffer);
        }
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
        else mesh.Read(faces =>
        {
            CutForView(faces, turn);
            CutForShadows(faces, turn);
        });
    }

    void Whole(Mesh mesh)
    {
        if (mesh.Indices.Length == 0) return;
        Chunk chunk = new(points: false);
        chunk.Vertices.Add(mesh.Vertices);
        foreach (int i in mesh.Indices) chunk.Indices.Add((ushort)i);
        chunks.Add(chunk);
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

    void CutForView(Faces mesh, Matrix4x4 turn)
    {
        using NativeList<ulong> keys = new();
        using NativeList<int> triangles = new();
        for (int i = 0; i < mesh.SeenTo; i += 3)
        {
            var (a, b, c) = CornersOf(mesh, i, turn);
            // the normal of a triangle as it is stored looks into the thing
            if (Vector3.Dot(Vector3.Cross(b - a, c - a), Camera.Eye) >= 0) continue;
            var p = (a + b + c) / 3;
            uint x = (uint)(Vector3.Dot(p, Camera.ViewRight) / ViewSquare + 4096), y = (uint)(Vector3.Dot(p, Camera.ViewUp) / ViewSquare + 4096);
            uint depth = (uint)Math.Clamp((Vector3.Dot(p, Camera.ViewForward) + 1000) * 100, 0, 0x3ffff);
            triangles.Add(i);
            keys.Add((ulong)x << 44 | (ulong)y << 20 | depth);
        }
        Join(mesh, turn, keys.Span, triangles.Span, 20, seen, unseen: false, points: false);
    }

    void CutForShadows(Faces mesh, Matrix4x4 turn)
    {
        // Without colours and normals most corners are the same.
        using Corners corners = new();
        for (int i = mesh.CastFrom; i < mesh.Indices.Length; i++)
            corners.Add(new(mesh.Vertices[mesh.Indices[i]].Position, 0, 0), castsShadow: true, seen: i < mesh.SeenTo);
        mesh = corners.Finish();
        foreach (bool unseen in (ReadOnlySpan<bool>)[false, true])
        {
            using NativeList<ulong> keys = new();
            using NativeList<int> triangles = new();
            for (int i = unseen ? mesh.SeenTo : mesh.CastFrom; i < (unseen ? mesh.Indices.Length : mesh.SeenTo); i += 3)
            {
                var (a, b, c) = CornersOf(mesh, i, turn);
                var p = (a + b + c) / 3;
                triangles.Add(i);
                keys.Add((ulong)(uint)(p.X / GroundSquare + 4096) << 20 | (uint)(p.Z / GroundSquare + 4096));
            }
            Join(mesh, turn, keys.Span, triangles.Span, 0, casting, unseen, points: true);
        }
    }

    static (Vector3, Vector3, Vector3) CornersOf(Faces mesh, int i, in Matrix4x4 turn) => (
        Vector3.TransformNormal(mesh.Vertices[mesh.Indices[i]].Position, turn),
        Vector3.TransformNormal(mesh.Vertices[mesh.Indices[i + 1]].Position, turn),
        Vector3.TransformNormal(mesh.Vertices[mesh.Indices[i + 2]].Position, turn));

    // Sorts triangles and writes them into chunks of 16-bit indices, one part for each run of the same square.
    void Join(Faces mesh, Matrix4x4 turn, Span<ulong> keys, Span<int> triangles, int square, List<Part> parts, bool unseen, bool points)
    {
        keys.Sort(triangles);
        // where the current chunk has each vertex, counted from 1, below the number of that chunk
        using NativeList<int> known = new(mesh.Vertices.Length);
        Chunk? chunk = null;
        for (int i = 0; i < keys.Length;)
        {
            if (chunk == null || chunk.Count > MostVertices - 300) chunks.Add(chunk = new(points));
            ulong key = keys[i] >> square;
            int first = chunk.Indices.Count, mark = chunks.Count << 16;
            Vector3 min = new(float.MaxValue), max = new(float.MinValue);
            var view = Area.None;
            for (; i < keys.Length && keys[i] >> square == key && chunk.Count < MostVertices; i++)
                for (int j = 0; j < 3; j++)
                {
                    int v = mesh.Indices[triangles[i] + j];
                    if (known[v] < mark)
                    {
                        chunk.Add(mesh.Vertices[v]);
                        known[v] = mark + chunk.Count;
                    }
                    chunk.Indices.Add((ushort)(known[v] - mark - 1));
                    var p = Vector3.TransformNormal(mesh.Vertices[v].Position, turn);
                    min = Vector3.Min(min, p);
                    max = Vector3.Max(max, p);
                    view = view.With(Vector3.Dot(p, Camera.ViewRight), Vector3.Dot(p, Camera.ViewUp));
                }
            parts.Add(new(chunks.Count - 1, first, chunk.Indices.Count - first, (min + max) / 2, (max - min) / 2, view, unseen));
        }
    }

    public void UploadNext() => chunks[Uploaded++].Upload();

    public void Draw(in Part part)
    {
        while (Uploaded <= part.Chunk) UploadNext();
        chunks[part.Chunk].Draw(part.First, part.Count);
    }

    public void Free()
    {
        foreach (var chunk in chunks) chunk.Free();
        chunks.Clear();
    }
}
