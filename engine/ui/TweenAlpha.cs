namespace Wick;

/// <summary>Fades the widget, or else the panel, on the same object.</summary>
public sealed class TweenAlpha : Tween
{
    public float From, To = 1;

    /// <summary>Plays with new ends; a duration that isn't given stays as it was.</summary>
    public void Play(float from, float to, float? duration = null, float delay = 0)
    {
        (From, To, Duration, Delay) = (from, to, duration ?? Duration, delay);
        Play();
    }

    protected override void Write(float share)
    {
        float alpha = From + (To - From) * share;
        if (Object.Get<Widget>() is { } widget) widget.Alpha = alpha;
        else if (Object.Get<Panel>() is { } panel) panel.Alpha = alpha;
    }
}
