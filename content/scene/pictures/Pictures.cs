using SkiaSharp;
using static Tallowmark.Content.Palette;
using static Wick.SketchKit;

namespace Tallowmark.Content;

/// <summary>Pictures too large for the atlas. Each is painted when it is first shown.</summary>
static partial class Pictures
{
    public static readonly Texture White = new(8, 8, c => c.Clear(SKColors.White));

    /// <summary>A street at night, with one window lit.</summary>
    public static readonly Texture Night = new(1300, 550, c => { Sky(c, 1300, 550); });
    public static readonly Texture Watch = new(472, 292, c => { Sky(c, 472, 292); });
    public static readonly Texture Bed = new(472, 292, c => { Sky(c, 472, 292); });
    public static readonly Texture Train = new(472, 122, c => { Sky(c, 472, 122); });
    public static readonly Texture Despair = new(1300, 740, c => { });
    public static readonly Texture Bomb = new(318, 318, c => { Sky(c, 318, 318); });
    public static readonly Texture Gap = new(106, 106, c => c.Fill(Cut(1, 1, 104, 104, 8), Soot));
    public static readonly Texture Line = new(1560, 1560, c => { Sky(c, 1560, 1560); });
    public static readonly Texture Papers = new(2750, 2760, c => { Sky(c, 2750, 2760); });

    static readonly Texture[] framed = [.. Enumerable.Range(1, 32).Select(n => new Texture(320, 300, c => { Sky(c, 320, 300); }))];
    static readonly Texture[] displays = [.. Enumerable.Range(1, 2).Select(n => new Texture(280, 280, c => { Sky(c, 280, 280); }))];

    public static Texture Framed(int number) => framed[number - 1];
    public static Texture Display(int number) => displays[number - 1];

    static void Sky(SKCanvas canvas, float width, float height) => canvas.Fill(Path($"M0 0 H{width} V{height} H0Z"), Color.Hex("16211F"), Color.Hex("2B3A34"));
}
