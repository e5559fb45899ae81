/*
 * Builds decorative set pieces from simple shapes, each public method drawing one piece into the
 * MeshKit it is handed. The ink, Soft and Flat are held by the kit, so a shape takes whatever was
 * set last and the order of calls matters. Heights count up from a floor at zero, and details
 * meant to be seen from the front sit at lower z than what they lie on. A scope opened with At
 * places what is drawn until it is disposed. Range, Pick and Chance vary colour, size and position
 * within fixed bounds.
 */
using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>What people without a name loved: their houses are told apart by it.</summary>
static class Pastimes
{
    public static void Aquarium(MeshKit kit)
    {
        kit.Smooth(DarkWood).Box(0, 0, .1f, 4, 1.3f, 1.2f, .05f);
        kit.Glowing(0x5FB8C0).Block(0, 1.35f, .1f, 3.8f, 1.6f, 1.1f);
        kit.Smooth(Dark).Block(0, 2.95f, .1f, 4, .2f, 1.2f).Block(0, 1.28f, .1f, 4, .1f, 1.2f);
        // The water is one solid block with its front at .1 - .55 = -.45, so the fish at -.48 and
        // the weeds at -.47 lie just before that face; set deeper, they would sink into it.
        for (int i = 0; i < 9; i++)
            kit.Smooth(kit.Pick(0xF08A3C, 0xF0D04A, 0xE8E4D8))
                .Block(kit.Range(-1.6f, 1.6f), kit.Range(1.7f, 2.7f), -.48f, .32f, .17f, .04f);
        for (int i = 0; i < 6; i++) kit.Smooth(0x2F7A4A).Block(-1.6f + i * .64f, 1.4f, -.47f, .1f, kit.Range(.3f, 1), .03f);
    }

    public static void Easels(MeshKit kit)
    {
        int[] grounds = [0xE08A4A, 0x4F8AA0, 0xE8DCB8];
        // The outer two easels stand at z .2 and turn 14 degrees opposite ways, while the middle
        // one stays straight and comes forward to -.2.
        for (int i = 0; i < 3; i++)
            using (kit.At(-1.6f + i * 1.6f, 0, i == 1 ? -.2f : .2f, -14 + i * 14))
            {
                kit.Smooth(Wood).Bar(new(-.5f, 0, -.1f), new(-.1f, 3.6f, .3f), .1f).Bar(new(.5f, 0, -.1f), new(.1f, 3.6f, .3f), .1f);
                // Canvas, ground, picture and sun each start a little nearer the front than the
                // last (-.06, -.11, -.14, -.16), so none is swallowed by the layer beneath.
                kit.Smooth(White).Block(0, 1.2f, -.06f, 1.4f, 1.9f, .08f).Smooth(grounds[i]).Block(0, 1.3f, -.11f, 1.2f, 1.7f, .04f);
                kit.Smooth(kit.Pick(0x7A2E32, 0x2F4A5A)).Block(kit.Range(-.2f, .2f), 1.4f, -.14f, .6f, .6f, .04f)
                    .Smooth(0xF0D05A).Forward(.2f, 2.5f, -.16f, 8, (.24f, 0), (.24f, .04f));
            }
        // The zero offset moves nothing; the scope stays open to the end of the method, so the
        // Flat setting and both patches fall inside it.
        using var spilt = kit.At(0, 0, 0);
        kit.Flat = true;
        kit.Smooth(0xC04A38).Patch(-.6f, .05f, -.7f, .4f, .3f).Smooth(0x3F7F94).Patch(.5f, .055f, -.6f, .35f, .2f);
    }

