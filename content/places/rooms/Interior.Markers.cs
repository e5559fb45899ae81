using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>Marks where doors, people and things may be. The game decides by chance what really is there.</summary>
sealed partial class Interior
{
    readonly Random luck;

    /// <summary>Spots that something has already.</summary>
    readonly List<Vector2> used = [];

    /// <summary>
    /// Furniture that the game puts there itself, to be searched or used: whatever is needed, what lies about loose, and about half
    /// of the rest. The other half looks the same and belongs to the scenery, so that a kitchen is always a kitchen.
    /// </summary>
    HashSet<PlacedFurniture> ChooseObjects()
    {
        HashSet<PlacedFurniture> chosen = [];
        foreach (var piece in Furniture)
            if (piece.What.Row != 0 && (premises.IsShelter || piece.IsLoose || premises.Needs.Contains(piece.What.Row) || luck.Chance(.5f))) chosen.Add(piece);
        return chosen;
    }

    /// <summary>Comes last: in a run that began before there was one, everything else is where it was.</summary>
    void AddMachine()
    {
        int row = premises.Kind.Sells;
        if (row == 0 || objects.Any(piece => piece.What.Row == row)) return;
        var rooms = furnishers.OrderBy(furnisher => furnisher.Room.Kind.Privacy()).ToList();
        var seller = rooms.Find(room => room.AddMachine(row, wall: true, papers.Values))
            ?? rooms.Find(room => room.AddMachine(row, wall: false, papers.Values));
        if (seller != null) objects.Add(seller.All[^1]);
    }

    /// <summary>The way out first: later doors keep their targets only behind it.</summary>
    IEnumerable<SceneObject> Markers()
    {
        for (int i = 0; i < plan.Exits.Count; i++)
        {
            var exit = plan.Exits[i];
            var door = i == 0 ? new InnerDoor(BuildingType.Outside, 0) : premises.Doors[i - 1];
            yield return Thing(csGenGizmo.ItemType.Door, door.Type, door.Target,
                door.At ?? exit.Inside(exit.From, FloorPlan.Step), exit.SideOf(exit.From).Yaw() + 180);
        }
        foreach (var person in People()) yield return person;
        foreach (var piece in objects) yield return Thing(csGenGizmo.ItemType.Active, piece.What.Row, 0, piece.At, piece.Yaw);
        foreach (var (paper, at) in papers)
            yield return Thing(csGenGizmo.ItemType.Journal, paper / 1000,
                paper % 1000, at, paper == Story.PlateThree ? -105 : luck.Next(360));
        foreach (var (kind, row, amount) in Finds())
            if (FreeSpot(premises.IsShelter ? Entry.From : AnyRoom(), .6f) is { } spot)
                yield return Thing(kind, row, amount, spot, luck.Next(360));
    }

    SceneObject Thing(csGenGizmo.ItemType kind, int index, int amount, Vector2 at, float yaw) =>
        Place(Node("Marker").With<csGenGizmo>(marker => (marker.itemtype, marker.item_index, marker.item_amout) = (kind, index, amount)), at, yaw);

    /// <summary>Shelters and homes of the story are quiet; in its other places only the dead walk.</summary>
    IEnumerable<SceneObject> People()
    {
        if (premises.IsQuiet) yield break;
        var kind = premises.IsOpen ? csGenGizmo.CharType.Random : csGenGizmo.CharType.Zombie;
        // The first task leads to the dispatchers: two are enough for bare hands.
        int count = premises.Kind == HouseKind.Dispatch ? 2 : Math.Clamp((int)(plan.Plot.Area / 130), 2, 7);
        for (int i = 0, tries = 0; i < count && tries < 60; tries++)
        {
            var room = AnyRoom();
            // Whoever comes in has time to look round, as far as the house allows.
            float fromDoor = tries < 30 ? 12 : 7;
            if (room == Entry.From && plan.Rooms.Count > 2 || FreeSpot(room, .9f, fromDoor) is not { } spot) continue;
            i++;
            yield return Place(Node("Marker").With<csGenGizmo>(marker => (marker.choice, marker.charchoice) = (csGenGizmo.Choice.Char, kind)), spot);
        }
    }

    /// <summary>What lies on the floor, rows of its tables or 0 for any. Places of the story keep all of it; elsewhere much of it isn't there.</summary>
    IEnumerable<(csGenGizmo.ItemType Kind, int Row, int Amount)> Finds()
    {
        if (premises.Row == Site.CandleLane)
        {
            // The bed is made for a guest, who gets supper and a hatchet, too.
            yield return (csGenGizmo.ItemType.Weapone, 5, 0);
            yield return (csGenGizmo.ItemType.Drop, 28, 2);
            yield return (csGenGizmo.ItemType.Drop, 30, 1);
        }
        if (!premises.IsOpen && premises.IsQuiet) yield break;
        int items = premises.IsOpen ? 2 + (int)(plan.Plot.Area / 160) : 2;
        for (int i = 0; i < items; i++) yield return (csGenGizmo.ItemType.Drop, 0, 0);
        if (premises.IsOpen || happening == Happening.LastStand) yield return (csGenGizmo.ItemType.Weapone, 0, 0);
        if (premises.IsOpen) yield return (csGenGizmo.ItemType.Costume, 0, 0);
    }

    Room AnyRoom()
    {
        while (true)
            if (plan.Rooms[luck.Next(plan.Rooms.Count)] is { Kind: not RoomKind.Depot } room) return room;
    }

    /// <summary>A place on the floor of a room that one can get to, away from doors and from whatever has its place already.</summary>
    Vector2? FreeSpot(Room room, float radius, float fromEntry = 3)
    {
        for (int i = 0; i < 10; i++)
        {
            if (furnishers[room.Number].FreeSpot(radius, luck) is not { } spot || !ways.Reaches(spot)) continue;
            if (Vector2.Distance(spot, EntrySpot) < fromEntry || used.Exists(other => Vector2.Distance(spot, other) < radius + .9f)) continue;
            if (plan.Exits.Exists(exit => Vector2.Distance(spot, exit.Inside(exit.From, FloorPlan.Step)) < 2.2f)
                || Array.Exists(premises.Spots, fixedSpot => Vector2.Distance(spot, fixedSpot.At) < 1.5f))
                continue;
            used.Add(spot);
            return spot;
        }
        return null;
    }
}
