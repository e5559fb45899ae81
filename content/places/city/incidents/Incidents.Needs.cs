namespace Tallowmark.Content;

/// <summary>What people thought of when there was no water, no honey and no way out.</summary>
static partial class Incidents
{
    /// <summary>The hives stand on the cars, where nothing reaches them that only walks. The bees are well.</summary>
    public static void Apiary(Cell cell)
    {
        foreach (var (x, z, yaw) in new[] { (-2.8f, 11.5f, 8f), (2.9f, 15.5f, 174f) })
            Put(cell, x, z, yaw, kit =>
            {
                kit.AnyCar(kit.Pick(0xA8A08E, 0x6F8A84), Props.Body.Estate, Props.Wreck.Overgrown);
                for (int i = 0; i < 4; i++)
                    using (kit.At(i % 2 * .1f, 2.3f, -3 + i * 1.15f, kit.Range(-9, 9))) Hive(kit, i);
            });
        Lay(cell, 0, 13, 0, kit =>
        {
            for (int i = 0; i < 70; i++)
                kit.Ink(kit.Pick(0xC9B27A, 0xA87AA0, 0xE2DCCB, Props.LightLeaf, 0xC9B27A), Surface.Leaf)
                    .Tuft(kit.Range(-4.7f, 4.7f), 0, kit.Range(-6, 6), kit.Range(.4f, .9f), 5, .25f);
            using (kit.At(-.2f, 0, -5.4f)) Hive(kit, 2);
            kit.Ink(Props.Wood, Surface.Worn).Box(2, 0, -5.6f, 1.8f, .9f, .9f, .03f);
            for (int i = 0; i < 6; i++)
                kit.Ink(0xD09A3A, Surface.Glass).Lathe(1.4f + i % 3 * .55f, .9f, -5.8f + i / 3 * .4f, 7, (.17f, 0), (.17f, .32f))
                    .Ink(0xE2DCCB, Surface.Smooth).Lathe(1.4f + i % 3 * .55f, 1.22f, -5.8f + i / 3 * .4f, 7, (.18f, 0), (.18f, .07f));
        });

        static void Hive(MeshKit kit, int number)
        {
            int[] paints = [0xE6D9B0, 0x7FA0A8, 0xD0A648, 0xE2DCCB];
            for (int i = 0; i < 2; i++) kit.Ink(paints[(number + i) % 4], Surface.Worn).Box(0, i * .62f, 0, .96f, .6f, .9f, .03f);
            kit.Ink(0x23292D).Box(0, .1f, -.46f, .5f, .08f, .03f);
            kit.Ink(0x8E9490, Surface.Smooth).Box(0, 1.24f, 0, 1.1f, .12f, 1.05f);
        }
    }

