using Raylib_cs;
using SkiaSharp;

namespace Wick;

/// <summary>The letters that the atlas holds by now. Each is drawn when it is first met, for the size in which it is shown.</summary>
sealed class Letters(Atlas atlas, AtlasRoom room)
{
    /// <summary>Where a letter lies in the atlas, and how far right and below of the pen its picture begins.</summary>
    public readonly record struct Ink(short X, short Y, short Width, short Height, short Right, short Down);

    readonly record struct Wanted(int Code, short Pixels, bool Light, bool Halo);

    readonly Dictionary<Wanted, Ink> known = [];

    public Ink Find(int code, int pixels, bool light, bool halo)
    {
        Wanted wanted = new(code, (short)pixels, light, halo);
        return known.TryGetValue(wanted, out var ink) ? ink : known[wanted] = Draw(wanted);
    }

    unsafe Ink Draw(Wanted wanted)
    {
        var (code, pixels, light, halo) = wanted;
        var font = Typefaces.For(code, pixels, light);
        string text = char.ConvertFromUtf32(code);
        font.MeasureText(text, out var bounds);
        if (bounds.Width <= 0) return default;

        float edge = halo ? MathF.Ceiling(pixels * 0.16f) + 3 : 1;
        int left = (int)MathF.Floor(bounds.Left - edge), top = (int)MathF.Floor(bounds.Top - edge);
        int width = (int)MathF.Ceiling(bounds.Right + edge) - left, height = (int)MathF.Ceiling(bounds.Bottom + edge) - top;
        if (!room.Place(width, height, out int x, out int y))
        {
            // What was recorded still shows the old letters.
            Ui.Flush();
            known.Clear();
            room.Clear();
            if (!room.Place(width, height, out x, out y)) return default;
        }

        using SKBitmap picture = new(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (SKCanvas canvas = new(picture))
        {
            canvas.Clear(SKColors.Transparent);
            using SKPaint paint = new() { Color = SKColors.White, IsAntialias = true };
            if (halo)
            {
                paint.Style = SKPaintStyle.StrokeAndFill;
                paint.StrokeWidth = pixels * 0.12f + 1.2f;
                paint.StrokeJoin = SKStrokeJoin.Round;
                paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, pixels * 0.03f + 0.6f);
            }
            canvas.DrawText(text, -left, -top, SKTextAlign.Left, font, paint);
        }
        Rlgl.UpdateTexture(atlas.Id, x, y, width, height, PixelFormat.UncompressedR8G8B8A8, (void*)picture.GetPixels());
        return new((short)x, (short)y, (short)width, (short)height, (short)left, (short)top);
    }
}
