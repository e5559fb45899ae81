using static Tallowmark.Content.UsableObjects;

namespace Tallowmark.Content;

/// <summary>
/// Furnishes one room: most important things first, and what does not fit is left out. Whoever comes in must still get to
/// every other door and to the front of whatever can be searched.
/// </summary>
sealed partial class Furnisher
{
    public readonly Room Room;
    public readonly List<PlacedFurniture> All = [];

    readonly FloorPlan plan;
    readonly Premises premises;
    readonly Random random;
    readonly int taste;
    readonly Plot floor;

    /// <summary>What stands there already, and what must stay free.</summary>
    readonly List<Plot> taken = [], kept = [];

    /// <summary>Where people must be able to get; the first is a door.</summary>
    readonly List<Vector2> goals = [];
    readonly WalkMap ways;

    /// <param name="meeting">Free floor for people who come in.</param>
    /// <param name="taste">Of the house.</param>
    public Furnisher(Premises premises, FloorPlan plan, Room room, int seed, Plot meeting, int taste)
    {
        (this.premises, this.plan, Room, this.taste) = (premises, plan, room, taste);
        random = new(seed * 31 + room.Number * 977);
        floor = room.Plot.Grown(-.26f);
        ways = new(room.Plot);
        foreach (var wall in Enum.GetValues<Side>()) ways.Block(Beyond(wall));

        foreach (var door in room.Doorways)
        {
            // who comes in from elsewhere stands a step before the door and looks into the room
            float deep = door.To == null ? 3.8f : 2.6f;
            var before = door.Inside(room, deep / 2);
            kept.Add(door.RunsEast ? Plot.Around(before, door.Width + .3f, deep) : Plot.Around(before, deep, door.Width + .3f));
            goals.Add(door.Inside(room, 1.3f));
        }
        if (room.Plot.Holds(meeting.Middle)) Keep(meeting);
        foreach (var spot in premises.Spots)
        {
            if (!room.Plot.Holds(spot.At)) continue;
            if (spot.Under is { } table) Put(table, spot.At, spot.Back);
            else Keep(Plot.Around(spot.At, spot.Radius * 2, spot.Radius * 2));
        }
    }

    /// <summary>What lies behind a wall of the room.</summary>
    Plot Beyond(Side wall) => wall switch
    {
        Side.North => floor with { South = floor.North, North = floor.North + 2 },
        Side.East => floor with { West = floor.East, East = floor.East + 2 },
        Side.South => floor with { North = floor.South, South = floor.South - 2 },
        _ => floor with { East = floor.West, West = floor.West - 2 },
    };

    void Keep(Plot plot)
    {
        kept.Add(plot);
        goals.Add(plot.Middle);
    }

    static Plot Area(Furniture what, Vector2 at, Side back) =>
        back.RunsEast() ? Plot.Around(at, what.Width, what.Depth) : Plot.Around(at, what.Depth, what.Width);

    static Vector2? Front(Furniture what, Vector2 at, Side back) => what.Row == 0 ? null : at + back.Ahead() * (what.Depth / 2 + .8f);

    void Put(Furniture what, Vector2 at, Side back, float turn = 0)
    {
        var plot = Area(what, at, back);
        taken.Add(plot);
        var solids = what.Solids(at, back);
        foreach (var solid in solids) ways.Block(solid);
        if (Front(what, at, back) is { } front)
        {
            goals.Add(front);
            kept.Add(Plot.Around(front, 1.6f, 1.6f));
        }
        All.Add(new(what, at, back, plot, solids, turn));
    }

    bool Fits(Furniture what, Vector2 at, Side back)
    {
        var plot = Area(what, at, back);
        if (!floor.Holds(plot) || taken.Exists(plot.Meets) || kept.Exists(plot.Meets)) return false;
        if (what.Front == 0) return true;
        var middle = at + back.Ahead() * ((what.Depth + what.Front) / 2);
        var before = back.RunsEast() ? Plot.Around(middle, what.Width * .8f, what.Front) : Plot.Around(middle, what.Front, what.Width * .8f);
        return floor.Holds(before, .1f) && !taken.Exists(before.Meets);
    }

