namespace Tallowmark.Content;

/// <summary>What stands on the corners of the Far North and the Tunnel Quarter: about 1.6 wide, and one knows which quarter this is.</summary>
static partial class Props
{
    // ---- Far North

    public static void Well(this MeshKit kit)
    {
        kit.Ink(0x9A9384).Lathe(0, 0, 0, 10, (.95f, 0), (.95f, .95f), (.7f, .95f), (.7f, .4f));
        kit.Ink(0x2F4A50, Surface.Glass).Lathe(0, .45f, 0, 10, (.7f, 0), (.7f, .05f));
        kit.Ink(0x6E5843, Surface.Worn);
        foreach (int side in Sides) kit.Box(side * .95f, 0, 0, .18f, 2.9f, .18f);
        kit.Bar(new(-.95f, 1.9f, 0), new(1.25f, 1.9f, 0), .16f).Gable(0, 2.8f, 0, 2.3f, .9f, 1.5f, .25f, .12f);
        kit.Ink(0x8E9490, Surface.Smooth).Bar(new(0, 1.9f, 0), new(0, 1.3f, 0), .05f).Lathe(0, .95f, 0, 8, (.2f, 0), (.27f, .4f));
    }

    /// <summary>A small roof for a saint, and fresh flowers, which is strange.</summary>
    public static void Shrine(this MeshKit kit)
    {
        kit.Ink(0xB0A58E).Box(0, 0, 0, 1.2f, .5f, 1.2f, .08f).Box(0, .5f, 0, .6f, 1.4f, .6f, .05f);
        kit.Ink(0x8A6A48, Surface.Worn).Box(0, 1.9f, 0, 1, 1.1f, .7f, .03f);
        kit.Ink(0x3F5A72, Surface.Smooth).Box(0, 2, -.34f, .7f, .85f, .06f);
        kit.Ink(0xE2DCCB, Surface.Smooth).Lathe(0, 2, -.42f, 5, (.16f, 0), (.08f, .5f)).Blob(new(0, 2.6f, -.42f), new(.09f), 0, 0);
        kit.Ink(0x7F7868, Surface.Worn).Gable(0, 3, 0, 1, .5f, .7f, .2f, .1f);
        kit.Ink(0xA8566A, Surface.Leaf).Tuft(0, .5f, -.45f, .5f, 7, .25f);
    }

    public static void MilkChurns(this MeshKit kit)
    {
        kit.Ink(Wood, Surface.Worn).Box(0, .6f, 0, 2.2f, .14f, 1.1f, bottom: true);
        foreach (int side in Sides) kit.Box(side * .9f, 0, 0, .16f, .6f, .9f);
        for (int i = 0; i < 3; i++) kit.Ink(0x9AA2A2, Surface.Smooth).Lathe(-.7f + i * .7f, .74f, 0, 8, (.28f, 0), (.28f, .6f), (.14f, .8f), (.18f, .95f));
    }

    public static void LogPile(this MeshKit kit)
    {
        kit.Vary = .1f;
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 5 - row; i++)
                using (kit.At((i - (4 - row) * .5f) * .46f, .22f + row * .38f, -.5f, pitch: 90)) kit.Ink(0x7E6248).Lathe(0, 0, 0, 6, (.22f, 0), (.22f, 1.1f));
        kit.Vary = .05f;
    }

    // ---- Tunnel Quarter

    /// <summary>Roses, over a bench for one.</summary>
    public static void Trellis(this MeshKit kit)
    {
        kit.Ink(0xE2DCCB, Surface.Worn);
        foreach (int x in Sides)
            foreach (int z in Sides) kit.Box(x * .8f, 0, z * .5f, .12f, 3.1f, .12f);
        for (int i = 0; i < 4; i++) kit.Box(-.8f + i * .53f, 3.1f, 0, .1f, .12f, 1.4f, bottom: true);
        kit.Box(0, .8f, .1f, 1.5f, .12f, .7f, bottom: true);
        for (int i = 0; i < 22; i++)
        {
            float x = kit.Pick(-.8f, .8f) + kit.Range(-.15f, .15f), y = kit.Range(.4f, 3.3f);
            if (i > 12) (x, y) = (kit.Range(-.8f, .8f), 3.3f);
            kit.Ink(i % 3 == 0 ? kit.Pick(0xC98A94, 0xA8566A, 0xE6D9B0) : kit.Pick(Leaf, DarkLeaf), Surface.Leaf)
                .Blob(new(x, y, kit.Range(-.5f, .5f)), new(.28f, .25f, .28f), .2f, 0);
        }
    }

    public static void PostBox(this MeshKit kit)
    {
        kit.Ink(0x8A6A3C, Surface.Smooth).Lathe(0, 0, 0, 9, (.52f, 0), (.5f, .2f), (.44f, .25f), (.44f, 2.1f), (.56f, 2.15f), (.52f, 2.4f), (.1f, 2.6f));
        kit.Ink(0x23292D).Box(0, 1.75f, -.43f, .5f, .1f, .06f);
    }

    public static void BirdBath(this MeshKit kit)
    {
        kit.Ink(0xB0A58E).Lathe(0, 0, 0, 9, (.5f, 0), (.2f, .3f), (.16f, 1.1f), (.75f, 1.4f), (.7f, 1.5f), (.5f, 1.42f));
        kit.Ink(0x4F6F74, Surface.Glass).Lathe(0, 1.36f, 0, 9, (.58f, 0), (.58f, .08f));
    }

    public static void Wheelbarrow(this MeshKit kit)
    {
        kit.Ink(0x5E7F78, Surface.Smooth).Box(0, .55f, 0, 1, .5f, 1.3f, .04f, 1.2f, 1.2f, bottom: true);
        kit.Ink(0x6B5A42).Blob(new(0, 1, 0), new(.5f, .25f, .6f), .2f, 0);
        kit.Ink(Wood, Surface.Worn);
        foreach (int side in Sides) kit.Bar(new(side * .25f, .4f, -1), new(side * .5f, .7f, 1.6f), .1f).Box(side * .4f, 0, .6f, .1f, .5f, .1f);
        using (kit.At(0, .34f, -1)) kit.Wheel(.34f, .16f);
    }
}
