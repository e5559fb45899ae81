namespace Wick;

/// <summary>Makes the widget on its object as large as what the window shows of the canvas.</summary>
public sealed class FullScreen : Component
{
    protected internal override void LateFrame()
    {
        if (Object.Get<Widget>() is { } widget) widget.Size = new(Ui.Width, Ui.Height);
    }
}
