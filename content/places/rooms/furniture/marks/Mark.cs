namespace Tallowmark.Content;

/// <summary>
/// One large piece that a house has and no other: who comes back knows where he is before he reads it. Houses without a name,
/// which stand everywhere, show what somebody did there in the evening.
/// </summary>
static class Mark
{
    public static Furniture? Of(Premises premises, int taste) => premises.Row switch
    {
        // shelters
        Site.CandleLane => AtWall(4.8f, 1, 3.6f, ShelterMarks.Candles),
        Site.FerrymansLoft => Free(2.8f, 5.8f, 2.4f, ShelterMarks.Ferry),
        Site.ChandlersAttic => AtWall(4.2f, 1.4f, 4.4f, ShelterMarks.Anchor),
        Site.SurveyorsDen => AtWall(5.2f, 1.6f, 4.2f, ShelterMarks.Survey),
        // one walks through washing
        Site.Laundry => Free(5, 2.2f, 3.4f, ShelterMarks.Sheets) with { Passable = true },
        Site.PumpHouse => AtWall(5, 1.8f, 4.6f, ShelterMarks.Flywheel),
        Site.QuarryHut => AtWall(2.8f, 2.4f, 4.2f, ShelterMarks.Saint),
        Site.BellYard => Free(3.8f, 2.8f, 4.4f, ShelterMarks.Bell),
        Site.OsksWarehouse => Free(3.8f, 1.8f, 4.4f, ShelterMarks.Scales),
        Site.PrintWorks => AtWall(4.8f, 1.4f, 4, ShelterMarks.Letters),
        Site.WickCellar => AtWall(5, 2, 4.2f, ShelterMarks.Barrels),
        Site.WashHouse => AtWall(3.4f, 2.6f, 4.6f, ShelterMarks.Boiler),
        Site.SignalCabin => AtWall(5.6f, 1.5f, 3.4f, ShelterMarks.Levers),
        Site.Glasshouse => Free(2.4f, 2.4f, 4.8f, ShelterMarks.Palm),
        // homes
        Site.Home => AtWall(5.2f, .6f, 4.2f, HomeMarks.LineMap),
        Site.AlbersFlat => AtWall(2.8f, 2.2f, 4.2f, HomeMarks.Gramophone),
        Site.Hermitage => AtWall(4.6f, .5f, 4, HomeMarks.Days),
        Site.UnclesHouse => AtWall(4.8f, 1.4f, 4.6f, HomeMarks.Radios),
        Site.WickRowOne => Free(3.6f, 2.8f, 3.2f, HomeMarks.Covered),
        Site.WickRowTwo => AtWall(4, 2.4f, 3.8f, HomeMarks.Loom),
        Site.WickRowThree => AtWall(3.8f, 1.6f, 4.2f, HomeMarks.DollsHouse),
        Site.PawnbrokersHouse => AtWall(4.8f, 1.2f, 4.2f, HomeMarks.Pledges),
        Site.NetMakersHouse => AtWall(5, .7f, 4.4f, HomeMarks.Nets),
        Site.DresslersHouse => AtWall(4.6f, .8f, 4.2f, HomeMarks.Lanterns),
        Site.FreysHouse => AtWall(2.8f, 2.6f, 4.7f, HomeMarks.Cage),
        Site.PietsHouse => Free(6, 4, 2, HomeMarks.Railway),
        Site.IlsesLodgings => AtWall(4.4f, .5f, 4, HomeMarks.Keys),
        Site.YellowHouse => AtWall(5.2f, .8f, 4.4f, HomeMarks.Sunflowers),
        Site.PrintersHouse => Free(5.4f, 2.6f, 3.4f, HomeMarks.Proofs) with { Passable = true },
        Site.MayorsHouse => AtWall(3.6f, .6f, 4.8f, HomeMarks.Portrait),
        Site.OsksHouse => AtWall(4, .9f, 4.4f, HomeMarks.ClockFace),
        Site.RusksHouse => AtWall(4.8f, 1.8f, 4.2f, HomeMarks.Still),
        Site.AssistantsHouse => AtWall(5.2f, .5f, 4.2f, HomeMarks.Formulas),
        Site.EngineersHouse => Free(5.6f, 2, 3, HomeMarks.Bridge),
        // for everybody
        Site.LampLine => AtWall(5.6f, .7f, 4.7f, PublicMarks.Signals),
        Site.Motel => AtWall(4.3f, .6f, 4.4f, PublicMarks.Moths),
        Site.Hospital => Free(3.3f, 3.3f, 4.8f, PublicMarks.Linden),
        Site.School => Free(3, 2.4f, 4.5f, PublicMarks.Lantern),
        Site.Bunker => AtWall(4.4f, 1.4f, 4.4f, PublicMarks.VaultDoor),
        Site.Checkpoint => Free(3, 3, 3.9f, PublicMarks.Searchlight),
        Site.InnerBunker => AtWall(4.8f, 2.2f, 2.9f, PublicMarks.Handcar),
        Site.PoliceStation => AtWall(5.4f, .6f, 4.2f, PublicMarks.Suspects),
        Site.CityHall => Free(2.8f, 2.6f, 5.5f, PublicMarks.Statue),
        Site.RadioStation => AtWall(4.8f, 1.5f, 4.1f, PublicMarks.Reels),
        Site.MilitaryBase => AtWall(5.6f, 2.2f, 3, PublicMarks.Rocket),
        Site.Reception => AtWall(3.3f, .6f, 4.4f, PublicMarks.Emblem),
        Site.WorksTunnel => AtWall(4, 2.6f, 4.1f, PublicMarks.Borer),
        // shops
        Site.TeaHouse => AtWall(2.8f, 2.4f, 4.4f, ShopMarks.Samovar),
        Site.Gunsmith => AtWall(5.4f, 2.6f, 2.6f, ShopMarks.Cannon),
        Site.Chemist => AtWall(2.8f, 2.4f, 4.2f, ShopMarks.Mortar),
        Site.Workshop => Free(7.6f, 5.6f, 3, ShopMarks.Aeroplane),
        Site.WestCartridges => AtWall(3.8f, 1.6f, 4.4f, ShopMarks.Cartridges),
        Site.EastCartridges => AtWall(4, .7f, 4.4f, ShopMarks.Target),
        < 6 => (taste % 10) switch
        {
            0 => AtWall(4.2f, 1.4f, 3.4f, Pastimes.Aquarium),
            1 => AtWall(4.8f, 1.6f, 3.8f, Pastimes.Easels),
            2 => Free(3.8f, 3, 2.6f, Pastimes.Drums),
            3 => Free(3.4f, 5.6f, 1.7f, Pastimes.Billiards),
            4 => AtWall(4.8f, .9f, 4.2f, Pastimes.Bicycles),
            5 => AtWall(4.4f, 1.4f, 3.4f, Pastimes.Dresses),
            6 => Free(2.4f, 2.4f, 4.6f, Pastimes.FestiveTree),
            7 => AtWall(5, 1.2f, 4.4f, Pastimes.Jungle),
            8 => Free(2.6f, 2.8f, 3.6f, Pastimes.Telescope),
            _ => AtWall(5, 1, 4.7f, Pastimes.Books),
        },
        _ => null,
    };

    /// <summary>In the room of a council, whatever else its house has.</summary>
    public static readonly Furniture MayorsSeat = AtWall(5.2f, 2.6f, 4.2f, PublicMarks.MayorsSeat);

    static Furniture AtWall(float width, float depth, float height, Action<MeshKit> draw) => new("mark " + draw.Method.Name, width, depth, height, draw)
    {
        Front = 1.6f,
        // nobody walks that close to a wall
        Passable = depth < .75f,
    };

    static Furniture Free(float width, float depth, float height, Action<MeshKit> draw) => new("mark " + draw.Method.Name, width, depth, height, draw) { Front = 0 };
}
