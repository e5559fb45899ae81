using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>Tables to work at: a board at the back and on it what the work is.</summary>
static class Benches
{
    public static void Table(MeshKit kit, float width, float depth, float height, int top, int legs = Wood)
    {
        kit.Smooth(legs);
        foreach (int x in new[] { -1, 1 })
            foreach (int z in new[] { -1, 1 }) kit.Box(x * (width / 2 - .16f), 0, z * (depth / 2 - .16f), .16f, height, .16f);
        kit.Ink(top, Surface.Worn).Block(0, height - .05f, 0, width, .16f, depth, .04f);
    }

    /// <summary>A spanner and a screwdriver, left lying.</summary>
    public static void Tools(MeshKit kit)
    {
        kit.Smooth(Steel).Bar(new(-.8f, 0, .1f), new(-.2f, 0, -.2f), .1f, .07f);
        kit.Smooth(Wine).Bar(new(.1f, 0, .2f), new(.5f, 0, 0), .12f);
        kit.Smooth(Steel).Bar(new(.5f, 0, 0), new(.85f, 0, -.15f), .06f);
    }

    static void Bench(MeshKit kit, int top)
    {
        Table(kit, 3.8f, 1.7f, 1.6f, top);
        kit.Ink(Wood, Surface.Worn).Box(0, .4f, .1f, 3.4f, .1f, 1.3f);
        kit.Ink(0x8A6B42, Surface.Worn).Box(0, 1.65f, .8f, 3.8f, 1.5f, .1f);
    }

    /// <summary>Weapons and clothes: tools on the wall, a vice.</summary>
    public static void Work(MeshKit kit, Look look)
    {
        Bench(kit, Oak);
        for (int tool = 0; tool < 6; tool++)
        {
            float x = -1.5f + tool * .58f;
            kit.Smooth(tool % 2 == 0 ? Steel : Red).Box(x, 2, .7f, .1f, .8f, .06f);
            kit.Smooth(Steel).Box(x, 2.7f, .7f, tool % 3 == 0 ? .36f : .2f, .2f, .08f);
        }
        kit.Smooth(Slate).Box(-1.35f, 1.7f, -.5f, .5f, .34f, .6f, .04f)
            .Block(-1.35f, 1.95f, -.74f, .66f, .26f, .14f).Block(-1.35f, 1.95f, -.3f, .66f, .26f, .14f);
        using (kit.At(.5f, 1.78f, -.2f, yaw: 10)) Tools(kit);
        kit.Smooth(Slate).Box(1, .5f, 0, 1.1f, .6f, .8f, .06f);
        kit.Smooth(Oak).Box(-.7f, .5f, 0, 1, .4f, .8f);
    }

    /// <summary>A press, and rounds in rows.</summary>
    public static void Ammunition(MeshKit kit, Look look)
    {
        Bench(kit, Oak);
        kit.Smooth(Red).Box(-.9f, 1.7f, .1f, .5f, .12f, .6f);
        kit.Smooth(Steel).Disc(-.9f, 1.8f, .1f, .14f, 1.1f, 7).Block(-.9f, 2.8f, 0, .5f, .24f, .6f, .04f)
            .Bar(new(-.65f, 2.8f, -.2f), new(-.2f, 3.2f, -.5f), .08f);
        kit.Smooth(Dark).Blob(new(-.2f, 3.2f, -.5f), new(.12f), .02f, 0);
        for (int row = 0; row < 4; row++)
            using (kit.At(.2f + row * .42f, 1.72f, -.35f)) kit.Rounds(3, .09f, .32f);
        kit.Smooth(Olive).Box(.9f, 1.72f, .35f, 1.3f, .42f, .5f, .03f);
        kit.Ink(Dark).Box(.9f, 2.12f, .35f, 1.1f, .04f, .36f);
        kit.Smooth(Olive).Box(-1, .5f, 0, 1, .55f, .8f, .04f).Box(.4f, .5f, 0, 1, .55f, .8f, .04f);
    }

    /// <summary>Sticks, wires, bottles, and warning signs above them.</summary>
    public static void Bombs(MeshKit kit, Look look)
    {
        Bench(kit, 0x7E8674);
        using (kit.At(-.8f, 1.72f, -.1f, yaw: 8)) Supplies.Bomb(kit);
        kit.Smooth(Red).Lathe(.5f, 1.72f, .3f, 8, (.22f, 0), (.22f, .6f), (.1f, .72f));
        kit.Smooth(0xB98A3A).Lathe(1, 1.72f, .2f, 8, (.22f, 0), (.22f, .6f), (.1f, .72f));
        kit.Smooth(0x6B2A24).Tube(.035f, 4, new(.2f, 1.74f, -.5f), new(.6f, 1.76f, -.3f), new(1.1f, 1.74f, -.6f), new(1.5f, 1.75f, -.3f));
        kit.Smooth(0x3F6A5F).Tube(.035f, 4, new(.3f, 1.74f, -.6f), new(.8f, 1.76f, -.55f), new(1.3f, 1.74f, -.2f));
        kit.Smooth(0xC9AE5A);
        for (int sign = 0; sign < 6; sign++)
            using (kit.At(-1.6f + sign * .64f, 2.9f, .72f, roll: -32)) kit.Block(0, 0, 0, .2f, .3f, .04f);
    }

    /// <summary>A field radio on a folding table.</summary>
    public static void Radio(MeshKit kit, Look look)
    {
        Table(kit, 2, 1.2f, 1.1f, Olive, Frame);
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

    public static void Bed(MeshKit kit, Look look) => Bed(kit, look.Cloth);

    /// <param name="made">Otherwise somebody left it in a hurry.</param>
    public static void Bed(MeshKit kit, int cover, float width = 3, bool metal = false, bool made = true)
    {
        if (metal) MetalFrame(kit, width);
        else kit.Ink(Wood, Surface.Worn).Box(0, .2f, 0, width + .2f, .5f, 6, .05f).Box(0, .2f, 3, width + .3f, 2, .22f, .05f);
        kit.Smooth(0xD8D0BE).Box(0, .66f, 0, width - .1f, .45f, 5.7f, .12f);
        kit.Smooth(cover);
        if (made) kit.Box(0, .84f, -.85f, width + .05f, .36f, 3.9f, .12f);
        else
            using (kit.At(.2f, .86f, -1.2f, yaw: 12)) kit.Box(0, 0, 0, width * .9f, .36f, 2.6f, .14f, .8f, .8f);
        int pillows = width > 3.4f ? 2 : 1;
        for (int i = 0; i < pillows; i++)
        {
            kit.Smooth(0xE9E1CF);
            using (kit.At((i - (pillows - 1) * .5f) * width * .48f, 1.08f, 2.1f, yaw: kit.Range(-9, 9)))
                kit.Box(0, 0, 0, MathF.Min(1.7f, width * .7f), .34f, 1, .13f);
        }
    }

    static void MetalFrame(MeshKit kit, float width)
    {
        kit.Smooth(Frame).Block(0, .5f, 0, width, .16f, 5.8f);
        foreach (int end in new[] { -1, 1 })
        {
            float height = end > 0 ? 2 : 1.4f;
            foreach (int side in new[] { -1, 1 }) kit.Box(side * (width / 2 - .08f), 0, end * 2.9f, .12f, height, .12f);
            kit.Box(0, height - .1f, end * 2.9f, width, .12f, .12f).Box(0, height - .6f, end * 2.9f, width, .08f, .08f);
        }
    }
}
