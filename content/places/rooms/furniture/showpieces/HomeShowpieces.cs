using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>What people of the story kept at home, and how one knows whose house it is.</summary>
static class HomeShowpieces
{
    /// <summary>The dispatcher's own: every station of the Lamp Line, and where the last train is.</summary>
    public static void LineMap(MeshKit kit)
    {
        kit.Smooth(Brass).Block(0, 1.1f, .22f, 5.1f, 3, .1f);
        kit.Smooth(0x1F2C33).Block(0, 1.2f, .15f, 4.9f, 2.8f, .1f);
        (int Color, Vector2[] Way)[] lines =
        [
            (0xD0503C, [new(-2.2f, 1.7f), new(-.8f, 1.7f), new(.4f, 2.7f), new(2.2f, 2.7f)]),
            (0x4FA0B8, [new(-2.2f, 3.4f), new(-.9f, 3.4f), new(.9f, 1.6f), new(2.2f, 1.6f)]),
            (0xE0B04A, [new(-1.6f, 1.5f), new(-1.6f, 3.6f), new(1.5f, 3.6f), new(1.5f, 1.5f)]),
        ];
        foreach (var (color, way) in lines)
            for (int i = 1; i < way.Length; i++)
            {
                kit.Glowing(color).Bar(new(way[i - 1], .08f), new(way[i], .08f), .13f, .06f);
                kit.Glowing(0xF4EAD2).Block((way[i - 1].X + way[i].X) / 2, (way[i - 1].Y + way[i].Y) / 2 - .12f, .03f, .24f, .24f, .08f);
            }
    }

    /// <summary>Mrs Albers hears everything.</summary>
    public static void Gramophone(MeshKit kit)
    {
        kit.Smooth(0x6A4030).Box(0, 0, .2f, 2.2f, 1.5f, 1.6f, .06f);
        kit.Smooth(Dark).Disc(0, 1.5f, .1f, .7f, .08f, 12);
        kit.Smooth(Brass).Tube(.12f, 6, new(.7f, 1.5f, .6f), new(.7f, 2.4f, .7f), new(.2f, 2.8f, .4f));
        using (kit.At(.2f, 2.7f, .5f, pitch: -62))
            kit.Smooth(0xD0A44C).Lathe(0, 0, 0, 10, (.14f, 0), (.35f, .5f), (.8f, 1), (1.35f, 1.4f))
                .Smooth(0x8A5A24).Disc(0, 1.4f, 0, 1.22f, .02f, 10).Smooth(0x4A2E18).Disc(0, 1.42f, 0, .6f, .02f, 10);
    }

    /// <summary>A stroke for each, in fives.</summary>
    public static void Days(MeshKit kit)
    {
        kit.Ink(0x353D3C).Block(0, .9f, .2f, 4.5f, 3, .08f);
        for (int row = 0; row < 6; row++)
            for (int i = 0; i < 20; i++)
            {
                float x = -2 + i * .2f + i / 5 * .08f, y = 1.1f + row * .46f;
                if (row == 0 && i > 11) continue;
                kit.Smooth(0xE6E2D0);
                if (i % 5 == 4) kit.Bar(new(x - .85f, y + .06f, .13f), new(x - .05f, y + .32f, .13f), .06f);
                else kit.Block(x, y, .14f, .07f, .36f, .03f);
            }
    }

