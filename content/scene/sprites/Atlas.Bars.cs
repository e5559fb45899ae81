using static Tallowmark.Content.Palette;
using static Wick.SketchKit;

namespace Tallowmark.Content;

/// <summary>Bars: a dark frame, and a filling in three flat bands whose colour comes from the widget.</summary>
public static partial class Atlas
{
    static void AddBars()
    {
        Sprites.Add("bar", 48, 20, margin: 3, corner: 8, paint: c =>
        {
            c.Fill(Cut(0, 0, 48, 20, 5), Soot.Fade(0.82f));
            c.Line(Cut(-0.5f, -0.5f, 49, 21, 5.4f), Color.Hex("BFC2A8", 0.55f), 1.3f);
        });
        // Cut corners would be squashed below a height of 12.
        Sprites.Add("bar_thin", 32, 10, margin: 2, corner: 4, paint: c =>
        {
            c.Fill(Path($"M0 0 H32 V10 H0Z"), Soot.Fade(0.82f));
            c.Line(Path($"M-0.5 -0.5 H32.5 V10.5 H-0.5Z"), Color.Hex("BFC2A8", 0.55f), 1.2f);
        });
        Sprites.Add("bar_fill", 16, 20, c =>
        {
            c.Fill(Path($"M-1 -1 H17 V21 H-1Z"), Color.Bytes(222, 222, 222));
            c.Fill(Path($"M-1 -1 H17 V7 H-1Z"), Color.White);
            c.Fill(Path($"M-1 16 H17 V21 H-1Z"), Color.Bytes(176, 176, 176));
        });
    }
}
