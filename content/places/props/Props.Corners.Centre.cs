/*
 * Builds small street furniture for three quarters from boxes, bars, tubes and lathed shapes, each
 * piece standing on y 0 round its own origin. Signs and panels face -z, and their layers step
 * forward by a few hundredths so that none is lost in the one behind. A Lathe turns a profile of
 * (radius, height) pairs round y; for wheels and drums a tilted frame lays that axis down first.
 * The methods are independent of one another and share only the kit they draw on.
 */
namespace Tallowmark.Content;

/// <summary>What stands on the corners of the Centre, Wick Row and Wick House: about 1.6 wide, and one knows which quarter this is.</summary>
static partial class Props
{
    // ---- Centre

    /// <summary>A map of the lines, and where one is: here.</summary>
    public static void InfoPillar(this MeshKit kit)
    {
        kit.Ink(0x55677A, Surface.Smooth).Box(0, 0, 0, 1.5f, 4.2f, .5f, .05f);
        kit.Ink(0xE2DCCB, Surface.Smooth).Box(0, 1.5f, -.26f, 1.2f, 2, .04f);
        // The two lines cross near the middle of the board, at about height 2.6, and lie in front
        // of it at -.3.
        kit.Ink(0x9C4A3C, Surface.Smooth).Bar(new(-.5f, 1.8f, -.3f), new(.4f, 3.2f, -.3f), .08f);
        kit.Ink(0x54706A, Surface.Smooth).Bar(new(-.5f, 3, -.3f), new(.5f, 2.2f, -.3f), .08f);
    }

    public static void NewspaperBoxes(this MeshKit kit)
    {
        for (int i = 0; i < 3; i++)
        {
            // Colours are picked box by box, so neighbours may match. Steps of .85 leave .15
            // between boxes .7 wide.
            kit.Ink(kit.Pick(0x9C4A3C, 0x54706A, 0xB59A4C, 0x55677A), Surface.Smooth).Box(-.85f + i * .85f, 0, 0, .7f, 1.5f, .7f, .05f);
            kit.Ink(0xD9D2C0, Surface.Smooth).Box(-.85f + i * .85f, .8f, -.36f, .5f, .5f, .04f);
        }
    }

    /// <summary>Yellow and black, before everything that must not be driven into.</summary>
    public static void Bollards(this MeshKit kit)
    {
        // A lathed shape has one ink, so each post is four rings of .32 stacked to 1.28, with even
        // rings yellow.
        for (int i = 0; i < 3; i++)
            for (int ring = 0; ring < 4; ring++)
                kit.Ink(ring % 2 == 0 ? 0xB59A4C : 0x33363A, Surface.Smooth).Lathe(-1 + i, ring * .32f, 0, 7, (.2f, 0), (.2f, .32f));
    }

    public static void BikeRack(this MeshKit kit)
    {
        kit.Ink(0x8E9490, Surface.Smooth);
        for (int i = 0; i < 4; i++)
            kit.Tube(.05f, 4, new(-1 + i * .66f, 0, -.5f), new(-1 + i * .66f, 1.1f, -.5f),
                new(-1 + i * .66f, 1.1f, .5f), new(-1 + i * .66f, 0, .5f));
        // A tyre left lying: the profile goes up the outside and in across the top, without an
        // inner wall.
        kit.Ink(0x2B2C2E).Lathe(-.3f, .05f, 0, 10, (.6f, 0), (.6f, .1f), (.48f, .1f));
    }

    // ---- Wick Row

    /// <summary>Where the old works stood; taller than whoever made it.</summary>
    public static void CogWheel(this MeshKit kit)
    {
        kit.Ink(0x86705E).Box(0, 0, 0, 2, .5f, .9f, .05f);
        // Pitch -90 turns the kit's y to -z, so the wheel stands up and its thickness of .4 runs
        // from z .2 to -.2, over the middle of the plinth. The frames below nest in this one, and
        // their yaw therefore goes round the hub.
        using var upright = kit.At(0, 2.1f, .2f, pitch: -90);
        kit.Ink(0x7A4F3C, Surface.Smooth).Lathe(0, 0, 0, 16, (1.4f, 0), (1.4f, .4f), (1.05f, .4f), (1.05f, 0)).Lathe(0, 0, 0, 9, (.36f, 0), (.36f, .46f));
        // Teeth reach from 1.35, inside the rim, to 1.69. The lowest comes down to .41 and so
        // sinks into the plinth, which ends at .5.
        for (int i = 0; i < 12; i++) using (kit.At(0, 0, 0, i * 30)) kit.Box(1.52f, 0, 0, .34f, .4f, .34f);
        // Spokes run from .25 to 1.15, with both ends hidden in hub and rim.
        for (int i = 0; i < 5; i++) using (kit.At(0, 0, 0, i * 72)) kit.Box(.7f, .1f, 0, .9f, .2f, .22f);
    }

