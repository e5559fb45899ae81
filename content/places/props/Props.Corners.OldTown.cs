/*
 * Builds the street furniture of three older quarters on the kit, piece by piece, each round its
 * own origin with its foot at y 0. Fronts look to -z, and details are laid a little before the
 * surface that carries them. Round things are lathed from (radius, height) profiles, and a frame
 * with pitch -90 turns such a shape to face -z, as for barrels and the tram disc. The methods
 * don't call one another, and many positions are worked out by hand from the sizes of neighbouring
 * parts, so a changed size must be followed through its method.
 */
namespace Tallowmark.Content;

/// <summary>What stands on the corners of the West Bank, the Old Town and the North Quarter: about 1.6 wide, and one knows which quarter this is.</summary>
static partial class Props
{
    // ---- West Bank

    /// <summary>Where the ferry tied up; a gull thinks that it still will.</summary>
    public static void MooringPosts(this MeshKit kit)
    {
        // The z of each post is .3 of its x, so the row runs aslant. The white cap begins .3 below
        // the top, is a little wider than the wood and ends .02 above it, which hides the end of
        // the post.
        foreach (var (x, high) in new[] { (-.6f, 2.2f), (.1f, 2.8f), (.7f, 1.9f) })
            kit.Ink(0x5E4A38, Surface.Worn).Lathe(x, 0, x * .3f, 8, (.3f, 0), (.27f, high))
                .Ink(0xE2DCCB, Surface.Smooth).Lathe(x, high - .3f, x * .3f, 8, (.3f, 0), (.28f, .32f));
        kit.Ink(0xC9B48A, Surface.Smooth).Tube(.09f, 5, new(-.9f, 1.1f, -.1f), new(0, 1, -.35f), new(1, 1.1f, 0), new(1.4f, .1f, -.5f));
        // The gull sits on the middle post by fixed numbers: x .1 and a top at 2.8. If that post
        // changes, body, head and beak must move with it.
        kit.Ink(0xE6E0D0, Surface.Smooth).Blob(new(.1f, 3.05f, 0), new(.2f, .17f, .36f), 0, 0).Blob(new(.1f, 3.25f, -.3f), new(.12f), 0, 0);
        kit.Ink(0xD0A648, Surface.Smooth).Bar(new(.1f, 3.24f, -.38f), new(.1f, 3.2f, -.56f), .06f);
    }

    public static void Anchor(this MeshKit kit)
    {
        kit.Ink(0x8F8878).Box(0, 0, 0, 1.8f, .7f, 1.2f, .08f);
        // The arms are one bent tube, lowest at .75 in the middle, where it meets the shank just
        // above the stone.
        kit.Ink(0x3E4446, Surface.Smooth).Bar(new(0, .7f, 0), new(0, 3, 0), .2f).Bar(new(-.7f, 2.6f, 0), new(.7f, 2.6f, 0), .14f)
            .Tube(.12f, 5, new(-1, 1.6f, 0), new(-.6f, .95f, 0), new(0, .75f, 0), new(.6f, .95f, 0), new(1, 1.6f, 0));
    }

    /// <summary>A ring on a board: in this quarter one could always fall in somewhere.</summary>
    public static void Lifebuoy(this MeshKit kit)
    {
        kit.Ink(0xD8D2C0, Surface.Worn).Box(0, 0, 0, .16f, 3.4f, .16f).Box(0, 1.5f, -.1f, 1.5f, 1.7f, .1f, .03f, bottom: true);
        for (int i = 0; i < 12; i++)
        {
            // SinCos gives the sine first. Each piece runs from its own angle to the next one's,
            // so the ends meet and the twelfth closes the ring: piece 0 goes from (.5, 2.35) to
            // about (.43, 2.6). Pieces 0, 3, 6 and 9 are white.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            var (next, along) = MathF.SinCos((i + 1) * MathF.Tau / 12);
            kit.Ink(i % 3 == 0 ? 0xE2DCCB : 0x9C4A3C, Surface.Smooth)
                .Bar(new(cos * .5f, 2.35f + sin * .5f, -.26f), new(along * .5f, 2.35f + next * .5f, -.26f), .2f);
        }
    }