    /// <summary>Uncle's: still on.</summary>
    public static void Radios(MeshKit kit)
    {
        Benches.Table(kit, 4.6f, 1.3f, 1.3f, Oak);
        for (int i = 0; i < 6; i++)
        {
            float x = i < 3 ? -1.5f + i * 1.5f : i < 5 ? -.75f + (i - 3) * 1.5f : 0, y = 1.42f + (i < 3 ? 0 : i < 5 ? .95f : 1.9f);
            kit.Smooth(kit.Pick(0x8A5A3C, 0x6F3F34, 0x4F6F5A)).Block(x, y, .1f, 1.4f, .9f, .9f, .08f);
            kit.Glowing(0xFFC66A).Block(x - .3f, y + .3f, -.37f, .6f, .4f, .04f);
            kit.Smooth(Brass).Forward(x + .4f, y + .45f, -.42f, 8, (.16f, 0), (.16f, .1f));
        }
        kit.Smooth(Edge).Bar(new(0, 4.2f, .2f), new(0, 4.7f, .2f), .08f);
        for (int i = 0; i < 4; i++) kit.Bar(new(-1.8f + i * .25f, 3.6f + i * .22f, .3f), new(1.8f - i * .25f, 3.6f + i * .22f, .3f), .06f);
    }

    /// <summary>She asked to keep it and not to look.</summary>
    public static void Covered(MeshKit kit)
    {
        kit.Soft = .25f;
        kit.Smooth(0xD8CDB4).Box(0, 0, 0, 3.5f, 1.7f, 2.7f, .25f, .86f, .84f).Box(-.5f, 1.6f, 0, 1.9f, 1.5f, 1.7f, .3f, .7f, .7f);
        kit.Soft = 0;
        kit.Smooth(0xA8402E);
        foreach (float y in new[] { .6f, 1.3f }) kit.Block(0, y, 0, 3.5f - y * .22f, .12f, 2.74f - y * .22f);
        kit.Block(-.5f, 1.9f, 0, 1.9f, .12f, 1.72f);
    }

    public static void Loom(MeshKit kit)
    {
        kit.Smooth(Wood);
        foreach (int side in new[] { -1, 1 })
            kit.Box(side * 1.85f, 0, .9f, .24f, 3.7f, .24f).Box(side * 1.85f, 0, -.9f, .24f, 1.7f, .24f)
                .Block(side * 1.85f, 1.5f, 0, .2f, .24f, 2);
        kit.Across(-1.9f, 3.5f, .9f, 8, (.2f, 0), (.2f, 3.8f)).Across(-1.9f, 1.6f, -.9f, 8, (.24f, 0), (.24f, 3.8f));
        int[] colors = [0xB5402E, 0xE0B04A, 0x3F7F94, 0xE6E2D6, 0xB5402E, 0x3F6F5A, 0xE0B04A];
        for (int i = 0; i < colors.Length; i++)
        {
            float from = i / 7f, to = (i + 1) / 7f;
            kit.Smooth(colors[i])
                .Bar(Vector3.Lerp(new(0, 1.75f, -.95f), new(0, 3.5f, .75f), from),
                    Vector3.Lerp(new(0, 1.75f, -.95f), new(0, 3.5f, .75f), to), 3.3f, .06f);
        }
    }

    /// <summary>There is light in one of its rooms.</summary>
    public static void DollsHouse(MeshKit kit)
    {
        kit.Smooth(0xD89A8A).Box(0, 0, .2f, 3.4f, 2.7f, 1.2f);
        kit.Smooth(0x7A4038).Gable(0, 2.7f, .2f, 3.5f, 1.3f, 1.3f, .15f, .14f);
        for (int i = 0; i < 6; i++)
        {
            float x = -1.05f + i % 3 * 1.05f, y = .3f + i / 3 * 1.25f;
            kit.Smooth(White).Block(x, y, -.42f, .86f, 1, .06f);
            if (i == 4) kit.Glowing(0xFFD08A);
            else kit.Smooth(new[] { 0x4F7F8C, 0xC9A85A, 0x6F8A5A }[i % 3]);
            kit.Block(x, y + .08f, -.47f, .7f, .84f, .04f);
        }
    }

