namespace Wick;

/// <summary>Keeps its object as far from the upper or lower edge of the screen as it was made, however much height the window shows.</summary>
public sealed class Anchor : Component
{
    float? made;

    internal void Hold()
    {
        made ??= Object.LocalPosition.Y;
        float y = made.Value + MathF.Sign(made.Value) * (Ui.Height - Canvas.MinHeight) / 2;
        if (Object.LocalPosition.Y != y) Object.LocalPosition = Object.LocalPosition with { Y = y };
    }

    protected internal override void LateFrame() => Hold();
}
