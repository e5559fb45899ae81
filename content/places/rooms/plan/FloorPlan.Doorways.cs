namespace Tallowmark.Content;

/// <summary>
/// Doors grow like a tree from the room with the way out: always the cheapest next room, so that nobody has to walk through
/// a bath, and nothing stays closed.
/// </summary>
sealed partial class FloorPlan
{
    const float DoorWidth = 2.4f, OpenWidth = 3.8f, ExitWidth = 2.6f, ShutterWidth = 12;

    /// <summary>Who comes through a way out stands so far from its wall.</summary>
    public const float Step = 1.5f;

    /// <param name="exits">Where people stand who come through further ways out; null: anywhere.</param>
    /// <returns>Null when these rooms can't be joined.</returns>
    public static FloorPlan? Make(string text, Plot plot, Random random, IReadOnlyList<Vector2?> exits)
    {
        FloorPlan plan = new(plot, random);
        bool nearlySquare = plot.Width < plot.Depth * 1.3f && plot.Depth < plot.Width * 1.3f;
        plan.Cut(text, plot, turned: nearlySquare && exits.Count == 0 && random.Chance(.5f));
        if (plan.Rooms.Exists(room => MathF.Min(room.Plot.Width, room.Plot.Depth) < 3.4f)) return null;

        plan.AddWayOut();
        if (!plan.JoinRooms()) return null;
        plan.AddEscapes();
        foreach (var spot in exits)
            if (!(spot is { } fixedSpot ? plan.AddExitAt(fixedSpot) : plan.AddExit()))
                return null;
        return plan;
    }

    /// <summary>In the most public room, best where visitors are received, and in a far wall if it has one: there one sees the door itself.</summary>
    void AddWayOut()
    {
        var room = Rooms.MinBy(room => room.Kind.Privacy() * 10 + (IsOuter(room, Side.North) || IsOuter(room, Side.East) ? 0 : 15)
            - (room.Kind is RoomKind.Reception or RoomKind.Lobby ? 5 : room.Plot.Area * .01f))!;
        // the altar has the end wall
        bool north = IsOuter(room, Side.North) && (room.Kind == RoomKind.Nave || !IsOuter(room, Side.East) || random.Chance(.33f));
        var side = north ? Side.North : IsOuter(room, Side.East) ? Side.East : IsOuter(room, Side.South) ? Side.South : Side.West;
        var (from, to) = Along(room, side);
        float middle = to - from < 7 ? (from + to) / 2 : room.Kind == RoomKind.Nave || random.Chance(.5f) ? from + 3.3f : to - 3.3f;
        AddExit(room, side, middle);
    }

    static (float From, float To) Along(Room room, Side side) =>
        side.RunsEast() ? (room.Plot.West, room.Plot.East) : (room.Plot.South, room.Plot.North);

    void AddExit(Room room, Side side, float middle)
    {
        Doorway exit = new(room, null, side.RunsEast(), room.Edge(side), middle, ExitWidth);
        Exits.Add(exit);
        room.Doorways.Add(exit);
    }

    bool AddExitAt(Vector2 spot)
    {
        if (RoomAt(spot) is not { } room) return false;
        foreach (var side in Enum.GetValues<Side>())
        {
            float away = MathF.Abs(room.Edge(side) - (side.RunsEast() ? spot.Y : spot.X));
            if (!IsOuter(room, side) || away > Step + .5f) continue;
            float middle = side.RunsEast() ? spot.X : spot.Y;
            var (from, to) = Along(room, side);
            if (middle - from < 1.8f || to - middle < 1.8f || Exits.Exists(exit => Vector2.Distance(exit.Inside(exit.From, Step), spot) < 4)) return false;
            AddExit(room, side, middle);
            return true;
        }
        return false;
    }

    /// <summary>Where it is seen best and farthest from the others.</summary>
    bool AddExit()
    {
        (float Worth, Room Room, Side Side, float Middle) best = default;
        foreach (var room in Rooms)
            foreach (var side in Enum.GetValues<Side>())
            {
                if (!IsOuter(room, side) || room.Kind.Privacy() > 1) continue;
                var (from, to) = Along(room, side);
                for (float middle = from + 2.2f; middle <= to - 2.2f; middle += .5f)
                {
                    var spot = new Doorway(room, null, side.RunsEast(), room.Edge(side), middle, ExitWidth).Inside(room, Step);
                    float apart = Exits.Min(exit => Vector2.Distance(exit.Inside(exit.From, Step), spot));
                    if (apart < 4 || room.Doorways.Exists(door => Vector2.Distance(door.Inside(room, 0), spot) < 3.6f)) continue;
                    float worth = 1 + (side.IsFar() ? 20 : 0) + MathF.Min(apart, 12) * (Exits.Count > 3 ? -.5f : .4f) + random.NextSingle();
                    if (worth > best.Worth) best = (worth, room, side, middle);
                }
            }
        if (best.Worth == 0) return false;
        AddExit(best.Room!, best.Side, best.Middle);
        return true;
    }

    bool JoinRooms()
    {
        List<Room> joined = [Exits[0].From];
        while (joined.Count < Rooms.Count)
        {
            (float Cost, Room From, Room To) best = (float.MaxValue, null!, null!);
            foreach (var from in joined)
                foreach (var to in Rooms)
                {
                    if (joined.Contains(to) || Shared(from, to) is not { } wall || wall.To - wall.From < 3.3f) continue;
                    float cost = from.Kind.Privacy() * 10 + to.Kind.Privacy() * .1f;
                    if (cost < best.Cost) best = (cost, from, to);
                }
            if (best.From == null || !Join(best.From, best.To)) return false;
            joined.Add(best.To);
        }
        return true;
    }

    /// <summary>Half of all public neighbours get a second opening: a way to escape.</summary>
    void AddEscapes()
    {
        foreach (var from in Rooms)
            foreach (var to in Rooms)
                if (from.Number < to.Number && from.Kind.Privacy() + to.Kind.Privacy() <= 5
                    && !from.Doorways.Exists(door => door.To != null && door.Other(from) == to)
                    && random.Chance(.5f) && Shared(from, to) is { } wall && wall.To - wall.From > 5)
                    Join(from, to);
    }

    bool Join(Room from, Room to)
    {
        var wall = Shared(from, to)!.Value;
        float length = wall.To - wall.From;
        var leaf = Doorway.Leaf.Door;
        if (from.Kind == RoomKind.Depot || to.Kind == RoomKind.Depot) leaf = Doorway.Leaf.Shutter;
        else if (from.Kind.Privacy() + to.Kind.Privacy() <= 5 && length > 6
            && from.Kind != RoomKind.Classroom && to.Kind != RoomKind.Classroom) leaf = Doorway.Leaf.Open;
        float width = leaf switch { Doorway.Leaf.Shutter => ShutterWidth, Doorway.Leaf.Open => OpenWidth, _ => DoorWidth };
        if (width > length - .5f) return false;

        // near a corner, so that the walls stay of use
        float margin = width / 2 + .9f;
        float middle = length < 2 * margin + .4f ? (wall.From + wall.To) / 2 : random.Chance(.5f) ? wall.From + margin : wall.To - margin;
        Doorway door = new(from, to, wall.RunsEast, wall.At, MathF.Round(middle * 4) / 4, width) { Kind = leaf };
        Doorways.Add(door);
        from.Doorways.Add(door);
        to.Doorways.Add(door);
        return true;
    }
}
