using System.Diagnostics;
using Wick.Synthesis;

namespace Tallowmark.Bench;

/// <summary>Ears in place of ears: what can be measured of every sound and every piece of music.</summary>
static class SoundBench
{
    public static int Sounds(string beginning)
    {
        Console.WriteLine($"{"",-18} seconds   peak   loud  wanted  centre  rise ms  fall ms  low/middle/high  seam");
        var watch = Stopwatch.StartNew();
        foreach (var (recipe, sound) in Content.Sounds.All.Where(r => r.Name.StartsWith(beginning)).AsParallel().AsOrdered().Select(r => (r, r.Make())))
        {
            var heard = new Figures(sound.Samples);
            Console.WriteLine($"{recipe.Name,-18} {recipe.Seconds,7:0.00} {heard.Peak,6:0.0} {Loudness.Moment(sound.Samples),6:0.0} {recipe.Loudness,7:0.0} {heard}  {(recipe.Loop ? Figures.Seam(sound.Samples) : "")}");
        }
        Console.WriteLine($"made in {watch.Elapsed.TotalSeconds:0.0} s on all cores");
        return 0;
    }

    public static int Music(string beginning)
    {
        Console.WriteLine($"{"",-18} seconds   peak  whole  wanted  centre  rise ms  fall ms  low/middle/high  seam  made in");
        foreach (var piece in Content.Music.All.Where(p => p.Name.StartsWith(beginning)))
        {
            var watch = Stopwatch.StartNew();
            var (left, right) = piece.Make();
            double made = watch.Elapsed.TotalSeconds;
            var middle = left.Zip(right, (a, b) => (a + b) / 2).ToArray();
            var heard = new Figures(middle);
            Console.WriteLine($"{piece.Name,-18} {piece.Seconds,7:0.00} {heard.Peak,6:0.0} {Loudness.Whole(left, right),6:0.0} {piece.Loudness,7:0.0} {heard}  {Figures.Seam(middle)}  {made:0.0} s");
        }
        return 0;
    }
}