    public static void Siren(this MeshKit kit)
    {
        kit.Ink(0x6B4A3E, Surface.Smooth).Lathe(0, 0, 0, 6, (.3f, 0), (.3f, .3f), (.14f, .4f), (.12f, 5));
        kit.Ink(0xB59A4C, Surface.Smooth);
        // Four horns a quarter turn apart. They hang overhead, so their undersides are drawn too.
        for (int i = 0; i < 4; i++)
            using (kit.At(0, 5.1f, 0, i * 90))
                kit.Bar(new(0, 0, 0), new(0, 0, -.5f), .3f).Box(0, -.35f, -.75f, .8f, .7f, .3f, .05f, bottom: true);
    }

    public static void CableDrum(this MeshKit kit)
    {
        // Roll -90 lays the axis along x. The discs have radius 1, so a lift of 1 sets them on the
        // ground, and the start at -.6 centres a drum 1.24 long.
        using var lying = kit.At(-.6f, 1, 0, roll: -90);
        kit.Ink(0x9C7A4E, Surface.Worn).Lathe(0, 0, 0, 12, (1, 0), (1, .14f)).Lathe(0, 1.1f, 0, 12, (1, 0), (1, .14f));
        kit.Ink(0x2E3436, Surface.Smooth).Lathe(0, .1f, 0, 10, (.66f, 0), (.66f, 1));
    }

    public static void GasBottles(this MeshKit kit)
    {
        foreach (var (x, z, color) in new[] { (-.5f, 0f, 0x54706A), (.1f, .15f, 0x8E9490), (.65f, -.1f, 0x9C4A3C) })
            kit.Ink(color, Surface.Smooth).Lathe(x, 0, z, 7, (.26f, 0), (.26f, 1.5f), (.1f, 1.75f), (.12f, 1.95f));
    }

    public static void Pallets(this MeshKit kit)
    {
        kit.Vary = .1f;
        // Each layer is shifted and twisted as a whole, since its four slats share one frame.
        // Layers rise by .26 and slats are .22 high, which leaves a gap of .04.
        for (int row = 0; row < 5; row++)
            using (kit.At(kit.Range(-.1f, .1f), row * .26f, 0, kit.Range(-5, 5)))
                for (int i = 0; i < 4; i++) kit.Ink(0xA08660, Surface.Worn).Box(0, 0, -.75f + i * .5f, 2, .22f, .36f);
        kit.Vary = .05f;
    }

    // ---- Wick House

    /// <summary>It still turns after whoever walks by; one could swear.</summary>
    public static void CameraMast(this MeshKit kit)
    {
        kit.Ink(0xB9BBB4, Surface.Smooth).Box(0, 0, 0, .8f, .5f, .8f, .04f).Box(0, .5f, 0, .22f, 4.6f, .22f).Bar(new(0, 5, 0), new(-.5f, 5, -.6f), .1f);
        // The camera looks down one fixed way, to -x and -z.
        kit.Ink(0xD8D6CC, Surface.Smooth).Bar(new(-.3f, 4.9f, -.3f), new(-.9f, 4.6f, -1), .4f);
        kit.Ink(0xB59A4C, Surface.Smooth).Box(0, 2.2f, -.13f, .9f, .9f, .06f);
        kit.Ink(0x23292D).Box(0, 2.5f, -.18f, .5f, .14f, .03f).Box(0, 2.3f, -.18f, .5f, .09f, .03f);
    }

    /// <summary>Whoever came out had to stand under it, and to count to sixty.</summary>
    public static void Shower(this MeshKit kit)
    {
        kit.Ink(0x9AA2A2, Surface.Smooth).Box(0, 0, 0, 1.7f, .16f, 1.7f, .03f)
            .Bar(new(.7f, 0, .7f), new(.7f, 3.5f, .7f), .14f).Bar(new(.7f, 3.5f, .7f), new(0, 3.5f, 0), .12f);
        kit.Ink(0x4F8A6A, Surface.Smooth).Lathe(0, 3.2f, 0, 10, (.5f, 0), (.2f, .25f)).Box(.7f, 1.9f, .58f, .9f, 1, .06f);
        // Both strips have their middle at height 2.38, so they make a cross on the green plate.
        kit.Ink(0xE6E6DE, Surface.Smooth).Box(.7f, 2.3f, .53f, .6f, .16f, .03f).Box(.7f, 2.1f, .53f, .16f, .56f, .03f);
        kit.Ink(0xC9B27A, Surface.Smooth).Bar(new(.45f, 2.6f, .3f), new(.45f, 1.7f, .3f), .05f).Lathe(.45f, 1.6f, .3f, 6, (.12f, 0), (.12f, .08f));
    }

    public static void SampleCases(this MeshKit kit)
    {
        // The third case lies at .62, just clear of the two below, which are .6 high, and bridges
        // them.
        foreach (var (x, y, z, yaw) in new[] { (-.5f, 0f, 0f, 6f), (.6f, 0f, .1f, -14f), (-.3f, .62f, 0, 20) })
            using (kit.At(x, y, z, yaw))
            {
                kit.Ink(0xC9CCC4, Surface.Smooth).Box(0, 0, 0, 1, .6f, .7f, .05f);
                // The band is .03 larger than the case both ways, so it shows on all four sides.
                kit.Ink(0x5E8C86, Surface.Smooth).Box(0, .22f, 0, 1.03f, .12f, .73f);
            }
    }
}
