namespace Wick;

/// <summary>A picture of the atlas, by its name in <see cref="Sprites"/>. A panel picture keeps its corners at any size.</summary>
public sealed partial class Sprite : Widget
{
    float fill = 1;

    /// <summary>An unknown name shows nothing and is logged once.</summary>
    public string Name = "";

    /// <summary>The share that is shown, from 0 to 1: of the width, or of the height when <see cref="FillUp"/>.</summary>
    public float Fill
    {
        get => fill;
        set => fill = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
    }

    /// <summary>Fills from the foot upward instead of from the left.</summary>
    public bool FillUp;

    /// <summary>Adds light instead of covering: glows and flames.</summary>
    public bool Glow;
}
