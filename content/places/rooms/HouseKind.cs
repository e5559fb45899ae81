using static Tallowmark.Content.UsableObjects;

namespace Tallowmark.Content;

/// <summary>A kind of house: its usual size, what happened there, and its plans in the words of <see cref="FloorPlan"/>.</summary>
sealed record HouseKind(float Width, float Depth, Happening Happening, params string[] Plans)
{
    /// <summary>Of the walls that one sees whole.</summary>
    public float Height { get; init; } = 4.9f;

    /// <summary>No window, and lamps that burn by day.</summary>
    public bool Underground { get; init; }

    /// <summary>Rows of usable objects without which the place is of no use.</summary>
    public int[] Needs { get; init; } = [];

    /// <summary>Row of the vending machine that stands there, if there is room.</summary>
    public int Sells { get; init; }

    // ---- homes

    public static readonly HouseKind
        Flat = new(24, 20, Happening.Flight,
            "x(5:z(3:bath 6:bedroom) 7:z(4:kitchen 6:living))", "z(5:x(4:bath 6:bedroom) 6:x(4:kitchen 7:living))",
            "x(5:z(3:bath 5:kitchen) 7:z(4:bedroom 6:living))")
        { Needs = [Fridge] },
        House = new(28, 25, Happening.Flight,
            "z(6:x(3:bath 5:child 5:kitchen) =4:hall 8:x(6:bedroom 9:living))",
            "x(6:z(4:bath 6:kitchen) =4:hall 9:z(6:bedroom 8:living))", "z(7:x(6:study 3:bath 6:bedroom) 9:x(5:kitchen 9:living))")
        { Needs = [Fridge] },
        // one room to live, cook and sleep beside
        Bedsit = new(22, 18, Happening.Camp, "x(=7:z(4:bath 5:kitchen) 9:living)", "z(=7:x(4:bath 5:kitchen) 9:living)") { Needs = [Fridge] },
        Cottage = new(22, 21, Happening.Nature, "z(6:x(4:bath 6:bedroom) 8:x(4:kitchen 8:living))",
            "x(6:z(6:bedroom 5:kitchen) 8:z(4:bath 9:living))")
        { Needs = [Fridge] },
        // narrow, in a row with others
        Terrace = new(36, 14, Happening.Flight, "x(6:z(4:bath 6:kitchen) 10:living 7:bedroom)", "x(7:bedroom 10:living 6:z(5:bath 7:kitchen))") { Needs = [Fridge] },
        Villa = new(37, 28, Happening.Looted, "z(8:x(4:bath 7:bedroom 7:kitchen) 10:x(6:study 14:living 7:bedroom))") { Needs = [Fridge], Height = 5.6f },
        // somebody works where they live
        TradeHouse = new(26, 26, Happening.Looted, "x(=8:z(6:bedroom 4:bath 5:kitchen) 10:z(6:store 10:living))",
            "z(=8:x(6:bedroom 4:bath 5:kitchen) 10:x(6:store 10:living))")
        { Needs = [Fridge] },
        Motel = new(38, 26, Happening.Flight, "z(8:x(motelroom*9) =5:corridor 9:x(10:reception motelroom*9))") { Sells = MedicineMachine };

    // ---- shops and services

    public static readonly HouseKind
        Grocery = new(26, 22, Happening.Looted, "x(=7:z(5:store 3:office) 9:sales)", "z(=7:x(6:store 4:wc) 9:sales)"),
        Gunsmith = new(24, 20, Happening.Looted, "x(=8:z(5:workshop 4:store) 9:gunshop)",
            "z(=8:x(6:workshop 4:office) 9:gunshop)")
        { Needs = [GunCabinet], Sells = AmmunitionMachine },
        Chemist = new(24, 20, Happening.Looted, "x(=7:z(5:store 4:lab) 9:pharmacy)", "z(=7:x(5:lab 4:wc) 9:pharmacy)")
        { Needs = [MedicineCabinet], Sells = MedicineMachine },
        Diner = new(26, 21, Happening.Flight, "x(=7:z(6:kitchen 3:wc) 9:diner)", "z(=7:x(7:kitchen 3:wc) 9:diner)"),
        Office = new(32, 25, Happening.Flight, "z(7:x(office*9 4:wc) =4.5:corridor 9:x(8:reception office*10))"),
        Garage = new(28, 22, Happening.Looted, "x(=7:z(4:office 3:wc) 9:garage)") { Height = 5.6f },
        Workshop = new(26, 20, Happening.Camp, "x(=7:store 9:workhall)", "z(=7:x(5:store 4:office) 9:workhall)"),
        Warehouse = new(34, 27, Happening.Looted, "x(=7:z(4:office 3:wc 5:store) 9:warehouse)") { Height = 6.2f },
        Canteen = new(28, 21, Happening.Flight, "x(=7:z(6:kitchen 3:wc) 9:mess)"),
        RadioStation = new(26, 21, Happening.Flight, "z(=7:x(6:office 3:wc 5:archive) 9:x(9:studio 6:control))");

    // ---- for everybody

