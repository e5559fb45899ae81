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
        111 => AtWall(4.8f, 1, 3.6f, ShelterMarks.Candles),
        112 => Free(2.8f, 5.8f, 2.4f, ShelterMarks.Ferry),
        113 => AtWall(4.2f, 1.4f, 4.4f, ShelterMarks.Anchor),
        115 => AtWall(5.2f, 1.6f, 4.2f, ShelterMarks.Survey),
        // one walks through washing
        116 => Free(5, 2.2f, 3.4f, ShelterMarks.Sheets) with { Passable = true },
        117 => AtWall(5, 1.8f, 4.6f, ShelterMarks.Flywheel),
        118 => AtWall(2.8f, 2.4f, 4.2f, ShelterMarks.Saint),
        119 => Free(3.8f, 2.8f, 4.4f, ShelterMarks.Bell),
        120 => Free(3.8f, 1.8f, 4.4f, ShelterMarks.Scales),
        121 => AtWall(4.8f, 1.4f, 4, ShelterMarks.Letters),
        122 => AtWall(5, 2, 4.2f, ShelterMarks.Barrels),
        123 => AtWall(3.4f, 2.6f, 4.6f, ShelterMarks.Boiler),
        124 => AtWall(5.6f, 1.5f, 3.4f, ShelterMarks.Levers),
        125 => Free(2.4f, 2.4f, 4.8f, ShelterMarks.Palm),
        // homes
        132 => AtWall(5.2f, .6f, 4.2f, HomeMarks.LineMap),
        134 => AtWall(2.8f, 2.2f, 4.2f, HomeMarks.Gramophone),
        138 => AtWall(4.6f, .5f, 4, HomeMarks.Days),
        141 => AtWall(4.8f, 1.4f, 4.6f, HomeMarks.Radios),
        150 => Free(3.6f, 2.8f, 3.2f, HomeMarks.Covered),
        151 => AtWall(4, 2.4f, 3.8f, HomeMarks.Loom),
        152 => AtWall(3.8f, 1.6f, 4.2f, HomeMarks.DollsHouse),
        202 => AtWall(4.8f, 1.2f, 4.2f, HomeMarks.Pledges),
        203 => AtWall(5, .7f, 4.4f, HomeMarks.Nets),
        204 => AtWall(4.6f, .8f, 4.2f, HomeMarks.Lanterns),
        205 => AtWall(2.8f, 2.6f, 4.7f, HomeMarks.Cage),
        206 => Free(6, 4, 2, HomeMarks.Railway),
        207 => AtWall(4.4f, .5f, 4, HomeMarks.Keys),
        236 => AtWall(5.2f, .8f, 4.4f, HomeMarks.Sunflowers),
        247 => Free(5.4f, 2.6f, 3.4f, HomeMarks.Proofs) with { Passable = true },
        248 => AtWall(3.6f, .6f, 4.8f, HomeMarks.Portrait),
        249 => AtWall(4, .9f, 4.4f, HomeMarks.ClockFace),
        262 => AtWall(4.8f, 1.8f, 4.2f, HomeMarks.Still),
        263 => AtWall(5.2f, .5f, 4.2f, HomeMarks.Formulas),
        264 => Free(5.6f, 2, 3, HomeMarks.Bridge),
        // for everybody
        131 => AtWall(5.6f, .7f, 4.7f, PublicMarks.Signals),
        135 => AtWall(4.3f, .6f, 4.4f, PublicMarks.Moths),
        136 => Free(3.3f, 3.3f, 4.8f, PublicMarks.Linden),
        137 => Free(3, 2.4f, 4.5f, PublicMarks.Lantern),
        139 => AtWall(4.4f, 1.4f, 4.4f, PublicMarks.VaultDoor),
        140 => Free(3, 3, 3.9f, PublicMarks.Searchlight),
        142 => AtWall(4.8f, 2.2f, 2.9f, PublicMarks.Handcar),
        143 => AtWall(5.4f, .6f, 4.2f, PublicMarks.Suspects),
        145 => Free(2.8f, 2.6f, 5.5f, PublicMarks.Statue),
        146 => AtWall(4.8f, 1.5f, 4.1f, PublicMarks.Reels),
        147 => AtWall(5.6f, 2.2f, 3, PublicMarks.Rocket),
        154 => AtWall(3.3f, .6f, 4.4f, PublicMarks.Emblem),
        265 => AtWall(4, 2.6f, 4.1f, PublicMarks.Borer),
        // shops
        208 => AtWall(2.8f, 2.4f, 4.4f, ShopMarks.Samovar),
        237 => AtWall(5.4f, 2.6f, 2.6f, ShopMarks.Cannon),
        238 => AtWall(2.8f, 2.4f, 4.2f, ShopMarks.Mortar),
        243 => Free(7.6f, 5.6f, 3, ShopMarks.Aeroplane),
        245 => AtWall(3.8f, 1.6f, 4.4f, ShopMarks.Cartridges),
        246 => AtWall(4, .7f, 4.4f, ShopMarks.Target),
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
