using SkiaSharp;
using static Tallowmark.Content.Palette;
using static Wick.SketchKit;

namespace Tallowmark.Content;

/// <summary>
/// The 28 papers on which documents are shown, on one texture. They are dark, for the texts are light. Where each lies is
/// known to the reader as well, see <c>csUI.JournalInfoTexPos</c>.
/// </summary>
static partial class Pictures
{
    const float Side = 1375;

    public static readonly Texture Papers = new((int)Side, (int)Side, PaintPapers);

    static readonly (float Y, float[] X)[] paperRows =
    [
        (0.75f, [0, 0.14f, 0.27f, 0.41f, 0.54f, 0.68f, 0.82f]),
        (0.506f, [0, 0.14f, 0.28f, 0.42f, 0.55f, 0.69f, 0.83f]),
        (0.26f, [0.005f, 0.15f, 0.29f, 0.43f, 0.565f, 0.71f, 0.85f]),
        (0.015f, [0.005f, 0.145f, 0.285f, 0.43f, 0.57f, 0.71f, 0.85f]),
    ];

    static readonly string[] paperColors = ["4A3B2C", "3B423E", "46352F", "3A3A33", "43403A", "4B4334", "32424A", "2F3A35"];

    static void PaintPapers(SKCanvas c)
    {
        for (int row = 0; row < 4; row++)
            for (int column = 0; column < 7; column++)
            {
                int number = column < 5 ? 5 * row + column + 1 : 21 + 2 * row + column - 5;
                c.Save();
                c.Translate(paperRows[row].X[column] * Side, (1 - paperRows[row].Y - 0.25f) * Side);
                // The rectangles overlap a little: a free rim keeps the neighbour out.
                c.Translate(0.01f * Side, 0.01f * Side);
                PaintPaper(c, number, 0.12f * Side, 0.23f * Side);
                c.Restore();
            }
    }

    static void PaintPaper(SKCanvas c, int number, float width, float height)
    {
        Random luck = new(number);
        var color = Color.Hex(paperColors[(number - 1) % paperColors.Length]);
        var sheet = Torn(luck, width, height, number % 3 == 0 ? 5 : 2);
        c.Fill(sheet, color, color * Color.Hex("C4C4C4"));
        c.Inside(sheet, () =>
        {
            if (number % 4 == 2) for (float y = 42; y < height; y += 11) c.Line(Path($"M8 {y} H{width - 8}"), Tallow.Fade(0.06f), 1);
            if (number % 4 == 3) c.Line(Path($"M{width * 0.1f} 0 V{height}"), Bad.Fade(0.25f), 1);
            // Stains.
            for (int i = 0; i < 5; i++)
                c.Shine(sheet, luck.NextSingle() * width, luck.NextSingle() * height, 20 + 40 * luck.NextSingle(),
                    (Color.Black.Fade(0.16f), 0), (Color.Black.Fade(0.1f), 0.8f), (Color.Clear, 1));
            // It was folded once.
            c.Fill(Path($"M0 {height / 2} H{width} V{height / 2 + 1} H0Z"), Color.Black.Fade(0.25f));
            c.Fill(Path($"M0 {height / 2 + 1} H{width} V{height / 2 + 26} H0Z"), Tallow.Fade(0.05f), Tallow.Fade(0));
        });
        c.Line(sheet, Tallow.Fade(0.2f), 1);
    }

    /// <summary>A sheet with uneven edges.</summary>
    static SKPath Torn(Random luck, float width, float height, float rough)
    {
        using SKPathBuilder sheet = new();
        sheet.MoveTo(0, 0);
        for (int i = 1; i <= 8; i++) sheet.LineTo(width * i / 8, luck.NextSingle() * rough);
        for (int i = 1; i <= 14; i++) sheet.LineTo(width - luck.NextSingle() * rough, height * i / 14);
        for (int i = 7; i >= 0; i--) sheet.LineTo(width * i / 8, height - luck.NextSingle() * rough);
        for (int i = 13; i >= 0; i--) sheet.LineTo(luck.NextSingle() * rough, height * i / 14);
        sheet.Close();
        return sheet.Detach();
    }
}
