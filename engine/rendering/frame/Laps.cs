using System.Diagnostics;

namespace Wick;

/// <summary>Where the time of a frame goes, for the benchmark.</summary>
sealed class Laps
{
    readonly Dictionary<string, double> sums = [];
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
        sums[part] = sums.GetValueOrDefault(part) + Stopwatch.GetElapsedTime(from, now).TotalMilliseconds;
        from = now;
    }

    public override string ToString() => string.Join(", ", sums.Select(part => $"{part.Key} {part.Value / rounds:F1}"));
}
