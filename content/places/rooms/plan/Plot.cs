/*
 * An immutable rectangle whose X runs from west to east and Y from south to north; sizes are
 * derived from the edges, and nothing checks their order.
 */
namespace Tallowmark.Content;

/// <summary>A rectangle of floor: west, south, east and north edge.</summary>
readonly record struct Plot(float West, float South, float East, float North)
{
    public float Width => East - West;
    public float Depth => North - South;
    public float Area => Width * Depth;
    public Vector2 Middle => new((West + East) / 2, (South + North) / 2);

    public static Plot Around(Vector2 middle, float width, float depth) =>
        new(middle.X - width / 2, middle.Y - depth / 2, middle.X + width / 2, middle.Y + depth / 2);

    /// <summary>
    /// A negative amount shrinks it, as FloorPlan.IsClear does to keep a distance from the walls.
    /// </summary>
    public Plot Grown(float by) => new(West - by, South - by, East + by, North + by);

    /// <summary>
    /// Edges don't count, so a point on the line between two rooms is in neither.
    /// </summary>
    public bool Holds(Vector2 point) => point.X > West && point.X < East && point.Y > South && point.Y < North;

    public bool Holds(Plot other, float slack = .01f) =>
        other.West >= West - slack && other.South >= South - slack && other.East <= East + slack && other.North <= North + slack;

    /// <summary>Touching edges don't count.</summary>
    public bool Meets(Plot other) =>
        West < other.East - .01f && other.West < East - .01f && South < other.North - .01f && other.South < North - .01f;

    /// <summary>
    /// Without an overlap the edges cross: spans 0 to 4 and 6 to 9 give West 6, East 4, Width -2.
    /// </summary>
    public Plot Within(Plot other) =>
        new(MathF.Max(West, other.West), MathF.Max(South, other.South), MathF.Min(East, other.East), MathF.Min(North, other.North));
}
