namespace Tallowmark.Content;

/// <summary>Where somebody can stand and get to, on a fine grid over a piece of floor.</summary>
sealed class WalkMap
{
    enum Point : byte { Free, Blocked, Reached }

    readonly Plot floor;
    readonly float step, body;
    readonly int width, depth;
    readonly Point[] solid, points;
    readonly int[] next;

    /// <param name="step">Between two points of the grid.</param>
    /// <param name="body">Half the width of whoever walks.</param>
    public WalkMap(Plot floor, float step, float body)
    {
        (this.floor, this.step, this.body) = (floor, step, body);
        (width, depth) = ((int)(floor.Width / step) + 1, (int)(floor.Depth / step) + 1);
        (solid, points, next) = (new Point[width * depth], new Point[width * depth], new int[width * depth]);
    }

    public void Block(Plot thing) => Block(thing, solid);

    void Block(Plot thing, Point[] grid)
    {
        thing = thing.Grown(body);
        int west = Math.Max(0, (int)MathF.Ceiling((thing.West - floor.West) / step)), south = Math.Max(0, (int)MathF.Ceiling((thing.South - floor.South) / step));
        for (int row = south; row < depth && floor.South + row * step < thing.North; row++)
            for (int column = west; column < width && floor.West + column * step < thing.East; column++)
                grid[row * width + column] = Point.Blocked;
    }

    /// <summary>Finds everything within reach of a place; false when nobody can stand there.</summary>
    /// <param name="also">One thing more that would be in the way.</param>
    public bool WalkFrom(Vector2 place, Plot? also = null)
    {
        solid.CopyTo(points, 0);
        if (also is { } thing) Block(thing, points);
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
        for (float x = area.West; x <= area.East; x += step)
            for (float z = area.South; z <= area.North; z += step)
                if (points[At(new(x, z))] == Point.Reached)
                    return true;
        return false;
    }

    int At(Vector2 place) =>
        Math.Clamp((int)MathF.Round((place.Y - floor.South) / step), 1, depth - 2) * width + Math.Clamp((int)MathF.Round((place.X - floor.West) / step), 1, width - 2);

    /// <summary>The point of the grid at a place, or one beside it, if it is like that; else -1.</summary>
    int Near(Vector2 place, Point wanted)
    {
        int at = At(place);
        foreach (int beside in (ReadOnlySpan<int>)[at, at + 1, at - 1, at + width, at - width])
            if (points[beside] == wanted)
                return beside;
        return -1;
    }
}