    /// <summary>It took four of them two nights to get it this far. It was never locked.</summary>
    public static void Safe(Cell cell)
    {
        Put(cell, .4f, 11, cell.Broadside - 112, kit =>
        {
            for (int i = 0; i < 3; i++)
                using (kit.At(-1.5f, .2f, -.8f + i * .8f, roll: -90)) kit.Ink(0x7E6248, Surface.Worn).Lathe(0, 0, 0, 7, (.2f, 0), (.2f, 3));
            kit.Ink(0x4F5F5C, Surface.Smooth).Box(0, .4f, 0, 2.6f, 3, 2.3f, .12f);
            kit.Ink(0x1E2225).Box(0, .7f, -1.16f, 2, 2.4f, .05f);
            for (int i = 0; i < 3; i++) kit.Ink(0x8E9490, Surface.Smooth).Box(0, 1.1f + i * .7f, -1.2f, 1.9f, .06f, .08f);
            // its door
            using (kit.At(-1.25f, .65f, -1.15f, 62))
                kit.Ink(0x5E706C, Surface.Smooth).Box(-1, 0, 0, 2.1f, 2.5f, .36f, .06f)
                    .Ink(0xC9B27A, Surface.Smooth).Bar(new(-1.4f, 1.3f, -.3f), new(-.6f, 1.3f, -.3f), .12f)
                    .Bar(new(-1, .9f, -.3f), new(-1, 1.7f, -.3f), .12f);
        });
        Lay(cell, 0, 0, 0, kit =>
        {
            kit.Flat = true;
            foreach (float x in new[] { -.7f, 1.1f }) kit.Ink(0x3E3C3C).Box(x + 1, 0, 17, .16f, .025f, 11);
            // paper, as it turned out
            for (int i = 0; i < 240; i++)
            {
                var (sin, cos) = MathF.SinCos(kit.Range(0, MathF.Tau));
                float away = kit.Range(.4f, 1) * kit.Range(1, 6);
                using (kit.At(cos * away, .03f, 8.4f + sin * away * .8f, kit.Range(0, 360)))
                    kit.Ink(kit.Pick(0x8FA88C, 0xA9B898, 0xC0B48C), Surface.Smooth).Box(0, 0, 0, .42f, .025f, .2f);
            }
            kit.Flat = false;
            kit.Ink(0xC9B48A, Surface.Smooth).Tube(.07f, 5, new(-.4f, 1, 9.3f), new(-1.6f, .1f, 7.6f), new(-3, .08f, 7.2f), new(-3.8f, .08f, 8.4f));
        });
        Put(cell, 3, 18.4f, 178, kit => kit.AnyCar(0x56657C, Props.Body.Pickup, Props.Wreck.OpenHood));
    }

