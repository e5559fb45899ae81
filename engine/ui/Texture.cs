using SkiaSharp;

namespace Wick;

/// <summary>
/// A picture outside the atlas: written pixel by pixel, or painted by a drawing function when it is first shown,
/// at the window's own scale.
/// </summary>
public sealed class Texture
{
    /// <summary>The painter, which draws in units from the upper left; null for a picture of pixels.</summary>
    internal readonly Action<SKCanvas>? Paint;

    internal readonly uint[]? Pixels;

    public readonly int Width, Height;

    /// <summary>Blends neighbouring pixels when enlarged; off for maps drawn in blocks.</summary>
    public bool Smooth = true;

    /// <summary>Counts the uploads that were asked for.</summary>
    internal int Version { get; private set; }

    public Texture(int width, int height)
    {
        (Width, Height) = (width, height);
        Pixels = new uint[width * height];
    }

    public Texture(int width, int height, Action<SKCanvas> paint) => (Width, Height, Paint) = (width, height, paint);

    /// <summary>Writes one pixel, counted from the lower left. It shows after <see cref="Upload"/>.</summary>
    public void Set(int x, int y, Color color)
    {
        if (Pixels == null || (uint)x >= Width || (uint)y >= Height) return;
        uint Byte(float part) => (uint)(Math.Clamp(part, 0, 1) * color.A * 255 + 0.5f);
        Pixels[(Height - 1 - y) * Width + x] = Byte(color.R) | Byte(color.G) << 8 | Byte(color.B) << 16 | (uint)(Math.Clamp(color.A, 0, 1) * 255 + 0.5f) << 24;
    }

    /// <summary>Shows what was written, from the next drawing on.</summary>
    public void Upload() => Version++;
}
