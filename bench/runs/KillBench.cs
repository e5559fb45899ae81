using System.Diagnostics;

namespace Tallowmark.Bench;

/// <summary>Ends the game by force in the middle of saving, again and again, and sees what the next start finds.</summary>
static class KillBench
{
    const int AtOnce = 4;

    static int kept, renewed, broken, errors;

    public static int Run(int kills)
    {
        Parallel.For(0, AtOnce, part => Play((kills + part) / AtOnce, new Random(part)));
        Console.WriteLine($"{kills} kills while saving: {kept} times the run before was there, {renewed} times the new one, {broken} times neither; {errors} errors in the log");
        return broken + errors == 0 ? 0 : 1;
    }

    static void Play(int kills, Random random)
    {
        var folder = Directory.CreateTempSubdirectory("tallowmark").FullName;
        var (saved, saving) = ("", "");
        for (int i = 0; i <= kills; i++)
        {
            using var game = Process.Start(new ProcessStartInfo("dotnet", [typeof(KillBench).Assembly.Location, "saving", folder]) { RedirectStandardOutput = true })!;
            var loaded = Next(game, "loaded");
            if (i > 0) Judge(loaded, saved, saving);

            // One save to its end; the next one only for a part of that time.
            Next(game, "saving");
            var clock = Stopwatch.StartNew();
            saved = Next(game, "saved");
            var part = clock.Elapsed * random.NextDouble();
            saving = Next(game, "saving");
            clock.Restart();
            while (clock.Elapsed < part) Thread.Yield();
            game.Kill();
            // On a busy machine the game may have got further than it should.
            while (game.StandardOutput.ReadLine() is { } line)
            {
                if (line.StartsWith("saved ")) saved = line[6..];
                if (line.StartsWith("saving ")) saving = line[7..];
            }
        }
        Directory.Delete(folder, recursive: true);
    }

    static void Judge(string loaded, string saved, string saving)
    {
        if (loaded == saved) Interlocked.Increment(ref kept);
        else if (loaded == saving) Interlocked.Increment(ref renewed);
        else
        {
            Interlocked.Increment(ref broken);
            Console.WriteLine($"saved {saved}, then began to save {saving}, but loaded {loaded}");
        }
    }

    /// <summary>Waits until the game says something of a kind. Whatever else it says is an error.</summary>
    static string Next(Process game, string what)
    {
        while (game.StandardOutput.ReadLine() is { } line)
        {
            if (line.StartsWith(what)) return line[(what.Length + 1)..];
            Interlocked.Increment(ref errors);
            Console.WriteLine(line);
        }
        throw new InvalidOperationException("The game ended by itself.");
    }
}
