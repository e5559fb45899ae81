using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>
/// A whole interior from a number: plan, windows, furniture, then markers and scenes. The first try in which everything that is
/// needed has its place and can be reached counts; so the same number always gives the same house. Triangles come later,
/// when the card asks for them.
/// </summary>
sealed partial class Interior
{
    const int MostAttempts = 80;

    readonly Premises premises;
    readonly FloorPlan plan;
    readonly Happening happening;

    /// <summary>Colours that go through the whole house.</summary>
    readonly int taste;
    readonly int seed;

    readonly List<Furnisher> furnishers = [];

    /// <summary>Free floor near the way in, for people who come from the street.</summary>
    readonly Plot meeting;
    readonly WalkMap ways;

    Doorway Entry => plan.Exits[0];

    /// <summary>Where one stands who comes in.</summary>
    Vector2 EntrySpot => Entry.Inside(Entry.From, FloorPlan.Step);

    IEnumerable<PlacedFurniture> Furniture => furnishers.SelectMany(furnisher => furnisher.All);

    /// <summary>The rooms behind every door: one template for each row of the building table.</summary>
    [Template("Prefab/Building/Building_{n}")]
    static SceneObject? Building(int row)
    {
        if (Premises.Of(row) is not { } premises) return null;
        return premises.IsOrdinary
            ? Node("Building", Node("Char"), Node("Obj"), Node("Eff"), Node("New"), Node("Light"), Node("Event"), Node("Rooms"))
                .With<TurnedRooms>(rooms => rooms.Row = row)
            : Make(premises, turns: 0).ToObject();
    }

    /// <param name="turns">Quarter turns of the house: each has rooms of its own, for the far walls are those of the picture.</param>
    public static Interior Make(Premises premises, int turns)
    {
        int number = premises.Row * 4 + turns;
        Random taste = new(number);
        int first = taste.Next(premises.Kind.Plans.Length), look = premises.IsOrdinary ? number : premises.Row;
        var happening = premises.IsOrdinary && taste.Chance(.5f) ? (Happening)taste.Next((int)Happening.Kept) : premises.Kind.Happening;
        for (int attempt = 0; attempt < MostAttempts; attempt++)
        {
            int seed = number + attempt * 7907;
            // a plan that doesn't work out is given up after a while
            var text = premises.Kind.Plans[(first + attempt / 12) % premises.Kind.Plans.Length];
            if (FloorPlan.Make(text, premises.Plot, new(seed * 131), [.. premises.Doors.Select(door => door.At)]) is not { } plan) continue;
            if (MeetingIn(plan) is not { } meeting) continue;
            Interior interior = new(premises, turns, plan, meeting, happening, look, seed);
            if (interior.IsComplete() && interior.PlaceStory()) return interior;
        }
        throw new InvalidOperationException($"building {premises.Row} has no place for all that belongs there; each scene needs a doorway of its own");
    }

    Interior(Premises premises, int turns, FloorPlan plan, Plot meeting, Happening happening, int taste, int seed)
    {
        (this.premises, this.turns, this.plan, this.meeting, this.happening, this.taste, this.seed) = (premises, turns, plan, meeting, happening, taste, seed);
        luck = new(seed * 17 + 5);
        foreach (var room in plan.Rooms)
        {
            Furnisher furnisher = new(premises, plan, room, seed, meeting, taste);
            if (room == plan.Main) furnisher.AddShowpiece(Showpiece.Of(premises, taste));
            else if (room.Kind == RoomKind.Council) furnisher.AddShowpiece(Showpiece.MayorsSeat);
            if (!premises.Kind.Underground) Shell.AddWindows(plan, room, taste, furnisher);
            furnisher.Furnish();
            furnishers.Add(furnisher);
        }
        furnishers[plan.Largest.Number].AddTrace(happening);

        ways = new(plan.Plot);
        foreach (var wall in Walls()) ways.Block(wall);
        foreach (var door in plan.Doorways)
            if (door.Kind == Doorway.Leaf.Shutter) ways.Block(Gap(door));
        foreach (var piece in Furniture)
            foreach (var solid in piece.Solids) ways.Block(solid);
    }

