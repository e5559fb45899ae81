/*
 * Reads interleaved stereo floats from standard input at the pace of playback, then writes them as
 * a 16-bit wave file and prints length, peak, clipping and loudness. Run reads and measures, Save
 * writes the file. Everything stays in memory until the input ends.
 */
using System.Diagnostics;
using Wick.Synthesis;

namespace Tallowmark.Bench;

/// <summary>Stands in for a sound device: takes what the mixer plays, as fast as a real one would, keeps and measures it.</summary>
static class Recorder
{
    const int Period = 1440, Channels = 2;

    public static int Run(string file)
    {
        using var input = Console.OpenStandardInput();
        List<float> left = [], right = [];
        var bytes = new byte[Period * Channels * sizeof(float)];
        var clock = Stopwatch.StartNew();
        // At the end of the stream ReadAtLeast returns fewer bytes, which ends the loop; an
        // incomplete last block is dropped.
        while (input.ReadAtLeast(bytes, bytes.Length, throwOnEndOfStream: false) == bytes.Length)
        {
            for (int i = 0; i < bytes.Length; i += Channels * sizeof(float))
            {
                left.Add(BitConverter.ToSingle(bytes, i));
                right.Add(BitConverter.ToSingle(bytes, i + sizeof(float)));
            }
            // Compares all that was read with the whole time passed, so the lateness of single
            // sleeps doesn't add up.
            var ahead = TimeSpan.FromSeconds((double)left.Count / Sound.Rate) - clock.Elapsed;
            if (ahead > TimeSpan.Zero) Thread.Sleep(ahead);
        }
        Save(file, left, right);
        // The factor 50 is 100 percent over two channels: 20 such samples in 1000 pairs are 1 %.
        float peak = left.Concat(right).Max(Math.Abs), over = left.Concat(right).Count(v => Math.Abs(v) >= 1) * 50f / left.Count;
        Console.WriteLine($"{file}: {left.Count / (float)Sound.Rate:0.0} s, peak {20 * MathF.Log10(peak + 1e-9f):0.0} dB, "
            + $"{over:0.000} % at the ceiling, whole {Loudness.Whole([.. left], [.. right]):0.0} dB");
        return 0;
    }

    static void Save(string file, List<float> left, List<float> right)
    {
        using BinaryWriter wave = new(File.Create(file));
        int size = left.Count * Channels * sizeof(short);
        wave.Write("RIFF"u8);
        // Counts what follows this field: 4 bytes for WAVE, 24 for the format chunk, 8 for the
        // data chunk's head, then the samples.
        wave.Write(36 + size);
        wave.Write("WAVEfmt "u8);
        wave.Write(16);
        wave.Write((short)1);
        wave.Write((short)Channels);
        wave.Write(Sound.Rate);
        wave.Write(Sound.Rate * Channels * sizeof(short));
        wave.Write((short)(Channels * sizeof(short)));
        wave.Write((short)16);
        wave.Write("data"u8);
        wave.Write(size);
        for (int i = 0; i < left.Count; i++)
        {
            // Without the clamp, a sample beyond 1 would not fit into a short.
            wave.Write((short)(Math.Clamp(left[i], -1, 1) * short.MaxValue));
            wave.Write((short)(Math.Clamp(right[i], -1, 1) * short.MaxValue));
        }
    }
}
