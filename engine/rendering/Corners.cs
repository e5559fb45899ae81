namespace Wick;

/// <summary>Triangles as they are made. Equal corners become one at once: a cell has 400,000.</summary>
sealed class Corners : IDisposable
{
    readonly NativeList<Vertex> vertices = new();

    // Three corners a triangle, in a list for each kind of shadow.
    readonly NativeList<int> flat = new(), plain = new(), unseen = new();

    // Where each vertex is, counted from 1, at the first free place from its own on.
    NativeList<int> table = new(128);

    /// <param name="castsShadow">False for what lies on the ground.</param>
    /// <param name="seen">False for what is there for the sun alone.</param>
    public void Add(in Vertex corner, bool castsShadow, bool seen) => (!seen ? unseen : castsShadow ? plain : flat).Add(IndexOf(corner));

    int IndexOf(in Vertex corner)
    {
        int place = PlaceOf(corner);
        while (table[place] > 0 && vertices[table[place] - 1] != corner) place = Next(place);
        if (table[place] > 0) return table[place] - 1;

        vertices.Add(corner);
        table[place] = vertices.Count;
        if (vertices.Count * 2 > table.Count) Widen();
        return vertices.Count - 1;
    }

    void Widen()
    {
        int count = table.Count * 2;
        table.Dispose();
        table = new(count);
        for (int i = 0; i < vertices.Count; i++)
        {
            int place = PlaceOf(vertices[i]);
            while (table[place] > 0) place = Next(place);
            table[place] = i + 1;
        }
    }

    // Round numbers only differ in the upper bits.
    int PlaceOf(in Vertex corner) => (int)((uint)corner.GetHashCode() >> BitOperations.LeadingZeroCount((uint)table.Count) + 1);

    int Next(int place) => place + 1 & table.Count - 1;

    /// <summary>All of them, valid until they are disposed of. Nothing may be added any more.</summary>
    public Faces Finish()
    {
        int castFrom = flat.Count, seenTo = castFrom + plain.Count;
        flat.Add(plain.Span);
        flat.Add(unseen.Span);
        return new(vertices.Span, flat.Span, castFrom, seenTo);
    }

    public void Dispose()
    {
        vertices.Dispose();
        flat.Dispose();
        plain.Dispose();
        unseen.Dispose();
        table.Dispose();
    }
}
