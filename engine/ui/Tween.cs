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
