namespace Wick;

/// <summary>Holds its object at the lower edge of the screen while enabled, however much height the window shows.</summary>
public sealed class Anchor : Component
{
    internal void Hold()
    {
        var place = Object.LocalPosition;
        Object.LocalPosition = place with { Y = -Ui.Height / 2 };
    }

    protected internal override void LateFrame() => Hold();
}
