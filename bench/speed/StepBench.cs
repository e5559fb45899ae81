using System.Diagnostics;

namespace Tallowmark.Bench;

/// <summary>A step of the same game without a window: nine full cells, 40 people who walk.</summary>
static class StepBench
{
    const int Steps = 6000;

    /// <param name="defence">In the yard among fifty, instead of in the streets among forty.</param>
    public static void Run(bool defence)
    {
        Game.Open(window: false);
        Game.ToPlay();
        if (defence) Storm.Begin();
        else Game.Travel("150025150028");
        var crowd = defence ? new Storm(falling: false) : new Crowd();
        for (int i = 0; i < 300; i++)
        {
            crowd.Move();
            Game.Frame();
        }

        Times clock = new(), own = new();
        long garbage = 0;
        int clean = 0;
        for (int i = 0; i < Steps; i++)
        {
            crowd.Move();
            long from = Stopwatch.GetTimestamp(), before = GC.GetAllocatedBytesForCurrentThread();
            double worked = ThreadClock.Now;
            Game.Frame();
            own.Add(ThreadClock.Now - worked);
            clock.Add(Stopwatch.GetElapsedTime(from).TotalMilliseconds);
            long left = GC.GetAllocatedBytesForCurrentThread() - before;
            garbage += left;
            if (left == 0) clean++;
        }
        var (_, around) = crowd.Count();
        Console.WriteLine($"a step with {around} people: {clock.Median:F2} ms median, {clock.Ninetynine:F2} at 99 of 100, {clock.Worst:F1} worst");
        Console.WriteLine($"the thread's own work: {own.Median:F2}, {own.Ninetynine:F2}, {own.Worst:F1}; {garbage / Steps} bytes of garbage a step, none in {clean * 100 / Steps} of 100");
    }
}
