namespace Tallowmark.Content;

/// <summary>North Quarter: a park with a bandstand. When the graveyards were full, the quarter buried its people here.</summary>
static class Park
{
    const int Lawn = 0x6F7448;

    public static void Plan(Cell cell)
    {
        cell.Sheet(11, 11, 50, 50, 0, Lawn, Surface.Worn);
        cell.Floor("GRASS", 11, 11, 50, 50);
        var (endX, endZ) = (cell.EndX, cell.EndZ);
        cell.Draw(kit => Paths(kit, endX, endZ));
        using (cell.At(29, 29, 180)) cell.Stand(Layer.Prop, 5.6f, 5.6f, 5, Bandstand);
        foreach (var (x, z, yaw) in new[] { (22f, 24.5f, 180f), (36f, 33.5f, 0f), (24.5f, 36f, 90f) })
            using (cell.At(x, z, yaw)) cell.TryStand(Layer.Prop, kit => kit.Bench());
        using (cell.At(22.6f, 29, 90)) cell.StreetLamp(works: true);
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 5; i++)
                using (cell.At(37.5f + row * 2.9f, 14.5f + i * 3.6f, cell.Random.Range(-6, 6)))
                    if (cell.Random.Chance(.85f) && cell.IsFree(1.4f, 2.4f) && cell.EndX > 38 + row * 2.9f)
                        cell.Stand(Layer.Usable, Grave);
        using (cell.At(18, 40, 90)) cell.TryStand(Layer.Prop, 6, 8, 1, Pond);
        for (int i = 0; i < 3; i++) cell.Somewhere(13, 13, 44, 44, 5, cell.Trace);
        cell.Grow(13, 13, trees: 3, Lawn);
    }

    static void Paths(MeshKit kit, float endX, float endZ)
    {
        (kit.Flat, kit.Vary) = (true, .04f);
        const int sand = 0xA99F83;
        kit.Ink(sand).Lathe(29, -.5f, 29, 20, (5.4f, 0), (5.4f, .53f));
        kit.Ink(sand).Box(29, -.5f, (11 + endZ) / 2, 2.8f, .525f, endZ - 11).Box((11 + endX) / 2, -.5f, 29, endX - 11, .52f, 2.8f);
        for (int i = 0; i < 40; i++)
        {
            bool along = kit.Chance(.5f);
            float far = kit.Range(12, 47), edge = 29 + kit.Pick(-1.4f, 1.4f);
            using (kit.At(along ? far : edge, .01f, along ? edge : far)) kit.Grass(kit.Range(.3f, .8f), 0x858056);
        }
    }

    static void Bandstand(MeshKit kit)
    {
        kit.Ink(0xC2B79F).Lathe(0, 0, 0, 8, (3, 0), (3, .7f), (2.8f, .75f));
        kit.Ink(0x8C7B5C, Surface.Worn).Lathe(0, .7f, 0, 8, (2.7f, 0), (2.7f, .08f));
        for (int i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / 8);
            kit.Ink(0xD8D2C0, Surface.Smooth).Lathe(cos * 2.6f, .7f, sin * 2.6f, 6, (.14f, 0), (.1f, .3f), (.1f, 3));
            var (nextSin, nextCos) = MathF.SinCos((i + 1.5f) * MathF.Tau / 8);
            if (i != 5) kit.Bar(new(cos * 2.6f, 1.7f, sin * 2.6f), new(nextCos * 2.6f, 1.7f, nextSin * 2.6f), .09f);
        }
        kit.Ink(0x6F9384, Surface.Smooth).Lathe(0, 3.7f, 0, 8, (3.2f, 0), (3.25f, .2f), (1.6f, 1.1f), (.5f, 1.5f), (.5f, 2), (0, 2.7f));
        using (kit.At(.4f, .78f, -.6f, 15)) kit.Chair();
        using (kit.At(-.9f, .78f, .2f, -20)) kit.Chair(0x7A4A44, fallen: true);
    }

    static void Grave(MeshKit kit)
    {
        kit.Soft = .3f;
        kit.Ink(kit.Pick(0x75684A, 0x6B6A44)).Blob(new(0, .02f, -.1f), new(.5f, .3f, 1), .12f, 0);
        kit.Soft = 0;
        if (kit.Chance(.25f)) kit.Ink(0x9C9688).Box(0, 0, 1.1f, .7f, 1.1f, .2f, .05f, .85f);
        else
        {
            float tilt = kit.Range(-.12f, .12f);
            kit.Ink(Props.Wood, Surface.Worn).Bar(new(0, 0, 1.1f), new(tilt, 1.45f, 1.1f), .13f)
                .Bar(new(-.4f, 1.05f, 1.1f), new(.4f, 1.05f + tilt, 1.1f), .12f);
        }
        if (kit.Chance(.4f)) kit.Ink(kit.Pick(0xD8CBB2, 0xA8566A, 0xC9B27A), Surface.Smooth).Blob(new(.1f, .38f, .5f), new(.14f), .2f, 0);
    }

    static void Pond(MeshKit kit)
    {
        kit.Ink(0x8E8672).Patch(0, .03f, 0, 3.2f, 4.3f, 18, .16f);
        kit.Ink(0x46626A, Surface.Smooth).Patch(0, .06f, 0, 2.7f, 3.8f, 18, .16f);
        kit.Glints(-2, -3, 2, 3, .06f, 16);
        kit.Flat = true;
        for (int i = 0; i < 12; i++) kit.Ink(0x6E8A4C, Surface.Smooth).Patch(kit.Range(-1.7f, 1.7f), .08f, kit.Range(-2.6f, 2.6f), .35f, .3f, 8, .1f);
        for (int i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(kit.Range(0, MathF.Tau));
            kit.Ink(0x7F9440, Surface.Leaf).Tuft(cos * 2.7f, .05f, sin * 3.8f, 1.5f, 8, .4f);
        }
    }
}
