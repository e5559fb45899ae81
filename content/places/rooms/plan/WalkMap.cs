namespace Tallowmark.Content;

/// <summary>Where people can stand and get to, on the same points on which the game's people look for their ways: the middle of each square unit.</summary>
sealed class WalkMap
{
    enum Point : byte { Free, Blocked, Reached }

    /// <summary>Half the width of whoever walks, and a little.</summary>
    const float Body = .62f;

    readonly int west, south, width, depth;
    readonly Point[] solid, points;
    readonly int[] next;

    public WalkMap(Plot floor)
    {
        (west, south) = ((int)MathF.Floor(floor.West), (int)MathF.Floor(floor.South));
        (width, depth) = ((int)MathF.Ceiling(floor.East) - west, (int)MathF.Ceiling(floor.North) - south);
        (solid, points, next) = (new Point[width * depth], new Point[width * depth], new int[width * depth]);
    }

    public void Block(Plot thing) => Block(thing, solid);

    void Block(Plot thing, Point[] grid)
    {
        thing = thing.Grown(Body);
        for (int row = Math.Max(0, After(thing.South - south)); row < depth && row + .5f < thing.North - south; row++)
            for (int column = Math.Max(0, After(thing.West - west)); column < width && column + .5f < thing.East - west; column++)
                grid[row * width + column] = Point.Blocked;

        static int After(float edge) => (int)MathF.Ceiling(edge - .5f);
    }

    /// <summary>Finds everything within reach of a place; false when nobody can stand there.</summary>
    /// <param name="also">What else would be in the way.</param>
    public bool WalkFrom(Vector2 place, params ReadOnlySpan<Plot> also)
    {
        solid.CopyTo(points, 0);
        foreach (var thing in also) Block(thing, points);
        int start = Near(place, Point.Free);
        if (start < 0) return false;

        int count = 0;
        Reach(start);
        while (count > 0)
        {
            int at = next[--count], column = at % width;
            if (column > 0) Reach(at - 1);
            if (column < width - 1) Reach(at + 1);
            if (at >= width) Reach(at - width);
            if (at < points.Length - width) Reach(at + width);
        }
        return true;

        void Reach(int at)
        {
            if (points[at] != Point.Free) return;
            points[at] = Point.Reached;
            next[count++] = at;
        }
    }

    public bool Reaches(Vector2 place) => Near(place, Point.Reached) >= 0;

    /// <summary>Whether one gets to any point of an area.</summary>
    public bool ReachesInto(Plot area)
    {
        for (int row = 0; row < depth; row++)
            for (int column = 0; column < width; column++)
                if (points[row * width + column] == Point.Reached && area.Holds(PlaceOf(column, row)))
                    return true;
        return false;
    }

    Vector2 PlaceOf(int column, int row) => new(west + column + .5f, south + row + .5f);

    /// <summary>The nearest point of that kind, at most a step away; -1 when there is none.</summary>
    int Near(Vector2 place, Point wanted)
    {
        int best = -1, column = (int)MathF.Floor(place.X) - west, row = (int)MathF.Floor(place.Y) - south;
        float nearest = 1.1f;
        for (int z = Math.Max(0, row - 1); z <= Math.Min(depth - 1, row + 1); z++)
            for (int x = Math.Max(0, column - 1); x <= Math.Min(width - 1, column + 1); x++)
            {
                float away = Vector2.Distance(PlaceOf(x, z), place);
                if (points[z * width + x] == wanted && away < nearest) (best, nearest) = (z * width + x, away);
            }
        return best;
    }
}
