using System.Runtime.InteropServices;
using Raylib_cs;
using SkiaSharp;

namespace Wick;

/// <summary>
/// A picture outside the atlas: written pixel by pixel, or painted by a drawing function when it is first shown,
/// at the window's own scale.
/// </summary>
public sealed class Texture
{
    readonly Action<SKCanvas>? paint;
    readonly uint[]? pixels;

    uint card;
    float cardScale;
    bool changed = true;

    public readonly int Width, Height;

    /// <summary>Blends neighbouring pixels when enlarged; off for maps drawn in blocks.</summary>
    public bool Smooth = true;

    /// <summary>A picture of pixels, transparent at first.</summary>
    public Texture(int width, int height)
    {
        (Width, Height) = (width, height);
        pixels = new uint[width * height];
    }

    /// <param name="paint">Draws in units from the upper left.</param>
    public Texture(int width, int height, Action<SKCanvas> paint) => (Width, Height, this.paint) = (width, height, paint);

    /// <summary>Writes one pixel, counted from the lower left. It shows after <see cref="Upload"/>.</summary>
    public void Set(int x, int y, Color color)
    {
        if (pixels == null || (uint)x >= Width || (uint)y >= Height) return;
        pixels[(Height - 1 - y) * Width + x] = color.Premultiplied.Packed;
    }

    /// <summary>Shows what was written, from the next drawing on.</summary>
    public void Upload() => changed = true;

    /// <summary>The picture on the graphics card, as it is by now. Only while drawing.</summary>
    internal unsafe uint OnCard(float scale)
    {
        if (paint != null && cardScale != scale)
        {
            if (card != 0) Rlgl.UnloadTexture(card);
            int width = (int)MathF.Ceiling(Width * scale), height = (int)MathF.Ceiling(Height * scale);
            card = Gl.Texture(width, height, Smooth, pixels: Paint(width, height));
            cardScale = scale;
        }
        if (pixels == null || !changed) return card;

        changed = false;
        if (card == 0) card = Gl.Texture(Width, Height, Smooth, pixels: MemoryMarshal.AsBytes(pixels.AsSpan()).ToArray());
        else fixed (uint* first = pixels) Rlgl.UpdateTexture(card, 0, 0, Width, Height, PixelFormat.UncompressedR8G8B8A8, first);
        return card;
    }

    unsafe byte[] Paint(int width, int height)
    {
        var drawn = new byte[width * height * 4];
        fixed (byte* memory = drawn)
        {
            using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)memory, width * 4);
            surface.Canvas.Scale((float)width / Width, (float)height / Height);
            paint!(surface.Canvas);
            surface.Canvas.Flush();
        }
        return drawn;
    }
}
