namespace Wick;

/// <summary>The triangles of a <see cref="Mesh"/>, wherever they are kept.</summary>
readonly ref struct Faces(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<int> indices, int castFrom, int seenTo)
{
    public readonly ReadOnlySpan<Vertex> Vertices = vertices;
    public readonly ReadOnlySpan<int> Indices = indices;
    public readonly int CastFrom = castFrom, SeenTo = seenTo;
}
