namespace Tallowmark.Content;

/// <summary>Days on which something had been planned.</summary>
static partial class Incidents
{
    /// <summary>They were asked, and both had said yes. The rice is still there.</summary>
    public static void Wedding(Cell cell)
    {
        Put(cell, -2.9f, 17, 176, kit =>
        {
            kit.Car(0xE2DCCB, Props.Wreck.Left);
            kit.Ink(0xA8566A, Surface.Smooth);
            foreach (int side in new[] { -1, 1 }) kit.Bar(new(0, 1.5f, 3.6f), new(side * 1.3f, 1.5f, 1.5f), .16f, .06f);
            kit.Blob(new(0, 1.55f, 3.4f), new(.45f, .3f, .4f), .1f, 0);
        });
        Lay(cell, 1.9f, 0, 0, kit =>
        {
            kit.Flat = true;
            kit.Ink(0x8C3F42, Surface.Smooth).Box(0, 0, 12.5f, 2.2f, .04f, 12);
            for (int i = 0; i < 90; i++)
                kit.Ink(kit.Pick(0xE2DCCB, 0xE2DCCB, 0xC98A94), Surface.Smooth)
                    .Box(kit.Range(-2, 2), .04f, kit.Range(6, 18), .16f, .03f, .12f);
            kit.Flat = false;
            for (int i = 0; i < 8; i++)
                using (kit.At(i % 2 * 3.8f - 1.9f, 0, 9 + i / 2 * 1.7f, 180 + kit.Range(-12, 12))) kit.Chair(0xD8D2C0, fallen: i is 3 or 4);
        });
        using (At(cell, 1.9f, 17.6f, 0)) cell.Draw(kit =>
        {
            // an arch of roses that went on growing
            kit.Ink(0xD8D2C0, Surface.Worn);
            foreach (int side in new[] { -1, 1 }) kit.Bar(new(side * 1.6f, 0, 0), new(side * 1.6f, 3.6f, 0), .16f);
            kit.Tube(.09f, 6, new(-1.6f, 3.5f, 0), new(-.9f, 4.3f, 0), new(.9f, 4.3f, 0), new(1.6f, 3.5f, 0));
            for (int i = 0; i < 26; i++)
            {
                float turn = i * MathF.PI / 25, x = MathF.Cos(turn) * 1.65f, y = MathF.Min(1.2f + MathF.Sin(turn) * 3.6f, 4.3f);
                kit.Ink(kit.Pick(Props.Leaf, Props.DarkLeaf), Surface.Leaf).Blob(new(x, y, 0), new(.42f, .38f, .4f), .2f, 0);
                kit.Ink(kit.Pick(0xC98A94, 0xE2DCCB, 0xA8566A), Surface.Smooth).Blob(new(x + kit.Range(-.2f, .2f), y + .1f, -.35f), new(.15f), .1f, 0);
            }
        });
    }

    /// <summary>The last for whom there were still flowers, a car and time.</summary>
    public static void Funeral(Cell cell)
    {
        Put(cell, 3, 16.5f, 4, kit =>
        {
            kit.AnyCar(0x2E3134, Props.Body.Estate, Props.Wreck.Left);
            for (int i = 0; i < 16; i++)
                kit.Ink(kit.Pick(0xE2DCCB, 0xD8CBB2, 0xC9B27A, Props.Leaf), Surface.Smooth)
                    .Blob(new(kit.Range(-.8f, .8f), 2.4f, kit.Range(-2.6f, .2f)), new(.3f, .24f, .3f), .2f, 0);
        });
        Put(cell, -1.2f, 12, cell.Broadside, kit =>
        {
            kit.Ink(Props.Wood, Surface.Worn);
            foreach (float z in new[] { -1.1f, 1.1f }) kit.Bar(new(-.7f, 0, z), new(.5f, 1, z), .12f).Bar(new(.7f, 0, z), new(-.5f, 1, z), .12f);
            kit.Ink(0x6A4632, Surface.Smooth).Box(0, 1, 0, 1.4f, .7f, 3.8f, .1f, .7f, .95f, bottom: true);
            kit.Ink(0xC9B27A, Surface.Smooth).Box(0, 1.7f, .2f, .14f, .06f, 1.7f).Box(0, 1.7f, .6f, .7f, .06f, .14f);
        });
        Lay(cell, -1.2f, 12, cell.Broadside, kit =>
        {
            for (int i = 0; i < 5; i++)
                using (kit.At(2.1f + i % 2 * .7f, 0, -2.6f + i * 1.3f, roll: 16))
                {
                    // wreaths
                    for (int j = 0; j < 9; j++)
                    {
                        var (sin, cos) = MathF.SinCos(j * MathF.Tau / 9);
                        kit.Ink(j % 3 == 0 ? kit.Pick(0xE2DCCB, 0xC98A94, 0xC9B27A) : Props.DarkLeaf, Surface.Leaf)
                            .Blob(new(cos * .5f, .2f, sin * .5f), new(.22f, .16f, .22f), .1f, 0);
                    }
                }
            for (int i = 0; i < 8; i++)
                using (kit.At(-2.4f - i / 4 * 1.4f, 0, -2.2f + i % 4 * 1.45f, -90 + kit.Range(-10, 10))) kit.Chair(0x4A4038, fallen: i == 5);
            // somebody forgot an umbrella
            using (kit.At(-3, .5f, -3.6f, 20, 1, 70))
                kit.Ink(0x2E3134, Surface.Smooth).Lathe(0, 0, 0, 8, (1.2f, 0), (.7f, .4f), (.05f, .6f))
                    .Bar(new(0, -1.3f, 0), new(0, .4f, 0), .06f);
        });
    }

