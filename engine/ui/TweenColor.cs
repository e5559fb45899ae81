namespace Wick;

/// <summary>Leads the widget on the same object from one colour to another.</summary>
public sealed class TweenColor : Tween
{
    public Color From = Color.White, To = Color.White;

    protected override void Write(float share)
    {
        if (Object.Get<Widget>() is { } widget) widget.Color = Color.Lerp(From, To, share);
    }
}
