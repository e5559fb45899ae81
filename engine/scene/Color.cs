using System.Globalization;

namespace Wick;

/// <summary>A colour with its opacity, each part from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);

    /// <summary>From bytes, as tables write them: 255 50 50.</summary>
    public static Color Bytes(int r, int g, int b, int a = 255) => new(r / 255f, g / 255f, b / 255f, a / 255f);

    /// <summary>From six hexadecimal digits, as markup writes them: F2A541.</summary>
    public static Color Hex(string rrggbb, float alpha = 1)
    {
        int bits = int.Parse(rrggbb, NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        return Bytes(bits >> 16 & 255, bits >> 8 & 255, bits & 255) with { A = alpha };
    }

    public Vector3 Rgb => new(R, G, B);

    /// <summary>Four bytes, red first, as vertices and pictures hold them.</summary>
    public uint Packed => Part(R) | Part(G) << 8 | Part(B) << 16 | Part(A) << 24;

    /// <summary>As the card blends it.</summary>
    public Color Premultiplied => new(R * A, G * A, B * A, A);

    public Color Fade(float alpha) => this with { A = alpha };

    public static Color Lerp(Color a, Color b, float t)
    {
        t = Math.Clamp(t, 0, 1);
        return new(a.R + (b.R - a.R) * t, a.G + (b.G - a.G) * t, a.B + (b.B - a.B) * t, a.A + (b.A - a.A) * t);
    }

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    // A record writes out all its properties, and one of them is a colour again, without end.
    public override string ToString() => $"{R} {G} {B} {A}";

    static uint Part(float part) => (uint)(Math.Clamp(part, 0, 1) * 255 + .5f);
}