    /// <summary>Everybody meant to come back for theirs.</summary>
    public static void Pledges(MeshKit kit)
    {
        kit.Smooth(DarkWood);
        for (int board = 0; board < 4; board++) kit.Block(0, .1f + board * 1.25f, .1f, 4.7f, .12f, .9f);
        foreach (int side in new[] { -1, 1 }) kit.Box(side * 2.35f, 0, .1f, .14f, 4, .9f);
        for (int i = 0; i < 3; i++)
        {
            // guitars, clocks, boxes of jewels
            kit.Soft = .4f;
            kit.Smooth(kit.Pick(0xC07A3C, 0xA8402E)).Blob(new(-1.7f + i * .75f, .7f, 0), new(.32f, .42f, .12f), .02f);
            kit.Soft = 0;
            kit.Smooth(Dark).Block(-1.7f + i * .75f, .95f, 0, .1f, .4f, .06f);
            kit.Smooth(Brass).Forward(-1.7f + i * .8f, 1.95f, -.1f, 10, (.42f, 0), (.42f, .24f));
            kit.Smooth(White).Forward(-1.7f + i * .8f, 1.95f, -.14f, 10, (.32f, 0), (.32f, .06f));
            kit.Smooth(kit.Pick(0x3F6F94, Wine, 0x3F6F5A)).Block(-1.6f + i * 1.1f, 2.74f, 0, .8f, .5f, .6f, .04f);
        }
        // the sign of the trade
        foreach (var (x, y) in new[] { (-.5f, 3.9f), (.5f, 3.9f), (0, 3.2f) }) kit.Smooth(0xF0C040).Blob(new(x, y, -.55f), new(.42f), 0);
        kit.Smooth(0xD0A44C).Lathe(1.2f, .22f, 0, 9, (.2f, 0), (.14f, .5f), (.4f, .9f));
        kit.Smooth(Edge).Lathe(1.3f, 1.47f, 0, 9, (.3f, 0), (.36f, .5f), (.2f, .8f));
        kit.Smooth(0x4A3426).Block(1.4f, 2.74f, 0, 1, .7f, .7f);
    }

    public static void Nets(MeshKit kit)
    {
        kit.Smooth(Wood).Block(0, 4.1f, .45f, 5, .18f, .18f);
        for (int i = 0; i <= 12; i++)
        {
            kit.Smooth(0x3F8A84);
            float x = -2.4f + i * .4f, low = 1.2f - MathF.Sin(i * .5f) * .4f;
            kit.Bar(new(x, 4.1f, .4f), new(MathF.Min(x + 1.1f, 2.4f), low, .1f), .07f).Bar(new(x, 4.1f, .4f), new(MathF.Max(x - 1.1f, -2.4f), low, .1f), .07f);
        }
        for (int i = 0; i < 8; i++) kit.Smooth(i % 2 == 0 ? 0xC8503A : White).Blob(new(-2.2f + i * .63f, 1.15f - MathF.Sin(i) * .25f, 0), new(.28f), 0, 0);
        for (int i = 0; i < 2; i++)
            kit.Smooth(0xD0BA8C).Lathe(-1.2f + i * 2.4f, 0, 0, 8, (.5f, 0), (.5f, .1f), (.26f, .1f), (.26f, .8f), (.5f, .8f), (.5f, .9f));
    }

    /// <summary>A guard's lamps, each with its light: red, green, white.</summary>
    public static void Lanterns(MeshKit kit)
    {
        kit.Smooth(0x4A3426).Block(0, .8f, .34f, 4.5f, 3.3f, .08f);
        for (int i = 0; i < 12; i++)
        {
            float x = -1.65f + i % 4 * 1.1f, y = .95f + i / 4 * 1.1f;
            kit.Smooth(Brass).Block(x, y, 0, .7f, .14f, .5f, .03f).Block(x, y + .78f, .06f, .6f, .1f, .4f, .03f);
            kit.Glowing(i switch { 5 => 0x2E3436, _ => new[] { 0xE0503C, 0x6FD08A, 0xF4E2B0 }[(i + i / 4) % 3] }).Block(x, y + .14f, 0, .62f, .64f, .44f);
        }
    }

