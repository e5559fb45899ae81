namespace Tallowmark.Tests;

/// <summary>Where somebody can stand in a cell, and get to from its middle: found from its colliders alone.</summary>
sealed class Ground
{
    public const float Step = .25f;
    const int Steps = 401;

    static readonly int obstacles = Layer.Mask(Layer.Wall, Layer.Building, Layer.Usable, Layer.Prop);

    readonly bool[] free = new bool[Steps * Steps];

    /// <summary>Which part of the cell a point belongs to, 1 for that of the middle: there is no way from one to another.</summary>
    readonly byte[] part = new byte[Steps * Steps];
    byte parts = 1;
    readonly List<(Vector2 Middle, Vector2 Half, Vector2 Along, bool House)> boxes = [];

    /// <param name="radius">Of who walks here.</param>
    /// <param name="walls">What else stands here, and how far from where it is now.</param>
    public Ground(SceneObject cell, float radius = 1.25f, params IEnumerable<(BoxCollider Box, Vector3 Away)> walls)
    {
        foreach (var (box, away) in cell.GetAllBelow<BoxCollider>().Select(box => (box, Vector3.Zero)).Concat(walls))
            if (!box.Trigger && (1 << box.Object.Layer & obstacles) != 0 || box.Object.Get<csDeadZone>() != null)
            {
                var (middle, along) = (box.Object.ToWorld(box.Center) + away, box.Object.Forward);
                // One walks below the crowns of trees.
                if (middle.Y - box.Size.Y / 2 > 3.5f) continue;
                boxes.Add((new(middle.X, middle.Z), new Vector2(box.Size.X, box.Size.Z) / 2, new(along.X, along.Z), box.Object.Layer == Layer.Building));
            }
        Array.Fill(free, true);
        foreach (var box in boxes)
            foreach (int i in Around(box.Middle, box.Half.Length() + radius))
                free[i] &= Gap(PlaceOf(i), box) >= radius - .02f;
        Walk(IndexOf(default), 1);
    }

    static IEnumerable<int> Around(Vector2 middle, float radius)
    {
        var (from, to) = (Vector2.Max(middle - new Vector2(radius), new(-50)), Vector2.Min(middle + new Vector2(radius), new(50)));
        for (float z = MathF.Ceiling(from.Y / Step) * Step; z <= to.Y; z += Step)
            for (float x = MathF.Ceiling(from.X / Step) * Step; x <= to.X; x += Step)
                yield return IndexOf(new(x, z));
    }

    void Walk(int from, byte name)
    {
        Stack<int> next = new([from]);
        while (next.TryPop(out int at))
        {
            if (part[at] != 0 || !free[at]) continue;
            part[at] = name;
            if (at % Steps > 0) next.Push(at - 1);
            if (at % Steps < Steps - 1) next.Push(at + 1);
            if (at >= Steps) next.Push(at - Steps);
            if (at < Steps * (Steps - 1)) next.Push(at + Steps);
        }
    }

    static Vector2 PlaceOf(int index) => new(index % Steps * Step - 50, index / Steps * Step - 50);

    static int IndexOf(Vector2 place) => (int)MathF.Round((place.Y + 50) / Step) * Steps + (int)MathF.Round((place.X + 50) / Step);

    static float Gap(Vector2 at, (Vector2 Middle, Vector2 Half, Vector2 Along, bool House) box)
    {
        var way = at - box.Middle;
        Vector2 own = new(Vector2.Dot(way, new(box.Along.Y, -box.Along.X)), Vector2.Dot(way, box.Along));
        return Vector2.Max(Vector2.Abs(own) - box.Half, default).Length();
    }

    /// <summary>From a point to the nearest thing in the way.</summary>
    public float Room(Vector3 place) => Gap(new Vector2(place.X, place.Z));

    float Gap(Vector2 at) => boxes.Count == 0 ? float.MaxValue : boxes.Min(box => Gap(at, box));

    /// <summary>From a point to the nearest house.</summary>
    public float ToHouse(Vector3 place) => boxes.Where(box => box.House).Min(box => Gap(new(place.X, place.Z), box));

    /// <summary>Somebody from the middle can come that near.</summary>
    public bool IsReached(Vector3 place, float within)
    {
        Vector2 goal = new(place.X, place.Z);
        return Around(goal, within + Step).Any(i => part[i] == 1 && Vector2.Distance(PlaceOf(i), goal) <= within + Step * .71f);
    }

    /// <summary>Discs of that radius with nothing in them, side by side.</summary>
    public int Discs(float radius, float within)
    {
        int count = 0;
        for (float x = -within; x <= within; x += radius * 2)
            for (float z = -within; z <= within; z += radius * 2)
                if (Gap(new(x, z)) >= radius)
                    count++;
        return count;
    }

    /// <summary>The road's end on a side: north, east, south, west.</summary>
    public static Vector3 Exit(int side) => side switch { 0 => new(0, 0, 48.5f), 1 => new(48.5f, 0, 0), 2 => new(0, 0, -48.5f), _ => new(-48.5f, 0, 0) };

    /// <summary>The part of each point along a side, from south or west; 0 where nobody can stand.</summary>
    public byte[] Rim(int side)
    {
        var rim = new byte[Steps];
        for (int i = 0; i < Steps; i++)
        {
            int at = side switch { 0 => Steps * (Steps - 1) + i, 1 => i * Steps + Steps - 1, 2 => i, _ => i * Steps };
            if (free[at] && part[at] == 0) Walk(at, checked(++parts));
            rim[i] = part[at];
        }
        return rim;
    }

    /// <summary>Nobody gets past any point of that side.</summary>
    public bool IsClosed(int side)
    {
        for (float along = -49; along <= 49; along++)
            if (Gap(side switch { 0 => new(along, 48.5f), 1 => new(48.5f, along), 2 => new(along, -48.5f), _ => new(-48.5f, along) }) > .5f)
                return false;
        return true;
    }
}