    /// <summary>A sheet, a projector, and sofas from six flats. The film was about the sea.</summary>
    public static void OpenAirCinema(Cell cell)
    {
        Put(cell, 0, 17.4f, 0, kit =>
        {
            kit.Ink(Props.Wood, Surface.Worn);
            foreach (int side in new[] { -1, 1 })
                kit.Bar(new(side * 4, 0, 0), new(side * 4, 5.6f, 0), .2f).Bar(new(side * 4, 3, 0), new(side * 4, 0, 1.6f), .12f);
            kit.Ink(0xE2DED2, Surface.Smooth).Box(0, 1.3f, 0, 7.8f, 4.1f, .1f, bottom: true);
            kit.Ink(0xB8B4A8, Surface.Smooth).Box(0, 1.1f, -.05f, 7.8f, .2f, .12f, bottom: true);
        });
        int[] cloths = [0x6F8A84, 0x8C3F42, 0x8C7B5C, 0x55677A, 0x7A5A68];
        for (int i = 0; i < 5; i++)
        {
            int cloth = cloths[i];
            Put(cell, i % 2 == 0 ? -2.5f : 2.4f, 8.6f + i / 2 * 2.7f, 180 + cell.Random.Range(-9, 9), kit => kit.Sofa(0, 0, cloth));
        }
        Lay(cell, .1f, 6.6f, 0, kit =>
        {
            using (kit.At(0, 0, 0)) kit.Crates();
            kit.Ink(0x3A3E42, Surface.Smooth).Box(0, 1.8f, .1f, .7f, .6f, 1, .05f).Lathe(-.1f, 2.4f, -.2f, 10, (.1f, 0), (.1f, .1f));
            kit.Ink(0xFFE3A8, Surface.Lamplit).Box(0, 2, .64f, .3f, .3f, .1f);
            for (int i = 0; i < 14; i++)
                kit.Ink(kit.Pick(0x9C4A3C, 0xE2DCCB), Surface.Smooth)
                    .Lathe(kit.Range(-4, 4), 0, kit.Range(1, 8), 6, (.13f, 0), (.18f, .3f));
        });
        using (At(cell, 0, 14.4f, 0)) cell.Light(Cell.Sometimes, csLight.Obj.Lamp, 3, 9, 1, "DCE6F0");
    }

