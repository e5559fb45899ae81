namespace Tallowmark.Tests;

/// <summary>Where somebody 2.5 wide can stand in a cell, and get to from its middle: found from its colliders alone.</summary>
sealed class Ground
{
    const float Radius = 1.25f, Step = .25f;
    const int Steps = 401;

    static readonly int obstacles = Layer.Mask(Layer.Wall, Layer.Building, Layer.Usable, Layer.Prop);

    readonly bool[] free = new bool[Steps * Steps], reached = new bool[Steps * Steps];
    readonly List<(Vector2 Middle, Vector2 Half, Vector2 Along, bool House)> boxes = [];

    public Ground(SceneObject cell)
    {
        foreach (var box in cell.GetAllBelow<BoxCollider>())
            if (!box.Trigger && (1 << box.Object.Layer & obstacles) != 0 || box.Object.Get<csDeadZone>() != null)
            {
                var (middle, along) = (box.Object.ToWorld(box.Center), box.Object.Forward);
                // One walks below the crowns of trees.
                if (middle.Y - box.Size.Y / 2 > 3.5f) continue;
                boxes.Add((new(middle.X, middle.Z), new Vector2(box.Size.X, box.Size.Z) / 2, new(along.X, along.Z), box.Object.Layer == Layer.Building));
            }
        Array.Fill(free, true);
        foreach (var box in boxes)
            foreach (int i in Around(box.Middle, box.Half.Length() + Radius))
                free[i] &= Gap(PlaceOf(i), box) >= Radius - .02f;
        Walk();
    }

    static IEnumerable<int> Around(Vector2 middle, float radius)
    {
        var (from, to) = (Vector2.Max(middle - new Vector2(radius), new(-50)), Vector2.Min(middle + new Vector2(radius), new(50)));
        for (float z = MathF.Ceiling(from.Y / Step) * Step; z <= to.Y; z += Step)
            for (float x = MathF.Ceiling(from.X / Step) * Step; x <= to.X; x += Step)
                yield return IndexOf(new(x, z));
    }

    void Walk()
    {
        Stack<int> next = new([IndexOf(default)]);
        while (next.TryPop(out int at))
        {
            if (reached[at] || !free[at]) continue;
            reached[at] = true;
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
    float Gap(Vector2 at) => boxes.Count == 0 ? float.MaxValue : boxes.Min(box => Gap(at, box));

    /// <summary>From a point to the nearest house.</summary>
    public float ToHouse(Vector3 place) => boxes.Where(box => box.House).Min(box => Gap(new(place.X, place.Z), box));

    /// <summary>Somebody from the middle can come that near.</summary>
    public bool IsReached(Vector3 place, float within)
    {
        Vector2 goal = new(place.X, place.Z);
        return Around(goal, within + Step).Any(i => reached[i] && Vector2.Distance(PlaceOf(i), goal) <= within + Step * .71f);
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

    /// <summary>Nobody gets past any point of that side.</summary>
    public bool IsClosed(int side)
    {
        for (float along = -49; along <= 49; along++)
            if (Gap(side switch { 0 => new(along, 48.5f), 1 => new(48.5f, along), 2 => new(along, -48.5f), _ => new(-48.5f, along) }) > .5f)
                return false;
        return true;
    }
}
