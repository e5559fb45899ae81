using SkiaSharp;
using static Tallowmark.Content.Palette;
using static Wick.SketchKit;

namespace Tallowmark.Content;

/// <summary>The candle: it burns while the game loads, has gone out after a death, and stands in the logo.</summary>
public static partial class Atlas
{
    static void AddCandles()
    {
        AddCandle("candle", 1);
        AddCandle("candle_small", 0.42f);
        AddCandle("candle_out", 1, lit: false);
        Sprites.Add("logo", 300, 330, margin: 40, paint: DrawLogo);
    }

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
