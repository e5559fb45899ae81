namespace Wick;

/// <summary>
/// Shows the 3D model that is the first child of its object as a picture among the widgets. Models fit a box of 1 × 1 × 1,
/// wide ones 2 × 1 × 1; the object's scale is the size on the canvas, and turning the object turns the model.
/// </summary>
public sealed partial class Preview : Widget
{
    public Preview() => Size = Vector2.One;
}
