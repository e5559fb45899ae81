namespace Tallowmark.Content;

/// <summary>Larger places between the houses, about 8 by 8, which one walks across.</summary>
static partial class Props
{
    /// <summary>Furrows, the last maize, and somebody's coat on a scarecrow in the middle.</summary>
    public static void Field(this MeshKit kit)
    {
        using (kit.At(0, 0, 0))
        {
            (kit.Flat, kit.Vary) = (true, .07f);
            for (int row = -4; row <= 4; row++)
            {
                kit.Ink(row % 2 == 0 ? 0x5E4E38 : 0x6B5A42, Surface.Worn).Box(0, -.2f, row * .9f, 8.4f, row % 2 == 0 ? .24f : .3f, .86f);
                if (row % 2 != 0) continue;
                for (float x = -3.9f; x < 4; x += .65f)
                    if (kit.Chance(.7f)) kit.Ink(kit.Pick(0x8C9443, 0xA3924C, Leaf), Surface.Leaf).Tuft(x, .04f, row * .9f, kit.Range(.8f, 1.7f), 5, .16f);
            }
        }
        kit.Ink(Wood, Surface.Worn).Bar(new(0, 0, .4f), new(0, 2.7f, .4f), .14f).Bar(new(-1.1f, 1.9f, .4f), new(1.1f, 1.9f, .4f), .12f);
        kit.Ink(0x7A4A44, Surface.Smooth).Box(0, .95f, .4f, .9f, 1.15f, .4f, .06f, 1.15f, bottom: true).Bar(new(-1, 1.9f, .38f), new(1, 1.9f, .38f), .3f);
        kit.Ink(0xC2B08A, Surface.Smooth).Blob(new(0, 2.45f, .4f), new(.3f), .08f, 0);
        kit.Ink(0x8A6B42, Surface.Smooth).Lathe(0, 2.62f, .4f, 8, (.55f, 0), (.3f, .05f), (.24f, .35f));
    }

    public static void Playground(this MeshKit kit)
    {
        kit.Ink(0x9C7A4E, Surface.Worn).Box(2, 0, -2.2f, 3.4f, .3f, 3, .05f);
        kit.Ink(0xCDBB8E).Box(2, .26f, -2.2f, 3, .06f, 2.6f);
        kit.Ink(0x9C4A3C, Surface.Smooth).Lathe(2.6f, .32f, -2, 7, (.2f, 0), (.26f, .4f));
        kit.Ink(0x6E7470, Surface.Smooth).Bar(new(-3.6f, 2.8f, 1), new(.6f, 2.8f, 1), .13f);
        foreach (float x in new[] { -3.6f, .6f })
            foreach (int side in Sides) kit.Bar(new(x, 0, 1 + side * .9f), new(x, 2.8f, 1), .12f);
        foreach (var (x, low) in new[] { (-2.5f, .75f), (-.6f, .15f) })
        {
            // the second hangs by one chain
            kit.Bar(new(x - .35f, 2.8f, 1), new(x - .35f, .8f, .9f), .06f);
            if (low > .5f) kit.Bar(new(x + .35f, 2.8f, 1), new(x + .35f, .8f, .9f), .06f);
            using (kit.At(x, low, .9f, roll: low > .5f ? 0 : -52)) kit.Ink(0x54706A, Surface.Smooth).Box(0, 0, 0, .9f, .1f, .4f, bottom: true);
            kit.Ink(0x6E7470, Surface.Smooth);
        }
        kit.Ink(0xB59A4C, Surface.Smooth).Bar(new(-2, 2, -1), new(-2, .2f, -3.8f), .9f, .1f);
        kit.Ink(0x6E7470, Surface.Smooth);
        foreach (int side in Sides) kit.Bar(new(-2 + side * .42f, 0, -.2f), new(-2 + side * .42f, 2.6f, -.9f), .1f);
        for (int i = 1; i < 6; i++) kit.Bar(new(-2.4f, i * .38f, -.3f - i * .1f), new(-1.6f, i * .38f, -.3f - i * .1f), .08f);
    }

    /// <summary>Lines on the ground, two hoops, and the ball.</summary>
    public static void BallCourt(this MeshKit kit)
    {
        using (kit.At(0, 0, 0))
        {
            (kit.Flat, kit.Vary) = (true, 0);
            kit.Ink(0xCFC9BA, Surface.Paint);
            foreach (int side in Sides)
            {
                kit.Box(side * 3.6f, 0, 0, .16f, .05f, 8).Box(0, 0, side * 4, 7.3f, .05f, .16f);
                kit.Box(side * 1.1f, 0, 2.9f, .14f, .05f, 2.2f).Box(side * 1.1f, 0, -2.9f, .14f, .05f, 2.2f);
            }
            kit.Box(0, 0, 0, 7.2f, .05f, .14f).Box(0, 0, 1.8f, 2.3f, .05f, .14f).Box(0, 0, -1.8f, 2.3f, .05f, .14f);
        }
        foreach (int side in Sides)
        {
            kit.Ink(Pole, Surface.Smooth).Bar(new(0, 0, side * 4.2f), new(0, 3.6f, side * 4.2f), .16f);
            kit.Ink(0xD8D2C0, Surface.Smooth).Box(0, 3, side * 4, 1.6f, 1.1f, .1f, bottom: true);
            if (side < 0 || kit.Chance(.6f)) kit.Ink(0x9C4A3C, Surface.Smooth).Lathe(0, 3.1f, side * 3.6f, 8, (.32f, 0), (.32f, .07f));
        }
        kit.Ink(0x9A6A44, Surface.Smooth).Blob(new(2.2f, .28f, -1), new(.27f), 0, 1);
    }

    /// <summary>Pipes for a street that nobody dug up any more.</summary>
    public static void PipeStack(this MeshKit kit)
    {
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 4 - row; i++)
                using (kit.At(-3, .62f + row * 1.05f, (i - (3 - row) * .5f) * 1.25f, roll: -90))
                    kit.Ink(0xA39A88).Lathe(0, 0, 0, 9, (.6f, 0), (.6f, 6), (.42f, 6), (.42f, 5.6f));
        kit.Ink(Wood, Surface.Worn);
        foreach (int side in Sides)
            kit.Bar(new(side * 2, 0, -2.6f), new(side * 2, 1.4f, -2.4f), .2f).Bar(new(side * 2, 0, 2.6f), new(side * 2, 1.4f, 2.4f), .2f);
        using (kit.At(2.4f, 0, 3)) kit.Crates();
    }
}
