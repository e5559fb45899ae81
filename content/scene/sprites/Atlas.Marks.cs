using SkiaSharp;
using static Tallowmark.Content.Palette;
using static Wick.SketchKit;

namespace Tallowmark.Content;

/// <summary>Signs with colours of their own: marks in lists, rings, the banner, the lightning, the logo.</summary>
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
        AddCandle("candle", 1);
        AddCandle("candle_small", 0.42f);
        AddCandle("candle_out", 1, lit: false);
        Sprites.Add("logo", 300, 330, margin: 40, paint: DrawLogo);
    }

    /// <summary>A bolt that lies and strikes to the right.</summary>
    static void AddThunder(string name, string path) => Sprites.Add(name, 240, 70, margin: 14, paint: c =>
    {
        var bolt = SKPath.ParseSvgPathData(path);
        c.Line(bolt, Color.Hex("C9E2F0", 0.6f), 10, blur: 7);
        c.Fill(bolt, Color.Hex("F4FAFF"));
    });

    static void AddCandle(string name, float scale, bool lit = true) => Sprites.Add(name, 130 * scale, 190 * scale, margin: 30 * scale, paint: c =>
    {
        c.Scale(scale);
        DrawCandle(c, lit);
    });

    /// <summary>130 wide and 190 high, from the tip of the flame to the saucer.</summary>
    static void DrawCandle(SKCanvas canvas, bool lit = true)
    {
        if (lit) DrawFlame(canvas);
        else canvas.Line(Path($"M65 66 L72 48 L58 28 L70 6 L62 -12"), Tallow.Fade(0.35f), 5, blur: 2);
        canvas.Fill(Path($"M63 56 H67 V76 H63Z"), Soot);
        canvas.Fill(Path($"M40 78 L50 72 L64 76 L78 70 L90 78 V166 H40Z"), Tallow, Color.Hex("C9AE7C"));
        canvas.Fill(Path($"M68 74 L78 70 L90 78 V166 H68Z"), Color.Black.Fade(0.16f));
        canvas.Fill(Path($"M40 78 H47 V112 L43 118 L40 112Z M54 75 H61 V98 L57 104 L54 98Z M82 74 H90 V126 L86 133 L82 126Z"), Color.Hex("FFF3D6"));
        canvas.Fill(Path($"M4 164 H126 L112 186 H18Z"), Color.Hex("6B746C"), Color.Hex("39423D"));
        canvas.Fill(Path($"M4 164 H126 L123 169 H7Z"), Color.Hex("8F9A90"));
    }

    static void DrawFlame(SKCanvas canvas)
    {
        canvas.Shine(Path($"M-60 -60 H190 V170 H-60Z"), 65, 42, 70, (Flame.Fade(0.5f), 0), (Flame.Fade(0.14f), 0.5f), (Flame.Fade(0), 1));
        canvas.Fill(Path($"M65 0 L84 38 L80 56 L65 66 L50 56 L46 38Z"), Color.Hex("FFD98A"), Flame);
        canvas.Fill(Path($"M65 26 L74 44 L70 56 L65 60 L60 56 L56 44Z"), Color.Hex("FFF6DC"));
    }

    /// <summary>The candle in its frame, which stands for whoever made this.</summary>
    static void DrawLogo(SKCanvas canvas)
    {
        var frame = Cut(20, 20, 260, 290, 60);
        canvas.Line(frame, Color.Hex("3A4740"), 5);
        canvas.Line(Cut(32, 32, 236, 266, 54), Flame.Fade(0.8f), 2.5f);
        canvas.Translate(85, 66);
        DrawCandle(canvas);
    }
}
