using static Tallowmark.Content.HomeFurniture;
using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>Where people sat, waited, learnt and listened.</summary>
static class OfficeFurniture
{
    public static void Screen(MeshKit kit, float x, float y, float z, float width, float height, bool on)
    {
        kit.Smooth(0x2B3036).Block(x, y, z, width, height, .2f, .04f);
        kit.Ink(on ? 0x6FBFA8 : 0x3F5661, on ? Surface.Glow : Surface.Glass).Box(x, y + .08f, z - .11f, width - .2f, height - .16f, .03f);
    }

    public static readonly Furniture Desk = new("office desk", 3.8f, 3.4f, 2.3f, kit =>
    {
        using (kit.At(0, 0, .7f))
        {
            Benches.Table(kit, 3.6f, 1.7f, 1.5f, 0xB9A58C, Steel);
            kit.Smooth(0x7E8A84).Box(1.2f, 0, 0, 1, 1.4f, 1.4f, .03f);
            Screen(kit, -.3f, 1.75f, .4f, 1.2f, .8f, on: false);
            kit.Smooth(0x33373A).Box(-.3f, 1.6f, .4f, .4f, .2f, .3f).Box(-.3f, 1.62f, -.3f, 1, .05f, .4f);
            Sheet(kit, .8f, 1.62f, -.2f);
            Cup(kit, -1.4f, 1.6f, .2f);
        }
        Chair(kit, .2f, -.9f, 150 + kit.Range(0, 60), fallen: kit.Chance(.2f), seat: 0x4E5A58);
    })
    { Front = .8f, Core = Plot.Around(new(0, .6f), 3.6f, 1.9f) };

    public static readonly Furniture Bench = new("bench", 4, 1.3f, 1.7f, kit =>
    {
        kit.Smooth(Steel).Box(-1.5f, 0, 0, .14f, .95f, 1).Box(1.5f, 0, 0, .14f, .95f, 1);
        for (int seat = 0; seat < 4; seat++)
        {
            kit.Smooth(0x5E7F80);
            if (kit.Chance(.9f)) kit.Block(-1.42f + seat * .95f, .95f, -.05f, .85f, .14f, .95f, .04f);
            kit.Block(-1.42f + seat * .95f, 1.1f, .42f, .85f, .6f, .1f, .03f);
        }
    })
    { Front = 1.1f };

    public static readonly Furniture MeetingTable = new("meeting table", 8, 5, 1.6f, kit =>
    {
        kit.Ink(0x6F4F38, Surface.Worn).Block(0, 1.35f, 0, 7, .2f, 2.4f, .06f).Box(-2.4f, 0, 0, .5f, 1.35f, 1.5f, .04f).Box(2.4f, 0, 0, .5f, 1.35f, 1.5f, .04f);
        for (int i = 0; i < 8; i++)
        {
            bool gone = kit.Chance(.2f);
            int side = i % 2 == 0 ? 1 : -1;
            float x = (i / 2 - 1.5f) * 1.75f;
            Chair(kit, x + (gone ? .4f : 0), side * 1.9f, (side > 0 ? 0 : 180) + kit.Range(-12, 12), gone, 0x7A4A44);
            if (kit.Chance(.66f)) Sheet(kit, x, 1.56f, side * .6f);
        }
        kit.Smooth(0x4F6670).Box(0, 1.55f, 0, 5.4f, .015f, .6f);
    })
    { Front = .2f, Core = Plot.Around(default, 7, 3.4f) };

    public static readonly Furniture SchoolDesk = new("school desk", 2.1f, 2.5f, 1.5f, kit =>
    {
        using (kit.At(0, 0, -.55f)) Benches.Table(kit, 1.9f, 1.1f, 1.35f, 0xC0A06A, Steel);
        Chair(kit, kit.Range(-.2f, .2f), .75f, kit.Range(-10, 10), fallen: kit.Chance(.14f), seat: 0x5E7F80);
        if (kit.Chance(.5f)) Sheet(kit, .2f, 1.46f, -.5f);
        if (kit.Chance(.25f)) kit.Smooth(kit.Pick(Wine, Slate)).Box(-.4f, 1.46f, -.5f, .5f, .12f, .4f);
    })
    { Front = 0, Core = Plot.Around(new(0, -.4f), 1.9f, 1.4f) };

    /// <summary>On its own legs: most walls are too low to hang it.</summary>
    public static readonly Furniture Blackboard = new("blackboard", 5.4f, .4f, 2.6f, kit =>
    {
        kit.Smooth(Wood).Box(-2.2f, 0, .1f, .16f, 1.6f, .16f).Box(2.2f, 0, .1f, .16f, 1.6f, .16f);
        kit.Smooth(Wood).Block(0, 1.5f, .1f, 5.3f, 2.4f, .12f, .03f);
        kit.Smooth(0x35504A).Block(0, 1.62f, .02f, 5, 2.1f, .06f);
        kit.Smooth(0xD9DED2);
        for (int line = 0; line < 5; line++) kit.Box(-1.7f + kit.Range(0, .3f), 3.3f - line * .3f, -.02f, kit.Range(.8f, 1.9f), .06f, .02f);
        // a window, by a child
        kit.Box(1.2f, 2.2f, -.02f, 1.1f, .05f, .02f).Box(1.2f, 3.1f, -.02f, 1.1f, .05f, .02f)
            .Box(.65f, 2.2f, -.02f, .05f, .95f, .02f).Box(1.75f, 2.2f, -.02f, .05f, .95f, .02f);
    })
    { Front = 1.2f };

