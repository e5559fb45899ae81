using static Tallowmark.Content.UsableObjects;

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
        Needs = row switch
        {
            Site.FirstLesson => [.. Kind.Needs, KitchenCupboard],
            Site.Home => [.. Kind.Needs, SleepingPlace],
            Site.ControlRoom => [.. Kind.Needs, Terminal],
            _ => Kind.Needs,
        };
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
    public bool IsQuiet =>
        Type is BuildingType.Shelter or BuildingType.CartridgeShop or BuildingType.WatchRoom
        || Row is Site.FirstLesson or Site.Home or Site.AlbersFlat or Site.Hermitage or Site.Gatehouse or Site.WickHall;

    /// <summary>People come in from north of this line.</summary>
    public float EntryBeyond => Row == Site.FirstLesson ? 6 : float.MinValue;

    /// <summary>Rows without a name are ordinary houses: their notes in the table say which.</summary>
    static HouseKind KindOf(int row) => row switch
    {
        4 or Site.Home or Site.AlbersFlat or Site.IlsesLodgings => HouseKind.Flat,
        5 or Site.Hermitage => HouseKind.Bedsit,
        2 or Site.FreysHouse or Site.OsksHouse => HouseKind.Cottage,
        3 or Site.WickRowOne or Site.WickRowTwo or Site.WickRowThree => HouseKind.Terrace,
        Site.MayorsHouse or Site.RusksHouse => HouseKind.Villa,
        Site.PawnbrokersHouse or Site.NetMakersHouse or Site.EngineersHouse => HouseKind.TradeHouse,
        6 or 7 or 16 => HouseKind.Grocery,
        8 or Site.Workshop or Site.PrintersHouse => HouseKind.Workshop,
        9 or Site.TeaHouse => HouseKind.Diner,
        10 => HouseKind.Office,
        11 => HouseKind.Clinic,
        12 or Site.PoliceStation => HouseKind.Police,
        13 => HouseKind.Garage,
        14 => HouseKind.Warehouse,
        15 or Site.School => HouseKind.School,
        Site.CandleLane or Site.WickCellar => HouseKind.Cellar,
        Site.FerrymansLoft or Site.ChandlersAttic or Site.SurveyorsDen or Site.BellYard => HouseKind.Shelter,
        Site.TramShed => HouseKind.TramShed,
        Site.Laundry or Site.WashHouse => HouseKind.Wash,
        Site.PumpHouse => HouseKind.PumpHouse,
        Site.QuarryHut => HouseKind.QuarryHut,
        Site.OsksWarehouse => HouseKind.Storekeeper,
        Site.PrintWorks => HouseKind.PrintWorks,
        Site.SignalCabin => HouseKind.SignalCabin,
        Site.Glasshouse => HouseKind.Greenhouse,
        Site.LampLine => HouseKind.Dispatch,
        Site.Underpass or Site.WorksTunnel => HouseKind.Tunnel,
        Site.Motel => HouseKind.Motel,
        Site.Hospital or Site.Ward => HouseKind.Hospital,
        Site.Bunker or Site.InnerBunker => HouseKind.Bunker,
        Site.Checkpoint => HouseKind.Base,
        Site.MilitaryBase => HouseKind.Headquarters,
        Site.Church => HouseKind.Church,
        Site.CityHall => HouseKind.CityHall,
        Site.RadioStation => HouseKind.RadioStation,
        Site.Gatehouse => HouseKind.Gatehouse,
        Site.WickHall => HouseKind.WickHall,
        Site.Reception => HouseKind.Office,
        Site.Canteen => HouseKind.Canteen,
        Site.Archive => HouseKind.Archive,
        Site.ColdStore => HouseKind.ColdStore,
        Site.TestHall => HouseKind.TestHall,
        Site.ControlRoom => HouseKind.ControlRoom,
        Site.LowerBunker => HouseKind.Laboratory,
        Site.Gunsmith or Site.WestCartridges or Site.EastCartridges => HouseKind.Gunsmith,
        Site.Chemist => HouseKind.Chemist,
        Site.WatchRoom => HouseKind.Defence,
        _ => HouseKind.House,
    };

    static IEnumerable<InnerDoor> DoorsOf(int row)
    {
        foreach (var (other, building) in BaseData.BuildingList)
            if (building.genname == row.ToString())
                yield return new(building.type, other, other == Site.WatchRoom ? new(2.44f, 2.81f) : null);
        if (row == Site.Hermitage) yield return new(BuildingType.FarExit, 1002);
        if (row == Site.InnerBunker) yield return new(BuildingType.FarExit, 1001);
    }

    /// <summary>Rooms whose walls the fixed spots decide.</summary>
    static Plot? PlotOf(int row) => row switch
    {
        Site.FirstLesson => new(-25.6f, -16, 2.4f, 9),
        Site.OsksWarehouse => new(-15, -17, 13.5f, 8),
        Site.WickCellar => new(-11, -15, 12.5f, 4.5f),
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
