using SkiaSharp;

namespace Wick;

/// <summary>The letters of all three scripts: one family where it is installed, else whatever the system has for them.</summary>
static class Typefaces
{
    static readonly string[] families = ["NanumSquare", "Malgun Gothic", "Apple SD Gothic Neo", "Noto Sans CJK KR"];

    static readonly SKTypeface bold = Find(SKFontStyle.Bold), light = Find(SKFontStyle.Normal);
    static readonly Dictionary<(SKTypeface, int), SKFont> fonts = [];
    static readonly Dictionary<(bool Light, int Pixels, int Letter), float> advances = [];

    /// <summary>The font for a letter: a face that lacks it borrows the letter from another one.</summary>
    public static SKFont For(int letter, int pixels, bool lighter)
    {
        var font = Of(lighter ? light : bold, pixels);
        if (font.GetGlyph(letter) != 0 || SKFontManager.Default.MatchCharacter(letter) is not { } other) return font;
        return Of(other, pixels);
    }

    static SKFont Of(SKTypeface face, int pixels)
    {
        if (fonts.TryGetValue((face, pixels), out var font)) return font;
        // Hinting would drop the full stop below the line.
        font = new(face, pixels) { Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None, Subpixel = false };
        return fonts[(face, pixels)] = font;
    }

    /// <summary>Pixels from this letter to the next.</summary>
    public static float Advance(int letter, int pixels, bool lighter)
    {
        if (advances.TryGetValue((lighter, pixels, letter), out float known)) return known;
        return advances[(lighter, pixels, letter)] = For(letter, pixels, lighter).MeasureText(char.ConvertFromUtf32(letter));
    }

    static SKTypeface Find(SKFontStyle style)
    {
        foreach (var family in families)
            if (SKFontManager.Default.MatchFamily(family, style) is { } face) return face;
        Log.Info($"none of the fonts {string.Join(", ", families)} is installed; texts may look uneven");
        return SKFontManager.Default.MatchCharacter('한') ?? SKTypeface.Default;
    }
}
