using SkiaSharp;

namespace Wick;

/// <summary>The pictures of the atlas, by name: content registers a drawing for each, and they are baked at the window's scale.</summary>
public static class Sprites
{
    static readonly Dictionary<string, SpriteArt> all = [];

    /// <summary>Registers a picture. The painter draws in canvas units from the upper left.</summary>
    /// <param name="margin">Room round it for shadows and glows; it doesn't count as part of the size.</param>
    /// <param name="corner">How much of each corner keeps its size when the picture is stretched; 0 stretches all of it.</param>
    public static void Add(string name, float width, float height, Action<SKCanvas> paint, float margin = 0, float corner = 0, Tinted tinted = Tinted.Plain)
    {
        lock (all) all[name] = new(name, width, height, paint, margin, corner, tinted);
        Version++;
    }

    /// <summary>
    /// Registers an icon: a white silhouette on a grid of 64 × 64, see <see cref="SketchKit.Shape"/>. The dark outline and the
    /// fold down its middle come by themselves, the colour from the widget.
    /// </summary>
    public static void Icon(string name, params string[] parts) => Add(name, 64, 64, canvas =>
    {
        var shape = SketchKit.Shape(parts);
        canvas.Line(shape, Color.Hex("0D1210", 0.55f), 5, round: true);
        canvas.Fill(shape, Color.White);
        canvas.Inside(shape, () => canvas.Fill(SketchKit.Path($"M38 -4 H70 V70 H26Z"), Color.Black.Fade(0.26f)));
    }, margin: 5, tinted: Tinted.Icon);

    /// <summary>Counts the changes, so that the atlas is baked anew.</summary>
    internal static int Version { get; private set; }

    public static bool Has(string name)
    {
        lock (all) return all.ContainsKey(name);
    }

    internal static SpriteArt[] All()
    {
        lock (all) return [.. all.Values];
    }
}

/// <summary>How state colours show on a picture: as they are, graded for icons, or graded for cells and buttons.</summary>
public enum Tinted { Plain, Icon, Back }

/// <summary>How one picture of the atlas is drawn.</summary>
sealed record SpriteArt(string Name, float Width, float Height, Action<SKCanvas> Paint, float Margin, float Corner, Tinted Tinted);
