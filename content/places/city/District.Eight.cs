namespace Tallowmark.Content;

/// <summary>The eight. What tells them apart at a glance: the colour of the roofs, the windows, the road, the open block.</summary>
sealed partial record District
{
    static readonly District westBank = new()
    {
        Walls = [0xA0664F, 0x97604A, 0xB98A6C, 0xCDBB9C], Trims = [0xDDD3BE], Roofs = [0x62707A, 0x6E7A80, 0x5B666E],
        ShopFronts = [0x54706A, 0x3F6470, 0x6F8A84], Cloths = [0x3F6470, 0x54706A], Slabs = [0xA9A294],
        RoofKinds = [Roof.Gable, Roof.Gable, Roof.Mansard], Panes = Panes.Sash, Court = Court.Gardens,
        Ivy = .55f, BareBrick = .2f, Awnings = .4f, Autumn = .15f, Green = 1.3f,
        Crossing = Crossings.BoatSign, OpenBlock = Dock.Plan, ClosedSide = Rims.Canal,
    };

    static readonly District oldTown = new()
    {
        Walls = [0xD9B27E, 0xCF9C78, 0xD8C9A0, 0xBF8268, 0xA9B09A], Trims = [0xE2D8C2], Roofs = [0x96584A, 0x8C5648, 0x9C6A54],
        ShopFronts = [0x5E7F78, 0x7A8F6A, 0x7D5A48, 0x4F7078], Cloths = [0x9C4A3C, 0x8C6A4C, 0x54706A], Slabs = [0xB5A88E, 0xADA08A],
        RoofKinds = [Roof.Gable, Roof.Mansard], Panes = Panes.Shutters, Court = Court.Paved, Yard = 0x8E8470,
        Low = 2, High = 3, Ivy = .4f, BareBrick = .4f, Awnings = .75f, Autumn = .35f, Road = Paving.Setts, RoadColor = 0x7E786E,
        Crossing = Crossings.StoneRose, OpenBlock = Market.Plan, ClosedSide = Rims.GardenWall,
    };

    static readonly District northQuarter = new()
    {
        Walls = [0xD6CBB0, 0xC9C2AC, 0xDCD2BA, 0xC4B79C], Trims = [0xE8E0CC], Roofs = [0x6F9384, 0x64877A, 0x7A9A8A],
        ShopFronts = [0x3E5A52, 0x5A4A3E, 0x47595E], Cloths = [0x3E5A52, 0x7A4A44], Slabs = [0xB9B09C, 0xAFA692],
        RoofKinds = [Roof.Mansard], Panes = Panes.Arches, Court = Court.Paved, Yard = 0x8A8574, Soil = 0x6F7448,
        Low = 2, High = 4, Ivy = .3f, BareBrick = .12f, Awnings = .35f, Autumn = .45f, Road = Paving.Asphalt, RoadColor = 0x6E6C68, TramRails = true,
        ShopDoors = 0304050608, Containers = [1, 2, 4, 8, 21, 27, 31, 32, 36],
        Crossing = Crossings.TramStones, OpenBlock = Park.Plan, ClosedSide = Rims.CityWall,
    };

    static readonly District farNorth = new()
    {
        Walls = [0xC9B878, 0x8FA3A6, 0xD8D2C0, 0xB58A6E, 0x9DAA8C], Trims = [0xE6E0D0], Roofs = [0x8C7F6A, 0x9A8B70, 0x7F7868],
        ShopFronts = [0x6E7F86, 0x8A6A4C, 0x5E7A6C], Cloths = [0x8C6A4C], Slabs = [0xA29C8E, 0x999385], Plinth = 0x8E8672,
        RoofKinds = [Roof.Gable, Roof.Gable, Roof.Hip], Panes = Panes.Cottage, Court = Court.Gardens, Soil = 0x878052, Boards = .55f, Apart = 2.6f,
        Low = 1, High = 2, Ivy = .2f, BareBrick = 0, Awnings = .15f, Autumn = .4f, Green = 1.25f, Shops = .4f, Pines = true, Road = Paving.Gravel, RoadColor = 0x7F735C,
        ShopDoors = 0304091000, Containers = [1, 2, 19, 21, 30, 31, 32, 36],
        Crossing = Crossings.GreenIsland, OpenBlock = Quarry.Plan, ClosedSide = Rims.Cliff,
    };

