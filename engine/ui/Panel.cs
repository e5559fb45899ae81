namespace Wick;

/// <summary>A group of widgets: fades and clips everything below its object, but not 3D previews: those keep an opacity of their own.</summary>
public sealed class Panel : Component
{
    public float Alpha = 1;

    /// <summary>Width and height, round the object, outside of which nothing below it is drawn or touched. Zero doesn't clip.</summary>
    public Vector2 Clip;
}