    /// <summary>They played as long as anybody listened, and then a little longer.</summary>
    public static void Orchestra(Cell cell)
    {
        Lay(cell, 0, 11, 0, kit =>
        {
            kit.Ink(0x7A4A44, Surface.Smooth).Box(0, 0, -2.6f, 1.7f, .5f, 1.4f, .04f);
            kit.Ink(0x39453F, Surface.Smooth).Bar(new(0, .5f, -1.6f), new(0, 1.8f, -1.6f), .08f).Bar(new(-.5f, 1.8f, -1.6f), new(.5f, 1.8f, -1.6f), .5f, .06f);
            for (int ring = 0; ring < 2; ring++)
                for (int i = 0; i < 5 + ring * 2; i++)
                {
                    float turn = (i + .5f) * MathF.PI / (5 + ring * 2), away = 3.1f + ring * 1.9f;
                    using (kit.At(MathF.Cos(turn) * away * .9f, 0, -2 + MathF.Sin(turn) * away, 90 - turn * 180 / MathF.PI)) Player(kit, i + ring);
                }
        });
        Put(cell, 3.4f, 19, 200, kit => kit.Piano());

        static void Player(MeshKit kit, int part)
        {
            kit.Chair(0x39453F, fallen: kit.Chance(.2f));
            kit.Ink(0x39453F, Surface.Smooth).Bar(new(.1f, 0, -1.1f), new(.1f, 1.7f, -1.1f), .07f);
            kit.Ink(0xE6E2D6, Surface.Smooth).Bar(new(-.25f, 1.75f, -1.1f), new(.45f, 1.75f, -1.1f), .5f, .05f);
            switch (part % 4)
            {
                case 0: // a cello leans on its chair
                    using (kit.At(.75f, 0, -.1f, pitch: -14))
                        kit.Ink(0x9C5A36, Surface.Smooth).Lathe(0, .2f, 0, 9, .35f, (.1f, 0), (.5f, .25f), (.34f, .75f), (.42f, 1.15f), (.1f, 1.4f))
                            .Bar(new(0, 1.5f, 0), new(0, 2.5f, 0), .12f);
                    break;
                case 1: kit.Ink(0xC9A24C, Surface.Smooth).Lathe(-.1f, 1.1f, 0, 9, (.12f, 0), (.14f, .3f), (.5f, .6f)); break;
                case 2:
                    using (kit.At(0, 1.14f, 0, 60))
                        kit.Ink(0xA8663A, Surface.Smooth).Box(0, 0, 0, .4f, .14f, .8f, .06f).Bar(new(0, .1f, .4f), new(0, .1f, 1.1f), .08f);
                    break;
                default:
                    kit.Ink(0x8C3F42, Surface.Smooth).Lathe(.9f, 0, .1f, 12, (.62f, 0), (.62f, .8f))
                        .Ink(0xE2DCCB, Surface.Smooth).Lathe(.9f, .8f, .1f, 12, (.6f, 0), (.6f, .05f));
                    break;
            }
        }
    }

    /// <summary>Bottles against buckets. White was winning.</summary>
    public static void ChessGame(Cell cell) => Lay(cell, 0, 13, 0, kit =>
    {
        const float square = 1.18f;
        kit.Flat = true;
        for (int i = 0; i < 64; i++)
            kit.Ink(i / 8 % 2 == i % 2 ? 0xDCD6C6 : 0x45484A, Surface.Paint).Box((i % 8 - 3.5f) * square, 0, (i / 8 - 3.5f) * square, square, .03f, square);
        kit.Flat = false;
        int[] board = [0, 1, 4, 9, 10, 11, 13, 14, 19, 27, 28, 36, 34, 45, 49, 50, 52, 54, 55, 58, 60, 63];
        foreach (int at in board)
        {
            using var here = kit.At((at % 8 - 3.5f) * square, .03f, (at / 8 - 3.5f) * square, kit.Range(0, 90));
            bool white = at < 32;
            int color = white ? 0xE6E0D0 : 0x8C3F42;
            kit.Ink(color, Surface.Smooth);
            switch (at % 8)
            {
                case 4 or 2:
                    kit.Lathe(0, 0, 0, 8, (.42f, 0), (.2f, .3f), (.16f, 1.3f), (.36f, 1.5f), (.1f, 1.9f))
                        .Box(0, 1.9f, 0, .4f, .1f, .1f).Box(0, 1.75f, 0, .1f, .4f, .1f);
                    break;
                case 1 or 6: kit.Lathe(0, 0, 0, 8, (.36f, 0), (.3f, .9f)).Ink(color - 0x1A1A18, Surface.Smooth).Box(0, .9f, -.1f, .34f, .5f, .7f, .05f); break;
                default: kit.Lathe(0, 0, 0, 7, (.3f, 0), (.36f, .65f), (.3f, .62f)); break;
            }
        }
        foreach (int side in new[] { -1, 1 })
            using (kit.At(side * .6f, 0, side * 5.9f, side > 0 ? 0 : 180)) kit.Chair(side > 0 ? 0x8C3F42 : 0xD8D2C0, fallen: side > 0);
    });
}