    /// <summary>Frey gave her canary away, with instructions.</summary>
    public static void Cage(MeshKit kit)
    {
        kit.Smooth(DarkWood).Lathe(0, 0, 0, 10, (.8f, 0), (.3f, .2f), (.3f, .8f), (1.2f, 1), (1.2f, 1.15f));
        kit.Smooth(0xE0B85A);
        for (int bar = 0; bar < 14; bar++)
        {
            var (sin, cos) = MathF.SinCos(bar * MathF.Tau / 14);
            kit.Bar(new(cos * 1.12f, 1.1f, sin * 1.12f), new(cos * 1.12f, 3.4f, sin * 1.12f), .08f)
                .Bar(new(cos * 1.12f, 3.4f, sin * 1.12f), new(0, 4.4f, 0), .08f);
        }
        kit.Lathe(0, 2.2f, 0, 14, (1.16f, 0), (1.16f, .1f)).Lathe(0, 3.35f, 0, 14, (1.17f, 0), (1.17f, .12f)).Lathe(0, 4.35f, 0, 7, (.2f, 0), (.2f, .25f));
        kit.Smooth(Wood).Bar(new(-.9f, 2.5f, 0), new(.9f, 2.5f, 0), .12f);
        kit.Smooth(0xF0D24A).Box(.3f, 1.16f, -.3f, .3f, .04f, .16f).Box(-.2f, 1.16f, -.6f, .26f, .04f, .14f);
    }

    /// <summary>Piet's has one station too many.</summary>
    public static void Railway(MeshKit kit)
    {
        Benches.Table(kit, 5.8f, 3.8f, 1.25f, Wood);
        kit.Smooth(0x6F9A4A).Box(0, 1.36f, 0, 5.6f, .1f, 3.6f);
        kit.Soft = .4f;
        kit.Smooth(0x8AA85A).Blob(new(-1.2f, 1.4f, .5f), new(1, .7f, .7f), .1f);
        kit.Soft = 0;
        for (int i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
            var (sine, cosine) = MathF.SinCos((i + 1) * MathF.Tau / 16);
            kit.Smooth(0x4A4038).Bar(new(cos * 2.4f, 1.5f, sin * 1.5f), new(cosine * 2.4f, 1.5f, sine * 1.5f), .3f, .06f);
        }
        for (int i = 0; i < 4; i++)
            using (kit.At(-.9f + i * .62f, 1.52f, -1.45f, i switch { 0 => 8, 3 => -8, _ => 0 }))
                kit.Smooth(i == 3 ? Dark : 0xC8402E).Block(0, 0, 0, .56f, .36f, .3f, .04f);
        foreach (var (x, z) in new[] { (1.3f, .2f), (.4f, .7f), (.5f, -.5f) })
            kit.Smooth(0xE6D8B4).Box(x, 1.45f, z, .6f, .4f, .4f).Smooth(0xA8402E).Gable(x, 1.85f, z, .6f, .3f, .4f, .06f, .06f);
    }

    /// <summary>One hook is empty.</summary>
    public static void Keys(MeshKit kit)
    {
        kit.Smooth(0x7A5A40).Block(0, 1.1f, .2f, 4.3f, 2.8f, .1f, .03f);
        for (int i = 0; i < 18; i++)
        {
            float x = -1.8f + i % 6 * .72f, y = 3.5f - i / 6 * .9f;
            kit.Smooth(Dark).Block(x, y, .08f, .1f, .12f, .12f);
            if (i != 10) kit.Smooth(0xE0BC5A).Block(x, y - .42f, .08f, .14f, .44f, .06f).Smooth(0xC04A38).Block(x + .06f, y - .7f, .07f, .34f, .36f, .06f);
        }
    }

