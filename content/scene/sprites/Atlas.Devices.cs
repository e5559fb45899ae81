using static Tallowmark.Content.Palette;
using static Wick.SketchKit;

namespace Tallowmark.Content;

/// <summary>What the player holds: keyboard and mouse, or a gamepad.</summary>
public static partial class Atlas
{
    static void AddDevices()
    {
        Sprites.Add("keyboard", 230, 130, margin: 8, paint: c =>
        {
            Body(c, Cut(0, 14, 168, 104, 10));
            for (int row = 0; row < 3; row++)
                for (int key = 0; key < 8; key++)
                {
                    bool steers = (row, key) is (0, 2) or (1, 1) or (1, 2) or (1, 3);
                    c.Fill(Cut(12 + 18.5f * key, 25 + 20 * row, 15, 16, 3), steers ? Flame : Tallow);
                }
            c.Fill(Cut(48, 86, 72, 16, 3), Tallow);
            Body(c, Path($"M190 34 L202 22 H218 L230 34 V92 L216 108 H204 L190 92Z"));
            c.Line(Path($"M190 62 H230 M210 22 V62"), Soot, 2);
            c.Fill(Cut(206, 34, 8, 18, 3), Flame);
        });
        Sprites.Add("gamepad", 230, 150, margin: 8, paint: c =>
        {
            Body(c, Path($"M38 22 L48 4 H78 L88 22Z M142 22 L152 4 H182 L192 22Z"));
            Body(c, Path($"M48 18 H182 L208 32 L228 112 L218 138 L196 140 L160 100 H70 L34 140 L12 138 L2 112 L22 32Z"));
            foreach (var (x, y) in new[] { (62f, 50f), (142, 78) })
            {
                c.Fill(Cut(x - 19, y - 19, 38, 38, 11), Soot);
                c.Fill(Cut(x - 13, y - 13, 26, 26, 7), Tallow, Dim);
            }
            c.Fill(Path($"M82 64 H94 V72 H102 V84 H94 V92 H82 V84 H74 V72 H82Z"), Soot);
            foreach (var (x, y, color) in new[] { (168f, 64f, Good), (182, 50, Bad), (154, 50, Mind), (168, 36, Stamina) })
                c.Fill(Cut(x - 7, y - 7, 14, 14, 4), color);
            c.Fill(Path($"M98 40 H110 V47 H98Z M120 40 H132 V47 H120Z"), Tallow);
        });
    }

    static void Body(SkiaSharp.SKCanvas canvas, SkiaSharp.SKPath shape)
    {
        canvas.Shadow(shape, 4, 3, 0.5f);
        canvas.Fill(shape, Color.Hex("6F8276"), Color.Hex("3F4D45"));
        canvas.Line(shape, Soot, 2);
    }
}