    public static void LobsterPots(this MeshKit kit)
    {
        // The third pot stands at .72, above hoops that end at about .6, and over the gap between
        // the other two.
        foreach (var (x, y, z) in new[] { (-.5f, 0f, 0f), (.55f, 0f, .1f), (0, .72f, 0) })
        {
            kit.Ink(0x8C7B5C, Surface.Worn).Box(x, y, z, .95f, .08f, 1.2f, bottom: true);
            for (int i = 0; i < 4; i++)
                kit.Tube(.04f, 4, new(x - .45f, y, z - .55f + i * .36f), new(x - .4f, y + .55f, z - .55f + i * .36f),
                    new(x + .4f, y + .55f, z - .55f + i * .36f), new(x + .45f, y, z - .55f + i * .36f));
            kit.Ink(0x4F7078, Surface.Smooth).Box(x, y + .12f, z, .74f, .36f, 1, bottom: true);
        }
    }

    /// <summary>Three boards, two of them true.</summary>
    public static void Signpost(this MeshKit kit)
    {
        kit.Ink(Wood, Surface.Worn).Lathe(0, 0, 0, 6, (.14f, 0), (.11f, 4));
        // A board's middle is .8 from the post and its length 1.6, so it starts at the post and
        // points away. The turns are -30, 40 and 110 degrees; the dark strip of writing is on one
        // side only.
        for (int i = 0; i < 3; i++)
            using (kit.At(0, 2.5f + i * .5f, 0, i * 70 - 30))
            {
                kit.Ink(kit.Pick(0xE2DCCB, 0x6F8A84, 0xC9B27A), Surface.Worn).Box(.8f, 0, 0, 1.6f, .36f, .1f, bottom: true);
                kit.Ink(0x3A3C3E, Surface.Smooth).Box(.8f, .14f, -.06f, 1.1f, .09f, .03f);
            }
    }

    // ---- Old Town

    /// <summary>Posters of a last summer, one over the other.</summary>
    public static void PosterColumn(this MeshKit kit)
    {
        kit.Ink(0x8F8878).Lathe(0, 0, 0, 10, (.95f, 0), (.95f, .4f), (.8f, .45f));
        kit.Ink(0xC9BFA6).Lathe(0, .4f, 0, 10, (.8f, 0), (.8f, 3.1f));
        // The remainder picks the row and the index the turn, so each row has three posters 120
        // degrees apart, and the next row starts 40 degrees on. Rows are .95 apart and posters .84
        // high, so they don't overlap, and the top ones end at 3.44, under the roof at 3.5.
        for (int i = 0; i < 9; i++)
            using (kit.At(0, .7f + i % 3 * .95f, 0, i * 40 + kit.Range(-6, 6)))
                kit.Ink(kit.Pick(0x9C4A3C, 0x54706A, 0xE2DCCB, 0xC9B27A, 0x55677A, 0x7A5A48), Surface.Smooth).Box(0, 0, -.78f, .52f, .84f, .06f);
        kit.Ink(0x4E6A58, Surface.Smooth).Lathe(0, 3.5f, 0, 10, (1.05f, 0), (1, .2f), (.4f, .7f), (.14f, .8f), (.06f, 1.3f));
    }

    public static void Pump(this MeshKit kit)
    {
        kit.Ink(0xA69B84).Box(0, 0, 0, 1.7f, .25f, 1.7f, .06f).Box(0, .25f, -.8f, 1.2f, .5f, .7f, .06f);
        // The spout ends at z -.6, over the trough, which reaches from -.45 to -1.15.
        kit.Ink(0x3E5A52, Surface.Smooth).Lathe(0, .25f, .1f, 8, (.3f, 0), (.22f, .3f), (.2f, 1.9f), (.32f, 2), (.2f, 2.3f), (.06f, 2.6f))
            .Bar(new(0, 1.4f, 0), new(0, 1.25f, -.6f), .14f).Bar(new(.1f, 1.9f, .1f), new(.8f, 1, .5f), .1f);
    }

