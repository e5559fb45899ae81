namespace Tallowmark.Content;

public static partial class People
{
    /// <summary>Nobody and nothing else in the city wears it.</summary>
    const int Orange = 0xD9762F;

    /// <summary>
    /// What the player can put on. Whatever it is, something orange stays on him, in front and behind:
    /// he is found at once among twenty others.
    /// </summary>
    static Figure? Costume(int row, Figure f) => row switch
    {
        1 => Marked(Him(f, top: 0x36424E, legs: 0x2C3640, bulk: 1.1f)
            .Vest(0x2C3640, 0x1F262E).ShoulderPads(0x27303A, elbows: true).Greaves(0x27303A).FullHelmet(0x2C3640, 0x8FA6AE)),
        2 => Marked(Him(f, top: 0x7A7A68, legs: Khaki, cuffs: Figure.Bare).ShortHair(Chestnut).Vest(0x4A5045, 0x383E34)),
        3 => Marked(Him(f, top: 0x66788A, legs: Jeans).Hood(0x66788A).Shirt(Cream)),
        4 => Marked(Him(f, top: 0x52708E, legs: 0x3C4858).ShortHair(Chestnut).Collar(0x6C8AA8).Shirt(Cream)),
        5 => Marked(Him(f, top: 0x3E2C24, legs: Jeans).ShortHair(Chestnut).Collar(0x2C201A).Shirt(0x9A9588).Belt(0x2A211C)),
        6 => Marked(Him(f, top: 0x2E3036, legs: 0x26282E, bulk: 1.04f).FullHelmet(0xC8C4B8, 0x23282B).Stripes(0xC8C4B8).KneePads(0x55585C)),
        7 => Marked(Him(f, top: 0xCDB24A, legs: 0x4A5560).Hood(0xCDB24A).Coat(0xCDB24A, .66f)),
        8 => Marked(Him(f, top: 0x3F7A68, legs: 0x5C5648).Beanie(0x33584E, 0x5A9482).Collar(0x33584E).Coat(0x3F7A68, .28f)),
        9 => Marked(Him(f, top: Cream, legs: Jeans, cuffs: Figure.Bare).ShortHair(Chestnut)),
        10 => Marked(Him(f, top: 0x444C58, legs: 0x3A424E, boots: 0x26221E).ShortHair(Chestnut).Shirt(White, tie: 0x5E2B35).Coat(0x444C58, .3f)),
        11 => Him(f, top: Orange, legs: Jeans).ShortHair(Chestnut).Collar(0xE8DCC0).Belt(0x4A3626).Pack(0x3E5A52, 0x55756A, 0xC9B58A),
        12 => Marked(Him(f, top: 0x5C5236, legs: 0x4C442E, bulk: 1.1f).Coat(0x5C5236, .4f).Stripes(0xD8D48A).HardHat(0x8A3B32)),
        13 => Marked(Him(f, top: White, legs: 0x3E6A5A).ShortHair(Chestnut).Stripes(0x3E7A5E).Belt(0x3E7A5E)),
        14 => Marked(Him(f, top: 0x5A6F8A, legs: 0x2E3744).Cap(0x2A3344, 0x1E242E).Vest(0x28303E, 0x1C222C)),
        15 => Marked(Him(f, top: 0xC8AEB2, legs: Light, boots: 0xB8A0A4).ShortHair(Chestnut).Coat(0xC8AEB2, .74f).Belt(0xA88A90).Collar(0xDCC8CA)),
        16 => Marked(Him(f, top: 0x737852, legs: 0x666A48, boots: 0x3A332A).Cap(0x666A48, 0x52563A).Belt(0x4A4836).KneePads(0x52563A)),
        17 => Marked(Him(f, top: 0x5E6645, legs: 0x565C42, boots: 0x2F2B26, bulk: 1.1f)
            .Helmet(0x757A50, 0x23282B).Vest(0x8A7B56, 0x6B6044).ShoulderPads(0x757A50)),
        18 => Marked(Him(f, top: 0x5F6E40, legs: 0x55603C).Hood(0x6E7C48).Coat(0x5F6E40, .5f).Tufts(0x7C8A4C, 0x5A6A38, 0x9A8C54)),
        19 => Marked(Him(f, top: 0x84734A, legs: 0x5E5238).Beanie(0x5A4630, 0xA08C62).Vest(0x6A5A3A, 0x52452C)),
        20 => Marked(Him(f, top: 0x5F7C94, legs: 0x454E58, bulk: 1.16f).Hood(0x5F7C94).Coat(0x5F7C94, .46f).Collar(0xC8BEA8)),
        21 => Marked(Him(f, top: 0xA4B4CC, legs: 0xA4B4CC, boots: 0x8A7A8A).ShortHair(Chestnut).Stripes(0xDCE2EA).Collar(0xDCE2EA)),
        22 => Marked(Him(f, top: 0xB4A888, legs: Khaki, cuffs: Figure.Bare).WideHat(0x9A8A62, 0x6A5C40).Vest(0x7E7048, 0x645834)),
        23 => Marked(Him(f, top: 0x4A5058, legs: 0x8A8C8A, bulk: 1.06f).Vest(0x23272C, 0x34383E).FacePlate(0x23272C, 0x9AA0A4).Greaves(0x23272C)),
        24 => Marked(Him(f, top: 0x3E5F8E, legs: 0x2E3E58, bulk: 1.14f)
            .FacePlate(0xE0DCD0, 0x3A3E44).ShoulderPads(0xE0DCD0, elbows: true).Greaves(0xE0DCD0).Stripes(0xE0DCD0)),
        25 => Marked(Him(f, top: 0xD8CC6A, legs: 0xD8CC6A, boots: 0x3A3E40, hands: 0x3A3E40, bulk: 1.12f).FullHelmet(0xD8CC6A, 0x6A8894, paneHeight: .34f)),
        26 => Marked(Him(f, top: 0x7A4458, legs: 0x7A4458, boots: White).ShortHair(Chestnut).Headband(White).Stripes(White)),
        27 => Marked(Him(f, top: 0x62A896, legs: 0x2E3A44, boots: White, sleeves: Figure.Bare, shorts: true, bulk: .96f)
            .ShortHair(Chestnut).Headband(0x62A896)),
        28 => Marked(Him(f, top: 0xA0685A, legs: 0x536A88).WideHat(0xCDB67A, 0x7A5A3A).Bib(0x536A88)),
        29 => Marked(Him(f, top: 0x48627A, legs: 0x48627A).Cap(0x34485A, 0x2A3A48).Shirt(0x9A9588).Belt(0x6B4A30).KneePads(0x34485A)),
        30 => Marked(Him(f, top: 0x2A2E32, legs: 0x25292D, boots: 0x1A1C1E, hands: 0x1A1C1E, bulk: 1.06f)
            .Helmet(0x2A2E32, 0x5FA07A).GasMask(0x1E2124, 0x3A3E42).Vest(0x383E42, 0x23272A).KneePads(0x3A3E42)),
        _ => null,
    };

    /// <summary>A costume as a thing: it stands on the ground, 2.9 high, and nobody is in it.</summary>
    public static Mesh Clothes(int row) => Standing(Costume(row, new Figure(row) { Empty = true })!);

    /// <summary>The player in a costume, as a thing.</summary>
    public static Mesh Dressed(int row) => Standing(Costume(row, new Figure(row))!);

    static Mesh Standing(Figure figure) => Statue.Of(figure.ToMesh(), PersonAnimator.Clips["stand"], 0);

    /// <summary>The player where he fell, as a thing: on the back, with his feet at the origin.</summary>
    public static Mesh Fallen(int row) => Statue.Of(Costume(row, new Figure(row))!.ToMesh(), PersonAnimator.Clips["death1"], 2);

    static Figure Him(Figure f, int top, int legs, int boots = 0x5A3E2A,
        int? sleeves = null, int? cuffs = null, int? hands = null, float bulk = 1.02f, bool shorts = false) =>
        f.Body(Light, top, legs, boots, sleeves, cuffs, hands, bulk, shorts: shorts);

    static Figure Marked(Figure f) => f.Empty ? f : f.Scarf(Orange).Pack(Orange, 0xC0642A, Cream);
}
