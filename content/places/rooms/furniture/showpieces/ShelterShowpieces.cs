/*
 * Makes the landmark pieces of shelters, one to a method, by chaining shapes on the kit passed in.
 * The methods share no state of their own, but the kit remembers ink and softness between calls,
 * so several shapes rely on a colour set lines before, and those that switch Soft on switch it off
 * again. Most joins are plain matching numbers: the top of one shape is the start of the next, and
 * both have to change together. Grids come from dividing a counter, circles from splitting a full
 * turn.
 */
using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>What one knows each shelter by.</summary>
static class ShelterShowpieces
{
    /// <summary>Candle Lane: one for everybody who didn't come back.</summary>
    public static void Candles(MeshKit kit)
    {
        kit.Smooth(DarkWood);
        // The boards take the dark wood set just above, as do the side posts. Their tops lie at
        // .64 + board * 1.05, the same sum the candles use for y.
        for (int board = 0; board < 3; board++) kit.Block(0, .5f + board * 1.05f, .1f, 4.6f, .14f, .8f);
        foreach (int side in new[] { -1, 1 }) kit.Box(side * 2.3f, 0, .1f, .16f, 3.2f, .8f);
        for (int i = 0; i < 33; i++)
        {
            // Eleven candles to a board, so 33 fill three. For i = 25 the column is 3 and the
            // board 2, which gives x = -.8 and y = 2.74. The integer division has to happen before
            // the multiplication, or the candles would climb in a slope.
            float x = -2 + i % 11 * .4f, y = .64f + i / 11 * 1.05f, high = kit.Range(.2f, .7f);
            // Paper is given twice to tip the choice towards pale candles.
            kit.Smooth(kit.Pick(Paper, Paper, 0xB8524A)).Lathe(x, y, 0, 6, (.14f, 0), (.12f, high));
            // The flame stands on the candle's own random height, so high must be drawn once and
            // used for both.
            if (kit.Chance(.6f)) kit.Glowing(0xFFD890).Lathe(x, y + high, 0, 4, (.08f, 0), (0, .26f));
        }
    }

    /// <summary>On trestles, half tarred.</summary>
    public static void Ferry(MeshKit kit)
    {
        foreach (float z in new[] { -1.5f, 1.5f }) kit.Smooth(Wood).Box(0, 0, z, 2.1f, .8f, .3f);
        // Raised by .8, the height of the trestles.
        using (kit.At(0, .8f, 0, scale: .95f)) kit.Boat(0x3F7F94);
        kit.Smooth(Dark).Lathe(1.1f, 0, -2.4f, 8, (.26f, 0), (.28f, .5f));
    }

    public static void Anchor(MeshKit kit)
    {
        kit.Smooth(0x3E4A52).Bar(new(0, .5f, 0), new(0, 3.9f, .3f), .34f);
        kit.Bar(new(-1.1f, 3.3f, .25f), new(1.1f, 3.3f, .25f), .24f);
        // The arms, crossbar and flukes have no ink of their own and keep the shank's grey.
        kit.Tube(.2f, 6, new(-1.8f, 1.7f, .1f), new(-1.4f, .8f, 0), new(-.6f, .3f, 0), new(.6f, .3f, 0), new(1.4f, .8f, 0), new(1.8f, 1.7f, .1f));
        foreach (int side in new[] { -1, 1 }) kit.Box(side * 1.75f, 1.5f, .1f, .7f, .6f, .24f, .03f, .2f);
        // The last point repeats the first, which closes the ring.
        kit.Tube(.1f, 6, new(0, 3.9f, .3f), new(.35f, 4.15f, .3f), new(0, 4.4f, .3f), new(-.35f, 4.15f, .3f), new(0, 3.9f, .3f));
        // The coil's step equals its thickness of .15, so the turns lie on each other without
        // gaps. Odd turns are darker and .05 narrower, which lets them be told apart.
        for (int ring = 0; ring < 5; ring++) kit.Smooth(ring % 2 == 0 ? 0xD0BA8C : 0xB59E74).Disc(1.3f, ring * .15f, -.35f, .55f - ring % 2 * .05f, .15f, 10);
    }

