namespace Wick;

/// <summary>
/// An area that takes the pointer. The front-most enabled one is hit, and all components of its object are told:
/// clicked, pressed, selected, hovered. One without anything to tell is a blocker.
/// </summary>
public sealed class TouchBox : Component
{
    /// <summary>Width and height in canvas units, round the object's position moved by <see cref="Offset"/>.</summary>
    public Vector2 Size;

    public Vector2 Offset;

    /// <summary>Decides between boxes at the same z, like a widget's.</summary>
    public int Depth;

    /// <summary>The mouse wheel clicks it from anywhere in its group, turned away from the player (1) or towards them (-1).</summary>
    public int Wheel;

    /// <summary>The pointer is over it.</summary>
    public bool Over { get; internal set; }

    /// <summary>It was pressed and not yet released.</summary>
    public bool Held { get; internal set; }
}
