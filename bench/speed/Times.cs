using System.Runtime.InteropServices;

namespace Tallowmark.Bench;

/// <summary>Milliseconds of many frames, and what one asks of them.</summary>
sealed class Times
{
    readonly List<double> all = [];
    bool sorted;

    public void Add(double milliseconds)
    {
        all.Add(milliseconds);
        sorted = false;
    }

    public double Average => all.Average();
    public double Median => At(.5);
    public double Ninetynine => At(.99);
    public double Worst => all.Count == 0 ? 0 : At(1);

    double At(double share)
    {
        if (!sorted) all.Sort();
        sorted = true;
        return all[Math.Min(all.Count - 1, (int)(all.Count * share))];
    }
}

/// <summary>Milliseconds that this thread really worked: on a busy machine the only clock that tells a slow frame from a crowded one.</summary>
static partial class ThreadClock
{
    const int ThreadTime = 3;

    [LibraryImport("libc")]
    private static unsafe partial int clock_gettime(int clock, long* secondsAndNanoseconds);

    public static unsafe double Now
    {
        get
        {
            long* time = stackalloc long[2];
            if (!OperatingSystem.IsLinux() || clock_gettime(ThreadTime, time) != 0) return 0;
            return time[0] * 1e3 + time[1] / 1e6;
        }
    }
}
