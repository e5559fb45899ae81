namespace Tallowmark.Content;

/// <summary>A place on the floor that the story needs: free, or with something of the right height under it.</summary>
/// <param name="Back">The wall behind what stands there.</param>
readonly record struct Spot(Vector2 At, float Radius, Furniture? Under = null, Side Back = Side.North);

/// <summary>A door into another place, or far away.</summary>
/// <param name="Type">A <see cref="BuildingType"/>.</param>
/// <param name="Target">Row of the building behind it, or number of a far exit.</param>
/// <param name="At">Where people stand who come out of it, if that is fixed.</param>
readonly record struct InnerDoor(int Type, int Target, Vector2? At = null);

/// <summary>What a row of the building table asks of its interior.</summary>
sealed partial class Premises
{
    public readonly int Row, Type;
    public readonly HouseKind Kind;
    public readonly Plot Plot;
    public readonly Spot[] Spots;
    public readonly InnerDoor[] Doors;

    /// <summary>Usable objects that must be there.</summary>
    public readonly int[] Needs;

    Premises(int row, int type)
    {
        (Row, Type) = (row, type);
        Kind = KindOf(row);
        Spots = SpotsOf(row);
        Doors = [.. DoorsOf(row)];
        // In their own flat the player can sleep.
        Needs = row switch { 101 => [.. Kind.Needs, 6], 132 => [.. Kind.Needs, 37], 160 => [.. Kind.Needs, 47], _ => Kind.Needs };
        Plot = PlotOf(row) ?? Around(Spots, Kind);
    }

    /// <summary>Null when the table has no such row.</summary>
    public static Premises? Of(int row) => BaseData.BuildingList.TryGetValue(row, out var building) ? new(row, building.type) : null;

    /// <summary>Drawn at random behind many doors, and turned as the house stands.</summary>
    public bool IsOrdinary => Type == BuildingType.House;

    public bool IsShelter => Type == BuildingType.Shelter;

    /// <summary>People come and go, and what is there is a matter of luck.</summary>
    public bool IsOpen => Type is BuildingType.House or BuildingType.StoryHouse;

    /// <summary>Nobody is there, or whoever lives there has gone.</summary>
    public bool IsQuiet => Type is BuildingType.Shelter or BuildingType.CartridgeShop or BuildingType.WatchRoom || Row is 101 or 132 or 134 or 138 or 149 or 153;

    /// <summary>People come in from north of this line.</summary>
    public float EntryBeyond => Row == 101 ? 6 : float.MinValue;

    static HouseKind KindOf(int row) => row switch
    {
        4 or 132 or 134 or 207 => HouseKind.Flat,
        5 or 138 => HouseKind.Bedsit,
        2 or 205 or 249 => HouseKind.Cottage,
        3 or 150 or 151 or 152 => HouseKind.Terrace,
        248 or 262 => HouseKind.Villa,
        202 or 203 or 264 => HouseKind.TradeHouse,
        6 or 7 or 16 => HouseKind.Grocery,
        8 or 243 or 247 => HouseKind.Workshop,
        9 or 208 => HouseKind.Diner,
        10 => HouseKind.Office,
        11 => HouseKind.Clinic,
        12 or 143 => HouseKind.Police,
        13 => HouseKind.Garage,
        14 => HouseKind.Warehouse,
        15 or 137 => HouseKind.School,
        111 or 122 => HouseKind.Cellar,
        112 or 113 or 115 or 119 => HouseKind.Shelter,
        114 => HouseKind.TramShed,
        116 or 123 => HouseKind.Wash,
        117 => HouseKind.PumpHouse,
        118 => HouseKind.QuarryHut,
        120 => HouseKind.Storekeeper,
        121 => HouseKind.PrintWorks,
        124 => HouseKind.SignalCabin,
        125 => HouseKind.Greenhouse,
        131 => HouseKind.Dispatch,
        133 or 265 => HouseKind.Tunnel,
        135 => HouseKind.Motel,
        136 or 156 => HouseKind.Hospital,
        139 or 142 => HouseKind.Bunker,
        140 => HouseKind.Base,
        147 => HouseKind.Headquarters,
        144 => HouseKind.Church,
        145 => HouseKind.CityHall,
        146 => HouseKind.RadioStation,
        149 => HouseKind.Gatehouse,
        153 => HouseKind.WickHall,
        154 => HouseKind.Office,
        155 => HouseKind.Canteen,
        157 => HouseKind.Archive,
        158 => HouseKind.ColdStore,
        159 => HouseKind.TestHall,
        160 => HouseKind.ControlRoom,
        161 => HouseKind.Laboratory,
        237 or 245 or 246 => HouseKind.Gunsmith,
        238 => HouseKind.Chemist,
        299 => HouseKind.Defence,
        _ => HouseKind.House,
    };