    /// <summary>Whoever stands before that and searches would open what is at the other place.</summary>
    static bool IsNearer(Vector2 other, Furniture what, Vector2 at, Side back) =>
        Front(what, at, back) is { } front && Vector2.Distance(front, other) < Vector2.Distance(front, at);

    /// <summary>Everything stays within reach when that stands there, too.</summary>
    bool LeavesWays(Furniture what, Vector2 at, Side back)
    {
        if (what.Row != 0
            && All.Exists(piece => piece.What.Row != 0
                && (IsNearer(piece.At, what, at, back) || IsNearer(at, piece.What, piece.At, piece.Back))))
            return false;
        var solids = what.Solids(at, back);
        if (solids.Length == 0) return true;
        if (Array.Exists(solids, solid => IsTight(what, solid, what.OffWall == 0 && IsAtWall(what, at, back) ? back : null))) return false;
        if (!ways.WalkFrom(goals[0], solids)) return false;
        return goals.TrueForAll(ways.Reaches) && (Front(what, at, back) is not { } front || ways.Reaches(front));
    }

    /// <summary>
    /// Leaves a gap that looks open, and where one gets stuck all the same. Beside pieces at the same wall a gap leads nowhere, and
    /// between rows of the same thing everybody knows how to walk.
    /// </summary>
    bool IsTight(Furniture what, Plot solid, Side? wall)
    {
        foreach (var side in Enum.GetValues<Side>())
            if (wall == null && IsGap(solid, Beyond(side), open: 1.7f)) return true;
        return All.Exists(piece => piece.What.Name != what.Name && !(piece.Back == wall && IsAtWall(piece.What, piece.At, piece.Back))
            && Array.Exists(piece.Solids, other => IsGap(solid, other)));
    }

    /// <param name="open">So wide that one walks through without a thought; along a wall one slides.</param>
    static bool IsGap(Plot a, Plot b, float open = 2.4f)
    {
        const float closed = .9f;
        float east = MathF.Max(0, MathF.Max(a.West - b.East, b.West - a.East)), north = MathF.Max(0, MathF.Max(a.South - b.North, b.South - a.North));
        float gap = new Vector2(east, north).Length();
        return gap > closed && gap < open;
    }

    bool IsAtWall(Furniture what, Vector2 at, Side back) => MathF.Abs(back switch
    {
        Side.North => floor.North - at.Y,
        Side.East => floor.East - at.X,
        Side.South => at.Y - floor.South,
        _ => at.X - floor.West,
    } - what.Depth / 2) < .1f;

    /// <summary>A free place on the floor, for something that lies or stands about; null when none was found.</summary>
    public Vector2? FreeSpot(float radius, Random? luck)
    {
        luck ??= random;
        for (int i = 0; i < 60; i++)
        {
            Vector2 at = new(luck.Range(floor.West + radius, floor.East - radius), luck.Range(floor.South + radius, floor.North - radius));
            var plot = Plot.Around(at, radius * 2, radius * 2);
            if (!taken.Exists(plot.Meets)) return at;
        }
        return null;
    }

    // ---- what can be searched or used

    int Cloth => Decor.Of(taste).Cloth;

    /// <summary>Where a shelter is, people keep house; elsewhere the same things are scenery. Devices of the story stand in their own places.</summary>
    Furniture Usable(int row) => Furniture.Of(row, Cloth, Decor.Of(taste).Trim, usable: row switch
    {
        OfferBox or Workbench or AmmunitionBench or BombBench or Storage => premises.IsShelter && Room.Kind == RoomKind.Shelter,
        Radio => false,
        Terminal => premises.Needs.Contains(Terminal),
        _ => true,
    });

    /// <summary>Something for sale, at a wall or out in the room, and on no paper.</summary>
    public bool AddMachine(int row, bool wall, IEnumerable<Vector2> papers)
    {
        kept.AddRange(papers.Select(paper => Plot.Around(paper, 1.8f, 1.8f)));
        return wall ? Wall(Usable(row), 1, farWalls) : Middle(Usable(row));
    }

    /// <summary>It faces his radios, with the lamp beside it, and comes last: in saved runs nothing else moves.</summary>
    public void AddUnclesChair() => Put(HomeFurniture.Armchair(Colors.Leather), All[0].At + new Vector2(-1.9f, -2.1f), Side.South);
}
