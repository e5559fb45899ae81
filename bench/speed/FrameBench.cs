using System.Diagnostics;

namespace Tallowmark.Bench;

/// <summary>Frames of the real game while the player runs through the city, over cell borders, among 40 people.</summary>
static class FrameBench
{
    // a run over two borders
    const int Frames = 1500;

    // Each begins at the western end of a street that nobody has seen.
    static readonly (string Name, int Hour, int Rain, string Cell)[] skies =
        [("noon", 12, 1, "150025150028"), ("rain", 12, 6, "150025150026"), ("night", 23, 1, "150025150025")];

    const string Defence = "defence", Fallen = "fallen";

    /// <param name="only">One of noon, rain, night, defence and fallen; all but the last without it.</param>
    /// <param name="file">Also takes a picture at the end.</param>
    public static int Run(string? only, string? file)
    {
        if (!Game.Open(window: true)) return 1;
        Game.ToPlay();
        Console.WriteLine("in play");
        Console.WriteLine("         frames/s  median    99th   worst  at a border |  own thread: median    99th  all cores  garbage |  seen  around");
        foreach (var (name, hour, rain, cell) in skies)
            if (only is null or "all" || only == name) Measure(name, hour, rain, cell);
        if (only is null or "all" or Defence) Measure(Defence, 23, 1, null);
        if (only == Fallen) Measure(Fallen, 23, 1, null);
        Console.WriteLine(GameWindow.Parts);
        Resize();
        if (file != null)
        {
            GameWindow.Draw();
            GameWindow.Save(file);
        }
        GameWindow.Close();
        return 0;
    }

    /// <summary>What somebody's memory holds who drags the window's edge.</summary>
    static void Resize()
    {
        Console.Write($"memory {Environment.WorkingSet >> 20} MB");
        foreach (var (width, height) in ((int, int)[])[(1600, 900), (1024, 768), (1920, 1080), (1280, 720)])
        {
            Display.SetResolution(width, height, false);
            for (int i = 0; i < 60; i++) Game.Frame();
        }
        Console.WriteLine($", after four sizes of the window {Environment.WorkingSet >> 20} MB");
    }

    /// <param name="cell">Where the run begins; null for the defence of the yard.</param>
    static void Measure(string name, int hour, int rain, string? cell)
    {
        if (cell == null) Storm.Begin();
        else Game.Travel(cell);
        var crowd = cell == null ? new Storm(falling: name == Fallen) : new Crowd();
        for (int i = 0; i < 150; i++)
        {
            Prepare();
            Game.Frame();
        }

        var work = Process.GetCurrentProcess().TotalProcessorTime;
        Times frames = new(), border = new(), own = new();
        long garbage = 0;
        int sinceBorder = 1000, seen = 0, around = 0;
        for (int i = 0; i < Frames; i++)
        {
            Prepare();
            long from = Stopwatch.GetTimestamp(), before = GC.GetAllocatedBytesForCurrentThread();
            double worked = ThreadClock.Now;
            Game.Frame();
            worked = ThreadClock.Now - worked;
            garbage += GC.GetAllocatedBytesForCurrentThread() - before;
            double took = Stopwatch.GetElapsedTime(from).TotalMilliseconds;

            frames.Add(took);
            own.Add(worked);
            // for two seconds after the new cells stand people and things come into them
            sinceBorder = csManager.obj_this.Get<csManager>()!.ok_mapchange ? 0 : sinceBorder + 1;
            if (sinceBorder < 120) border.Add(took);
            if (worked > 11) Console.WriteLine($"  frame {i}: {took:F0} ms, {worked:F0} of its own, {GameWindow.TilesDrawn} tiles, border {sinceBorder}: {GameWindow.LatestParts}");
            if (i % 50 != 0) continue;
            var (now, near) = crowd.Count();
            (seen, around) = (seen + now, around + near);
        }
        double cores = (Process.GetCurrentProcess().TotalProcessorTime - work).TotalMilliseconds / Frames;
        Console.WriteLine($"{name,-9}{1000 / frames.Average,8:F0}{frames.Median,8:F1}{frames.Ninetynine,8:F1}{frames.Worst,8:F1}{border.Worst,13:F1} |"
            + $"{own.Median,20:F1}{own.Ninetynine,8:F1}{cores,11:F1}{garbage / Frames,9} |{seen / (Frames / 50),6}{around / (Frames / 50),8}");

        // What isn't measured: the weather and the people.
        void Prepare()
        {
            var now = Use.GetEI();
            (now.time_day, now.rainstate, now.rainstatebefore, now.miststate, now.miststatebefore) = (hour * 3600, rain, rain, 1, 1);
            crowd.Move();
        }
    }
}
