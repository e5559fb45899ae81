using System.Runtime.InteropServices;

namespace Tallowmark.Bench;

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
