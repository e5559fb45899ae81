namespace Tallowmark.Content;

/// <summary>Rooms, the walls between them and the doors in those: no furniture yet, and nothing to see.</summary>
sealed partial class FloorPlan
{
    public readonly Plot Plot;
    public readonly List<Room> Rooms = [];
    public readonly List<Doorway> Doorways = [];

    /// <summary>Ways out of the house and into places behind it; the first is the one by which people come in.</summary>
    public readonly List<Doorway> Exits = [];

    readonly Random random;

    FloorPlan(Plot plot, Random random) => (Plot, this.random) = (plot, random);

    public Room Largest => Rooms.MaxBy(room => room.Plot.Area)!;

    /// <summary>What one sees first who comes in: the room with the door, or a large one near by.</summary>
    public Room Main
    {
        get
        {
            var door = Exits[0].Inside(Exits[0].From, Step);
            return Rooms.Where(room => room.Kind.Privacy() < 7 && room.Kind is not (RoomKind.Hall or RoomKind.Corridor or RoomKind.Kitchen))
                .MaxBy(room => MathF.Min(room.Plot.Area, 150) * .1f - Vector2.Distance(door,
                    Vector2.Clamp(door, new(room.Plot.West, room.Plot.South), new(room.Plot.East, room.Plot.North)))) ?? Largest;
        }
    }

    public Room? RoomAt(Vector2 point) => Rooms.Find(room => room.Plot.Holds(point));

    /// <summary>Nothing but floor there, and room for somebody to stand.</summary>
    public bool IsClear(Vector2 point, float round) => Rooms.Exists(room => room.Plot.Grown(-round).Holds(point));

    public bool IsOuter(Room room, Side side) => side switch
    {
        Side.North => room.Plot.North == Plot.North,
        Side.East => room.Plot.East == Plot.East,
        Side.South => room.Plot.South == Plot.South,
        _ => room.Plot.West == Plot.West,
    };

    public IEnumerable<WallPiece> Walls()
    {
        foreach (var room in Rooms)
        {
            var plot = room.Plot;
            foreach (var other in Rooms)
                if (room.Number < other.Number && Shared(room, other) is { } wall)
                    yield return wall;
            if (IsOuter(room, Side.North)) yield return new(true, plot.North, plot.West, plot.East, room, null);
            if (IsOuter(room, Side.South)) yield return new(true, plot.South, plot.West, plot.East, null, room);
            if (IsOuter(room, Side.East)) yield return new(false, plot.East, plot.South, plot.North, room, null);
            if (IsOuter(room, Side.West)) yield return new(false, plot.West, plot.South, plot.North, null, room);
        }
    }

    /// <summary>The wall between two rooms, if they have one.</summary>
    static WallPiece? Shared(Room a, Room b)
    {
        if (a.Plot.North == b.Plot.South || b.Plot.North == a.Plot.South)
        {
            var (south, north) = a.Plot.North == b.Plot.South ? (a, b) : (b, a);
            float from = MathF.Max(a.Plot.West, b.Plot.West), to = MathF.Min(a.Plot.East, b.Plot.East);
            if (to - from > .1f) return new(true, north.Plot.South, from, to, south, north);
        }
        if (a.Plot.East == b.Plot.West || b.Plot.East == a.Plot.West)
        {
            var (west, east) = a.Plot.East == b.Plot.West ? (a, b) : (b, a);
            float from = MathF.Max(a.Plot.South, b.Plot.South), to = MathF.Min(a.Plot.North, b.Plot.North);
            if (to - from > .1f) return new(false, east.Plot.West, from, to, west, east);
        }
        return null;
    }
}
