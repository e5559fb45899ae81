namespace Tallowmark;

/// <summary>The colours that every page takes its own from.</summary>
public partial class csUI
{
    /// <summary>What panels tint their widgets with.</summary>
    public static readonly Color[] color_set =
    [
        Color.Bytes(255, 50, 50), Color.Bytes(50, 255, 50), Color.Bytes(50, 50, 255), Color.Bytes(230, 230, 230),
        Color.Bytes(100, 100, 100), Color.Bytes(20, 20, 20), Color.Bytes(230, 230, 20),
    ];

    // Places in it: missing or locked, chosen or usable, may move, normal or on, not usable or off, unknown, elsewhere.
    public const int Red = 0, Green = 1, Blue = 2, Light = 3, Grey = 4, Dark = 5, Yellow = 6;

    // The same for a part of a text. Ink is for what stands on paper.
    static string InRed(object part) => $"[9e0d0d]{part}[-]";
    static string InGreen(object part) => $"[32C832]{part}[-]";
    static string InInk(string part) => $"[202020]{part}[-]";
}