    /// <summary>The sister's: she painted what no longer grew.</summary>
    public static void Sunflowers(MeshKit kit)
    {
        kit.Smooth(0x8FC0CC).Block(0, .6f, .34f, 5.1f, 3.7f, .06f);
        kit.Smooth(0xE8C23C).Block(0, .6f, .29f, 5.1f, .9f, .06f);
        foreach (var (x, y) in new[] { (-1.9f, 3.1f), (-.7f, 2.4f), (.5f, 3.3f), (1.8f, 2.6f) })
        {
            kit.Smooth(0x5F8A3C).Bar(new(x, .7f, .24f), new(x, y, .24f), .16f, .05f);
            for (int leaf = 0; leaf < 9; leaf++)
            {
                var (sin, cos) = MathF.SinCos(leaf * MathF.Tau / 9);
                kit.Smooth(leaf % 2 == 0 ? 0xF0C030 : 0xE0A424)
                    .Bar(new(x + cos * .2f, y + sin * .2f, .2f), new(x + cos * .72f, y + sin * .72f, .2f), .3f, .05f);
            }
            kit.Smooth(0x5A3A26).Forward(x, y, .1f, 9, (.32f, 0), (.32f, .1f));
        }
        for (int i = 0; i < 4; i++) kit.Smooth(new[] { 0xE8C23C, 0x3F7F94, 0x5F8A3C, 0xE8C23C }[i]).Lathe(-1.8f + i * .7f, 0, -.1f, 8, (.24f, 0), (.26f, .4f));
    }

    /// <summary>They still hang there to dry.</summary>
    public static void Proofs(MeshKit kit)
    {
        foreach (int side in new[] { -1, 1 }) kit.Smooth(Steel).Box(side * 2.6f, 0, 0, .14f, 3.3f, .14f).Block(side * 2.6f, 3.2f, 0, .12f, .12f, 2.4f);
        for (int i = 0; i < 12; i++)
        {
            float x = -1.95f + i % 4 * 1.3f, z = -1 + i / 4;
            using var hung = kit.At(x, 1.6f, z, kit.Range(-12, 12));
            kit.Smooth(0xEADFC0).Block(0, 0, 0, 1.05f, 1.55f, .04f);
            kit.Smooth(kit.Pick(0xB5402E, 0x26333A)).Block(0, 1, -.03f, .8f, .34f, .03f)
                .Smooth(0x26333A).Block(0, .3f, -.03f, .8f, .09f, .03f).Block(0, .55f, -.03f, .8f, .09f, .03f);
        }
    }

    public static void Portrait(MeshKit kit)
    {
        kit.Smooth(0xD0A44C).Block(0, .8f, .22f, 3.5f, 3.9f, .16f, .06f);
        kit.Smooth(0x2F4640).Block(0, 1.05f, .13f, 3, 3.4f, .06f);
        kit.Smooth(0x7A2E32).Lathe(0, 1.05f, .1f, 8, .1f, (1.25f, 0), (1.2f, 1), (.45f, 1.6f));
        kit.Smooth(0xE0BC9A).Block(0, 2.65f, .04f, .8f, 1, .08f, .14f);
        kit.Smooth(0xD8D4C8).Block(0, 3.45f, .02f, .9f, .3f, .1f, .05f).Block(0, 2.75f, -.01f, .6f, .16f, .08f);
        kit.Smooth(0xE8C85A).Bar(new(-.8f, 2.2f, .02f), new(.6f, 1.2f, .02f), .26f, .06f);
    }

    /// <summary>Osk took it from the tower when it had stopped.</summary>
    public static void ClockFace(MeshKit kit)
    {
        kit.Smooth(0x2E3A40).Forward(0, 2.15f, -.15f, 16, (2, 0), (2, .4f));
        kit.Smooth(0xEDE4CC).Forward(0, 2.15f, -.2f, 16, (1.75f, 0), (1.75f, .1f));
        for (int hour = 0; hour < 12; hour++)
        {
            var (sin, cos) = MathF.SinCos(hour * MathF.Tau / 12);
            kit.Smooth(0x2E3A40)
                .Bar(new(sin * 1.3f, 2.15f + cos * 1.3f, -.24f),
                    new(sin * 1.62f, 2.15f + cos * 1.62f, -.24f), hour % 3 == 0 ? .2f : .11f, .04f);
        }
        kit.Smooth(0xA8402E).Bar(new(0, 2.15f, -.27f), new(-.1f, 3.4f, -.27f), .16f, .05f).Bar(new(0, 2.15f, -.27f), new(-.75f, 2.65f, -.27f), .2f, .05f);
    }

