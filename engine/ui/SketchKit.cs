using System.Globalization;
using SkiaSharp;

namespace Wick;

/// <summary>The words in which content draws its pictures: straight shapes, flat colours, a little shade.</summary>
public static class SketchKit
{
    /// <summary>A path in the letters that vector pictures use: M move, L line, H and V straight ones, Z close.</summary>
    public static SKPath Path(FormattableString svg) => SKPath.ParseSvgPathData(FormattableString.Invariant(svg));

    /// <summary>A rectangle with its corners cut off.</summary>
    public static SKPath Cut(float x, float y, float width, float height, float corner) =>
        Path($"M{x + corner} {y} H{x + width - corner} L{x + width} {y + corner} V{y + height - corner} L{x + width - corner} {y + height} H{x + corner} L{x} {y + height - corner} V{y + corner}Z");

    /// <summary>
    /// A silhouette out of parts: <c>"+ M32 4 …"</c> adds a surface, <c>"+s5 …"</c> a line 5 wide,
    /// <c>"- …"</c> and <c>"-s3 …"</c> cut one out.
    /// </summary>
    public static SKPath Shape(params ReadOnlySpan<string> parts)
    {
        SKPath all = new();
        foreach (var part in parts)
        {
            int end = part.IndexOf(' ');
            var path = SKPath.ParseSvgPathData(part[(end + 1)..]);
            if (end > 1) path = Stroke(path, float.Parse(part.AsSpan(2, end - 2), CultureInfo.InvariantCulture));
            all = all.Op(path, part[0] == '+' ? SKPathOp.Union : SKPathOp.Difference);
        }
        return all;
    }

    /// <summary>The surface that a line of some width covers.</summary>
    public static SKPath Stroke(SKPath path, float width, bool round = false)
    {
        using SKPaint pen = new()
        {
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width,
            StrokeJoin = SKStrokeJoin.Miter,
            StrokeMiter = 6,
            StrokeCap = round ? SKStrokeCap.Round : SKStrokeCap.Butt,
        };
        return pen.GetFillPath(path);
    }

    public static void Fill(this SKCanvas canvas, SKPath shape, Color color)
    {
        using SKPaint paint = new() { Color = color.ToSkia(), IsAntialias = true };
        canvas.DrawPath(shape, paint);
    }

    /// <summary>Shades from the upper edge of the shape to the lower one.</summary>
    public static void Fill(this SKCanvas canvas, SKPath shape, Color top, Color bottom) =>
        Shade(canvas, shape, new(0, shape.Bounds.Top), new(0, shape.Bounds.Bottom), top, bottom);

    /// <summary>Shades from the left edge of the shape to the right one.</summary>
    public static void FillAcross(this SKCanvas canvas, SKPath shape, Color left, Color right) =>
        Shade(canvas, shape, new(shape.Bounds.Left, 0), new(shape.Bounds.Right, 0), left, right);

    static void Shade(SKCanvas canvas, SKPath shape, SKPoint from, SKPoint to, Color first, Color last)
    {
        using var shade = SKShader.CreateLinearGradient(from, to, [first.ToSkia(), last.ToSkia()], SKShaderTileMode.Clamp);
        using SKPaint paint = new() { Shader = shade, IsAntialias = true };
        canvas.DrawPath(shape, paint);
    }

    /// <summary>Fills with a light that fades away from a point.</summary>
    /// <param name="stops">Colours and their shares of the way, from the point outward.</param>
    public static void Shine(this SKCanvas canvas, SKPath shape, float x, float y, float radius, params (Color Color, float At)[] stops)
    {
        using var light = SKShader.CreateRadialGradient(new(x, y), radius,
            [.. stops.Select(s => s.Color.ToSkia())], [.. stops.Select(s => s.At)], SKShaderTileMode.Clamp);
        using SKPaint paint = new() { Shader = light, IsAntialias = true };
        canvas.DrawPath(shape, paint);
    }

    /// <param name="blur">Softens the line into a glow.</param>
    public static void Line(this SKCanvas canvas, SKPath shape, Color color, float width, float blur = 0, bool round = false)
    {
        using SKPaint paint = new()
        {
            Color = color.ToSkia(),
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width,
            StrokeJoin = round ? SKStrokeJoin.Round : SKStrokeJoin.Miter,
        };
        if (blur > 0) paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        canvas.DrawPath(shape, paint);
    }

    /// <summary>The soft shadow of a shape, a little below it.</summary>
    public static void Shadow(this SKCanvas canvas, SKPath shape, float blur, float down, float strength)
    {
        using SKPaint paint = new() { Color = Color.Black.Fade(strength).ToSkia(), IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) };
        canvas.Save();
        canvas.Translate(0, down);
        canvas.DrawPath(shape, paint);
        canvas.Restore();
    }

    /// <summary>Draws only where the shape is.</summary>
    public static void Inside(this SKCanvas canvas, SKPath shape, Action draw)
    {
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, antialias: true);
        draw();
        canvas.Restore();
    }

    static SKColor ToSkia(this Color color) => new(color.Packed & 0xFF00FF00 | (color.Packed & 0xFF) << 16 | color.Packed >> 16 & 0xFF);
}