    /// <summary>It rang once more when it came down.</summary>
    public static void FallenBell(Cell cell)
    {
        Put(cell, -.3f, 13, 0, kit =>
        {
            using (kit.At(0, -.5f, 0, 30, 1, 24, 12))
            {
                kit.Ink(0x8F7A44, Surface.Smooth).Lathe(0, 0, 0, 16, (2.35f, 0), (2.3f, .3f), (1.75f, 1.1f), (1.4f, 2.4f), (1.15f, 3.1f), (.5f, 3.45f));
                kit.Ink(0x6E9384, Surface.Smooth).Lathe(0, .42f, 0, 16, (2.2f, 0), (2.05f, .18f)).Lathe(0, 2.5f, 0, 16, (1.4f, 0), (1.34f, .14f));
                kit.Ink(Props.Wood, Surface.Worn).Bar(new(-1.7f, 3.7f, 0), new(1.7f, 3.7f, 0), .55f);
            }
            for (int i = 0; i < 17; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 17 + kit.Range(-.1f, .1f));
                using (kit.At(cos * 2.7f, -.1f, sin * 2.7f, -i * 21 + kit.Range(-14, 14), 1, kit.Range(-8, 8), kit.Range(12, 36)))
                    kit.Ink(kit.Pick(0x8E8779, 0x77706A, 0x9C9284)).Box(0, 0, 0, kit.Range(.7f, 1.3f), .3f, kit.Range(.6f, 1), .04f);
            }
        });
        Lay(cell, 0, 0, 0, kit =>
        {
            kit.Ink(0x3A3634).Patch(-.3f, .02f, 13, 3.3f, 3.1f, 17, .16f);
            // cracks run as far as the crossing
            kit.Flat = true;
            for (int i = 0; i < 7; i++)
            {
                Vector3 at = new(-.3f + MathF.Cos(i * .9f) * 2.6f, .035f, 13 + MathF.Sin(i * .9f) * 2.6f),
                    way = Vector3.Normalize(new(MathF.Cos(i * .9f), 0, MathF.Sin(i * .9f)));
                for (int step = 0; step < 4; step++)
                {
                    var next = at + way * 1.1f + new Vector3(kit.Range(-.5f, .5f), 0, kit.Range(-.5f, .5f));
                    kit.Ink(0x2F2D2D).Bar(at, next, .16f - step * .03f, .02f);
                    at = next;
                }
            }
            kit.Flat = false;
            kit.Ink(0xC9B48A, Surface.Smooth).Tube(.1f, 5, new(.6f, 3, 14.4f), new(2.6f, .2f, 16), new(4.2f, .12f, 14.6f), new(3, .12f, 11.8f));
            for (int i = 0; i < 12; i++)
                using (kit.At(kit.Range(-4.5f, 4.5f), 0, kit.Range(15.4f, 19), kit.Range(0, 180)))
                    kit.Ink(kit.Pick(0x96584A, 0x8C5648)).Box(0, 0, 0, .8f, .1f, .5f);
        });
    }

    /// <summary>For whoever still flew. In the end they painted it in every street that was wide enough.</summary>
    public static void PilotsSign(Cell cell)
    {
        const float wide = 1.2f, high = 1.55f, stroke = .55f;
        Vector2[] s = [new(wide, high), new(-wide, high), new(-wide, 0), new(wide, 0), new(wide, -high), new(-wide, -high)];
        Vector2[] o = [new(-wide, high), new(wide, high), new(wide, -high), new(-wide, -high), new(-wide, high)];
        for (int i = 0; i < 3; i++)
        {
            var letter = i == 1 ? o : s;
            // one reads it from the south-west, as everything
            Lay(cell, 0, 8.4f + i * 4.9f, cell.Broadside - 90, kit =>
            {
                kit.Flat = true;
                kit.Ink(0xEDE7D6, Surface.Smooth);
                for (int j = 1; j < letter.Length; j++)
                {
                    var (a, b) = (letter[j - 1], letter[j]);
                    var size = Vector2.Abs(b - a) + new Vector2(stroke);
                    kit.Box((a.X + b.X) / 2, 0, (a.Y + b.Y) / 2, size.X, .035f, size.Y);
                }
            });
        }
        Lay(cell, 0, 0, 0, kit =>
        {
            foreach (var (x, z) in new[] { (4.1f, 8f), (3.5f, 8.7f), (-4.3f, 15.4f), (4.2f, 17.6f) })
            {
                kit.Ink(0x8E9490, Surface.Smooth).Lathe(x, 0, z, 9, (.42f, 0), (.42f, .75f));
                kit.Ink(0xEDE7D6, Surface.Smooth).Lathe(x, .7f, z, 9, (.38f, 0), (.38f, .07f)).Patch(x - .4f, .04f, z - .4f, .5f, .35f, 9, .3f);
            }
            using (kit.At(2.6f, .1f, 8, 40))
                kit.Ink(Props.Wood, Surface.Worn).Bar(new(0, .1f, 0), new(0, .1f, 2.8f), .09f)
                    .Ink(0xEDE7D6, Surface.Smooth).Bar(new(-.4f, .12f, 0), new(.4f, .12f, 0), .24f, sides: 7);
            using (kit.At(-4, 0, 17, 30)) kit.Ladder(3);
        });
        Put(cell, 7.2f, 12, 90, kit => kit.Crates());
    }

    /// <summary>Everybody put down a bucket, and the buckets waited in everybody's place.</summary>
    public static void WaterQueue(Cell cell)
    {
        Put(cell, -2.4f, 15, cell.Broadside - 90, kit =>
        {
            // the tank that was filled on Mondays
            foreach (int side in new[] { -1, 1 })
                foreach (float x in new[] { -1.8f, 1.8f }) using (kit.At(x, .56f, side * 1.1f, 90)) kit.Wheel(.56f, .3f);
            kit.Ink(0x4A443E).Box(0, .8f, 0, 5.6f, .3f, 2.2f);
            using (kit.At(-2.8f, 2.3f, 0, roll: -90)) kit.Ink(0x7FA0A8, Surface.Smooth).Lathe(0, 0, 0, 14, (.9f, 0), (1.3f, .3f), (1.3f, 5.3f), (.9f, 5.6f));
            for (int i = 0; i < 3; i++)
                using (kit.At(-2 + i * 2, 2.3f, 0, roll: -90))
                    kit.Ink(0xE2DCCB, Surface.Smooth).Lathe(0, 0, 0, 14, (1.33f, 0), (1.33f, .22f));
            for (int i = 0; i < 3; i++)
                kit.Ink(0xC9A24C, Surface.Smooth).Bar(new(-1 + i, 1.1f, -1.1f), new(-1 + i, 1.1f, -1.6f), .12f)
                    .Bar(new(-1 + i, 1.1f, -1.55f), new(-1 + i, .8f, -1.55f), .1f);
        });
        Lay(cell, 0, 0, 0, kit =>
        {
            using (kit.At(-1, .02f, 12.6f)) kit.Puddle(2, 1.3f, cell.District.RoadColor - 0x151514);
            int[] colors = [0x54706A, 0x9C4A3C, 0x8E9490, 0xD0A648, 0x3F6E8C, 0xC98A94, 0xE2DCCB, 0x7F9440];
            for (int i = 0; i < 26; i++)
            {
                float z = 12.6f - i * .4f, x = MathF.Sin(i * .34f) * 2.4f + .6f;
                using var here = kit.At(x, 0, z, kit.Range(0, 360));
                if (i % 6 == 4) kit.Ink(colors[i * 3 % 8], Surface.Smooth).Box(0, 0, 0, .55f, .75f, .4f, .06f).Box(.1f, .75f, 0, .2f, .14f, .16f);
                else if (i == 11) kit.Chair(0x6F8A84);
                else
                    kit.Ink(colors[i * 5 % 8], Surface.Smooth).Lathe(0, 0, 0, 9, (.25f, 0), (.36f, .62f), (.3f, .6f))
                        .Ink(0x6E9AA4, Surface.Glass).Lathe(0, .5f, 0, 9, (.3f, 0), (.3f, .05f));
            }
        });
    }

    /// <summary>From house to house, as always on Mondays. Nobody has taken it in.</summary>
    public static void WashingStreet(Cell cell)
    {
        Lay(cell, 0, 0, 0, kit =>
        {
            foreach (var (z, turn) in new[] { (8.6f, .5f), (13f, -.6f), (17.4f, .4f) })
            {
                Vector3 left = new(-5.6f, 5.4f, z - turn), right = new(5.6f, 5.2f, z + turn);
                kit.Ink(0x6E5843, Surface.Worn).Bar(left with { Y = 0 }, left + Vector3.UnitY * .3f, .18f)
                    .Bar(right with { Y = 0 }, right + Vector3.UnitY * .3f, .18f);
                for (int i = 0; i < 10; i++)
                {
                    float a = i / 10f, b = (i + 1) / 10f;
                    Vector3 from = Hang(a), to = Hang(b - .012f);
                    kit.Ink(0xD8CBB2, Surface.Smooth).Bar(Hang(a), Hang(b), .05f);
                    if (kit.Chance(.12f)) continue;
                    float low = kit.Range(1, 2);
                    kit.Ink(kit.Pick(0xE6E0D0, 0xE6E0D0, 0x7FA0A8, 0xC98A94, 0xD0A648, 0x9C4A3C, 0x7F9440), Surface.Smooth);
                    foreach (int side in new[] { -1, 1 })
                        kit.Face(from + new Vector3(0, -1, 9 * side), from, to, to + new Vector3(0, -low, -.22f), from + new Vector3(0, -low - .1f, -.3f));
                }

                Vector3 Hang(float part) => Vector3.Lerp(left, right, part) - new Vector3(0, 2.4f * part * (1 - part), 0);
            }
        });
        foreach (var (x, z) in new[] { (-3.4f, 10.6f), (2.6f, 15.2f) })
            Lay(cell, x, z, 20, kit => kit.Ink(0xA08660, Surface.Worn).Lathe(0, 0, 0, 10, (.5f, 0), (.7f, .65f))
                .Ink(0xE6E0D0, Surface.Smooth).Blob(new(0, .7f, 0), new(.5f, .25f, .45f), .25f, 0));
        Put(cell, 1, 19.6f, 6, kit => kit.AnyCar(0xB8A27A, Props.Body.Bubble, Props.Wreck.Stripped));
    }
}
