using SkiaSharp;
using static Tallowmark.Content.Palette;
using static Wick.SketchKit;

namespace Tallowmark.Content;

/// <summary>The touch stick: ring, knob, and the arrow that shows where the survivor is sent.</summary>
public static partial class Atlas
{
    static void AddStick()
    {
        var pale = Color.Hex("C9CBB2");
        Sprites.Add("stick_ring", 204, 204, margin: 4, paint: c =>
        {
            c.Fill(Octagon(102, 100), Slate.Fade(0.4f));
            c.Line(Octagon(102, 100), pale.Fade(0.55f), 2.5f);
            c.Line(Octagon(102, 62), pale.Fade(0.2f), 1.5f);
            for (int side = 0; side < 4; side++)
            {
                c.Save();
                c.RotateDegrees(side * 90, 102, 102);
                c.Fill(Path($"M102 12 L112 24 H92Z"), pale.Fade(0.6f));
                c.Restore();
            }
        });
        Sprites.Add("stick_knob", 84, 84, margin: 6, paint: c =>
        {
            var knob = Octagon(42, 42);
            c.Shadow(knob, 4, 2, 0.5f);
            c.Fill(knob, Color.Hex("DAD3B4", 0.92f), Color.Hex("A7A488", 0.92f));
            c.Fill(Octagon(42, 29), Color.Hex("8E8E76", 0.55f));
            c.Inside(knob, () => c.Fill(Path($"M0 84 L84 0 V84Z"), Color.Black.Fade(0.11f)));
        });
        Sprites.Add("stick_arrow", 80, 40, margin: 3, paint: c => c.Fill(Path($"M40 2 L78 36 H62 L40 17 L18 36 H2Z"), Flame));
    }

    static SKPath Octagon(float centre, float radius) => Cut(centre - radius, centre - radius, 2 * radius, 2 * radius, radius * 0.586f);
}
