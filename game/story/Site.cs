namespace Tallowmark;

/// <summary>Buildings of the story, by their rows in <c>BuildingData.csv</c>. Saved games know them by these numbers.</summary>
public static class Site
{
    /// <summary>In the street of the tutorial.</summary>
    public const int FirstLesson = 101;

    /// <summary>Shelters.</summary>
    public const int
        CandleLane = 111, FerrymansLoft = 112, ChandlersAttic = 113, TramShed = 114, SurveyorsDen = 115, Laundry = 116, PumpHouse = 117, QuarryHut = 118,
        BellYard = 119, OsksWarehouse = 120, PrintWorks = 121, WickCellar = 122, WashHouse = 123, SignalCabin = 124, Glasshouse = 125;

    /// <summary>Where the story leads.</summary>
    public const int
        LampLine = 131, Home = 132, Underpass = 133, AlbersFlat = 134, Motel = 135, Hospital = 136, School = 137, Hermitage = 138, Bunker = 139, Checkpoint = 140,
        UnclesHouse = 141, InnerBunker = 142, PoliceStation = 143, Church = 144, CityHall = 145, RadioStation = 146, MilitaryBase = 147, Gatehouse = 149,
        WickRowOne = 150, WickRowTwo = 151, WickRowThree = 152;

    /// <summary>Wick House, room by room.</summary>
    public const int
        WickHall = 153, Reception = 154, Canteen = 155, Ward = 156, Archive = 157, ColdStore = 158, TestHall = 159, ControlRoom = 160, LowerBunker = 161, WatchRoom = 299;

    /// <summary>Who lived there.</summary>
    public const int
        PawnbrokersHouse = 202, NetMakersHouse = 203, DresslersHouse = 204, FreysHouse = 205, PietsHouse = 206, IlsesLodgings = 207, TeaHouse = 208,
        YellowHouse = 236, Gunsmith = 237, Chemist = 238, Workshop = 243, WestCartridges = 245, EastCartridges = 246, PrintersHouse = 247, MayorsHouse = 248,
        OsksHouse = 249, RusksHouse = 262, AssistantsHouse = 263, EngineersHouse = 264, WorksTunnel = 265;
}