    public static void Drums(MeshKit kit)
    {
        Drum(0, .2f, .95f, 1.2f, lying: true);
        Drum(-1.2f, -.4f, .5f, .9f, lying: false);
        Drum(1.2f, -.4f, .55f, 1, lying: false);
        foreach (int side in new[] { -1, 1 })
        {
            kit.Smooth(Steel).Bar(new(side * 1.5f, 0, .8f), new(side * 1.3f, 2.3f, .7f), .08f);
            using (kit.At(side * 1.3f, 2.3f, .7f, roll: side * 14)) kit.Smooth(0xE8C04A).Disc(0, 0, 0, .75f, .06f, 12);
        }

        // A lying drum has its centre one radius up, so it rests on the floor, and starts half its
        // length before z to be centred there. A standing one begins at .7, on top of its leg,
        // with its white head at .7 + length.
        void Drum(float x, float z, float radius, float length, bool lying)
        {
            // Chosen before the branch because both kinds of drum begin with their red shell.
            kit.Smooth(0xB5302E);
            if (lying)
                kit.Forward(x, radius, z - length / 2, 14, (radius, 0), (radius, length))
                    .Smooth(White).Forward(x, radius, z - length / 2 - .04f, 14, (radius * .9f, 0), (radius * .9f, .06f));
            else
                kit.Lathe(x, .7f, z, 12, (radius, 0), (radius, length)).Smooth(White).Disc(x, .7f + length, z, radius * .92f, .05f, 12)
                    .Smooth(Steel).Bar(new(x, 0, z), new(x, .7f, z), .12f);
        }
    }

    public static void Billiards(MeshKit kit)
    {
        // Legs and table body share this ink; it holds until the cloth changes it.
        kit.Smooth(0x5A3426);
        foreach (int side in new[] { -1, 1 })
            foreach (float z in new[] { -2.2f, 0, 2.2f }) kit.Box(side * 1.2f, 0, z, .4f, 1.1f, .4f, .04f);
        kit.Block(0, 1.05f, 0, 3.2f, .45f, 5.4f, .08f).Smooth(0x2F8A5A).Box(0, 1.5f, 0, 2.7f, .03f, 4.9f);
        // With ten balls and five colours, i % 5 uses each colour twice.
        for (int i = 0; i < 10; i++)
            kit.Smooth(new[] { 0xE03C2E, 0xF0D04A, White, 0x2F5A8A, 0x26282B }[i % 5])
                .Blob(new(kit.Range(-1.1f, 1.1f), 1.62f, kit.Range(-2.1f, 2.1f)), new(.13f), 0, 0);
        kit.Smooth(Oak).Bar(new(-.9f, 1.62f, -1.9f), new(.8f, 1.62f, .9f), .08f);
    }

    public static void Bicycles(MeshKit kit)
    {
        kit.Smooth(Wood).Block(0, 3.9f, .3f, 4.7f, .16f, .2f).Block(0, 1.9f, .3f, 4.7f, .16f, .2f);
        for (int i = 0; i < 2; i++)
            using (kit.At(0, .3f + i * 2, .1f, yaw: 90)) kit.Bicycle(i == 0 ? 0xD04A38 : 0x3F8AA0);
        kit.Smooth(0xE0B04A).Lathe(1.9f, 0, -.1f, 8, (.3f, 0), (.14f, .5f), (.14f, .9f));
    }

    public static void Dresses(MeshKit kit)
    {
        int[] cloth = [0xB5304A, 0xE0B84A, 0x3F7FA0];
        for (int i = 0; i < 3; i++)
        {
            float x = -1.45f + i * 1.45f;
            // Soft stays on the kit until changed, so it is put back to 0 before the neck and
            // stand, which would otherwise be softened too.
            kit.Soft = .3f;
            kit.Smooth(cloth[i]).Lathe(x, .3f, 0, 10, (.72f, 0), (.5f, .9f), (.26f, 1.5f), (.42f, 2.1f), (.3f, 2.4f));
            kit.Soft = 0;
            kit.Smooth(0xE0CDAE).Lathe(x, 2.65f, 0, 8, (.14f, 0), (.14f, .3f), (.05f, .4f)).Smooth(Dark).Disc(x, 0, 0, .4f, .08f);
        }
    }

    /// <summary>Nobody took it down.</summary>
    public static void FestiveTree(MeshKit kit)
    {
        kit.Pine(4.4f);
        for (int i = 0; i < 22; i++)
        {
            // The lights follow a cone: the first hangs at height 1, 1.19 from the trunk, the last
            // at 3.94, only .19 away. The distance would reach zero at 4.5, where the top light
            // sits.
            float high = 1 + i * .14f, away = (4.5f - high) * .34f;
            // A step of 2.4 radians is about 137.5 degrees, near the golden angle, so lights wind
            // round the tree without lining up in columns.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            kit.Glowing(kit.Pick(0xF0503C, 0xF0D05A, 0x5FB0E0, 0xF4EAD2)).Blob(new(cos * away, high, sin * away), new(.12f), 0, 0);
        }
        kit.Glowing(0xFFE08A).Blob(new(0, 4.5f, 0), new(.22f), 0, 0);
        foreach (var (x, z, color) in new[] { (-.8f, -.8f, 0xB5302E), (.7f, -.9f, 0x3F7FA0), (0, -1, 0xE0B84A) })
            kit.Smooth(color).Box(x, 0, z, .5f, .4f, .4f).Smooth(White).Box(x, 0, z, .1f, .42f, .42f);
    }

