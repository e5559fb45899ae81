namespace Wick;

/// <summary>
/// Leads a value from one end to the other, in real time, also while nobody sees it. It starts only when played; switched off
/// it leaves the value as it is, and once finished it writes no more.
/// </summary>
public abstract class Tween : Component
{
    double began;
    bool playing;

    public float Duration = 1;

    /// <summary>Seconds before it sets off.</summary>
    public float Delay;

    /// <summary>Slow at both ends instead of even speed.</summary>
    public bool Smooth;

    /// <summary>Runs from the beginning, with what is set.</summary>
    public void Play()
    {
        Reset();
        playing = true;
        Enabled = true;
    }

    /// <summary>Puts the value back to where it starts. A tween that runs starts anew.</summary>
    public void Reset()
    {
        began = Time.Real;
        Write(0);
    }

    protected abstract void Write(float share);

    protected internal override void Animate()
    {
        if (!playing) return;
        float elapsed = (float)(Time.Real - began), share = elapsed < Delay ? 0 : Duration <= 0 ? 1 : Math.Min((elapsed - Delay) / Duration, 1);
        if (share >= 1) playing = false;
        Write(Smooth ? Blend.Ease(share) : share);
    }
}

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

/// <summary>Leads the widget on the same object from one colour to another.</summary>
public sealed class TweenColor : Tween
{
    public Color From = Color.White, To = Color.White;

    protected override void Write(float share)
    {
        if (Object.Get<Widget>() is { } widget) widget.Color = Color.Lerp(From, To, share);
    }
}

/// <summary>Moves its object, in its parent's units.</summary>
public sealed class TweenPosition : Tween
{
    public Vector3 From, To;

    protected override void Write(float share) => Object.LocalPosition = Vector3.Lerp(From, To, share);
}

/// <summary>Lets its object grow or shrink.</summary>
public sealed class TweenScale : Tween
{
    public Vector3 From = Vector3.One, To = Vector3.One;

    protected override void Write(float share) => Object.LocalScale = Vector3.Lerp(From, To, share);
}
