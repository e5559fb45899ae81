namespace Tallowmark;

/// <summary>The restless strength of a flame: it eases from one value to the next, each reached in its own time.</summary>
public struct Flicker
{
    float from, to, time, period;

    /// <summary>Begins at a strength and draws the first one to ease to.</summary>
    public Flicker(float start, in Range range)
    {
        to = start;
        Draw(range);
    }

    public readonly record struct Range(float Least, float Most, float Shortest, float Longest);

    public float Next(in Range range)
    {
        time += Time.Delta;
        float strength = Blend.Lerp(from, to, time / period);
        if (time >= period) Draw(range);
        return strength;
    }

    void Draw(in Range range)
    {
        from = to;
        to = Rand.Range(range.Least, range.Most);
        period = Rand.Range(range.Shortest, range.Longest);
        time = 0;
    }
}
