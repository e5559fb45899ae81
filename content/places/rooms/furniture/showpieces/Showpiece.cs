/*
 * Picks the single large furnishing that gives a house its character, or none, from the row of its
 * premises. Rows listed by name have a fixed piece; the remaining rows below 6 draw one of ten
 * pastimes by taste. Each choice gives width, depth and height plus a drawing method, and goes
 * through one of two helpers: one for pieces with their back to a wall, one for pieces that stand
 * free. The helpers only describe the piece and store the drawing method without calling it. The
 * council's seat is kept apart from this choice, as one shared instance.
 */
namespace Tallowmark.Content;

/// <summary>
/// One large piece that a house has and no other: who comes back knows where he is before he reads it. Houses without a name,
/// which stand everywhere, show what somebody did there in the evening.
/// </summary>
static class Showpiece
{
    /// <summary>
    /// Arms are tried from top to bottom, so a named row wins before the general "below 6" arm is
    /// reached, and taste plays no part for it. For the rest the last digit of taste decides: 23
    /// gives 23 % 10 = 3, the billiards, while 9 or 19 falls to the final arm, the books. A
    /// negative taste such as -3 leaves a negative remainder and ends at the books too. Any other
    /// row of 6 or more gives null, so callers have to cope with a house without a showpiece. Where
    /// "with" follows a helper, it overrides the Passable that the helper left.
    /// </summary>
    public static Furniture? Of(Premises premises, int taste) => premises.Row switch
    {
        // shelters
        Site.CandleLane => AtWall(4.8f, 1, 3.6f, ShelterShowpieces.Candles),
        Site.FerrymansLoft => Free(2.8f, 5.8f, 2.4f, ShelterShowpieces.Ferry),
        Site.ChandlersAttic => AtWall(4.2f, 1.4f, 4.4f, ShelterShowpieces.Anchor),
        Site.SurveyorsDen => AtWall(5.2f, 1.6f, 4.2f, ShelterShowpieces.Survey),
        // one walks through washing
        Site.Laundry => Free(5, 2.2f, 3.4f, ShelterShowpieces.Sheets) with { Passable = true },
        Site.PumpHouse => AtWall(5, 1.8f, 4.6f, ShelterShowpieces.Flywheel),
        Site.QuarryHut => AtWall(2.8f, 2.4f, 4.2f, ShelterShowpieces.Saint),
        Site.BellYard => Free(3.8f, 2.8f, 4.4f, ShelterShowpieces.Bell),
        Site.OsksWarehouse => Free(3.8f, 1.8f, 4.4f, ShelterShowpieces.Scales),
        Site.PrintWorks => AtWall(4.8f, 1.4f, 4, ShelterShowpieces.Letters),
        Site.WickCellar => AtWall(5, 2, 4.2f, ShelterShowpieces.Barrels),
        Site.WashHouse => AtWall(3.4f, 2.6f, 4.6f, ShelterShowpieces.Boiler),
        Site.SignalCabin => AtWall(5.6f, 1.5f, 3.4f, ShelterShowpieces.Levers),
        Site.Glasshouse => Free(2.4f, 2.4f, 4.8f, ShelterShowpieces.Palm),
        // homes
        Site.Home => AtWall(5.2f, .6f, 4.2f, HomeShowpieces.LineMap),
        Site.AlbersFlat => AtWall(2.8f, 2.2f, 4.2f, HomeShowpieces.Gramophone),
        Site.Hermitage => AtWall(4.6f, .5f, 4, HomeShowpieces.Days),
        Site.UnclesHouse => AtWall(4.8f, 1.4f, 4.6f, HomeShowpieces.Radios),
        Site.WickRowOne => Free(3.6f, 2.8f, 3.2f, HomeShowpieces.Covered),
        Site.WickRowTwo => AtWall(4, 2.4f, 3.8f, HomeShowpieces.Loom),
        Site.WickRowThree => AtWall(3.8f, 1.6f, 4.2f, HomeShowpieces.DollsHouse),
        Site.PawnbrokersHouse => AtWall(4.8f, 1.2f, 4.2f, HomeShowpieces.Pledges),
        Site.NetMakersHouse => AtWall(5, .7f, 4.4f, HomeShowpieces.Nets),
        Site.DresslersHouse => AtWall(4.6f, .8f, 4.2f, HomeShowpieces.Lanterns),
        Site.FreysHouse => AtWall(2.8f, 2.6f, 4.7f, HomeShowpieces.Cage),
        Site.PietsHouse => Free(6, 4, 2, HomeShowpieces.Railway),
        Site.IlsesLodgings => AtWall(4.4f, .5f, 4, HomeShowpieces.Keys),
        Site.YellowHouse => AtWall(5.2f, .8f, 4.4f, HomeShowpieces.Sunflowers),
        Site.PrintersHouse => Free(5.4f, 2.6f, 3.4f, HomeShowpieces.Proofs) with { Passable = true },
        Site.MayorsHouse => AtWall(3.6f, .6f, 4.8f, HomeShowpieces.Portrait),
        Site.OsksHouse => AtWall(4, .9f, 4.4f, HomeShowpieces.ClockFace),
        Site.RusksHouse => AtWall(4.8f, 1.8f, 4.2f, HomeShowpieces.Still),
        Site.AssistantsHouse => AtWall(5.2f, .5f, 4.2f, HomeShowpieces.Formulas),
        Site.EngineersHouse => Free(5.6f, 2, 3, HomeShowpieces.Bridge),
        // for everybody
        Site.LampLine => AtWall(5.6f, .7f, 4.7f, PublicShowpieces.Signals),
        Site.Motel => AtWall(4.3f, .6f, 4.4f, PublicShowpieces.Moths),
        Site.Hospital => Free(3.3f, 3.3f, 4.8f, PublicShowpieces.Linden),
        Site.School => Free(3, 2.4f, 4.5f, PublicShowpieces.Lantern),
        Site.Bunker => AtWall(4.4f, 1.4f, 4.4f, PublicShowpieces.VaultDoor),
        Site.Checkpoint => Free(3, 3, 3.9f, PublicShowpieces.Searchlight),
        Site.InnerBunker => AtWall(4.8f, 2.2f, 2.9f, PublicShowpieces.Handcar),
        Site.PoliceStation => AtWall(5.4f, .6f, 4.2f, PublicShowpieces.Suspects),
        Site.CityHall => Free(2.8f, 2.6f, 5.5f, PublicShowpieces.Statue),
        Site.RadioStation => AtWall(4.8f, 1.5f, 4.1f, PublicShowpieces.Reels),
        Site.MilitaryBase => AtWall(5.6f, 2.2f, 3, PublicShowpieces.Rocket),
        Site.Reception => AtWall(3.3f, .6f, 4.4f, PublicShowpieces.Emblem),
        Site.WorksTunnel => AtWall(4, 2.6f, 4.1f, PublicShowpieces.Borer),
        // shops
        Site.TeaHouse => AtWall(2.8f, 2.4f, 4.4f, ShopShowpieces.Samovar),
        Site.Gunsmith => AtWall(5.4f, 2.6f, 2.6f, ShopShowpieces.Cannon),
        Site.Chemist => AtWall(2.8f, 2.4f, 4.2f, ShopShowpieces.Mortar),
        Site.Workshop => Free(7.6f, 5.6f, 3, ShopShowpieces.Aeroplane),
        Site.WestCartridges => AtWall(3.8f, 1.6f, 4.4f, ShopShowpieces.Cartridges),
        Site.EastCartridges => AtWall(4, .7f, 4.4f, ShopShowpieces.Target),
        // ordinary homes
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
    public static readonly Furniture MayorsSeat = AtWall(5.2f, 2.6f, 4.2f, PublicShowpieces.MayorsSeat);

    /// <summary>
    /// The name is taken from the drawing method itself, so HomeShowpieces.Nets becomes "showpiece
    /// Nets": renaming that method renames the furniture, and a lambda would bring in a generated
    /// name. Passable follows from depth alone, with the limit itself excluded: nets .7 deep can be
    /// passed, lanterns .8 deep can't. Changing a depth in the table across .75 therefore changes
    /// where people can walk.
    /// </summary>
    static Furniture AtWall(float width, float depth, float height, Action<MeshKit> draw) => new("showpiece " + draw.Method.Name, width, depth, height, draw)
    {
        Front = 1.6f,
        // nobody walks that close to a wall
        Passable = depth < .75f,
    };

    /// <summary>
    /// Named in the same way, but with Front at 0 instead of 1.6, as there is no wall side to it.
    /// Depth doesn't decide Passable here; a piece that people may walk through, like the washing,
    /// has to say so at the call.
    /// </summary>
    static Furniture Free(float width, float depth, float height, Action<MeshKit> draw) =>
        new("showpiece " + draw.Method.Name, width, depth, height, draw) { Front = 0 };
}
