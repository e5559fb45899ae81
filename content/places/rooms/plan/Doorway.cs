namespace Tallowmark.Content;

/// <summary>A gap in a wall.</summary>
/// <param name="To">Null for a way out of the house, or into another place.</param>
/// <param name="RunsEast">The wall runs from west to east, else from south to north.</param>
/// <param name="Wall">Where the wall stands, across its own way.</param>
/// <param name="Middle">Along the wall.</param>
sealed record Doorway(Room From, Room? To, bool RunsEast, float Wall, float Middle, float Width)
{
    public enum Leaf
    {
        Door,
        /// <summary>Wide, without a door.</summary>
        Open,
        /// <summary>A shutter of the story stands in it.</summary>
        Shutter,
    }

    public Leaf Kind;

    /// <summary>A point in that room, so far from the wall.</summary>
    public Vector2 Inside(Room room, float depth)
    {
        float into = (RunsEast ? room.Plot.Middle.Y : room.Plot.Middle.X) > Wall ? depth : -depth;
        return RunsEast ? new(Middle, Wall + into) : new(Wall + into, Middle);
    }

    /// <summary>The wall of that room which it is in.</summary>
    public Side SideOf(Room room) =>
        RunsEast ? room.Plot.North == Wall ? Side.North : Side.South : room.Plot.East == Wall ? Side.East : Side.West;

    public Room Other(Room room) => room == From ? To! : From;
}
