using System.Diagnostics;

namespace Wick;

/// <summary>Where the time of a frame goes, for the benchmark.</summary>
sealed class FrameTimes
{
    readonly Dictionary<string, double> sums = [], latest = [];
    long from;
    int rounds;

    public void Start()
    {
        rounds++;
        from = Stopwatch.GetTimestamp();
    }

    public void End(string part)
    {
        long now = Stopwatch.GetTimestamp();
        latest[part] = Stopwatch.GetElapsedTime(from, now).TotalMilliseconds;
        sums[part] = sums.GetValueOrDefault(part) + latest[part];
        from = now;
    }

    /// <summary>The last frame alone.</summary>
    public string Latest => string.Join(", ", latest.Select(part => $"{part.Key} {part.Value:F1}"));

    public override string ToString() => string.Join(", ", sums.Select(part => $"{part.Key} {part.Value / rounds:F1}"));
}
