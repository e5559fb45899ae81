namespace Tallowmark.Content;

/// <summary>Wick House: the landing place of its last visitors, tanks, and a white tent that nobody took down.</summary>
static class Laboratory
{
    public static void Plan(Cell cell)
    {
        cell.Soil(11, 11, 50, 50);
        cell.Pave(20, 20, 38, 38, [0xBDBBB2, 0xB4B2A8], 3);
        cell.Draw(LandingPlace);
        using (cell.At(29, 29, 205)) cell.Stand(Layer.Usable, 3, 9, 3, Helicopter);
        foreach (var (x, z) in new[] { (42f, 17f), (42f, 22f), (42f, 27f) })
            using (cell.At(x, z, 180))
                if (x + 2 < cell.EndX) cell.TryStand(Layer.Wall, 3.6f, 3.6f, 3.6f, Tank);
        using (cell.At(17, 42, 180)) cell.TryStand(Layer.Usable, 5, 6, 3, WhiteTent);
        // here it began: these leak for good
        using (cell.At(26, 42, 90)) cell.BadAir(Cell.BadAirAlways);
        using (cell.At(33, 42, 0)) cell.BadAir(Cell.BadAirAlways);
        using (cell.At(18, 27, 90)) cell.StreetLamp(works: true);
        for (int i = 0; i < 3; i++) cell.Somewhere(13, 13, 44, 44, 5, cell.Trace);
        cell.Grow(13, 13, trees: 2);
    }

    static void LandingPlace(MeshKit kit)
    {
        (kit.Flat, kit.Vary) = (true, 0);
        for (int i = 0; i < 28; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 28);
            var (nextSin, nextCos) = MathF.SinCos((i + .8f) * MathF.Tau / 28);
            kit.Ink(0xC9A94E, Surface.Paint).Face(new(29, -1, 29), At(cos, sin, 7), At(nextCos, nextSin, 7), At(nextCos, nextSin, 7.5f), At(cos, sin, 7.5f));
        }

        static Vector3 At(float cos, float sin, float radius) => new(29 + cos * radius, .06f, 29 + sin * radius);
    }

    static void Helicopter(MeshKit kit)
    {
        kit.Soft = .35f;
        kit.Ink(0x6E7A6A, Surface.Smooth).Blob(new(0, 1.7f, 1.8f), new(1.35f, 1.3f, 2.5f), .02f);
        kit.Soft = 0;
        kit.Ink(0x32444D, Surface.Glass).Box(0, 1.5f, 3, 2.1f, 1.1f, 1.6f, .1f, .7f, .5f, bottom: true);
        kit.Ink(0x6E7A6A, Surface.Smooth).Bar(new(0, 2.1f, 0), new(0, 2.6f, -5.6f), .55f).Box(0, 2.4f, -5.6f, .14f, 1.7f, 1, topZ: .6f, bottom: true);
        kit.Ink(0x3A3F3C, Surface.Smooth);
        foreach (int side in new[] { -1, 1 })
        {
            kit.Bar(new(side * 1.2f, .15f, -.6f), new(side * 1.2f, .15f, 3.8f), .16f);
            kit.Bar(new(side * 1.2f, .15f, .4f), new(side * .6f, 1, .6f), .12f).Bar(new(side * 1.2f, .15f, 3), new(side * .6f, 1, 2.8f), .12f);
        }
        kit.Lathe(0, 2.8f, 1.4f, 6, (.2f, 0), (.15f, .5f));
        // one blade hangs, one is gone
        kit.Bar(new(0, 3.25f, 1.4f), new(6, 2.9f, 2.8f), .3f, .07f).Bar(new(0, 3.25f, 1.4f), new(-2.2f, 2.9f, -4.4f), .3f, .07f)
            .Bar(new(0, 3.25f, 1.4f), new(-2.6f, .4f, 5.4f), .3f, .07f);
        kit.Ink(0xD8D2C0, Surface.Smooth).Box(0, 1.7f, .2f, 2.4f, .3f, .8f, bottom: true);
    }

    static void Tank(MeshKit kit)
    {
        kit.Ink(0xB9B6AC).Lathe(0, 0, 0, 10, (1.9f, 0), (1.9f, .3f));
        kit.Soft = .3f;
        kit.Ink(0xD6D4CA, Surface.Smooth).Lathe(0, .3f, 0, 12, (1.6f, 0), (1.6f, 2.5f), (1.2f, 3), (.3f, 3.3f));
        kit.Soft = 0;
        kit.Ink(0x5E8C86, Surface.Smooth).Lathe(0, 1.9f, 0, 12, (1.63f, 0), (1.63f, .3f));
        kit.Ink(0x8E9490, Surface.Smooth).Tube(.12f, 6, new(1.4f, .3f, -1), new(1.4f, 3.3f, -1), new(0, 3.6f, 0))
            .Tube(.14f, 6, new(0, .6f, -1.6f), new(0, .6f, -2.6f), new(0, 0, -2.6f));
    }

    static void WhiteTent(MeshKit kit)
    {
        kit.Soft = .2f;
        kit.Ink(0xD8D8CE, Surface.Smooth);
        for (int i = 0; i < 5; i++)
        {
            float a = i * MathF.PI / 5, b = (i + 1) * MathF.PI / 5;
            Vector3 low = new(MathF.Cos(a) * 2.4f, MathF.Sin(a) * 2.8f, 0), high = new(MathF.Cos(b) * 2.4f, MathF.Sin(b) * 2.8f, 0), half = new(0, 0, 2.9f);
            kit.Face(new(0, .5f, 0), low - half, low + half, high + half, high - half);
        }
        kit.Soft = 0;
        kit.Ink(0x2A3033)
            .Face(new(0, .5f, 0), new(-2.3f, 0, -2.88f), new(2.3f, 0, -2.88f),
                new(1.9f, 1.7f, -2.88f), new(0, 2.75f, -2.88f), new(-1.9f, 1.7f, -2.88f));
        kit.Ink(0xCFCFC4, Surface.Smooth).Face(new(0, .5f, 9), new(-2.3f, 0, -2.95f), new(-.6f, 0, -3.3f), new(-.3f, 2.7f, -2.95f), new(-1.9f, 1.7f, -2.95f));
        kit.Ink(0xC9A94E, Surface.Smooth).Box(0, 2.82f, 0, .5f, .06f, 5.8f);
    }
}
