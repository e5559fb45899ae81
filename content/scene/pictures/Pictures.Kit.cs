using SkiaSharp;
using static Tallowmark.Content.Palette;
using static Wick.SketchKit;

namespace Tallowmark.Content;

/// <summary>What several pictures have in common: sky, houses, lit windows, people.</summary>
static partial class Pictures
{
    static void Sky(SKCanvas c, float width, float height, float moonX, float moonY, float moon)
    {
        c.Fill(Path($"M0 0 H{width} V{height} H0Z"), Color.Hex("101A20"), Color.Hex("2F4244"));
        Random luck = new(3);
        for (int i = 0; i < 60; i++)
            c.Fill(Cut(luck.NextSingle() * width, luck.NextSingle() * height * 0.55f, 2, 2, 0.5f),
                Tallow.Fade(0.2f + 0.5f * luck.NextSingle()));
        c.Shine(Path($"M0 0 H{width} V{height} H0Z"), moonX, moonY, moon * 5, (Tallow.Fade(0.28f), 0), (Tallow.Fade(0), 1));
        c.Fill(Cut(moonX - moon, moonY - moon, 2 * moon, 2 * moon, moon * 0.6f), Tallow, Color.Hex("C9BE9A"));
    }

    /// <summary>A row of fronts with gables and flat roofs, down to a line.</summary>
    /// <param name="lit">The share of windows with light.</param>
    static void Houses(SKCanvas c, float from, float to, float foot, (float Low, float High) height, Color color, int seed, float lit)
    {
        Random luck = new(seed);
        float wide = height.High * 0.55f;
        for (float x = from - 10; x < to;)
        {
            float width = wide * (0.7f + 0.6f * luck.NextSingle()),
                top = foot - height.Low - (height.High - height.Low) * luck.NextSingle(), ridge = wide * 0.3f;
            string roof = luck.Next(3) switch
            {
                0 => FormattableString.Invariant($"M{x} {foot} V{top} L{x + width / 2} {top - ridge} L{x + width} {top} V{foot}Z"),
                1 => FormattableString.Invariant($"M{x} {foot} V{top} H{x + width * 0.2f} V{top - ridge * 0.7f} H{x + width * 0.34f} V{top} H{x + width} V{foot}Z"),
                _ => FormattableString.Invariant($"M{x} {foot} V{top} L{x + width * 0.2f} {top - ridge * 0.6f} H{x + width * 0.8f} L{x + width} {top} V{foot}Z"),
            };
            c.Fill(SKPath.ParseSvgPathData(roof), color);
            float pane = wide * 0.11f;
            for (float y = top + pane; y < foot - 2 * pane; y += pane * 2.4f)
                for (float at = x + pane; at < x + width - 1.5f * pane; at += pane * 2)
                {
                    if (luck.NextSingle() < lit) Window(c, at, y, pane, pane * 1.4f);
                    else c.Fill(Path($"M{at} {y} H{at + pane} V{y + pane * 1.4f} H{at}Z"), Color.Black.Fade(0.25f));
                }
            x += width + 1;
        }
    }

    static void Window(SKCanvas c, float x, float y, float width, float height)
    {
        float middleX = x + width / 2, middleY = y + height / 2, reach = width * 4;
        c.Shine(Path($"M{middleX - reach} {middleY - reach} H{middleX + reach} V{middleY + reach} H{middleX - reach}Z"), middleX, middleY, reach,
            (Flame.Fade(0.4f), 0), (Flame.Fade(0), 1));
        c.Fill(Path($"M{x} {y} H{x + width} V{y + height} H{x}Z"), Color.Hex("FFE2A0"), Flame);
        c.Fill(Path($"M{middleX - width * 0.05f} {y} H{middleX + width * 0.05f} V{y + height} H{middleX - width * 0.05f}Z"), Soot.Fade(0.6f));
    }

    /// <summary>A figure 100 high at scale 1, standing on a point.</summary>
    static void Person(SKCanvas c, float x, float y, float scale, Color color, bool bent = false)
    {
        c.Save();
        c.Translate(x, y);
        c.Scale(scale);
        if (bent) c.Skew(-0.25f, 0);
        c.Fill(Path($"M-8 -100 L6 -100 L12 -92 L8 -78 L-6 -78 L-12 -90Z"), color);
        c.Fill(Path($"M-18 -74 L18 -74 L22 -38 L14 -36 L13 0 H3 L1 -30 L-3 0 H-13 L-14 -36 L-22 -38Z"), color);
        c.Fill(Path($"M0 -74 L18 -74 L22 -38 L14 -36 L13 0 H3 L1 -30Z"), Color.Black.Fade(0.22f));
        c.Restore();
    }

    static void Fill(SKCanvas c, string path, Color color) => c.Fill(SKPath.ParseSvgPathData(path), color);

    static void Line(SKCanvas c, string path, Color color, float width) => c.Line(SKPath.ParseSvgPathData(path), color, width);
}