    /// <summary>4 to 19 units from the way in, and rather at the near walls: the far ones belong to the furniture.</summary>
    static Plot? MeetingIn(FloorPlan plan)
    {
        const float half = 2.5f;
        var entry = plan.Exits[0].Inside(plan.Exits[0].From, FloorPlan.Step);
        (float Cost, Vector2 At) best = (float.MaxValue, default);
        foreach (var room in plan.Rooms)
        {
            if (room.Kind.Privacy() > 7) continue;
            var inner = room.Plot.Grown(-half - .3f);
            for (float x = inner.West; x <= inner.East; x += .5f)
                for (float z = inner.South; z <= inner.North; z += .5f)
                {
                    Vector2 at = new(x, z);
                    float away = Vector2.Distance(at, entry);
                    if (away is < 4.2f or > 19 || room.Doorways.Exists(door => Vector2.Distance(door.Inside(room, 0), at) < 2.6f)) continue;
                    float cost = away * .1f - MathF.Min(room.Plot.Area, 200) * .02f - (room.Plot.East - x + room.Plot.North - z) * .25f;
                    if (cost < best.Cost) best = (cost, at);
                }
        }
        return best.Cost == float.MaxValue ? null : Plot.Around(best.At, half * 2, half * 2);
    }

    /// <summary>Walks through the house and looks for everything that must be there.</summary>
    bool IsComplete()
    {
        if (EntrySpot.Y < premises.EntryBeyond || !ways.WalkFrom(EntrySpot)) return false;
        return plan.Rooms.TrueForAll(room => room.Kind == RoomKind.Depot || ways.ReachesInto(room.Plot.Grown(-1)))
            && Array.TrueForAll(premises.Needs, row => Furniture.Any(piece => piece.What.Row == row))
            && furnishers.TrueForAll(furnisher => furnisher.All.TrueForAll(piece => piece.What.Row == 0
                || ways.ReachesInto(piece.Plot.Grown(1.7f).Within(furnisher.Room.Plot))))
            && Array.TrueForAll(premises.Spots, spot => plan.IsClear(spot.At, spot.Under == null ? 1.3f : 1)
                && (ways.Reaches(spot.At) || spot.Under != null || plan.RoomAt(spot.At)!.Kind == RoomKind.Depot))
            && plan.Exits.TrueForAll(exit => ways.Reaches(exit.Inside(exit.From, FloorPlan.Step)))
            && ways.Reaches(meeting.Middle);
    }

    // ---- walls as one bumps into them

    IEnumerable<Plot> Walls()
    {
        foreach (var wall in plan.Walls())
        {
            float from = wall.From - (wall.IsFar || wall.IsNear ? WallPiece.Outer : 0), to = wall.To + (wall.IsFar || wall.IsNear ? WallPiece.Outer : 0);
            foreach (var door in plan.Doorways.Where(wall.Has).OrderBy(door => door.Middle))
            {
                yield return Piece(wall, from, door.Middle - door.Width / 2);
                from = door.Middle + door.Width / 2;
            }
            yield return Piece(wall, from, to);
        }
    }

    static Plot Piece(WallPiece wall, float from, float to)
    {
        float half = wall.Thickness / 2;
        return wall.RunsEast ? new(from, wall.Line - half, to, wall.Line + half) : new(wall.Line - half, from, wall.Line + half, to);
    }

    static Plot Gap(Doorway door) =>
        door.RunsEast ? Plot.Around(new(door.Middle, door.Wall), door.Width, WallPiece.Inner)
            : Plot.Around(new(door.Wall, door.Middle), WallPiece.Inner, door.Width);
}

/// <summary>
/// Ordinary houses stand turned, each time otherwise, while far and near walls belong to the picture: so their rooms are laid
/// out when the house comes on, for the way it stands then. Turned back, it has the same rooms again.
/// </summary>
sealed class TurnedRooms : Component
{
    public int Row;

    int laidOut = -1;

    protected override void Activated()
    {
        int turns = (int)MathF.Round(Object.Angles.Y / 90) % 4;
        if (turns == laidOut) return;
        laidOut = turns;
        foreach (var group in Interior.Make(Premises.Of(Row)!, turns).ToObject().Children)
        {
            var own = Object.Need(group.Name);
            foreach (var old in own.Children) old.Destroy();
            foreach (var thing in group.Children) thing.SetParent(own, keepPose: false);
        }
    }
}