    public static readonly HouseKind
        Hospital = new(40, 30, Happening.Nature, "z(9:x(7:surgery 6:wc ward*11) =5:corridor 10:x(9:reception ward*12))")
        { Needs = [MedicineCabinet], Sells = MedicineMachine },
        Clinic = new(26, 21, Happening.Nature, "z(=7:x(4:wc 6:surgery) 9:x(7:reception 10:ward))") { Needs = [MedicineMachine, MedicineCabinet] },
        School = new(38, 28, Happening.Nature, "z(8:x(4:wc 6:office classroom*15) =5:corridor 11:x(classroom*18))") { Sells = AmmunitionMachine },
        Church = new(32, 22, Happening.Nature, "x(=6:z(5:sacristy 4:store) 9:nave)") { Height = 7.4f },
        CityHall = new(40, 30, Happening.Nature, "z(8:x(office*9 4:wc) =5:corridor 11:x(10:lobby 14:council 6:office))") { Height = 6, Sells = MedicineMachine },
        Police = new(34, 27, Happening.LastStand, "z(7:x(cell*5 7:armoury) =5:corridor 10:x(6:office 12:policehall))")
        { Needs = [GunCabinet], Sells = AmmunitionMachine },
        Base = new(36, 28, Happening.LastStand, "z(8:x(9:sleepers 4:wc 7:armoury) =5:corridor 9:x(8:mess 9:command))")
        { Needs = [GunCabinet], Sells = AmmunitionMachine },
        // what the captain kept lies in his room
        Headquarters = Base with { Plans = ["z(8:x(9:sleepers 4:wc 7:armoury) =5:corridor 9:x(9:command 8:mess))"] };

    // ---- shelters

    static readonly int[] household = [SleepingPlace, OfferBox, Workbench, Storage];

    public static readonly HouseKind
        Shelter = new(23, 19, Happening.Kept, "x(=7.5:z(6:sleeping 4:wc) 9:shelter)", "z(=7.5:x(6:sleeping 4:kitchen) 9:shelter)") { Needs = household },
        Cellar = Shelter with { Underground = true, Plans = ["x(=7.5:z(6:sleeping 4:wc) 9:shelter)"] },
        QuarryHut = new(27, 21, Happening.Kept, "x(=7:z(6:sleeping 5:store) 9:shelter)") { Needs = [.. household, AmmunitionBench, BombBench] },
        Wash = new(26, 21, Happening.Kept, "x(=7.5:z(6:sleeping 4:wc) 9:z(5:laundry 8:shelter))") { Needs = household },
        PumpHouse = new(26, 20, Happening.Kept, "x(=8:z(6:sleeping 6:plant) 9:shelter)") { Needs = household },
        SignalCabin = new(25, 20, Happening.Kept, "x(=8:z(6:sleeping 7:control) 9:shelter)") { Needs = [.. household, AmmunitionBench, BombBench] },
        Greenhouse = new(28, 23, Happening.Kept, "x(=8:z(6:sleeping 4:wc) 9:z(9:shelter 9:greenhouse))") { Needs = household },
        TramShed = new(31, 20, Happening.Kept, "x(9:z(=7:x(sleeping wc) 9:tramshed) =11:shelter)") { Needs = household },
        PrintWorks = new(29, 24, Happening.Kept, "x(=7.5:z(6:sleeping 4:wc) 9:z(10:workhall 10:shelter))") { Needs = household },
        Storekeeper = new(28, 25, Happening.Kept, "z(=11:shelter 9:x(=14:depot 8:z(6:sleeping 4:wc)))") { Needs = household };

    // ---- below the ground, and Wick House

    public static readonly HouseKind
        Bunker = new(32, 26, Happening.LastStand,
            "z(8:x(7:sleepers 5:plant 5:store) =5:corridor 9:x(6:mess 8:command 5:airlock))")
        { Underground = true, Sells = AmmunitionMachine },
        Tunnel = new(46, 15, Happening.Looted, "x(=7:store 9:tunnel =8:plant)") { Height = 5.4f, Underground = true },
        Dispatch = new(30, 24, Happening.Flight, "x(=9:z(9:office =13:sleepers) 9:control)") { Underground = true, Sells = AmmunitionMachine },
        ControlRoom = new(26, 20, Happening.Looted, "x(=7:z(5:office 3:wc) 9:control)") { Underground = true },
        Gatehouse = new(22, 17, Happening.Looted, "x(=7:store 9:control)") { Sells = AmmunitionMachine },
        Laboratory = new(32, 26, Happening.Looted, "z(8:x(7:coldstore 7:office 5:wc) =5:corridor 10:x(12:lab 6:control))") { Underground = true },
        WickHall = new(36, 27, Happening.Flight, "z(=7:x(office wc) 9:atrium)") { Height = 6, Sells = AmmunitionMachine },
        Archive = new(24, 19, Happening.Looted, "x(=7:office 9:archive)") { Underground = true },
        ColdStore = new(28, 20, Happening.Nature, "x(=6:z(office wc) 9:coldstore)") { Underground = true },
        TestHall = new(30, 24, Happening.LastStand, "z(=7:x(6:control 5:store) 9:test)") { Height = 6, Underground = true },
        Defence = new(24, 20, Happening.Kept, "x(=7:z(armoury store) 9:command)") { Underground = true };
}

/// <summary>What happened in a house: one story each, told by what lies about.</summary>
enum Happening
{
    /// <summary>Packed in a hurry: an open suitcase, clothes.</summary>
    Flight,
    /// <summary>A table turned over, sandbags, blood, boards before the windows.</summary>
    LastStand,
    /// <summary>Somebody slept here on the way.</summary>
    Camp,
    /// <summary>Grass and ivy have come in.</summary>
    Nature,
    /// <summary>Others were here first.</summary>
    Looted,
    /// <summary>People live here.</summary>
    Kept,
}
