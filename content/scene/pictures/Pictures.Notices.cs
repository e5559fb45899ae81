using SkiaSharp;
using static Tallowmark.Content.Palette;
using static Wick.SketchKit;

namespace Tallowmark.Content;

/// <summary>The nine notices that are pinned up in the town, on their sheets.</summary>
static partial class Pictures
{
    static void Pin(SKCanvas c, Action<SKCanvas>? paint)
    {
        var sheet = Path($"M14 10 L306 16 L302 288 L18 284Z");
        c.Shadow(sheet, 4, 4, 0.6f);
        c.Fill(sheet, Color.Hex("D8CFB2"), Color.Hex("BDB08C"));
        if (paint != null) c.Inside(sheet, () => paint(c));
        else for (int y = 60; y < 250; y += 26) Line(c, $"M50 {y} H270", Ink.Fade(0.25f), 4);
        c.Fill(Cut(150, 4, 20, 20, 6), Bad);
        c.Fill(Path($"M160 4 H164 L170 10 V18 L164 24 H160Z"), Color.Black.Fade(0.25f));
    }

    /// <summary>The heading, as one sees it from across the room.</summary>
    static void Heading(SKCanvas c, Color color) => Fill(c, "M50 228 H270 V242 H50Z M80 252 H240 V260 H80Z", color);

    static void Forbidden(SKCanvas c)
    {
        c.Line(Cut(94, 48, 132, 132, 38), RedInk, 11);
        Line(c, "M114 68 L206 160", RedInk, 11);
    }

    static void NoHumming(SKCanvas c)
    {
        Fill(c, "M146 70 H174 V116 L166 126 H154 L146 116Z M156 130 H164 V152 H178 V160 H142 V152 H156Z", Ink);
        Forbidden(c);
        Heading(c, Ink);
    }

    static void NoNets(SKCanvas c)
    {
        Fill(c, "M82 160 L104 134 L150 130 L176 138 L180 96 L168 82 L176 66 L198 64 L214 78 L198 86 L198 150 L176 178 H110Z", Color.Hex("F4EFDF"));
        Line(c, "M82 160 L104 134 L150 130 L176 138 L180 96 L168 82 L176 66 L198 64 L214 78 L198 86 L198 150 L176 178 H110Z", Ink, 4);
        Fill(c, "M198 74 L222 80 L200 88Z", Flame);
        Line(c, "M60 188 H250 M80 202 H230", Color.Hex("53706C"), 5);
        Heading(c, Ink);
    }

    static void Closed(SKCanvas c)
    {
        Line(c, "M110 96 L160 50 L210 96", Ink, 4);
        Fill(c, "M70 96 H250 V176 H70Z", RedInk);
        Line(c, "M70 96 H250 V176 H70Z", Ink, 4);
        Line(c, "M92 126 H228 M112 148 H208", Tallow, 9);
        Heading(c, Ink);
    }

    static void Quiet(SKCanvas c)
    {
        Fill(c, "M70 132 H80 V156 H232 V140 L244 132 V184 H232 V174 H80 V184 H70Z", Ink);
        Fill(c, "M84 132 L98 120 H120 V154 H84Z M124 130 H224 V154 H124Z", Color.Hex("53706C"));
        Line(c, "M150 100 H170 L150 118 H170 M184 72 H210 L184 96 H210", Ink, 6);
        Heading(c, RedInk);
    }

    static void NoDyeing(SKCanvas c)
    {
        Fill(c, "M140 74 H180 L212 92 L200 114 L190 108 V156 H130 V108 L120 114 L108 92Z", Color.Hex("7A5A8C"));
        Forbidden(c);
        Heading(c, Ink);
    }

    static void Thanks(SKCanvas c)
    {
        c.Shine(Path($"M60 30 H260 V210 H60Z"), 160, 110, 90, (Flame.Fade(0.6f), 0), (Flame.Fade(0), 1));
        Fill(c, "M146 66 H174 L186 82 V136 L176 150 H144 L134 136 V82Z M150 52 H170 V62 H150Z", Ink);
        Fill(c, "M160 84 L170 108 L166 126 H154 L150 108Z", Flame);
        Line(c, "M112 70 L92 104 L100 146 L124 176 M208 70 L228 104 L220 146 L196 176", Color.Hex("5B7A4C"), 7);
        Heading(c, Ink);
    }

    static void Letters(SKCanvas c)
    {
        Fill(c, "M104 84 L116 66 H204 L216 84 V190 H104Z", Color.Hex("8E4A38"));
        Fill(c, "M124 98 H196 V110 H124Z", Soot);
        foreach (float x in new[] { 126f, 146, 168 })
            Fill(c, FormattableString.Invariant($"M{x} 104 L{x + 6} 58 L{x + 34} 62 L{x + 28} 104Z"), x == 146 ? Tallow : Color.Hex("F4EFDF"));
        Heading(c, Ink);
    }

    static void DontFeed(SKCanvas c)
    {
        Fill(c, "M152 68 H168 L192 118 H128Z M156 120 H164 V160 H182 V168 H138 V160 H156Z", Ink);
        Fill(c, "M128 118 H192 V126 H128Z", Flame);
        Forbidden(c);
        Heading(c, RedInk);
    }

    static void MindTheGap(SKCanvas c)
    {
        Fill(c, "M30 150 H140 V206 H30Z", Color.Hex("7C8577"));
        Fill(c, "M30 142 H140 V152 H30Z", Flame);
        Fill(c, "M178 84 H300 V190 H178Z", Color.Hex("53706C"));
        Fill(c, "M196 100 H232 V140 H196Z M246 100 H290 V140 H246Z", Tallow);
        Person(c, 108, 142, 0.7f, Ink);
        Line(c, "M144 216 H174 M150 210 L144 216 L150 222 M168 210 L174 216 L168 222", RedInk, 4);
        Heading(c, Ink);
    }
}
