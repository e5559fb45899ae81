/*
 * Puts together trade signs and shop pieces as shapes drawn on the given kit, one piece to a
 * method. Some are built along a convenient axis and then turned by a placement scope, so the
 * coordinates inside are local to it. Ink and softness carry over from shape to shape until set
 * again. Parts are joined by overlapping slightly or by sharing a height, which has to be kept
 * when a size changes.
 */
using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>What trades put up so that nobody takes them for another.</summary>
static class ShopShowpieces
{
    public static void Samovar(MeshKit kit)
    {
        kit.Smooth(DarkWood).Box(0, 0, .1f, 2.6f, 1.2f, 2, .06f);
        kit.Soft = .3f;
        kit.Smooth(0xD0843F).Lathe(0, 1.2f, .1f, 14, (.6f, 0), (.4f, .3f), (.9f, .9f), (1.05f, 1.6f), (.8f, 2.1f), (.4f, 2.3f), (.5f, 2.6f), (.5f, 2.7f));
        kit.Soft = 0;
        // The pot stands at 3.9 because the urn starts at 1.2 and is 2.7 tall.
        kit.Smooth(White).Lathe(0, 3.9f, .1f, 9, (.4f, 0), (.5f, .3f), (.15f, .5f));
        kit.Smooth(Brass).Forward(0, 1.9f, -1.2f, 7, (.14f, 0), (.14f, .6f));
        foreach (int side in new[] { -1, 1 }) kit.Tube(.09f, 5, new(side * .9f, 2.9f, .1f), new(side * 1.35f, 2.7f, .1f), new(side * 1, 2.3f, .1f));
        for (int i = 0; i < 5; i++) HomeFurniture.Cup(kit, -1 + i * .5f, 1.2f, -.7f);
    }

    public static void Cannon(MeshKit kit)
    {
        // The gun is built pointing along z, and this scope, open to the end of the method, turns
        // all of it sideways.
        using var aside = kit.At(0, 0, 0, yaw: 90);
        foreach (int side in new[] { -1, 1 })
        {
            kit.Smooth(0x6A4630).Bar(new(side * .5f, 1, -.6f), new(side * .4f, .3f, 2.3f), .3f, .4f);
            kit.Smooth(0x7A2E2A).Across(side * 1.1f - .12f, .95f, -.6f, 12, (.95f, 0), (.95f, .24f));
            kit.Smooth(Dark).Across(side * 1.1f - .16f, .95f, -.6f, 8, (.25f, 0), (.25f, .32f));
        }
        // The barrel is turned upright as a profile and then tipped by 84 degrees, which leaves it
        // 6 short of level. Its first point lies at -.25, so the breech reaches behind the pivot.
        using (kit.At(0, 1.45f, 1.1f, pitch: -84))
            kit.Smooth(0xB98A3C)
                .Lathe(0, 0, 0, 11, (.3f, -.25f), (.5f, 0), (.46f, 1.4f), (.36f, 3.1f), (.46f, 3.25f), (.46f, 3.4f), (.24f, 3.4f));
    }

    public static void Mortar(MeshKit kit)
    {
        kit.Smooth(0x3F8A5F).Box(0, 0, 0, 2.4f, .7f, 2.1f, .06f);
        kit.Soft = .3f;
        // The profile goes up the outside to the rim at 2 and down the inside to 1.2. That puts
        // the end of the inner wall at 1.9, where the pestle starts.
        kit.Smooth(0xE8E2D0).Lathe(0, .7f, 0, 12, (.7f, 0), (.55f, .3f), (1.05f, 1.2f), (1.2f, 2), (1.05f, 2), (.8f, 1.2f));
        kit.Soft = 0;
        kit.Smooth(0xD0A44C).Bar(new(-.2f, 1.9f, 0), new(.8f, 4, .3f), .34f, sides: 8);
        kit.Cross(0, 2, -1.22f, .9f);
    }

    /// <summary>Whoever locked up here meant to fly out.</summary>
    public static void Aeroplane(MeshKit kit)
    {
        kit.Soft = .2f;
        kit.Smooth(0xC8503A).Box(0, .8f, .4f, 1.1f, 1, 4.6f, .2f, .8f);
        kit.Soft = 0;
        foreach (float y in new[] { .95f, 2.6f }) kit.Smooth(0xE8DCB8).Block(0, y, -.7f, 7.4f, .13f, 1.4f, .04f);
        foreach (int side in new[] { -1, 1 })
        {
            // The struts start at 1, inside the lower wing, and end at 2.6, the underside of the
            // upper one.
            foreach (float x in new[] { 1.5f, 3.1f })
                kit.Smooth(Wood).Bar(new(side * x, 1, -.9f), new(side * x, 2.6f, -.9f), .1f)
                    .Bar(new(side * x, 1, -.3f), new(side * x, 2.6f, -.3f), .1f);
            kit.Smooth(Dark).Across(side * .7f - .1f, .4f, -1.2f, 9, (.4f, 0), (.4f, .2f));
        }
        kit.Smooth(0xC8503A).Block(0, 1.4f, 2.5f, .12f, 1.1f, .7f).Smooth(0xE8DCB8).Block(0, 1.3f, 2.4f, 2.6f, .1f, .7f);
        kit.Smooth(Wood).Block(0, .4f, -2.1f, .22f, 2, .12f).Smooth(Edge).Forward(0, 1.35f, -2.2f, 9, (.2f, 0), (.45f, .3f), (.45f, .4f));
    }

    public static void Cartridges(MeshKit kit)
    {
        for (int i = 0; i < 3; i++)
            using (kit.At(-1.25f + i * 1.25f, 0, 0))
            {
                // Case and bullet take .65 and .35 of the height, so together they make exactly
                // high. For the first, 2.47 and 1.33 come to 3.8.
                float high = 3.8f - i * .7f;
                kit.Smooth(0xE0B04A).Lathe(0, 0, 0, 12, (.56f, 0), (.56f, .14f), (.48f, .18f), (.54f, .26f), (.54f, high * .65f));
                kit.Smooth(i == 1 ? 0xB5402E : 0xB0683F).Lathe(0, high * .65f, 0, 12, (.48f, 0), (.42f, high * .16f), (.2f, high * .3f), (0, high * .35f));
            }
    }

    public static void Target(MeshKit kit)
    {
        kit.Smooth(Wood).Bar(new(-1.5f, 0, 0), new(-.9f, 4.1f, .2f), .2f).Bar(new(1.5f, 0, 0), new(.9f, 4.1f, .2f), .2f);
        // Each ring is .38 smaller and .03 further forward than the last, so the wider one shows
        // round it.
        for (int ring = 0; ring < 5; ring++)
            kit.Smooth(ring % 2 == 0 ? 0xC0402E : 0xEDE4CC)
                .Forward(0, 2.3f, -.1f - ring * .03f, 16, (1.9f - ring * .38f, 0), (1.9f - ring * .38f, .12f));
        // The holes lie before the foremost ring at -.22. Even in a corner of their square they
        // are about 1.5 from the centre, within the outer ring's 1.9.
        for (int hole = 0; hole < 14; hole++) kit.Smooth(Dark).Block(kit.Range(-1, 1), 2.2f + kit.Range(-1, 1), -.26f, .11f, .11f, .03f);
    }
}
