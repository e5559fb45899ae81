using Tallowmark.Content;

namespace Tallowmark.Bench;

/// <summary>A room for looking at the light indoors. What only the sun sees (ceiling, near walls) is there without being drawn.</summary>
static class Room
{
    const float Width = 22, Depth = 18, High = 4.9f;

    public static SceneObject Make() => Kit.Node("Room", Street.Shown("Shell", Shell), Street.Shown("Things", Things),
            Fill(-5, -3, .92f, .68f, .43f), Fill(6, 3, .52f, .59f, .59f))
        .At(0, -500).With<RoomLight>();

    static SceneObject Fill(float x, float z, float r, float g, float b) => Kit.Node("Fill").At(x, 5.5f, z)
        .With<Light>(light => (light.Range, light.Color, light.Intensity, light.Halo) = (16, new(MathF.Sqrt(r), MathF.Sqrt(g), MathF.Sqrt(b)), .5f, false));

    static void Shell(MeshKit kit)
    {
        kit.Vary = .1f;
        for (int z = -15; z < 15; z++)
            for (int x = 0; x < 6; x++)
            {
                float from = MathF.Max(-Width / 2, -Width / 2 + x * 4.4f - (z & 1) * 2.2f), to = MathF.Min(Width / 2, from + (x == 0 && (z & 1) == 1 ? 2.2f : 4.4f));
                if (to > from) kit.Ink(0xA57C50, Surface.Worn).Box((from + to) / 2, -.2f, (z + .5f) * .6f, to - from - .05f, .2f, .56f);
            }
        kit.Vary = .04f;
        kit.Ink(0x3A3430).Box(0, -.3f, 0, Width, .12f, Depth);

        MeshKit.Opening[] windows = [new(4, 7, 1.3f, 4.1f), new(13, 16, 1.3f, 4.1f)];
        kit.Ink(0xC9BFA4);
        using (kit.At(-Width / 2, 0, Depth / 2)) kit.Wall(Width, High, .4f, windows);
        using (kit.At(Width / 2, 0, Depth / 2, yaw: 90)) kit.Wall(Depth, High, .4f);
        kit.Flat = true;
        kit.Ink(0xF6E7B4, Surface.Glow);
        foreach (var window in windows) kit.Box((window.From + window.To) / 2 - Width / 2, 1.3f, Depth / 2 + .2f, 3, 2.8f, .05f);

        kit.Flat = false;

        // near walls are cut low for the eye, and whole for the sun
        kit.Ink(0x4A4642).Box(0, 0, -Depth / 2, Width, 1.15f, .4f).Box(-Width / 2, 0, 0, .4f, 1.15f, Depth);
        kit.Unseen = true;
        kit.Box(0, 0, -Depth / 2, Width, High, .4f).Box(-Width / 2, 0, 0, .4f, High, Depth);
        kit.Box(0, High, 0, Width, .3f, Depth, bottom: true);
        kit.Unseen = false;
    }

    static void Things(MeshKit kit)
    {
        kit.Flat = true;
        kit.Ink(0x9A3F38, Surface.Smooth).Box(2, 0, 1, 9, .04f, 6);
        kit.Flat = false;
        kit.Ink(0x5C8A8C, Surface.Smooth).Box(2, .3f, 6.4f, 6, .7f, 2, .12f).Box(2, .9f, 7.2f, 6, 1.1f, .6f, .12f);
        kit.Ink(0xA57C50, Surface.Worn).Box(2, .75f, 1.5f, 3.6f, .16f, 1.9f, bottom: true);
        foreach (int x in new[] { -1, 1 })
            foreach (int z in new[] { -1, 1 }) kit.Box(2 + x * 1.6f, 0, 1.5f + z * .75f, .2f, .75f, .2f);
        kit.Ink(0x8C6A48, Surface.Worn).Box(-8, 0, 7.6f, 2.6f, 3.8f, 1.4f, .05f);
    }
}
