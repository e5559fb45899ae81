namespace Tallowmark.Content;

/// <summary>Somebody was here: small stories of a few things each, about 4 across. One look must be enough to read one.</summary>
static class Traces
{
    /// <summary>For gardens, courts and car parks. In some a candle may burn, at that height.</summary>
    public static readonly (Action<MeshKit> Shape, float Candle)[] All =
    [
        (Camp, 0), (Grave, 0), (TableForTwo, 1.8f), (WashingLine, 0), (OpenAirCinema, 0), (kit => kit.VegetableBeds(), 0),
        (ChalkGame, 0), (Candles, .6f), (BathOfRain, 0), (LastConcert, 2.4f), (Lookout, 0),
    ];

    static void Camp(MeshKit kit)
    {
        kit.Ink(0x54706A, Surface.Smooth);
        foreach (int side in new[] { -1, 1 })
            kit.Face(new(0, 0, 0), new(side * 1.4f, 0, -1.6f), new(side * 1.4f, 0, 1.2f), new(0, 1.9f, 1.2f), new(0, 1.9f, -1.6f));
        kit.Ink(0x23292D).Face(new(0, 0, 0), new(-1.4f, 0, -1.58f), new(1.4f, 0, -1.58f), new(0, 1.9f, -1.58f));
        using (kit.At(2.2f, 0, -1.8f)) kit.FireDrum();
        using (kit.At(2.2f, 0, -.2f, 10)) kit.Chair(0x6F8A84);
        using (kit.At(-2, 0, -1.6f, 30)) kit.Suitcase(0x8C7B5C);
    }

    /// <summary>The boots stand beside it.</summary>
    public static void Grave(MeshKit kit)
    {
        kit.Ink(0x6B5A42).Patch(0, .05f, 0, 1.1f, 1.9f, 10, .15f);
        kit.Soft = .3f;
        kit.Ink(0x7A6A4C).Blob(new(0, .05f, 0), new(.75f, .4f, 1.4f), .12f);
        kit.Soft = 0;
        kit.Ink(Props.Wood, Surface.Worn).Bar(new(0, 0, 1.6f), new(0, 1.9f, 1.6f), .14f).Bar(new(-.55f, 1.35f, 1.6f), new(.55f, 1.35f, 1.6f), .14f);
        kit.Ink(0x4A4038, Surface.Smooth).Box(-.25f, 0, -1.9f, .25f, .45f, .4f).Box(.15f, 0, -1.9f, .25f, .45f, .4f);
        for (int i = 0; i < 5; i++)
            kit.Ink(kit.Pick(0xD8CBB2, 0xA8566A, 0xC9B27A), Surface.Smooth).Blob(new(kit.Range(-.4f, .4f), .5f, kit.Range(.5f, 1.1f)), new(.12f), .1f, 0);
    }

    /// <summary>Two plates, a bottle, and one chair that fell.</summary>
    static void TableForTwo(MeshKit kit)
    {
        kit.Ink(0xA57C50, Surface.Worn).Lathe(0, 0, 0, 8, (.2f, 0), (.12f, 1.35f));
        kit.Ink(0xD8D2C0, Surface.Smooth).Lathe(0, 1.35f, 0, 10, (1.25f, 0), (1.25f, .1f));
        using (kit.At(-1.7f, 0, 0, -90)) kit.Chair();
        using (kit.At(1.9f, 0, .4f, 60)) kit.Chair(fallen: true);
        kit.Ink(0x4F6A4A, Surface.Smooth).Lathe(.2f, 1.45f, .1f, 6, (.12f, 0), (.12f, .4f), (.05f, .6f));
        kit.Ink(0xC9C2B0, Surface.Smooth).Lathe(-.5f, 1.45f, 0, 8, (.3f, 0), (.34f, .05f)).Lathe(.6f, 1.45f, -.4f, 8, (.3f, 0), (.34f, .05f));
    }

