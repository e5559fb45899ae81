using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>Beds, made and unmade.</summary>
static class Beds
{
    public static void Bed(MeshKit kit, Look look) => Bed(kit, look.Cloth);

    /// <param name="made">Otherwise somebody left it in a hurry.</param>
    public static void Bed(MeshKit kit, int cover, float width = 3, bool metal = false, bool made = true)
    {
        if (metal) MetalFrame(kit, width);
        else kit.Ink(Wood, Surface.Worn).Box(0, .2f, 0, width + .2f, .5f, 6, .05f).Box(0, .2f, 3, width + .3f, 2, .22f, .05f);
        kit.Smooth(0xD8D0BE).Box(0, .66f, 0, width - .1f, .45f, 5.7f, .12f);
        kit.Smooth(cover);
        if (made) kit.Box(0, .84f, -.85f, width + .05f, .36f, 3.9f, .12f);
        else
            using (kit.At(.2f, .86f, -1.2f, yaw: 12)) kit.Box(0, 0, 0, width * .9f, .36f, 2.6f, .14f, .8f, .8f);
        int pillows = width > 3.4f ? 2 : 1;
        for (int i = 0; i < pillows; i++)
        {
            kit.Smooth(0xE9E1CF);
            using (kit.At((i - (pillows - 1) * .5f) * width * .48f, 1.08f, 2.1f, yaw: kit.Range(-9, 9)))
                kit.Box(0, 0, 0, MathF.Min(1.7f, width * .7f), .34f, 1, .13f);
        }
    }

    static void MetalFrame(MeshKit kit, float width)
    {
        kit.Smooth(Frame).Block(0, .5f, 0, width, .16f, 5.8f);
        foreach (int end in new[] { -1, 1 })
        {
            float height = end > 0 ? 2 : 1.4f;
            foreach (int side in new[] { -1, 1 }) kit.Box(side * (width / 2 - .08f), 0, end * 2.9f, .12f, height, .12f);
            kit.Box(0, height - .1f, end * 2.9f, width, .12f, .12f).Box(0, height - .6f, end * 2.9f, width, .08f, .08f);
        }
    }
}
