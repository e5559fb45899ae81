namespace Tallowmark.Content;

/// <summary>The colours that most made things share. Steel is brighter than true steel: on grey ground it would vanish.</summary>
static class Colors
{
    public const int
        Wood = 0x8C6A48, Oak = 0xA57C50, DarkWood = 0x6A5038, Shaft = 0x8C7050, Leather = 0x4A3626,
        Bright = 0xC6CBC8, Edge = 0xD5D9D3, Steel = 0x8E989A, Frame = 0x70787A, Gunmetal = 0x5C676C, Black = 0x454B4C, Dark = 0x2B3036,
        Brass = 0xC9B27A, Gold = 0xC9A24A, Copper = 0xB0683F,
        Red = 0x9A4435, Wine = 0x8C4A40, Olive = 0x5E6645, Teal = 0x54706A, Slate = 0x4F6F78, Leaf = 0x6E8A3C, MedicalGreen = 0x3F8A5F,
        Cream = 0xD9D2C0, Paper = 0xE6DCC4, White = 0xE6E2D6, Cardboard = 0xA9855A;
}
