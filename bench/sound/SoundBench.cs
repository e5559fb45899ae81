/*
 * Makes the sounds or pieces whose names start with the given text and prints a table row of
 * measurements for each. WriteHead prints the column titles, and Write prints the common part of a
 * row without ending the line. The caller then ends it with the seam, which for sounds is given
 * for loops alone.
 */
using System.Diagnostics;
using Wick.Synthesis;

namespace Tallowmark.Bench;

/// <summary>For who can't listen: what can be measured of every sound and every piece of music.</summary>
static class SoundBench
{
    public static int Sounds(string beginning)
    {
        WriteHead();
        var watch = Stopwatch.StartNew();
        // The sounds are made in parallel, but AsOrdered hands them over in the order of the list,
        // and this loop prints them one at a time.
        foreach (var (recipe, sound) in Content.Sounds.All.Where(r => r.Name.StartsWith(beginning)).AsParallel().AsOrdered().Select(r => (r, r.Make())))
        {
            Write(recipe.Name, recipe.Seconds, sound.Samples, Loudness.Moment(sound.Samples), recipe.Loudness);
            Console.WriteLine(recipe.Loop ? Figures.Seam(sound.Samples) : "");
        }
        Console.WriteLine($"made in {watch.Elapsed.TotalSeconds:0.0} s on all cores");
        return 0;
    }

    public static int Music(string beginning)
    {
        WriteHead();
        foreach (var piece in Content.Music.All.Where(p => p.Name.StartsWith(beginning)))
        {
            var watch = Stopwatch.StartNew();
            var (left, right) = piece.Make();
            double made = watch.Elapsed.TotalSeconds;
            // Peak, spectrum and seam are taken from the mean of both channels, loudness from the
            // two apart.
            var middle = left.Zip(right, (a, b) => (a + b) / 2).ToArray();
            Write(piece.Name, piece.Seconds, middle, Loudness.Whole(left, right), piece.Loudness);
            Console.WriteLine($"{Figures.Seam(middle)}  made in {made:0.0} s");
        }
        return 0;
    }

    static void WriteHead() => Console.WriteLine($"{"",-18} seconds   peak   loud  wanted  centre  rise ms  fall ms  low/middle/high  seam");

    static void Write(string name, float seconds, float[] samples, float loudness, float wanted)
    {
        Figures heard = new(samples);
        Console.Write($"{name,-18} {seconds,7:0.00} {heard.Peak,6:0.0} {loudness,6:0.0} {wanted,7:0.0} {heard}  ");
    }
}
