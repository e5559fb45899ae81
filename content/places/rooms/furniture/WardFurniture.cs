using static Tallowmark.Content.HomeFurniture;
using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>For the sick, and for those who study them.</summary>
static class WardFurniture
{
    /// <summary>A bed with its cabinet and drip.</summary>
    public static Furniture Bed(Random random)
    {
        int cloth = random.Pick(0x7E9AA0, 0x8FA68F, 0xB9AF9A);
        return new("ward bed", 4.4f, 6.2f, 2, kit =>
        {
            using (kit.At(-.6f, 0, 0)) Beds.Bed(kit, cloth, 2.5f, metal: true, made: kit.Chance(.66f));
            using (kit.At(1.45f, 0, 2.2f))
            {
                Cabinet.Draw(kit, 1, 1.3f, 1, 0xCFD3CB, doors: 1, drawers: 1, handle: Dark, split: .6f);
                Cup(kit, .1f, 1.3f, 0);
            }
            kit.Smooth(0xB4BAB8).Lathe(1.3f, 0, .7f, 6, (.3f, 0), (.04f, .08f), (.04f, 3));
            kit.Ink(0xBFD6CC, Surface.Glass).Block(1.3f, 2.3f, .55f, .34f, .6f, .14f, .04f);
        })
        { Front = 0 };
    }

    public static readonly Furniture FoldingScreen = new("folding screen", 3.4f, .6f, 2.4f, kit =>
    {
        for (int i = 0; i < 3; i++)
            using (kit.At(-1.1f + i * 1.1f, 0, 0, i % 2 == 0 ? 14 : -14))
            {
                kit.Smooth(0xA9B8B0).Block(0, .3f, 0, 1.05f, 2, .06f);
                kit.Smooth(0xB4BAB8).Box(0, 2.28f, 0, 1.1f, .07f, .09f).Box(-.52f, 0, 0, .07f, 2.35f, .09f).Box(.52f, 0, 0, .07f, 2.35f, .09f);
            }
    })
    { Front = 0 };

    public static readonly Furniture LabBench = new("laboratory bench", 5.6f, 1.9f, 2.4f, kit =>
    {
        Cabinet.Draw(kit, 5.4f, 1.5f, 1.6f, 0x7F9490, doors: 4);
        kit.Smooth(0xC6CBC4).Block(0, 1.5f, 0, 5.6f, .12f, 1.8f, .03f);
        kit.Ink(0x9FD8C8, Surface.Glass);
        for (int flask = 0; flask < 4; flask++) kit.Lathe(-2.2f + flask * .42f, 1.62f, .3f, 7, (.14f, 0), (.14f, .2f), (.05f, .4f), (.05f, .55f));
        kit.Smooth(0x2B3036).Box(.6f, 1.62f, .1f, .5f, .1f, .7f).Bar(new(.6f, 1.7f, .35f), new(.6f, 2.3f, .2f), .16f)
            .Bar(new(.6f, 2.35f, .1f), new(.6f, 1.95f, -.15f), .14f, .14f, 6);
        OfficeFurniture.Screen(kit, 1.8f, 1.62f, .3f, 1.1f, .85f, on: true);
        Sheet(kit, -.6f, 1.63f, -.3f);
        kit.Glowing(0x76E0C0).Lathe(-1.9f, 1.64f, -.35f, 7, (.1f, 0), (.1f, .22f));
    });

    public static readonly Furniture Tank = new("glass tank", 3.2f, 3.2f, 3.6f, kit =>
    {
        kit.Smooth(0x55625F).Lathe(0, 0, 0, 10, (1.5f, 0), (1.5f, .5f), (1.3f, .6f));
        kit.Ink(0x76C8B8, Surface.Glass).Lathe(0, .6f, 0, 10, (1.15f, 0), (1.15f, 2.4f));
        kit.Smooth(0x55625F).Lathe(0, 3, 0, 10, (1.3f, 0), (1.3f, .3f), (.8f, .5f));
        kit.Smooth(0x6E7F7C);
        for (int bar = 0; bar < 5; bar++)
        {
            var (sin, cos) = MathF.SinCos(bar * MathF.Tau / 5);
            kit.Box(cos * 1.2f, .5f, sin * 1.2f, .12f, 2.6f, .12f);
        }
        kit.Glowing(0x9FE0B0).Box(-.2f, .2f, -1.5f, .5f, .14f, .05f);
        kit.Smooth(0x3A3F42).Tube(.1f, 5, new(1.2f, .2f, .3f), new(1.5f, .12f, 1));
    })
    { Front = 0 };

    public static readonly Furniture ControlDesk = new("control desk", 5, 2, 2.6f, kit =>
    {
        kit.Smooth(0x6E7F7C).Box(0, 0, 0, 4.9f, 1.3f, 1.7f, .05f);
        using (kit.At(0, 1.25f, -.35f, pitch: -18))
        {
            kit.Smooth(0x4E5A58).Box(0, 0, 0, 4.7f, .16f, 1.1f, .03f);
            for (int button = 0; button < 18; button++)
            {
                int kind = kit.Random.Next(5);
                kit.Ink(kind switch { 0 => 0xD9A64A, 1 => 0x8FD0B0, 2 => 0xB5604A, _ => 0xB9B6AC }, kind < 3 ? Surface.Glow : Surface.Smooth);
                kit.Box(-2.1f + button % 9 * .52f, .16f, -.25f + button / 9 * .45f, .2f, .05f, .2f);
            }
        }
        for (int i = 0; i < 3; i++) OfficeFurniture.Screen(kit, -1.6f + i * 1.6f, 1.35f, .5f, 1.4f, 1, on: kit.Chance(.66f));
    })
    { Front = 1.8f };
}
