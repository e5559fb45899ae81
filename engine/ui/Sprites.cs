using SkiaSharp;

namespace Wick;

/// <summary>The pictures of the atlas, by name: content registers a drawing for each, and they are baked at the window's scale.</summary>
public static partial class Sprites
{
    static readonly Dictionary<string, SpriteArt> all = [];

    /// <summary>Registers a picture. The painter draws in canvas units from the upper left.</summary>
    /// <param name="margin">Room round it for shadows and glows; it doesn't count as part of the size.</param>
    /// <param name="corner">How much of each corner keeps its size when the picture is stretched; 0 stretches all of it.</param>
    /// <param name="back">A surface, such as a cell or a button: state colours tint it as one, not as an icon.</param>
    public static void Add(string name, float width, float height, Action<SKCanvas> paint, float margin = 0, float corner = 0, bool back = false)
    {
        lock (all) all[name] = new(name, width, height, paint, margin, corner, back);
    }

    public static bool Has(string name)
    {
        lock (all) return all.ContainsKey(name);
    }

    internal static SpriteArt[] All()
    {
        lock (all) return [.. all.Values];
    }
}

/// <summary>How one picture of the atlas is drawn.</summary>
sealed record SpriteArt(string Name, float Width, float Height, Action<SKCanvas> Paint, float Margin, float Corner, bool Back);
