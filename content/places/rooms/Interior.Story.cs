namespace Tallowmark.Content;

/// <summary>
/// Where documents lie, and at which openings scenes begin. One that waits for something found here begins on the way out from
/// it; no opening has two, for they would replace each other.
/// </summary>
sealed partial class Interior
{
    /// <summary>The scene at the open hatch: one comes to it when the fights of its house are behind one.</summary>
    const int Hatch = 301032;

    /// <summary>Scenes at Ilse's satchel, the night porter's desk, the gate's switch and the engineer's drawing board, which one sees from the door.</summary>
    static readonly int[] atDoor = [301009, 308031, 308066, 308071];

    /// <summary>Scenes that speak of what stands out in the first room. They begin there, too: one goes up to it.</summary>
    static readonly int[] marked = [301027, 308004, 308014, 308052];

    readonly Dictionary<int, Vector2> papers = [];
    readonly Dictionary<int, Doorway> scenes = [];

    /// <summary>False when something finds no place.</summary>
    bool PlaceStory()
    {
        foreach (int paper in premises.Papers)
        {
            if (PlaceOf(paper) is not { } place) return false;
            papers[paper] = place;
            used.Add(place);
        }
        // first those that others wait for
        foreach (int scene in premises.Scenes.OrderBy(scene => premises.Scenes.Any(other => premises.WaitsFor(other) == scene) ? 0 : premises.WaitsFor(scene) != 0 ? 1 : 2))
        {
            int cause = premises.WaitsFor(scene);
            var openings = scene == Hatch ? FromFarthest() : atDoor.Contains(scene) ? [Entry] : cause == 0 ? WaysIn() : WayOut(RoomOf(cause));
            if (openings.Find(door => !scenes.ContainsValue(door)) is not { } opening) return false;
            scenes[scene] = opening;
        }
        return true;
    }

    Vector2? PlaceOf(int paper)
    {
        switch (paper)
        {
            // right before the way under the wall
            case 303021: return plan.Exits[^1].Inside(plan.Exits[^1].From, FloorPlan.Step + 2);
            // on the captain's floor
            case 308063: return premises.Spots[0].At;
            // where the patients from A to F lie
            case 302022: return FreeSpot(plan.Rooms.Where(room => room.Kind == RoomKind.Ward).MaxBy(room => Vector2.Distance(room.Plot.Middle, EntrySpot))!, .7f);
            // under the lantern, which was the word
            case 303004: return SpotNear(Outstanding.At, plan.Main);
            // where the captain worked
            case 303025: return FreeSpot(plan.Rooms.Find(room => room.Kind == RoomKind.Command)!, .7f);
        }
        if (premises.Scenes.Any(scene => premises.WaitsFor(scene) == paper)) return FreeSpot(DeadEnd(), .7f);
        var rooms = plan.Rooms.FindAll(room => room.Kind is not (RoomKind.Wc or RoomKind.Bath or RoomKind.Depot or RoomKind.Cell or RoomKind.Surgery));
        for (int i = 0; i < 12; i++)
            if (FreeSpot(luck.Pick(rooms.ToArray()), .7f) is { } spot) return spot;
        return null;
    }

    /// <summary>What only this house has: it was the first to get its place.</summary>
    Standing Outstanding => furnishers[plan.Main.Number].All[0];

    Vector2? SpotNear(Vector2 at, Room room) =>
        Enumerable.Range(0, 40).Select(_ => furnishers[room.Number].FreeSpot(.7f, luck)).Where(spot => spot is { } free && ways.Reaches(free)).MinBy(spot => Vector2.Distance(spot!.Value, at));

    /// <summary>A room that one leaves as one came, so that nobody gets round what begins at its door. Best the one where the story goes on.</summary>
    Room DeadEnd() =>
        premises.Spots.Length > 0 && plan.RoomAt(premises.Spots[0].At) is { Doorways.Count: 1 } known ? known :
        plan.Rooms.Where(room => room.Doorways.Count == 1 && room != Entry.From).MaxBy(room => room.Plot.Area) ?? plan.Largest;

    /// <summary>Where one is when one has found that document, or seen that scene.</summary>
    Room RoomOf(int cause)
    {
        if (scenes.TryGetValue(cause, out var opening)) return Nearer(opening);
        var at = papers.TryGetValue(cause, out var place) ? place : premises.Spots[0].At;
        return plan.RoomAt(at)!;
    }

    /// <summary>Openings between rooms, into the large ones first, and only then those that nobody has to pass; the way in itself comes last.</summary>
    List<Doorway> WaysIn() =>
        [.. plan.Doorways.OrderByDescending(door => IsPrivate(Farther(door)) || IsPrivate(Nearer(door)) ? 0 : Farther(door).Plot.Area), Entry];

    /// <summary>Openings between rooms, the only one into the farthest first.</summary>
    List<Doorway> FromFarthest() =>
        [.. plan.Doorways.Where(door => !IsPrivate(Farther(door))).OrderBy(door => Farther(door).Doorways.Count)
            .ThenByDescending(door => Vector2.Distance(Farther(door).Plot.Middle, Entry.Inside(Entry.From, 0)))];

    static bool IsPrivate(Room room) => room.Kind.Privacy() > 7 && room.Kind != RoomKind.Depot;

    /// <summary>The room on that side of an opening where the way out is.</summary>
    Room Nearer(Doorway door) => door.To == null || Distance(door.From) <= Distance(door.To) ? door.From : door.To;

    Room Farther(Doorway door) => door.Other(Nearer(door));

    /// <summary>Openings from a room to the way out, in this order.</summary>
    List<Doorway> WayOut(Room from)
    {
        List<Doorway> way = [];
        for (var room = from; room != Entry.From;)
        {
            var next = room.Doorways.Where(door => door.To != null).MinBy(door => Distance(door.Other(room)))!;
            way.Add(next);
            room = next.Other(room);
        }
        return [.. way, Entry];
    }

    /// <summary>How many openings a room is away from the way in.</summary>
    int Distance(Room room)
    {
        HashSet<Room> near = [Entry.From];
        int steps = 0;
        for (; !near.Contains(room); steps++)
            near.UnionWith(near.SelectMany(at => at.Doorways).Where(door => door.To != null).SelectMany(door => new[] { door.From, door.To! }).ToArray());
        return steps;
    }
}