    public static void Jungle(MeshKit kit)
    {
        for (int i = 0; i < 14; i++)
        {
            // Five pots to a row: i = 13 gives column 3 and row 2, so x = 1.05 and y = 2.6. The
            // division is between integers and must come before the multiplication by 1.3.
            float x = -2.1f + i % 5 * 1.05f, y = i / 5 * 1.3f;
            // The first five pots stand on the floor and need no shelf.
            if (i > 4) kit.Smooth(Wood).Block(x, y - .12f, .2f, 1, .1f, .7f);
            kit.Smooth(kit.Pick(0xB4694A, 0xE0DACA, 0x4F7F8C)).Lathe(x, y, .1f, 8, (.26f, 0), (.36f, .5f));
            kit.Soft = .4f;
            for (int leaf = 0; leaf < 3; leaf++)
                kit.Ink(kit.Pick(Leaf, 0x8AA040, 0x4F8A4A), Surface.Leaf)
                    .Blob(new(x + kit.Range(-.3f, .3f), y + .7f + leaf * .2f, kit.Range(-.2f, .2f)), new(.45f, .35f, .4f), .2f, 0);
            kit.Soft = 0;
        }
    }

    public static void Telescope(MeshKit kit)
    {
        for (int i = 0; i < 3; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 3);
            kit.Smooth(Wood).Bar(new(cos * 1.1f, 0, sin * 1.1f), new(0, 2, 0), .16f);
        }
        // Each section begins where the one before ends, at (0, 2.2, 0) and (1, 3.3, 1), so an end
        // that moves must move in both calls.
        kit.Smooth(0xD0A44C).Bar(new(-.7f, 1.5f, -.7f), new(0, 2.2f, 0), .4f, sides: 9)
            .Smooth(White).Bar(new(0, 2.2f, 0), new(1, 3.3f, 1), .62f, sides: 10)
            .Smooth(0xD0A44C).Bar(new(1, 3.3f, 1), new(1.1f, 3.4f, 1.1f), .72f, sides: 10);
    }

    /// <summary>Up to the ceiling, and one with a ladder.</summary>
    public static void Books(MeshKit kit)
    {
        kit.Smooth(0x5A3A28).Box(0, 0, .42f, 4.9f, 4.6f, .1f);
        for (int i = 0; i < 4; i++) kit.Box(-2.4f + i * 1.6f, 0, .1f, .12f, 4.6f, .7f);
        for (int board = 0; board < 5; board++)
        {
            kit.Smooth(0x5A3A28).Block(0, .05f + board * .92f, .1f, 4.9f, .1f, .7f);
            // No step in the header: x grows in the body by at least .14 a book, which is what
            // ends the loop.
            for (float x = -2.25f; x < 2.2f;)
            {
                float wide = kit.Range(.14f, .4f);
                // Books start at .15, the top of the board below. The next board is .82 above
                // that, so the tallest book, .74, still fits.
                kit.Smooth(kit.Pick(0xA8402E, 0x3F6F94, 0xD0A44C, 0x3F6F5A, 0xE0D8C0, 0x6F4A6A))
                    .Box(x + wide / 2, .15f + board * .92f, 0, wide - .02f, kit.Range(.5f, .74f), .5f);
                x += wide + (kit.Chance(.1f) ? .3f : 0);
            }
        }
        kit.Smooth(Oak).Bar(new(1.1f, 0, -.4f), new(1.1f, 4.3f, 0), .1f).Bar(new(1.8f, 0, -.4f), new(1.8f, 4.3f, 0), .1f);
        // The rungs lean with the rails: rails move .4 in z over 4.3 of height, rungs .05 for each
        // .55, nearly the same slope. Change one and the other must follow.
        for (int i = 1; i < 8; i++) kit.Bar(new(1.1f, i * .55f, -.4f + i * .05f), new(1.8f, i * .55f, -.4f + i * .05f), .08f);
    }
}
