namespace Wick;

/// <summary>
/// An eye on the canvas. The one below the root shows the whole interface; another, below a panel, shows that panel
/// to a <see cref="View"/> somewhere else, while it is active.
/// </summary>
public sealed class UiCamera : Component
{
    /// <summary>Width and height of what it shows, in the units of its panel.</summary>
    public Vector2 Span = new(Canvas.MinWidth, Canvas.MinHeight);

    /// <summary>The place in the world, on the plane of the interface, under a point of the screen.</summary>
    public Vector3 WorldPoint(Vector2 pixel) => Ui.ScreenToWorld(pixel);
}
