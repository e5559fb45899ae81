using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>What once ran on electricity.</summary>
static class Appliances
{
    public static void Refrigerator(MeshKit kit, Look look)
    {
        kit.Smooth(0xDAD8CC).Box(0, 0, 0, 2.1f, 4, 1.7f, .1f);
        kit.Smooth(0xC6CBC4).Box(0, 2.55f, -.86f, 2, .06f, .06f);
        if (look.Full)
        {
            kit.Smooth(0x8A8F90).Box(.78f, 2.8f, -.92f, .1f, .7f, .1f).Box(.78f, 1.5f, -.92f, .1f, .9f, .1f);
            kit.Smooth(0x9C4A3C).Box(-.4f, 3.2f, -.88f, .22f, .22f, .03f);
            kit.Smooth(Paper).Box(-.42f, 2.85f, -.88f, .44f, .36f, .02f);
            return;
        }
        kit.Ink(0x39454A).Box(0, .2f, -.86f, 1.8f, 2.2f, .05f);
        kit.Smooth(0xB9C4C0).Box(0, .9f, -.9f, 1.8f, .05f, .3f).Box(0, 1.65f, -.9f, 1.8f, .05f, .3f);
        kit.Smooth(0xDAD8CC);
        using (kit.At(-1, .1f, -.88f, yaw: -115)) kit.Block(1, 0, 0, 2, 2.4f, .16f, .04f);
    }

    public static void Till(MeshKit kit, Look look)
    {
        Cabinet.Draw(kit, 1.5f, 1.45f, 1.3f, 0x7C6A50, doors: 1);
        kit.Smooth(0x55605C).Box(0, 1.45f, .1f, 1.1f, .34f, .9f, .04f);
        using (kit.At(0, 1.75f, .2f, pitch: -24)) kit.Block(0, 0, 0, 1, .3f, .6f, .03f);
        for (int key = 0; key < 9; key++)
            kit.Smooth(key == 8 ? Red : Paper).Box(-.28f + key % 3 * .26f, 1.9f + key / 3 * .09f, -.12f + key / 3 * .2f, .17f, .07f, .12f);
        kit.Glowing(0x9FD0B8).Box(0, 2.1f, .46f, .7f, .24f, .05f);
        kit.Smooth(0x55605C).Box(0, 2, .53f, .9f, .42f, .12f, .03f);
        if (!look.Full) kit.Ink(Dark).Box(0, 1.5f, -.55f, 1, .16f, .5f);
    }

    /// <summary>A field radio on a folding table.</summary>
    public static void Radio(MeshKit kit, Look look)
    {
        Benches.Table(kit, 2, 1.2f, 1.1f, Olive, Frame);
        using var onTop = kit.At(0, 1.2f, 0);
        kit.Smooth(0x4F5A3E).Box(-.1f, 0, .05f, 1.4f, .85f, .8f, .05f);
        kit.Glowing(0xC9D08A).Box(-.4f, .5f, -.36f, .4f, .2f, .05f);
        kit.Smooth(0x23282B);
        for (int knob = 0; knob < 3; knob++)
            using (kit.At(-.55f + knob * .35f, .25f, -.36f, pitch: -90)) kit.Lathe(0, 0, 0, 7, (.11f, 0), (.1f, .08f));
        kit.Box(.35f, .15f, -.36f, .4f, .5f, .05f).Bar(new(.5f, .8f, .3f), new(.75f, 2.4f, .3f), .06f).Box(.85f, 0, -.1f, .2f, .14f, .6f, .04f);
    }

    /// <summary>An old green screen over a locked case, its cable cut.</summary>
    public static void Terminal(MeshKit kit, Look look)
    {
        Cabinet.Draw(kit, 2, 1.5f, 1.2f, 0x55625F, doors: 2, handle: Dark);
        using (kit.At(0, 1.5f, .1f))
        {
            kit.Smooth(0x3B4648).Box(0, 0, .1f, 1.7f, 1.25f, .6f, .07f);
            kit.Glowing(0x7FE0B0).Box(0, .2f, -.22f, 1.3f, .85f, .04f);
            kit.Ink(0x23453A);
            for (int line = 0; line < 4; line++) kit.Box(-.15f - line % 2 * .1f, .32f + line * .17f, -.25f, .8f + line % 2 * .2f, .06f, .03f);
            kit.Smooth(0xB9B6AC);
            using (kit.At(0, 0, -.45f, pitch: -8)) kit.Box(0, 0, 0, 1.3f, .1f, .42f, .02f);
        }
        kit.Smooth(Red).Tube(.04f, 4, new(.8f, 1, -.6f), new(1.2f, .3f, -.9f), new(1.5f, .03f, -.4f));
    }
}
