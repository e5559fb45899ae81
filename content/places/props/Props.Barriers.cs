/*
 * Builds barriers from boxes and bars on the MeshKit it is given, with their feet at y 0, so the
 * caller's frame decides where they stand. Ink colours what follows it; a Box is placed by the
 * middle of its foot, a Bar by its two ends. The methods don't call one another. They share only
 * the kit's settings, so PlankBarrier and Fence put Vary back to .05 at the end.
 */
namespace Tallowmark.Content;

/// <summary>What was put in the way: by soldiers, by neighbours, by gardeners.</summary>
static partial class Props
{
    /// <summary>Concrete, 3.4 long along x.</summary>
    public static void ConcreteBarrier(this MeshKit kit)
    {
        kit.Ink(0xB5AFA2).Box(0, 0, 0, 3.4f, .5f, 1.1f, .05f, 1, .8f).Box(0, .5f, 0, 3.4f, 1.1f, .8f, .06f, 1, .5f);
        // The upper block slopes back, to about .31 from the middle at height 1, so these plates
        // start at .315 to stay in sight.
        for (int i = -1; i <= 1; i++) kit.Ink(0xA8472F).Box(i * 1.1f, 1, -.345f, .55f, .3f, .06f);
    }

    /// <summary>
    /// Each row has one bag fewer than the row below and is centred again, so bags lie over joints:
    /// with length 4, row 0 starts at -1.575 and row 1 at -1.05. Rows from length upwards stay
    /// empty.
    /// </summary>
    public static void Sandbags(this MeshKit kit, int length, int rows)
    {
        using var pile = kit.At(0, 0, 0);
        (kit.Vary, kit.Soft) = (.08f, .3f);
        for (int row = 0; row < rows; row++)
            for (int i = 0; i < length - row; i++)
                using (kit.At((i - (length - row - 1) * .5f) * 1.05f, row * .36f, 0, kit.Range(-9, 9)))
                    kit.Ink(0xA8966C).Box(0, 0, 0, 1.08f, .42f, .66f, .16f);
    }

    /// <summary>Planks nailed across two trestles, 4.2 long along x.</summary>
    public static void PlankBarrier(this MeshKit kit)
    {
        kit.Vary = .12f;
        // Each leg passes from .7 on one side to .3 on the other, so a pair crosses at about
        // height 1.47.
        foreach (int side in Sides)
            foreach (int leg in Sides)
                kit.Ink(Wood, Surface.Worn).Bar(new(side * 1.5f, 0, leg * .7f), new(side * 1.5f, 2.1f, leg * -.3f), .2f);
        for (int i = 0; i < 3; i++)
            kit.Ink(i == 1 ? 0xB0A58C : Wood, Surface.Worn).Bar(
                new(-2.1f, .6f + i * .6f + kit.Range(-.12f, .12f), -.4f + i * .12f),
                new(2.1f, .6f + i * .6f + kit.Range(-.12f, .12f), -.4f + i * .12f), .1f, .38f);
        kit.Vary = .05f;
    }

    /// <summary>Three units of a garden fence along x; some pales are gone.</summary>
    public static void Fence(this MeshKit kit)
    {
        kit.Vary = .1f;
        // A missing pale leaves its gap, as places are fixed; the rail behind is drawn in any
        // case.
        for (int i = 0; i < 6; i++)
            if (kit.Chance(.89f))
                kit.Ink(0x8E7B60, Surface.Worn)
                    .Bar(new(-1.25f + i * .5f, 0, 0),
                        new(-1.25f + i * .5f + kit.Range(-.08f, .08f), kit.Range(1.15f, 1.4f), 0), .36f, .08f);
        kit.Ink(0x7A6951, Surface.Worn).Bar(new(-1.5f, .8f, .1f), new(1.5f, .8f, .1f), .12f);
        kit.Vary = .05f;
    }

    /// <summary>Three units of an iron railing along x.</summary>
    public static void Railing(this MeshKit kit)
    {
        kit.Ink(0xA39A86).Box(0, 0, 0, 3, .4f, .5f, .04f);
        kit.Ink(0x3E4446, Surface.Smooth).Bar(new(-1.5f, 1.35f, 0), new(1.5f, 1.35f, 0), .1f);
        // Bars start on the plinth and end at 1.55, through the rail at 1.35.
        for (int i = 0; i < 7; i++)
            if (kit.Chance(.94f))
                kit.Box(-1.3f + i * .43f, .4f, 0, .08f, 1.15f, .08f, topX: .5f);
    }

    /// <summary>Four units of wire between posts along x, 3.2 high, with a barbed roll on top.</summary>
    public static void WireFence(this MeshKit kit)
    {
        kit.Ink(0x7E8684, Surface.Smooth);
        foreach (int side in Sides) kit.Box(side * 2, 0, 0, .14f, 3.2f, .14f);
        for (int i = 0; i < 4; i++) kit.Bar(new(-2, .35f + i * .9f, 0), new(2, .35f + i * .9f, 0), .07f);
        for (int i = 0; i < 5; i++)
            kit.Bar(new(-1.9f + i * .8f, .3f, 0), new(-1.1f + i * .8f, 3, 0), .06f)
                .Bar(new(-1.1f + i * .8f, .3f, 0), new(-1.9f + i * .8f, 3, 0), .06f);
        for (int i = 0; i < 6; i++) kit.Bar(new(-2 + i * .67f, 3.1f, -.2f), new(-1.65f + i * .67f, 3.55f, .2f), .07f);
    }

    /// <summary>Railway buffers for a track along z.</summary>
    public static void BufferStop(this MeshKit kit)
    {
        kit.Ink(0x7A3F36, Surface.Smooth).Box(0, 1.2f, 0, 3.4f, .6f, .4f, .05f, bottom: true);
        // The struts lean from behind, so the free face looks to -z.
        foreach (int side in Sides) kit.Bar(new(side * 1.3f, 0, 1.4f), new(side * 1.3f, 1.7f, 0), .25f);
    }
}
