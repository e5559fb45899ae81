namespace Tallowmark.Content;

/// <summary>
/// The walls of a room as the picture shows them: north and east are the far ones, which one sees whole; the near ones are
/// cut low. A quarter turn leads from each to the next.
/// </summary>
enum Side { North, East, South, West }

static class Sides
{
    /// <summary>The turn of something that has this wall behind it.</summary>
    public static float Yaw(this Side back) => (int)back * 90;

    /// <summary>From this wall into the room.</summary>
    public static Vector2 Ahead(this Side back) => back switch
    {
        Side.North => new(0, -1),
        Side.East => new(-1, 0),
        Side.South => new(0, 1),
        _ => new(1, 0),
    };

    public static Side Opposite(this Side side) => (Side)(((int)side + 2) % 4);

    public static bool IsFar(this Side side) => side is Side.North or Side.East;

    /// <summary>The wall runs from west to east.</summary>
    public static bool RunsEast(this Side side) => side is Side.North or Side.South;
}