    public static void WineBarrels(this MeshKit kit)
    {
        foreach (var (x, y, z) in new[] { (-.62f, 0f, 0f), (.62f, 0f, 0f), (0, .95f, 0) })
            using (kit.At(x, y + .58f, z + .8f, pitch: -90))
            {
                kit.Ink(0x8A5F3C, Surface.Worn).Lathe(0, 0, 0, 10, (.44f, 0), (.58f, .8f), (.44f, 1.6f));
                foreach (float ring in new[] { .3f, 1.2f }) kit.Ink(0x3E4446, Surface.Smooth).Lathe(0, ring, 0, 10, (.54f, 0), (.55f, .12f));
            }
        // Drawn after the barrel frames are closed, so in plain coordinates: the tap comes out of
        // the front of the left barrel, below its middle.
        kit.Ink(0xC9A24C, Surface.Smooth).Bar(new(-.62f, .3f, -.8f), new(-.62f, .3f, -1.1f), .1f);
    }

    /// <summary>Somebody great. The hat is from later.</summary>
    public static void Bust(this MeshKit kit)
    {
        kit.Ink(0xC2B79F).Box(0, 0, 0, 1.6f, .4f, 1.6f, .06f).Box(0, .4f, 0, 1, 2, 1, .05f).Box(0, 2.4f, 0, 1.2f, .2f, 1.2f, .04f);
        // Soft is for shoulders and head alone; it goes back to 0 before the hat, and stays 0 for
        // whatever is drawn next.
        kit.Soft = .5f;
        kit.Ink(0x6F9384, Surface.Smooth).Blob(new(0, 2.85f, 0), new(.55f, .4f, .34f), .05f).Blob(new(0, 3.55f, 0), new(.3f, .38f, .32f), .05f);
        kit.Soft = 0;
        // The brim is at 3.72 and the head reaches 3.93, so the hat sits over it and not on its
        // tip.
        kit.Ink(0xA8566A, Surface.Smooth).Lathe(0, 3.72f, 0, 10, (.4f, 0), (.36f, .1f), (.3f, .34f), (.1f, .42f)).Blob(new(0, 4.2f, 0), new(.14f), 0, 0);
    }

    // ---- North Quarter

    /// <summary>It stopped at a quarter past eleven.</summary>
    public static void Clock(this MeshKit kit)
    {
        kit.Ink(0x39453F, Surface.Smooth).Lathe(0, 0, 0, 8, (.4f, 0), (.36f, .5f), (.16f, .8f), (.12f, 3.8f), (.3f, 4));
        kit.Box(0, 4, 0, 1.35f, 1.35f, 1.35f, .1f, bottom: true).Lathe(0, 5.35f, 0, 4, (.7f, 0), (.1f, .5f));
        // One face with its hands is repeated at each quarter turn, so all four show the same
        // time. The hands are nearly equal in length, about .3, and differ by thickness: .07 and
        // .09.
        for (int side = 0; side < 4; side++)
            using (kit.At(0, 4.68f, 0, side * 90))
            {
                kit.Ink(0xE6DFCC, Surface.Smooth).Box(0, -.5f, -.68f, 1, 1, .05f, .1f);
                kit.Ink(0x2A2E30).Bar(new(0, 0, -.73f), new(.3f, .04f, -.73f), .07f).Bar(new(0, 0, -.73f), new(-.14f, .26f, -.73f), .09f);
            }
    }