    public static readonly Furniture MixingDesk = new("mixing desk", 4.4f, 3.6f, 2.4f, kit =>
    {
        using (kit.At(0, 0, .7f))
        {
            Benches.Table(kit, 4.2f, 1.8f, 1.4f, 0x6E5A48, Steel);
            using (kit.At(0, 1.5f, -.1f, pitch: -8))
            {
                kit.Smooth(0x33383A).Box(0, 0, 0, 2.6f, .2f, 1.2f, .04f);
                for (int slider = 0; slider < 14; slider++)
                    kit.Smooth(kit.Pick(0xC9AE5A, 0xB9B6AC, 0x9C4A3C))
                        .Box(-1.15f + slider * .18f, .2f, kit.Range(-.4f, .3f), .08f, .07f, .14f);
            }
            kit.Smooth(0x23282B).Tube(.04f, 4, new(1.8f, 1.5f, .5f), new(1.8f, 2.5f, .2f), new(1.1f, 2.5f, -.3f));
            kit.Lathe(1.1f, 2.2f, -.35f, 7, (.11f, 0), (.13f, .3f)).Box(-1.75f, 1.5f, .4f, .6f, 1, .6f, .04f);
        }
        Chair(kit, 0, -1.1f, 175, seat: 0x4E5A58);
    })
    { Front = .6f, Core = Plot.Around(new(0, .6f), 4.2f, 2) };

    // ---- church and council

    public static readonly Furniture Pew = new("pew", 5.6f, 1.7f, 2, kit =>
    {
        kit.Ink(Wood, Surface.Worn).Block(0, .95f, -.1f, 5.4f, .14f, 1.1f, .03f).Block(0, .5f, .5f, 5.4f, 1.5f, .13f, .03f);
        foreach (int side in new[] { -1, 1 }) kit.Box(side * 2.7f, 0, .1f, .16f, 1.9f, 1.4f, .04f);
        if (kit.Chance(.33f)) kit.Smooth(0x5E2B35).Box(kit.Range(-2, 2), 1.1f, -.1f, .5f, .12f, .35f);
    })
    { Front = 1 };

    public static readonly Furniture Altar = new("altar", 4.4f, 2, 3.6f, kit =>
    {
        kit.Ink(0xB9AF9A).Box(0, 0, 0, 4.2f, 1.6f, 1.7f, .05f);
        kit.Smooth(Paper).Box(0, 1.58f, 0, 3.2f, .06f, 1.85f).Block(0, .7f, -.9f, 3.2f, .92f, .04f);
        // a bell and a lamp in brass: what this city prays to
        kit.Smooth(Brass).Lathe(0, 1.65f, .3f, 8, (.5f, 0), (.42f, .35f), (.28f, .9f), (.1f, 1.1f)).Box(0, 2.7f, .3f, .12f, .5f, .12f);
        foreach (int side in new[] { -1, 1 }) Candle(kit, side * 1.3f, 1.64f, 0, .5f);
        kit.Smooth(Wine).Block(0, 1.1f, -.95f, .9f, .5f, .03f);
    })
    { Front = 3 };

    public static readonly Furniture Organ = new("organ", 4.6f, 1.8f, 5.5f, kit =>
    {
        kit.Smooth(0x6F4F34).Box(0, 0, .2f, 4.5f, 2.2f, 1.4f, .06f);
        for (int pipe = 0; pipe < 9; pipe++)
            kit.Smooth(0xB8A468).Lathe(-1.9f + pipe * .475f, 2.2f, .2f, 7, (.17f, 0), (.17f, 2.1f + 1.3f * MathF.Abs(pipe - 4) / 4));
        kit.Smooth(Paper).Block(0, 1.3f, -.7f, 2.6f, .08f, .5f);
    })
    { Front = 1.6f };

    public static readonly Furniture Lectern = new("lectern", 1.4f, 1.2f, 2.2f, kit =>
    {
        kit.Smooth(Wood).Box(0, 0, 0, .9f, 1.7f, .7f, .05f, .8f, .8f);
        using var top = kit.At(0, 1.7f, 0, pitch: -22);
        kit.Block(0, 0, 0, 1.3f, .12f, 1, .02f);
        kit.Smooth(Paper).Box(0, .12f, 0, .9f, .06f, .6f);
    })
    { Front = 1 };

    public static readonly Furniture Bust = new("bust", 1.2f, 1.2f, 3, kit =>
    {
        kit.Ink(0xB9AF9A).Box(0, 0, 0, 1.1f, 1.5f, 1.1f, .05f);
        kit.Soft = .4f;
        kit.Smooth(0xD3CCBA).Lathe(0, 1.5f, 0, 8, .65f, (.3f, 0), (.5f, .35f), (.46f, .55f), (.17f, .7f), (.17f, .8f))
            .Blob(new(0, 2.55f, 0), new(.25f, .31f, .27f), .03f);
    })
    { Front = 0 };
}