    // ---- where the story puts something, wherever the furniture would like to stand

    static Spot[] SpotsOf(int row) => row switch
    {
        // what somebody new is told to search
        101 => [On(Furniture.Of(6, Tone.Teal, Tone.Wood, usable: true), 1.31f, -2.69f) with { Back = Side.East }],
        120 => [Free(-7.56f, -.29f), Free(-7.65f, -2.6f)],
        131 => [Free(-24.3f, 15.5f), Free(-24.44f, 8.82f)],
        135 => [Free(-7, 4.8f)],
        138 => [Free(5.35f, -6.21f)],
        140 => [On(HomeFurniture.Stand(1.21f), 11.63f, 5)],
        141 => [Free(-13.32f, 7.2f)],
        // the dead come through the ceiling
        143 => [Free(6.14f, -6.71f), Free(6.56f, -2.17f), Free(8.21f, 4.04f), Free(5.57f, -1.11f), Free(11.98f, -7.76f), Free(5.45f, 5.07f)],
        145 => [On(HomeFurniture.Stand(1.6f), -8.37f, 10.13f)],
        147 => [Free(2.84f, -12.51f)],
        // a giant
        159 => [new(new(-6.08f, 6.25f), 2)],
        161 => [On(WorksFurniture.Hatch, -7, -7), Free(-7, -9.4f)],
        236 => [Free(1.46f, 14.98f), Free(13.71f, 24.37f)],
        249 => [On(HomeFurniture.Stand(1.2f), -10.17f, -7.31f)],
        263 => [Free(6.32f, -7.44f)],
        264 => [Free(-2.2f, -1.43f)],
        299 => [new(new(-1.5f, -1.5f), 1.6f)],
        _ => [],
    };

    static Spot Free(float x, float z) => new(new(x, z), .9f);

    static Spot On(Furniture what, float x, float z) => new(new(x, z), 0, what);

    static IEnumerable<InnerDoor> DoorsOf(int row)
    {
        foreach (var (other, building) in BaseData.BuildingList)
            if (building.genname == row.ToString())
                yield return new(building.type, other, other == 299 ? new(2.44f, 2.81f) : null);
        if (row == 138) yield return new(BuildingType.FarExit, 1002);
        if (row == 142) yield return new(BuildingType.FarExit, 1001);
    }

    /// <summary>Rooms whose walls the fixed spots decide.</summary>
    static Plot? PlotOf(int row) => row switch
    {
        101 => new(-25.6f, -16, 2.4f, 9),
        120 => new(-15, -17, 13.5f, 8),
        122 => new(-11, -15, 12.5f, 4.5f),
        _ => null,
    };

    /// <summary>Of the usual size, moved so that the story's spots lie inside, and larger where they don't fit otherwise.</summary>
    static Plot Around(Spot[] spots, HouseKind kind)
    {
        const float toWall = 3.5f;
        Vector2 min = Vector2.Zero, max = Vector2.Zero, size = new(kind.Width, kind.Depth);
        if (spots.Length > 0)
        {
            min = spots.Select(spot => spot.At).Aggregate(Vector2.Min) - new Vector2(toWall);
            max = spots.Select(spot => spot.At).Aggregate(Vector2.Max) + new Vector2(toWall);
        }
        size = Vector2.Max(size, new(MathF.Ceiling(max.X - min.X), MathF.Ceiling(max.Y - min.Y)));
        var corner = Vector2.Min(Vector2.Max(-size / 2, max - size), min);
        corner = new(MathF.Floor(corner.X * 2) / 2, MathF.Floor(corner.Y * 2) / 2);
        return new(corner.X, corner.Y, corner.X + size.X, corner.Y + size.Y);
    }
}
