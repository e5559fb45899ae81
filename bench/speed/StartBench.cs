using System.Diagnostics;

namespace Tallowmark.Bench;

/// <summary>From launch to title, at the pace at which the game runs.</summary>
static class StartBench
{
    const double Pace = 1000 / 60.0;

    public static int Run()
    {
        var launch = Process.GetCurrentProcess().StartTime;
        if (!Game.Open(window: true)) return 1;
        Tell("first frame");
        var loading = Engine.Root.GetBelow<csUI>()!.Object.Need("Root/Loading");
        double over = 0;
        Times frames = new();
        while (!(Game.Ui.ok_title && !loading.Active)) Frame();
        Tell("title");
        while (Game.Ui.num_uistate != csUI.TitleWaits) Frame();
        Tell("its button");
        Console.WriteLine($"{over / 1000:F1} s of work beyond {Pace:F1} ms a frame, the longest {frames.Worst:F0} ms");
        GameWindow.Close();
        return 0;

        void Frame()
        {
            Game.SkipFirstSteps();
            long from = Stopwatch.GetTimestamp();
            GameWindow.TimedFrame();
            double took = Stopwatch.GetElapsedTime(from).TotalMilliseconds;
            frames.Add(took);
            over += Math.Max(0, took - Pace);
        }

        void Tell(string what) => Console.WriteLine($"{what} after {(DateTime.Now - launch).TotalSeconds:F1} s");
    }
}