    static readonly District centre = new()
    {
        Walls = [0xBDB7A8, 0xA9AAA4, 0xCBC1AA, 0x969C9A], Trims = [0xCFC8B8], Roofs = [0x7C7974],
        ShopFronts = [0x3F5058, 0x5B6468, 0x4F6A68], Cloths = [0x55677A, 0x7A4A44], Slabs = [0xB7B2A6, 0xAAA69B], Plinth = 0x77736A,
        RoofKinds = [Roof.Flat], Panes = Panes.Bands, Court = Court.CarPark, Yard = 0x6E6E6C,
        Low = 2, High = 4, Ivy = .35f, BareBrick = 0, Awnings = .25f, Autumn = .3f, Green = .7f, RoadColor = 0x62646A,
        ShopDoors = 0304050607, HomeDoors = 0206080000, Containers = [1, 2, 4, 21, 27, 28, 29, 31, 32, 36],
        Crossing = Crossings.KeepClear, OpenBlock = Checkpoint.Plan, ClosedSide = Rims.GardenWall,
    };

    static readonly District wickRow = new()
    {
        Walls = [0x8A5444, 0x7C4E42, 0x95685A, 0x86705E], Trims = [0xA89C86], Roofs = [0x75675A, 0x7C5A4A, 0x6B7270],
        ShopFronts = [0x5F5A4A, 0x6B4A3A, 0x4E5A58], Cloths = [0x8C7B5C], Slabs = [0x989183, 0x8C867A], Plinth = 0x5E5248, Brick = 0x6B3F34,
        RoofKinds = [Roof.Saw, Roof.Gable], Panes = Panes.Works, Court = Court.Gravel, Soil = 0x7A6B4C, Yard = 0x7D7058,
        Ivy = .45f, BareBrick = .5f, Awnings = .1f, Autumn = .7f, Green = 1.1f, RoadColor = 0x66625E,
        ShopDoors = 0304091000, HomeDoors = 0109100000, Containers = [1, 2, 4, 8, 19, 21, 28, 29, 31, 36],
        Crossing = Crossings.OilyBricks, OpenBlock = Siding.Plan, ClosedSide = Rims.Embankment,
    };

    static readonly District tunnelQuarter = new()
    {
        Walls = [0xC2AE78, 0xB8A070, 0xCDB98C, 0xA8946A], Trims = [0xE0D8C4], Roofs = [0x6A5A62, 0x5E5660, 0x74626A],
        ShopFronts = [0x5E4A58, 0x3F5A5E, 0x6A5A44], Cloths = [0x6A5A72, 0x54706A], Slabs = [0xB0A99A, 0xA7A090], Plinth = 0x6E6656, Brick = 0x97704A,
        RoofKinds = [Roof.Hip, Roof.Hip, Roof.Gable], Panes = Panes.Bays, Court = Court.Gardens, Soil = 0x6B7044,
        Low = 2, High = 2, Apart = 1.8f, Ivy = .6f, BareBrick = .1f, Awnings = .3f, Autumn = .25f, Green = 1.3f, Shops = .6f, Road = Paving.Concrete, RoadColor = 0x76766F,
        Crossing = Crossings.PaintedRound, OpenBlock = Nursery.Plan, ClosedSide = Rims.Embankment,
    };

    static readonly District wickHouse = new()
    {
        Walls = [0xD8D6CC, 0xCFCFC6, 0xDEDACC], Trims = [0xE8E6DC], Roofs = [0x8E918C],
        ShopFronts = [0x5E8C86, 0x4F7A78], Cloths = [0x5E8C86], Slabs = [0xC2C0B6, 0xB8B6AC], Plinth = 0x8E918C,
        RoofKinds = [Roof.Flat], Panes = Panes.Strips, Court = Court.Gardens, Soil = 0x66744A, Yard = 0xA8A89C,
        Low = 1, High = 3, Apart = 2, Ivy = .5f, BareBrick = 0, Awnings = 0, Autumn = .1f, Green = 1.1f, Shops = 0, Road = Paving.Concrete, RoadColor = 0x7C8180,
        HomeDoors = 0607100000, Containers = [1, 8, 18, 19, 31, 32, 33, 36],
        Crossing = Crossings.LandingMark, OpenBlock = Laboratory.Plan, ClosedSide = Rims.Wire,
    };

    /// <summary>By the hundreds of a cell's number, from 1.</summary>
    public static readonly District[] All = [westBank, oldTown, northQuarter, farNorth, centre, wickRow, tunnelQuarter, wickHouse];
}
