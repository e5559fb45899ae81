namespace Wick;

/// <summary>
/// Where all colliders are: upright columns on a square pattern that repeats every 768 units, so that the city can go on
/// for ever. What shares a column with something 768 units away is told apart by its bounds.
/// </summary>
static class Space
{
    const float Size = 6;
    const int Across = 128;

    struct Entry
    {
        public Vector3 Min;
        public int Layer;
        public Vector3 Max;
        public Collider Collider;
    }

    struct Column
    {
        public Entry[] Entries;
        public int Count;
    }

    static readonly Column[] columns = new Column[Across * Across];
    static readonly List<Collider> stale = [];
    static int walk;

    /// <summary>Has a collider measured anew before the next query.</summary>
    public static void Refresh(Collider collider) => stale.Add(collider);

    public static void Remove(Collider collider)
    {
        collider.Stale = false;
        var place = collider.Place;
        if (!place.Taken) return;
        collider.Place = default;
        for (int z = place.MinZ; z <= place.MaxZ; z++)
            for (int x = place.MinX; x <= place.MaxX; x++)
            {
                ref var column = ref At(x, z);
                int i = IndexOf(ref column, collider);
                column.Entries[i] = column.Entries[--column.Count];
                column.Entries[column.Count] = default;
            }
    }

    /// <summary>
    /// Fills a list with the colliders whose bounds, grown on every side, are met on a way. No way at all asks for what
    /// is around a point.
    /// </summary>
    public static void Find(Vector3 from, Vector3 way, Vector3 grow, int mask, List<Collider> found)
    {
        Measure();
        found.Clear();
        if (!float.IsFinite(Vector3.Dot(from + way, Vector3.One))) return;
        walk++;
        var over = Over(way);
        var low = Vector3.Min(from, from + way) - grow;
        var high = Vector3.Max(from, from + way) + grow;
        int minZ = Row(low.Z), maxZ = Math.Min(Row(high.Z), Row(low.Z) + Across - 1);
        for (int z = minZ; z <= maxZ; z++)
        {
            // Only the columns that the way touches while it is in this row.
            float a = (z * Size - grow.Z - from.Z) * over.Z, b = ((z + 1) * Size + grow.Z - from.Z) * over.Z;
            float enter = Math.Clamp(MathF.Min(a, b), 0, 1), leave = Math.Clamp(MathF.Max(a, b), 0, 1);
            float x1 = from.X + way.X * enter, x2 = from.X + way.X * leave;
            int minX = Row(MathF.Min(x1, x2) - grow.X), maxX = Math.Min(Row(MathF.Max(x1, x2) + grow.X), minX + Across - 1);
            for (int x = minX; x <= maxX; x++) Search(ref At(x, z), from, over, grow, mask, found);
        }
    }

    static void Search(ref Column column, Vector3 from, Vector3 over, Vector3 grow, int mask, List<Collider> found)
    {
        foreach (ref var entry in column.Entries.AsSpan(0, column.Count))
        {
            if ((entry.Layer & mask) == 0) continue;
            var a = (entry.Min - grow - from) * over;
            var b = (entry.Max + grow - from) * over;
            var near = Vector3.Min(a, b);
            var far = Vector3.Max(a, b);
            float enter = MathF.Max(MathF.Max(near.X, near.Y), MathF.Max(near.Z, 0));
            float leave = MathF.Min(MathF.Min(far.X, far.Y), MathF.Min(far.Z, 1));
            if (enter > leave || entry.Collider.Seen == walk) continue;
            entry.Collider.Seen = walk;
            found.Add(entry.Collider);
        }
    }

    /// <summary>Brings everything that was moved or switched on to its place.</summary>
    public static void Measure()
    {
        if (stale.Count == 0) return;
        for (int i = 0; i < stale.Count; i++)
        {
            var collider = stale[i];
            if (!collider.Stale) continue;
            collider.Stale = false;
            collider.Update();
            Put(collider);
        }
        stale.Clear();
    }

    static void Put(Collider collider)
    {
        var reach = collider.Solid.Reach;
        Entry entry = new()
        {
            Min = collider.Solid.Center - reach,
            Max = collider.Solid.Center + reach,
            Layer = 1 << collider.Object.Layer,
            Collider = collider,
        };
        if (!float.IsFinite(Vector3.Dot(entry.Min + entry.Max, Vector3.One)))
        {
            Log.Once($"{collider.Object} has no place in the world");
            Remove(collider);
            return;
        }
        int minX = Row(entry.Min.X), minZ = Row(entry.Min.Z);
        GridPlace place = new(minX, minZ, Math.Min(Row(entry.Max.X), minX + Across - 1), Math.Min(Row(entry.Max.Z), minZ + Across - 1));
        bool stays = place == collider.Place;
        if (!stays)
        {
            Remove(collider);
            collider.Place = place;
        }
        for (int z = place.MinZ; z <= place.MaxZ; z++)
            for (int x = place.MinX; x <= place.MaxX; x++)
            {
                ref var column = ref At(x, z);
                if (stays) column.Entries[IndexOf(ref column, collider)] = entry;
                else Add(ref column, entry);
            }
    }

    static void Add(ref Column column, in Entry entry)
    {
        column.Entries ??= new Entry[8];
        if (column.Count == column.Entries.Length) Array.Resize(ref column.Entries, column.Count * 2);
        column.Entries[column.Count++] = entry;
    }

    static int IndexOf(ref Column column, Collider collider)
    {
        int i = 0;
        while (column.Entries[i].Collider != collider) i++;
        return i;
    }

    static ref Column At(int x, int z) => ref columns[(z & Across - 1) * Across + (x & Across - 1)];

    static int Row(float at) => (int)MathF.Floor(at / Size);

    /// <summary>1 / way, with a huge number instead of infinity, which would spoil products with 0.</summary>
    static Vector3 Over(Vector3 way) => new(Over(way.X), Over(way.Y), Over(way.Z));

    static float Over(float way) => MathF.Abs(way) < 1e-12f ? 1e12f : 1 / way;
}

/// <summary>The columns that a collider stands in.</summary>
readonly record struct GridPlace(int MinX, int MinZ, int MaxX, int MaxZ)
{
    public bool Taken { get; } = true;
}
