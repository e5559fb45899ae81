namespace Wick;

/// <summary>
/// Marks the object below which all widgets hang: 1280 × 720 units round the middle of the screen, x right, y up.
/// Narrow screens show more height, wide ones more width.
/// </summary>
public sealed class Canvas : Component
{
    public const float MinWidth = 1280, MinHeight = 720;

    protected override void Activated()
    {
        Ui.Canvas = this;
        Screen.Resized += HoldAnchors;
        HoldAnchors();
    }

    protected override void Deactivated()
    {
        Screen.Resized -= HoldAnchors;
        if (Ui.Canvas == this) Ui.Canvas = null;
    }

    /// <summary>Also those of panels that are off: the game asks where they are before it shows them.</summary>
    void HoldAnchors()
    {
        foreach (var anchor in Object.GetAllBelow<Anchor>())
            if (anchor.Enabled) anchor.Hold();
    }
}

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

/// <summary>Makes the widget on its object as large as what the window shows of the canvas.</summary>
public sealed class FullScreen : Component
{
    protected internal override void LateFrame()
    {
        if (Object.Get<Widget>() is { } widget) widget.Size = new(Ui.Width, Ui.Height);
    }
}