    static void WashingLine(MeshKit kit)
    {
        kit.Ink(0x6E7470, Surface.Smooth).Bar(new(-2.3f, 2.8f, 0), new(2.3f, 2.8f, 0), .06f);
        foreach (int side in new[] { -1, 1 }) kit.Bar(new(side * 2.3f, 0, 0), new(side * 2.3f, 2.9f, 0), .12f);
        for (int i = 0; i < 5; i++)
        {
            if (i == 3) continue;
            float left = -2.1f + i * .85f, low = 2.78f - kit.Range(.9f, 1.5f);
            kit.Ink(kit.Pick(0xD8D2C0, 0x6F8A84, 0xA8566A, 0xB8A27A, 0x55677A), Surface.Smooth);
            foreach (int side in new[] { -1, 1 })
                kit.Face(new(left, 2, -9 * side), new(left, 2.78f, 0), new(left + .72f, 2.78f, 0),
                    new(left + .7f, low, -.15f), new(left + .04f, low - .04f, -.1f));
        }
        kit.Ink(0xA08660, Surface.Worn).Lathe(.7f, 0, -.9f, 9, (.4f, 0), (.55f, .6f));
    }

    /// <summary>A sofa in front of a dead screen.</summary>
    static void OpenAirCinema(MeshKit kit)
    {
        kit.Ink(0x6B7C6E, Surface.Smooth).Box(0, .2f, .8f, 3, .7f, 1.2f, .1f).Box(0, .2f, 1.4f, 3, 1.5f, .4f, .1f);
        foreach (int side in new[] { -1, 1 }) kit.Box(side * 1.45f, .2f, .9f, .35f, 1.05f, 1.3f, .08f);
        kit.Ink(0x6E5236, Surface.Worn).Box(0, 0, -2.2f, 1.7f, .7f, .8f);
        kit.Ink(0x2A2E30, Surface.Smooth).Box(0, .7f, -2.2f, 1.4f, 1.05f, .6f, .05f);
        kit.Ink(0x7A8E94, Surface.Glass).Box(0, .85f, -1.88f, 1.1f, .75f, .04f);
        kit.Ink(0x8A5148, Surface.Smooth).Box(0, .01f, -.7f, 3.2f, .05f, 2.2f);
    }

    /// <summary>A bicycle, a bear, and a game chalked on the ground.</summary>
    static void ChalkGame(MeshKit kit)
    {
        kit.Bicycle(0x54706A);
        kit.Ink(0xA57C50, Surface.Smooth).Blob(new(1.6f, .35f, .3f), new(.26f, .32f, .24f), 0, 0).Blob(new(1.6f, .78f, .3f), new(.2f, .2f, .18f), 0, 0);
        kit.Flat = true;
        for (int i = 0; i < 6; i++) kit.Ink(0xCFC9BA, Surface.Paint).Box(-2.05f, 0, -2.4f + i * .8f, .7f, .06f, .7f);
        kit.Flat = false;
    }

    /// <summary>Chairs round a drum, and wood for one more evening.</summary>
    public static void RoundTheFire(MeshKit kit)
    {
        kit.FireDrum();
        using (kit.At(-1.8f, 0, .3f, -80)) kit.Chair();
        using (kit.At(1.7f, 0, .7f, 70)) kit.Chair(0x6F8A84);
        using (kit.At(.2f, 0, 1.9f, 10)) kit.Chair(0x7A4A44, fallen: true);
        kit.Ink(0x7E6248, Surface.Worn).Bar(new(-1.2f, .15f, -1.7f), new(.8f, .15f, -2), .28f).Bar(new(-.9f, .15f, -2.2f), new(1, .15f, -1.6f), .24f);
    }

    /// <summary>Photographs on a board, and candles for everybody on it.</summary>
    public static void Candles(MeshKit kit)
    {
        kit.Ink(Props.Wood, Surface.Worn).Box(-1.1f, 0, .8f, .14f, 2.3f, .14f).Box(1.1f, 0, .8f, .14f, 2.3f, .14f);
        kit.Ink(0x9C8660, Surface.Worn).Box(0, .8f, .78f, 2.5f, 1.4f, .12f, bottom: true);
        for (int i = 0; i < 11; i++)
            kit.Ink(kit.Pick(0xD8D2C0, 0xC9BFA6, 0xB8AE9C, 0xA8A08E), Surface.Smooth)
                .Box(-.95f + i % 4 * .62f + kit.Range(-.06f, .06f), .95f + i / 4 * .4f, .7f, .36f, .3f, .04f);
        for (int i = 0; i < 9; i++)
        {
            float x = kit.Range(-1.3f, 1.3f), z = kit.Range(-.9f, .3f);
            kit.Ink(kit.Pick(0xDCD2B4, 0xB8524A, 0xD8CBB2), Surface.Smooth).Lathe(x, 0, z, 6, (.13f, 0), (.12f, kit.Range(.2f, .5f)));
        }
    }