    /// <summary>The line as it was measured, and the level that measured it.</summary>
    public static void Survey(MeshKit kit)
    {
        kit.Smooth(DarkWood).Block(0, 1, .68f, 5, 3.1f, .08f);
        kit.Smooth(0xE4D8B4).Block(0, 1.1f, .62f, 4.8f, 2.9f, .06f);
        // The right end varies by up to .3, just the distance between lines. Line i ends at 1.5 +
        // i * .3 at most, and the next one at least there, so they can meet at the edge but never
        // cross.
        for (int i = 0; i < 9; i++) kit.Smooth(0xB8A884).Bar(new(-2.3f, 1.3f + i * .3f, .57f), new(2.3f, 1.2f + i * .3f + kit.Range(0, .3f), .57f), .04f);
        // Contours, river, route and marks come forward step by step, from .57 to .52, so that
        // later ones lie over earlier ones.
        kit.Smooth(0x3F7F94).Tube(.1f, 4, new(-2.3f, 1.6f, .56f), new(-1, 2.2f, .56f), new(.2f, 1.9f, .56f), new(2.3f, 2.9f, .56f));
        kit.Smooth(0xB5402E).Tube(.06f, 4, new(-2, 3.6f, .55f), new(-.6f, 2.7f, .55f), new(.8f, 3.2f, .55f), new(2.1f, 1.5f, .55f));
        for (int i = 0; i < 7; i++) kit.Smooth(0xB5402E).Block(kit.Range(-2.1f, 2.1f), kit.Range(1.4f, 3.7f), .52f, .2f, .2f, .06f);
        for (int i = 0; i < 3; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 3);
            // The three legs meet at 2.1, where the level's body begins. Their spread is .6 in x
            // but .5 in z, so the feet stand on an ellipse.
            kit.Smooth(0xD0A44C).Bar(new(1.5f + cos * .6f, 0, -.2f + sin * .5f), new(1.5f, 2.1f, -.2f), .13f);
        }
        kit.Smooth(0x2F5A4E).Block(1.5f, 2.1f, -.2f, .5f, .4f, .5f, .04f).Bar(new(1, 2.6f, -.4f), new(2, 2.6f, 0), .26f, sides: 7);
    }

    /// <summary>Northgate: nobody came to take them in.</summary>
    public static void Sheets(MeshKit kit)
    {
        foreach (int side in new[] { -1, 1 }) kit.Smooth(Wood).Box(side * 2.4f, 0, 0, .16f, 3.4f, .16f).Block(side * 2.4f, 3.2f, 0, .14f, .14f, 2);
        // Two sheets for each of three lines, read as line * 2 + i, so the indexes run from 0 to
        // 5. Another line needs two more colours, or the lookup throws.
        int[] colors = [White, 0xB9CCD4, White, 0xD8A898, White, 0xD9C07A];
        for (int line = 0; line < 3; line++)
        {
            float z = -.85f + line * .85f;
            kit.Smooth(Paper).Bar(new(-2.4f, 3.3f, z), new(2.4f, 3.3f, z), .04f);
            // A sheet starts at 1.25 and is 2.05 high, so its upper edge meets the line at 3.3.
            for (int i = 0; i < 2; i++)
                using (kit.At(-1.15f + i * 2.3f, 1.25f, z, kit.Range(-4, 4))) kit.Smooth(colors[line * 2 + i]).Block(0, 0, 0, 2, 2.05f, .05f);
        }
    }

    public static void Flywheel(MeshKit kit)
    {
        kit.Smooth(0x3F6A5F).Box(1.5f, 0, .1f, 1.9f, 1.9f, 1.5f, .08f).Lathe(1.5f, 1.9f, .1f, 10, (.6f, 0), (.6f, 1.4f), (.2f, 1.8f));
        kit.Smooth(Brass).Forward(1.5f, 2.8f, -.75f, 10, (.4f, 0), (.4f, .1f)).Disc(1.5f, 3.2f, .1f, .66f, .12f, 10);
        for (int i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
            // The second angle is the next joint. For i = 15 it is a full turn, which brings the
            // rim back to its start and closes it.
            var (sine, cosine) = MathF.SinCos((i + 1) * MathF.Tau / 16);
            kit.Smooth(0xB5402E).Bar(new(-.9f + cos * 1.75f, 2.2f + sin * 1.75f, -.3f), new(-.9f + cosine * 1.75f, 2.2f + sine * 1.75f, -.3f), .36f, .3f);
            // Every third joint from 0 to 15 carries a spoke, six in all. They stop at 1.7, inside
            // the rim centred on 1.75.
            if (i % 3 == 0) kit.Smooth(Dark).Bar(new(-.9f, 2.2f, -.3f), new(-.9f + cos * 1.7f, 2.2f + sin * 1.7f, -.3f), .16f);
        }
        kit.Smooth(Dark).Forward(-.9f, 2.2f, -.6f, 9, (.34f, 0), (.34f, .8f)).Box(-.9f, 0, .3f, 1, 2.1f, .5f, .05f);
        kit.Smooth(Copper).Tube(.2f, 7, new(2.2f, .6f, .5f), new(2.35f, 2, .6f), new(2.3f, 4.5f, .6f));
    }

    /// <summary>The quarry's last block: the face was to come in spring.</summary>
    public static void Saint(MeshKit kit)
    {
        kit.Ink(0xC9C0AA).Box(0, 0, .1f, 2.2f, 1.7f, 1.9f, .1f, .92f, .92f);
        // Softness is for the figure and its arms only; it goes back to 0 so that the broken stone
        // keeps hard edges.
        kit.Soft = .3f;
        kit.Ink(0xE0D8C4).Lathe(0, 1.6f, .1f, 8, (.9f, 0), (.72f, .8f), (.8f, 1.3f), (.25f, 1.65f)).Blob(new(0, 3.65f, .1f), new(.4f, .48f, .4f), .05f);
        kit.Bar(new(-.7f, 2.7f, 0), new(.1f, 2.5f, -.8f), .3f).Bar(new(.7f, 2.7f, 0), new(0, 2.5f, -.8f), .3f);
        kit.Soft = 0;
        // The chips are scattered before the block, whose front lies at about -.85.
        for (int i = 0; i < 9; i++) kit.Ink(0xE0D8C4).Box(kit.Range(-1.3f, 1.3f), 0, kit.Range(-1.15f, -.9f), .3f, .2f, .26f);
    }

    public static void Bell(MeshKit kit)
    {
        foreach (int side in new[] { -1, 1 })
            kit.Smooth(Wood).Bar(new(side * 1.8f, 0, -1.2f), new(side * 1.5f, 4.1f, 0), .3f)
                .Bar(new(side * 1.8f, 0, 1.2f), new(side * 1.5f, 4.1f, 0), .3f);
        // The beam keeps the ink of the legs and sits from 3.9 to 4.35, round the points at 4.1
        // where they meet.
        kit.Block(0, 3.9f, 0, 3.8f, .45f, .6f);
        kit.Soft = .3f;
        // The bell is .9 off the floor and 3 tall, so its top touches the underside of the beam at
        // 3.9.
        kit.Smooth(0xC09A44).Lathe(0, .9f, 0, 12, (1.4f, 0), (1.1f, .45f), (.85f, 1.5f), (.65f, 2.2f), (.25f, 2.6f), (.12f, 3));
        kit.Soft = 0;
        // The band starts .25 above the lip, where the bell is about 1.23 in radius; at 1.29 it
        // stands clear of the metal.
        kit.Smooth(0x8A6A2C).Lathe(0, 1.15f, 0, 12, (1.29f, 0), (1.22f, .14f));
    }

    /// <summary>Osk weighs everything, people first.</summary>
    public static void Scales(MeshKit kit)
    {
        kit.Smooth(0x2F5A4E).Box(0, 0, .2f, 1.8f, .5f, 1.4f, .06f).Box(0, .5f, .2f, .5f, 3.4f, .5f, .04f, .7f, .7f);
        kit.Smooth(0xE0B04A).Bar(new(-1.6f, 4.2f, .2f), new(1.6f, 3.6f, .2f), .2f).Forward(0, 3.9f, -.2f, 10, (.4f, 0), (.4f, .5f));
        foreach (int side in new[] { -1, 1 })
        {
            // The left pan hangs high and the right one low, in step with the beam's ends at 4.2
            // and 3.6. Each pan is 2.4 below its end, so they come to 1.8 and 1.2, and the load
            // lies in the lower.
            float top = side < 0 ? 4.2f : 3.6f, pan = top - 2.4f;
            foreach (float x in new[] { -.6f, .6f }) kit.Smooth(Dark).Bar(new(side * 1.3f, top, .1f), new(side * 1.3f + x * .8f, pan, .1f), .05f);
            kit.Smooth(0xE0B04A).Lathe(side * 1.3f, pan - .2f, .1f, 12, (.35f, 0), (.6f, .2f), (.6f, .26f));
        }
        kit.Smooth(0x7A6A50).Blob(new(1.3f, 1.45f, .1f), new(.4f, .4f, .34f), .1f);
        for (int i = 0; i < 3; i++) kit.Smooth(Brass).Lathe(-1.5f + i * .22f, 2.1f, .1f, 7, (.12f, 0), (.12f, .4f - i * .1f));
    }

    /// <summary>Wooden type for posters, as tall as a man.</summary>
    public static void Letters(MeshKit kit)
    {
        kit.Smooth(0xB5402E).Block(-1.5f, 2.7f, 0, 1.5f, .5f, .6f).Block(-1.5f, 0, 0, .5f, 2.7f, .6f);
        // Two leaning strokes meet at (.1, 3.2), level with the tops of the letters on either
        // side, and a short block joins them.
        kit.Smooth(0x2E3A44).Bar(new(-.55f, 0, 0), new(.1f, 3.2f, 0), .6f, .46f)
            .Bar(new(.75f, 0, 0), new(.1f, 3.2f, 0), .6f, .46f).Block(.1f, 1, 0, .8f, .4f, .5f);
        kit.Smooth(0xD0A44C).Block(1.35f, 0, 0, .5f, 3.2f, .6f).Block(1.8f, 0, 0, 1.2f, .5f, .6f);
        for (int i = 0; i < 6; i++)
            using (kit.At(-1.9f + i * .7f, 0, -.5f, kit.Range(0, 90))) kit.Smooth(Oak).Box(0, 0, 0, .34f, .3f, .34f, .03f);
    }

    public static void Barrels(MeshKit kit)
    {
        for (int i = 0; i < 5; i++)
        {
            bool top = i > 2;
            // Three barrels below and two above, set over the gaps. Centres in the two rows are
            // about 1.61 apart, just under twice the widest radius of .82, so they touch. A
            // different spacing needs a different height.
            float x = top ? -.8f + (i - 3) * 1.6f : -1.6f + i * 1.6f, y = top ? 2.25f : .85f;
            kit.Smooth(i % 2 == 0 ? 0x96603C : 0x7E4E34).Forward(x, y, -.9f, 11, (.64f, 0), (.8f, .5f), (.82f, .9f), (.8f, 1.3f), (.64f, 1.8f));
            kit.Smooth(Dark).Forward(x, y, -.6f, 11, (.76f, 0), (.78f, .12f)).Forward(x, y, .36f, 11, (.78f, 0), (.76f, .12f));
            kit.Smooth(Brass).Block(x, y - .42f, -1, .14f, .2f, .2f);
        }
        kit.Smooth(0x7A2E3A).Forward(0, 3.6f, -.5f, 10, (.45f, 0), (.55f, .4f), (.55f, .7f), (.45f, 1.1f));
    }

    /// <summary>The wash-house's boiler.</summary>
    public static void Boiler(MeshKit kit)
    {
        kit.Ink(0x97604A).Lathe(0, 0, 0, 12, (1.4f, 0), (1.35f, .9f));
        kit.Glowing(0xFFA63C).Block(0, .25f, -1.36f, .7f, .4f, .1f);
        kit.Soft = .3f;
        kit.Smooth(0xC8733F).Lathe(0, .9f, 0, 14, (1.2f, 0), (1.35f, .4f), (1.35f, 1.7f), (1.05f, 2.3f), (.3f, 2.7f), (.22f, 3.6f));
        kit.Soft = 0;
        // The bands are .04 or less wider than the copper's 1.35, enough to show. Their heights
        // count from the floor, not from the top of the brickwork at .9.
        kit.Smooth(Brass).Lathe(0, 1.5f, 0, 14, (1.39f, 0), (1.39f, .14f))
            .Lathe(0, 2.5f, 0, 14, (1.38f, 0), (1.36f, .14f)).Forward(.5f, 2.1f, -1.45f, 9, (.3f, 0), (.3f, .16f));
    }

    /// <summary>Signal cabin: one is still pulled.</summary>
    public static void Levers(MeshKit kit)
    {
        kit.Smooth(0x3A4448).Box(0, 0, 0, 5.4f, .9f, 1.2f, .05f);
        int[] colors = [0xB5402E, 0xB5402E, 0x3F6F94, 0xD0A44C, 0x2E3436, 0xB5402E, White, 0x3F6F94, 0x3F8A5F, 0xB5402E, 0xD0A44C];
        // The loop follows the length of the colour list. Eleven levers run from -2.4 to 2.4 on a
        // frame reaching 2.7, so a twelfth, at 2.88, would stand beyond it.
        for (int i = 0; i < colors.Length; i++)
        {
            // Only the lever at index 7 leans forward, by .75; the others lean back by .2.
            float x = -2.4f + i * .48f, lean = i == 7 ? -.75f : .2f;
            kit.Smooth(colors[i]).Bar(new(x, .8f, 0), new(x, 2.7f, lean), .2f);
            // The grip carries on the lever's line. The lever rises 1.9 from .8, so at 2.6 it has
            // made 1.8 / 1.9, about .95 of its lean, and at 3.3 about 1.3 of it.
            kit.Smooth(Edge).Bar(new(x, 2.6f, lean * .95f), new(x, 3.3f, lean * 1.3f), .13f);
        }
    }

    public static void Palm(MeshKit kit)
    {
        kit.Smooth(0xB4694A).Lathe(0, 0, 0, 10, (.7f, 0), (1, 1.1f), (.9f, 1.1f), (.88f, 1));
        kit.Ink(0x8A6A48).Tube(.2f, 7, new(0, .9f, 0), new(.15f, 2.2f, .1f), new(0, 3.6f, 0));
        for (int leaf = 0; leaf < 11; leaf++)
        {
            var (sin, cos) = MathF.SinCos(leaf * MathF.Tau / 11);
            // A leaf climbs from the trunk's top at 3.6 to its bend and drops by 1 to its tip.
            // Bends alternate between 4.3 and 4.7 so that neighbours don't lie flat in one ring.
            float high = 4.3f + leaf % 2 * .4f;
            kit.Ink(kit.Pick(Leaf, 0x7F9440, 0x4F7F48), Surface.Leaf).Bar(new(0, 3.6f, 0), new(cos * 1, high, sin * 1), .5f, .06f)
                .Bar(new(cos * 1, high, sin * 1), new(cos * 2, high - 1, sin * 2), .42f, .05f);
        }
    }
}