    /// <summary>Dr. Rusk's: what kept the night workers awake.</summary>
    public static void Still(MeshKit kit)
    {
        Benches.Table(kit, 4.7f, 1.7f, 1.3f, 0xC6CBC4, Steel);
        kit.Soft = .3f;
        kit.Glowing(0x9FE07A).Blob(new(-1.5f, 2.2f, 0), new(.7f, .7f, .7f), 0).Glowing(0x6FC8D8).Blob(new(1.6f, 2, 0), new(.5f, .5f, .5f), 0);
        kit.Soft = 0;
        kit.Ink(0xBFE0D8, Surface.Glass).Lathe(-1.5f, 2.8f, 0, 8, (.22f, 0), (.18f, 1.1f))
            .Lathe(.1f, 1.42f, 0, 9, (.4f, 0), (.4f, 2.3f)).Lathe(1.6f, 2.4f, 0, 8, (.16f, 0), (.16f, .8f));
        kit.Smooth(0xC8733F).Tube(.1f, 6, new(-1.5f, 3.8f, 0), new(-.7f, 4.1f, 0), new(.1f, 3.7f, 0));
        for (int turn = 0; turn < 5; turn++) kit.Lathe(.1f, 1.7f + turn * .4f, 0, 9, (.48f, 0), (.48f, .1f));
        kit.Tube(.1f, 6, new(.4f, 1.9f, 0), new(1, 2.9f, 0), new(1.6f, 3.2f, 0));
    }

    public static void Formulas(MeshKit kit)
    {
        kit.Smooth(Oak).Block(0, .9f, .18f, 5.1f, 3.2f, .1f);
        kit.Smooth(0x24463E).Block(0, 1, .12f, 4.9f, 3, .08f);
        for (int row = 0; row < 7; row++)
            for (float x = -2.2f; x < 2.1f;)
            {
                float length = kit.Range(.15f, .7f);
                if (x + length < 2.3f && !(row is > 1 and < 5 && x is > -.9f and < 1))
                    kit.Smooth(0xE6EADF).Block(x + length / 2, 1.25f + row * .38f, .07f, length, kit.Pick(.06f, .14f), .03f);
                x += length + .14f;
            }
        // a flame, underlined
        kit.Smooth(0xF0C85A).Plate(.04f, (0, 3.1f), (-.42f, 2.4f), (-.25f, 2), (.25f, 2), (.42f, 2.4f));
        kit.Smooth(0xD0503C).Block(0, 1.8f, .07f, 1.3f, .08f, .03f);
    }

    /// <summary>It would have crossed the canal.</summary>
    public static void Bridge(MeshKit kit)
    {
        Benches.Table(kit, 5.4f, 1.8f, 1.3f, Oak);
        kit.Smooth(0x4F90A8).Box(0, 1.42f, 0, 5, .04f, 1.5f);
        kit.Smooth(White).Block(0, 1.95f, 0, 5.3f, .1f, .6f);
        foreach (int end in new[] { -1, 1 })
            foreach (int side in new[] { -1, 1 })
            {
                kit.Smooth(0xC04A38).Box(end * 1.3f, 1.42f, side * .34f, .18f, 1.5f, .14f);
                for (int i = 1; i < 5; i++)
                    kit.Bar(new(end * 1.3f, 2.9f, side * .34f), new(end * 1.3f + i * .3f, 2, side * .28f), .06f)
                        .Bar(new(end * 1.3f, 2.9f, side * .34f), new(end * 1.3f - i * .3f, 2, side * .28f), .06f);
            }
    }
}
