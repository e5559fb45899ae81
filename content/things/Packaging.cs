using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>What small goods come in. All stand on the ground and are about as high as 25 pixels.</summary>
static class Packaging
{
    public static void Can(MeshKit kit, int label, int band, float radius = .3f, float height = .72f)
    {
        kit.Smooth(0xB4BAB8).Lathe(0, 0, 0, 10, (radius * .94f, 0), (radius, .04f), (radius, height - .04f), (radius * .92f, height));
        kit.Smooth(label).Lathe(0, 0, 0, 10, (radius * 1.03f, .09f), (radius * 1.03f, height - .1f));
        kit.Smooth(band).Lathe(0, 0, 0, 10, (radius * 1.05f, height * .34f), (radius * 1.05f, height * .62f));
        kit.Smooth(Steel).Disc(0, height, 0, radius * .74f, .012f, 10);
    }

    /// <param name="neck">Its part of the height.</param>
    public static void Bottle(MeshKit kit, int glass, int label, float radius = .2f, float neck = .3f, int cap = Dark)
    {
        float shoulder = 1 - neck;
        kit.Ink(glass, Surface.Glass).Lathe(0, 0, 0, 8, (radius, 0), (radius, shoulder - .1f), (radius * .42f, shoulder + .06f), (radius * .4f, .94f));
        kit.Smooth(cap).Disc(0, .93f, 0, radius * .48f, .1f);
        kit.Smooth(label).Lathe(0, 0, 0, 8, (radius * 1.04f, .16f), (radius * 1.04f, .46f));
    }

    /// <summary>A carton with a band round it, or a soft bag.</summary>
    public static void Pack(MeshKit kit, int color, int band, float width, float height, float depth, bool soft = false)
    {
        kit.Smooth(color).Block(0, 0, 0, width, height, depth, soft ? MathF.Min(height, depth) * .3f : .03f);
        kit.Smooth(band).Block(0, height * .3f, 0, width + .01f, height * .34f, depth + .015f);
    }

    /// <summary>An open box of cartridges: the bullets above its rim tell the kind.</summary>
    public static void Cartridges(MeshKit kit, int color, int inRow, float radius, float height, int tip = Copper)
    {
        kit.Smooth(color).Block(0, 0, 0, .84f, .4f, .5f, .02f);
        kit.Smooth(Dark).Block(0, .39f, 0, .74f, .02f, .4f);
        foreach (float z in new[] { -.1f, .1f })
            using (kit.At(0, .3f, z)) kit.Rounds(inRow, radius, height, tip);
        kit.Smooth(Paper).Block(0, .1f, -.255f, .4f, .18f, .01f);
    }
}