    /// <summary>Line 4 to the exhibition grounds, every nine minutes.</summary>
    public static void TramSign(this MeshKit kit)
    {
        kit.Ink(0x3E5A52, Surface.Smooth).Lathe(0, 0, 0, 8, (.4f, 0), (.34f, .4f), (.1f, .6f), (.09f, 4.4f)).Box(0, .9f, -.1f, .8f, 1.1f, .1f);
        kit.Ink(0xE6DFCC, Surface.Smooth).Box(0, 1, -.17f, .64f, .9f, .03f);
        // In this frame up becomes -z, so the white disc lies before the red one and leaves a rim
        // of .2.
        using (kit.At(0, 3.7f, -.12f, pitch: -90))
            kit.Ink(0x9C4A3C, Surface.Smooth).Lathe(0, 0, 0, 14, (.8f, 0), (.8f, .1f))
                .Ink(0xE6DFCC, Surface.Smooth).Lathe(0, .1f, 0, 14, (.6f, 0), (.6f, .03f));
        // The frame is closed again, so the three strokes of the 4 are given in upright x and y,
        // before the white disc, which ends at -.25.
        kit.Ink(0x2E3032).Bar(new(-.2f, 4, -.28f), new(-.25f, 3.65f, -.28f), .1f)
            .Bar(new(-.28f, 3.65f, -.28f), new(.25f, 3.65f, -.28f), .1f).Bar(new(.1f, 4.05f, -.28f), new(.1f, 3.3f, -.28f), .1f);
    }

    public static void Urn(this MeshKit kit)
    {
        kit.Ink(0xC2B79F).Box(0, 0, 0, 1.3f, .3f, 1.3f, .05f).Box(0, .3f, 0, .8f, .7f, .8f, .05f)
            .Lathe(0, 1, 0, 10, (.3f, 0), (.25f, .2f), (.75f, .7f), (.8f, 1), (.95f, 1.1f), (.7f, 1.1f));
        // Flowers stay within .6 both ways, at most .85 from the middle and so inside the rim of
        // .95. They hang lower than the rim and cover the bowl.
        for (int i = 0; i < 9; i++)
            kit.Ink(kit.Pick(Leaf, 0xA8566A, 0xC98A94, 0x7F9440), Surface.Leaf)
                .Blob(new(kit.Range(-.6f, .6f), 2.2f + kit.Range(0, .35f), kit.Range(-.6f, .6f)), new(.3f, .26f, .3f), .2f, 0);
    }

    public static void PhoneBox(this MeshKit kit)
    {
        kit.Ink(0x3F6470, Surface.Smooth).Box(0, 0, 0, 1.6f, .3f, 1.6f).Box(0, 3.1f, 0, 1.7f, .5f, 1.7f, .08f, .9f, .9f);
        kit.Ink(0x7FA0A2, Surface.Glass).Box(0, .3f, 0, 1.44f, 2.8f, 1.44f);
        // Back from glass to paint, or the posts and bars below would be glass too. The posts
        // stand on the edges of the pane and cover them.
        kit.Ink(0x3F6470, Surface.Smooth);
        foreach (int x in Sides)
            foreach (int z in Sides) kit.Box(x * .72f, .3f, z * .72f, .16f, 2.8f, .16f);
        // Cross bars are on the -z and -x sides alone, so those are the sides to turn to the
        // viewer.
        for (int i = 0; i < 3; i++) kit.Box(0, .95f + i * .7f, -.73f, 1.4f, .07f, .06f).Box(-.73f, .95f + i * .7f, 0, .06f, .07f, 1.4f);
    }

    public static void CafeTable(this MeshKit kit)
    {
        kit.Ink(0x39453F, Surface.Smooth).Lathe(0, 0, 0, 6, (.3f, 0), (.06f, .1f), (.06f, 1.35f));
        kit.Ink(0xD8D2C0, Surface.Smooth).Lathe(0, 1.35f, 0, 9, (.7f, 0), (.7f, .08f));
        // Each chair has its own chance of .3 to lie on the ground, so both stand about half the
        // time (.7 × .7 = .49).
        using (kit.At(-1.1f, 0, .1f, -80)) kit.Chair(0x5E7F78, fallen: kit.Chance(.3f));
        using (kit.At(1, 0, -.2f, 95)) kit.Chair(0x5E7F78, fallen: kit.Chance(.3f));
        // The cup stands at 1.43, which is the table's 1.35 and its top of .08.
        kit.Ink(0xE2DCCB, Surface.Smooth).Lathe(.2f, 1.43f, .1f, 6, (.1f, 0), (.12f, .18f));
    }
}
