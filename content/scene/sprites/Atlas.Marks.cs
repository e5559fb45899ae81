using SkiaSharp;
using static Tallowmark.Content.Palette;
using static Wick.SketchKit;

namespace Tallowmark.Content;

/// <summary>Signs with colours of their own: marks in lists, rings, the banner, the lightning.</summary>
public static partial class Atlas
{
    static void AddMarks()
    {
        Sprites.Add("mark", 26, 26, tinted: Tinted.Icon, paint: c =>
        {
            c.Fill(Cut(0, 0, 26, 26, 7), Soot);
            c.Fill(Cut(3, 3, 20, 20, 5), Color.White);
            c.Inside(Cut(3, 3, 20, 20, 5), () => c.Fill(Path($"M26 0 V26 H0Z"), Color.Black.Fade(0.2f)));
        });
        Sprites.Add("new", 18, 18, margin: 2, paint: c =>
        {
            c.Fill(Path($"M9 -1 L19 9 L9 19 L-1 9Z"), Soot);
            c.Fill(Path($"M9 2 L16 9 L9 16 L2 9Z"), Flame);
        });
        Sprites.Add("ring", 100, 100, margin: 10, corner: 32, paint: c =>
        {
            var ring = Cut(4, 4, 92, 92, 27);
            c.Line(ring, Flame.Fade(0.5f), 9, blur: 5);
            c.Line(ring, Color.Hex("FFC96B"), 3.5f);
        });
        Sprites.Add("spinner", 64, 64, margin: 2, paint: c =>
        {
            for (int i = 0; i < 8; i++)
            {
                c.Save();
                c.RotateDegrees(45 * i, 32, 32);
                c.Fill(Path($"M29 4 H35 L36 18 H28Z"), Color.White.Fade(0.15f + 0.12f * i));
                c.Restore();
            }
        });
        Sprites.Add("banner", 680, 64, c =>
        {
            c.FillAcross(Path($"M0 0 H170 V64 H0Z"), Soot.Fade(0), Soot.Fade(0.8f));
            c.Fill(Path($"M170 0 H510 V64 H170Z"), Soot.Fade(0.8f));
            c.FillAcross(Path($"M510 0 H680 V64 H510Z"), Soot.Fade(0.8f), Soot.Fade(0));
            foreach (float y in new[] { 0.5f, 61.5f })
            {
                c.FillAcross(Path($"M40 {y} H200 V{y + 2} H40Z"), Flame.Fade(0), Flame);
                c.Fill(Path($"M200 {y} H480 V{y + 2} H200Z"), Flame);
                c.FillAcross(Path($"M480 {y} H640 V{y + 2} H480Z"), Flame, Flame.Fade(0));
            }
        });
        Sprites.Add("hud_fill", 88, 88, c => c.Fill(Cut(3, 3, 82, 82, 14), Color.Hex("AEB79C", 0.29f)));
        Sprites.Add("terminal_key", 120, 120, margin: 2, tinted: Tinted.Back, paint: c =>
        {
            var key = Cut(2, 2, 116, 116, 14);
            c.Fill(key, Color.Hex("12201A", 0.82f));
            c.Inside(key, () => { for (int y = 4; y < 120; y += 5) c.Fill(Path($"M0 {y} H120 V{y + 1.5f} H0Z"), Color.Hex("A9D08A", 0.06f)); });
            c.Line(key, Color.Hex("4E6B50"), 2);
        });
        Sprites.Add("marker_station", 44, 44, margin: 8, tinted: Tinted.Icon, paint: c =>
        {
            c.Line(Cut(4, 4, 36, 36, 10), Color.White.Fade(0.5f), 7, blur: 4);
            c.Line(Cut(4, 4, 36, 36, 10), Color.White, 3.5f);
        });
        AddThunder("Thunder_0", "M0 30 L70 18 L62 34 L150 20 L136 40 L240 28 L150 56 L160 42 L78 52 L88 38Z");
        AddThunder("Thunder_1", "M0 34 L88 12 L74 30 L132 34 L122 20 L240 44 L118 48 L126 40 L62 42 L70 30Z");
    }

    /// <summary>A bolt that lies and strikes to the right.</summary>
    static void AddThunder(string name, string path) => Sprites.Add(name, 240, 70, margin: 14, paint: c =>
    {
        var bolt = SKPath.ParseSvgPathData(path);
        c.Line(bolt, Color.Hex("C9E2F0", 0.6f), 10, blur: 7);
        c.Fill(bolt, Color.Hex("F4FAFF"));
    });
}
