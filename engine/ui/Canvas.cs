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
