namespace Wick.Synthesis;

/// <summary>A value that may change over time: a number, a glide (from, to, seconds), or a path of points.</summary>
public readonly struct Curve
{
    readonly float from, to, seconds;
    readonly Func<float, float>? shape;

    Curve(float from, float to, float seconds, Func<float, float>? shape = null) =>
        (this.from, this.to, this.seconds, this.shape) = (from, to, seconds, shape);

    public static implicit operator Curve(float value) => new(value, value, 1);
    public static implicit operator Curve((float From, float To, float Seconds) glide) => new(glide.From, glide.To, glide.Seconds);

    public static Curve Of(Func<float, float> shape) => new(0, 1, 1, shape);

    /// <summary>Straight lines between points of time and value.</summary>
    public static Curve Path(params (float Time, float Value)[] points) => Of(time =>
    {
        if (time <= points[0].Time) return points[0].Value;
        for (int i = 1; i < points.Length; i++)
        {
            if (time >= points[i].Time) continue;
            var (a, b) = (points[i - 1], points[i]);
            return a.Value + (b.Value - a.Value) * (time - a.Time) / (b.Time - a.Time);
        }
        return points[^1].Value;
    });

    /// <summary>Swings round a middle value. Whole turns within the length of a loop have no seam.</summary>
    public static Curve Sway(float middle, float share, float seconds, int turns, float phase = 0) => Of(time =>
    {
        float angle = MathF.Tau * (time / seconds * turns + phase);
        return middle * MathF.Pow(1 + share, MathF.Sin(angle) * .7f + MathF.Sin(angle * 2 + 1.3f) * .3f);
    });

    public bool Still => shape == null && from == to;

    public float At(float time)
    {
        if (shape != null) return shape(time);
        if (from == to || time <= 0) return from;
        // glides are heard in ratios
        return time >= seconds ? to : from * MathF.Pow(to / from, time / seconds);
    }
}
