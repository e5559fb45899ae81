namespace Wick;

/// <summary>Holds its object at the lower edge of the screen while enabled, however much height the window shows.</summary>
public sealed class Anchor : Component
{
    internal void Hold()
    {
        float edge = -Ui.Height / 2;
        if (Object.LocalPosition.Y != edge) Object.LocalPosition = Object.LocalPosition with { Y = edge };
    }

    protected internal override void LateFrame() => Hold();
}
