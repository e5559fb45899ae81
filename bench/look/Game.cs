using System.Diagnostics;
using Tallowmark.Content;

namespace Tallowmark.Bench;

/// <summary>The real game, from the outside: pictures of it, and how fast it runs.</summary>
static class Game
{
    /// <summary>Starts it and takes a picture after so many frames.</summary>
    public static int Picture(int frames, string file)
    {
        if (!Start()) return 1;
        for (int i = 0; i < frames; i++) GameWindow.Frame(1 / 60f);
        GameWindow.Draw();
        GameWindow.Save(file);
        GameWindow.Close();
        return 0;
    }

    /// <summary>Runs east through the city, over cell borders, with everything on.</summary>
    /// <param name="file">Also takes a picture at the end.</param>
    public static int Play(int frames, int hour, string? file)
    {
        if (!Start()) return 1;
        var ui = Engine.Root.GetBelow<csUI>()!;
        for (int i = 0; i < 4000 && ui.num_uistate != 3; i++)
        {
            SkipFirstSteps();
            if (ui.num_uistate == 1) ui.GameStart();
            GameWindow.Frame(1 / 60f);
        }
        Console.WriteLine($"in play after {Time.Frame} frames, place {Use.GetPI().inout}");

        // up and right on the screen is east, along the street
        Input.Press(Key.W);
        Input.Press(Key.D);
        List<double> times = [], worked = [];
        var player = csManager.obj_player.Position;
        var clock = new Stopwatch();
        var work = Process.GetCurrentProcess().TotalProcessorTime;
        long garbage = 0;
        for (int i = 0; i < frames; i++)
        {
            if (hour >= 0) Use.GetEI().time_day = hour * 3600;
            // wrecks stand in the way of a real run
            player += new Vector3(7 / 60f, 0, 0);
            csManager.obj_player.Position = player with { Y = csManager.obj_player.Position.Y };
            clock.Restart();
            double from = ThreadClock.Now;
            long before = GC.GetAllocatedBytesForCurrentThread();
            GameWindow.Frame(1 / 60f);
            garbage += GC.GetAllocatedBytesForCurrentThread() - before;
            times.Add(clock.Elapsed.TotalMilliseconds);
            worked.Add(ThreadClock.Now - from);
            if (worked[^1] > 11) Console.WriteLine($"frame {i}: {worked[^1]:F0} ms, {GameWindow.TilesDrawn} tiles, at {csManager.obj_player.Position.X:F0}: {GameWindow.LatestParts}");
        }
        work = Process.GetCurrentProcess().TotalProcessorTime - work;
        times.Sort();
        worked.Sort();
        Console.WriteLine($"{1000 / times.Average():F0} frames/s; median {times[frames / 2]:F1}, 99th {times[frames * 99 / 100]:F1}, worst {times[^1]:F1} ms; {garbage / frames} bytes a frame");
        Console.WriteLine($"the game's own thread: median {worked[frames / 2]:F1}, 99th {worked[frames * 99 / 100]:F1}, worst {worked[^1]:F1} ms");
        Console.WriteLine($"{work.TotalMilliseconds / frames:F0} ms of work a frame: {GameWindow.Parts}; player at {csManager.obj_player.Position}");
        if (file != null)
        {
            GameWindow.Draw();
            GameWindow.Save(file);
        }
        GameWindow.Close();
        return 0;
    }

    static bool Start()
    {
        App.DataFolder = Directory.CreateTempSubdirectory("tallowmark").FullName;
        if (!GameWindow.Open("game")) return false;
        MainScene.Open();
        return true;
    }

    // Somebody who has been here before: no tutorial, no questions.
    public static void SkipFirstSteps()
    {
        if (Use.GetBI() is not { } settings) return;
        (settings.tutorial, settings.firstgame, settings.qualityfirst, settings.languagefirst) = (1, 1, true, true);
        Array.Fill(settings.helpsub, 1);
    }
}
