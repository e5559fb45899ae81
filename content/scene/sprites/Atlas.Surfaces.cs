using static Tallowmark.Content.Palette;
using static Wick.SketchKit;

namespace Tallowmark.Content;

/// <summary>What panels are made of. All but the cells keep their corners at any size.</summary>
public static partial class Atlas
{
    static void AddSurfaces()
    {
        Sprites.Add("white", 8, 8, c => c.Fill(Path($"M-1 -1 H9 V9 H-1Z"), Color.White));

        Sprites.Add("panel", 64, 64, margin: 14, corner: 22, paint: c =>
        {
            var shape = Cut(0, 0, 64, 64, 12);
            c.Shadow(shape, 6, 3, 0.55f);
            c.Fill(shape, Slate.Fade(0.95f));
            c.Inside(shape, () =>
            {
                c.Line(Cut(1, 1, 62, 62, 11.6f), Rim, 2);
                c.Line(Path($"M12 2.5 H52"), Edge.Fade(0.9f), 1.2f);
            });
        });
        Sprites.Add("panel_head", 64, 48, corner: 16, paint: c =>
        {
            c.Fill(Path($"M11 0 H53 L64 11 V48 H0 V11Z"), SlateLight);
            c.Fill(Path($"M0 45 H64 V48 H0Z"), Flame.Fade(0.9f));
            c.Line(Path($"M11 0.8 H53"), Color.Hex("8C9B8D", 0.8f), 1.4f);
        });
        // Holds pictures and maps.
        Sprites.Add("inset", 48, 48, corner: 14, paint: c =>
        {
            c.Fill(Cut(0, 0, 48, 48, 8), Color.Hex("101614", 0.85f));
            c.Line(Cut(0.75f, 0.75f, 46.5f, 46.5f, 7.6f), Color.Hex("33403A"), 1.5f);
        });
        // The brass rim of the small map, which grows darker toward it.
        Sprites.Add("map_frame", 196, 186, margin: 4, paint: c =>
        {
            c.Save();
            c.Translate(7, 7);
            c.Scale(182, 172);
            c.Shine(Path($"M0 0 H1 V1 H0Z"), 0.5f, 0.5f, 0.7f, (Color.Clear, 0), (Color.Clear, 0.45f), (Color.Black.Fade(0.39f), 1));
            c.Restore();
            c.Line(Cut(2, 2, 192, 182, 12), Soot, 7);
            c.Line(Cut(2, 2, 192, 182, 12), Color.Hex("B59A62"), 3.4f);
            c.Line(Cut(5.4f, 5.4f, 185.2f, 175.2f, 10), Color.Hex("5E5136"), 1.4f);
        });
        // What was written down in the world stands on paper.
        Sprites.Add("paper", 72, 64, margin: 10, corner: 22, paint: c =>
        {
            var sheet = Path($"M4 0 H54 L72 18 V60 L68 64 H0 V4Z");
            c.Shadow(sheet, 4, 3, 0.5f);
            c.Fill(sheet, Paper);
            c.Line(sheet, Color.Hex("8F8260", 0.7f), 1.2f);
            c.Fill(Path($"M54 0 V18 H72Z"), Color.Hex("B3A37C"));
        });
        Sprites.Add("tag", 26, 20, margin: 1, corner: 6, paint: c => c.Fill(Cut(0, 0, 26, 20, 4), Soot.Fade(0.88f)));
        Sprites.Add("key", 24, 20, margin: 1, corner: 7, paint: c =>
        {
            c.Fill(Cut(0, 0, 24, 20, 4), Tallow);
            c.Fill(Path($"M2 17 H22 V19 H2Z"), Color.Hex("9A8F6E"));
        });

        foreach (var (cell, width) in new[] { ("cell", 85f), ("cell_wide", 176f) })
        {
            AddCell(cell, width, light: 0.75f, "6E7870");
            AddCell(cell + "_over", width, light: 0.9f, "C9C6A6");
            // Nothing is in it.
            AddCell(cell + "_off", width, light: 0.22f, "4B5A51");
        }
        Sprites.Add("chosen", 85, 85, margin: 10, corner: 20, paint: c =>
        {
            c.Line(Cut(0, 0, 85, 85, 9), Flame.Fade(0.55f), 7, blur: 4);
            c.Line(Cut(1.5f, 1.5f, 82, 82, 8.4f), Color.Hex("FFC96B"), 3);
        });
    }

    /// <summary>A place for one thing, with a pale light behind it.</summary>
    static void AddCell(string name, float width, float light, string rim) => Sprites.Add(name, width, 85, margin: 1, tinted: Tinted.Back, paint: c =>
    {
        var (shape, pale) = (Cut(0, 0, width, 85, 9), Color.Hex("809284"));
        c.Fill(shape, Color.Hex("2A322E", 0.94f));
        c.Shine(shape, width / 2, 40, width * 0.52f, (pale.Fade(light), 0), (pale.Fade(0), 1));
        c.Inside(shape, () =>
        {
            c.Fill(Path($"M0 85 L{width} 0 V85Z"), Color.Black.Fade(0.12f));
            c.Fill(Path($"M0 0 H{width} V10 H0Z"), Color.Black.Fade(0.27f), Color.Clear);
        });
        c.Line(Cut(1, 1, width - 2, 83, 8.6f), Color.Hex(rim), 2);
    });
}
