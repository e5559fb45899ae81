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
}
