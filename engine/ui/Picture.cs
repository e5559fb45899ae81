namespace Wick;

/// <summary>A picture outside the atlas, or a part of it.</summary>
public sealed partial class Picture : Widget
{
    /// <summary>Nothing is shown without one.</summary>
    public Texture? Texture;

    /// <summary>The part that is shown, as shares of the whole, from the lower left.</summary>
    public Rect Part = new(0, 0, 1, 1);
}
