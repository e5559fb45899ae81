namespace Tallowmark.Content;

public static partial class People
{
    // Skins and hair.
    const int Pale = 0xD0A080, Light = 0xC99672, Tan = 0xB0805C, Brown = 0x7C5640;
    const int Black = 0x2A2626, Chestnut = 0x4A3020, Fair = 0xA8864C, Grey = 0x9A948A, Red = 0x63382A;

    // Plain cloth.
    const int Jeans = 0x44505C, Khaki = 0x8C7B5C, Charcoal = 0x33383E, Cream = 0xDCCFB2, White = 0xD8D6CC;

    /// <summary>Ordinary people who got through: everyday clothes in dusty colours, each with what he was.</summary>
    static Figure? Survivor(int row, Figure f) => row switch
    {
        1 => f.Body(Tan, top: 0x6F8A84, legs: 0x5A5048).ShortHair(Black).Beard(Black).SmallPack(0x7A6A4A),
        2 => f.Body(Pale, top: 0x9A8F78, legs: 0x4A5560, cuffs: Figure.Bare, bulk: .92f, woman: true).Ponytail(Red).Scarf(0x5E8078).Satchel(0x6B4A30),
        3 => f.Body(Brown, top: 0x7E6E8C, legs: Charcoal, bulk: 1.08f).Beanie(0x4E5F6E, 0x6A7F8E).Coat(0x7E6E8C, .3f).SmallPack(0x4E5A48),
        4 => f.Body(Light, top: 0x7C9AA6, legs: 0x6A5A4C, bulk: .92f, woman: true).LongHair(Chestnut).Shirt(White).Coat(0x7C9AA6, .44f),
        5 => f.Body(Pale, top: 0xB7A27A, legs: Jeans).ShortHair(Grey).Beard(Grey).Bib(0x4F6480),
        6 => f.Body(Brown, top: 0xA86E62, legs: 0x3E4650, bulk: .9f, woman: true).Bun(Black).Coat(0xA86E62, .5f).SmallPack(0x8C7B5C),
        7 => f.Body(Tan, top: 0xC4BDAA, legs: 0x55604A, cuffs: Figure.Bare, bulk: 1.14f).Cap(0x4F6C5A, 0x3E5648).Vest(0x6E7A5C, 0x5A664A),
        8 => f.Body(Pale, top: 0x5A7A58, legs: 0x5A5048, bulk: .93f, woman: true).Headband(0xC8B87A).Ponytail(Fair).Collar(0xC8B87A).Satchel(0x55677A),
        _ => null,
    };

    /// <summary>Those who take what they need: black leather, bare arms, cloths before the face, and something dark red on each.</summary>
    static Figure? Outlaw(int row, Figure f) => row switch
    {
        1 => f.Body(Light, top: 0x2C2A2C, legs: 0x3A3F46, sleeves: Figure.Bare, bulk: 1.08f).Crest(0x9A2F2A).ShoulderPads(0x55504A).Belt(0x8A7B56),
        2 => f.Body(Pale, top: 0x35302F, legs: 0x2A2C30, sleeves: Figure.Bare, bulk: .94f, woman: true).LongHair(Black).FaceCloth(0x8A2F2A).KneePads(0x5A5650),
        3 => f.Body(Tan, top: 0x2E3134, legs: 0x4A4640).Hood(0x2E3134).FaceCloth(0x8A2F2A).Slung(0x8C6A48, 0x70787A),
        4 => f.Body(Brown, top: 0x4A2A2A, legs: 0x2C2F34, sleeves: Figure.Bare, bulk: .95f, woman: true)
            .Crest(0xC8C2B4).Collar(0x2A2628).ShoulderPads(0x2A2628),
        5 => f.Body(Light, top: 0x30302E, legs: 0x3C3A36, bulk: 1.18f).Beard(Chestnut).Headband(0x8A2F2A).Vest(0x4A3A30, 0x2A2628),
        6 => f.Body(Tan, top: 0x28292C, legs: 0x4C3A38, bulk: .95f, woman: true).FullHelmet(0x2A2C30, 0x7A2A28).Coat(0x28292C, .3f).Belt(0x8A2F2A),
        7 => f.Body(Brown, top: 0x34302C, legs: 0x2E3238, sleeves: Figure.Bare, bulk: 1.12f)
            .GasMask(0x2C2F30, 0x8A7B56).ShoulderPads(0x7A2A28, elbows: true).Slung(0x55504A, 0xAEB6B8),
        8 => f.Body(Pale, top: 0x3A2C30, legs: 0x26282C, bulk: .96f, woman: true)
            .Crest(0x9A2F2A).FaceCloth(0x26282C).Coat(0x3A2C30, .72f).Slung(0x2E3130, 0x5B4630),
        _ => null,
    };

    /// <summary>Olive from top to toe, a deep helmet, a plated vest.</summary>
    static Figure? Soldier(int row, Figure f) => row switch
    {
        1 => f.Body(Tan, top: 0x5E6645, legs: 0x565C42, boots: 0x2F2B26, bulk: 1.06f).Helmet(0x757A50, 0x23282B).Vest(0x8A7B56, 0x6B6044),
        2 => f.Body(Pale, top: 0x5E6645, legs: 0x565C42, boots: 0x2F2B26, woman: true).Ponytail(Chestnut).Helmet(0x6A7048, 0x23282B).Vest(0x7A7050, 0x5E5640),
        3 => f.Body(Brown, top: 0x566042, legs: 0x4C5440, boots: 0x2F2B26, bulk: 1.14f)
            .Helmet(0x5E6645, 0x3F5661).Vest(0x6B6A48, 0x4E4C38).ShoulderPads(0x5E6645).KneePads(0x3E4236),
        4 => f.Body(Light, top: 0x66684A, legs: 0x5A5C44, boots: 0x2F2B26, woman: true)
            .Helmet(0x7A7C58, 0x23282B).FaceCloth(0x8A7B56).Vest(0x5E6645, 0x4A5038).KneePads(0x3E4236),
        _ => null,
    };

    /// <summary>A wide hat, a long coat and a house on the back: one sees from far away that nobody will shoot.</summary>
    static Figure? Trader(int row, Figure f) => row switch
    {
        1 => f.Body(Light, top: 0x4F6F78, legs: 0x5A4A3A, bulk: 1.05f).Beard(Grey).WideHat(0x8A6B42, 0x5E2B35).Coat(0x4F6F78).TallPack(0x7B5A3A, 0x9A4A3A),
        2 => f.Body(Tan, top: 0x6E5A7C, legs: 0x4A4238, woman: true).LongHair(Black).WideHat(0xB89A62, 0x3E5A62).Coat(0x6E5A7C).TallPack(0x6A5A44, 0x5E7F86),
        3 => f.Body(Brown, top: 0x5C7256, legs: 0x4E463C, bulk: 1.08f).Beard(Black).WideHat(0x5E4A36, 0xB08F4A).Coat(0x5C7256).TallPack(0x8A6444, 0xB8A468),
        4 => f.Body(Pale, top: 0x8C5A52, legs: 0x4A4A50, woman: true).Ponytail(Grey).WideHat(0x9A8458, 0x4F6F78).Coat(0x8C5A52).TallPack(0x5F5040, 0x7E8E6A),
        _ => null,
    };
}
