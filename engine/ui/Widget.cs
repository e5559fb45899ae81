namespace Wick;

/// <summary>
/// Something drawn on the canvas. Its object says where it stands: x and y in canvas units, and z for the order,
/// smaller in front. At the same z the greater depth is in front, then whoever comes later in the tree.
/// </summary>
public abstract class Widget : Component
{
    /// <summary>Width and height in canvas units. Zero takes the picture's or the text's own.</summary>
    public Vector2 Size;

    /// <summary>The point of the widget that stands at the object's position: (0, 0) lower left, (1, 1) upper right.</summary>
    public Vector2 Pivot = new(0.5f, 0.5f);

    public int Depth;

    /// <summary>Tints the widget.</summary>
    public Color Color = Color.White;

    /// <summary>The opacity of <see cref="Color"/>.</summary>
    public float Alpha
    {
        get => Color.A;
        set => Color = Color with { A = value };
    }
}