    /// <summary>A bath, carried out to catch the rain, and buckets on their way.</summary>
    static void BathOfRain(MeshKit kit)
    {
        kit.Ink(0xD8D4C6, Surface.Smooth).Lathe(0, .1f, 0, 12, .52f, (1.2f, 0), (1.6f, .95f), (1.45f, .97f), (1.3f, .7f));
        kit.Ink(0x54757C, Surface.Glass).Lathe(0, .7f, 0, 12, .52f, (1.3f, 0), (1.32f, .06f));
        foreach (var (x, z, color) in new[] { (-1.9f, -1f, 0x54706A), (1.7f, -1.2f, 0x9C4A3C), (.6f, -1.5f, 0x8E9490) })
            kit.Ink(color, Surface.Smooth).Lathe(x, 0, z, 8, (.28f, 0), (.36f, .62f), (.3f, .6f));
        kit.Ink(0x6E7470, Surface.Smooth).Bar(new(-1.5f, 3.1f, 1.2f), new(0, 1.15f, .1f), .16f).Bar(new(-1.5f, 0, 1.2f), new(-1.5f, 3.1f, 1.2f), .12f);
    }

    /// <summary>A piano in the open, a stool, and chairs for those who came.</summary>
    static void LastConcert(MeshKit kit)
    {
        kit.Ink(0x4A372A, Surface.Smooth).Box(0, 0, 1.2f, 2.7f, 2.1f, .8f, .05f).Box(0, .95f, .6f, 2.6f, .22f, .6f, bottom: true);
        foreach (int side in new[] { -1, 1 }) kit.Box(side * 1.2f, 0, .4f, .14f, .95f, .14f);
        kit.Ink(0xDCD4C0, Surface.Smooth).Box(0, 1.17f, .52f, 2.3f, .05f, .36f);
        for (int i = 0; i < 10; i++) kit.Ink(0x1E2022, Surface.Smooth).Box(-1.05f + i * .23f, 1.2f, .6f, .08f, .07f, .2f);
        kit.Ink(0x7A4A44, Surface.Smooth).Lathe(0, 0, -.3f, 8, (.1f, 0), (.1f, .8f), (.42f, .82f), (.42f, 1));
        using (kit.At(-1.5f, 0, -1.7f, 165)) kit.Chair();
        using (kit.At(.1f, 0, -2, 180)) kit.Chair(0x6F8A84);
        using (kit.At(1.7f, 0, -1.6f, 200)) kit.Chair(fallen: true);
    }

    /// <summary>A chair on a table, and a flag of bed linen: somebody watched the street.</summary>
    static void Lookout(MeshKit kit)
    {
        kit.Ink(Props.Wood, Surface.Worn).Box(0, 1.4f, 0, 2.6f, .16f, 1.7f, bottom: true);
        foreach (int x in new[] { -1, 1 })
            foreach (int z in new[] { -1, 1 })
                kit.Box(x * 1.1f, 0, z * .7f, .14f, 1.4f, .14f);
        using (kit.At(-.3f, 1.56f, .1f, 20)) kit.Chair(0x54706A);
        kit.Ink(0x6E7470, Surface.Smooth).Bar(new(1.5f, 0, .6f), new(1.5f, 4.4f, .6f), .1f);
        kit.Ink(0xD8D2C0, Surface.Smooth);
        foreach (int side in new[] { -1, 1 })
            kit.Face(new(1.5f, 3, .6f + side * 9), new(1.5f, 4.3f, .6f), new(2.8f, 4.1f, .4f), new(2.7f, 3.1f, .5f), new(1.5f, 3.3f, .6f));
        kit.Ink(0x8E9490, Surface.Smooth).Lathe(.9f, 1.56f, -.4f, 7, (.16f, 0), (.16f, .35f));
        using (kit.At(-1.9f, 0, -.7f)) kit.Crates();
    }
}
