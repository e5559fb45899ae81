using System.Buffers.Binary;

namespace Wick.Synthesis;

/// <summary>
/// Packs samples in the "quite OK audio" format: a fifth of plain 16 bit, loops without a gap, unpacked for next to nothing.
/// Twenty samples make a slice with one step width. A small predictor learns the wave; only its errors are kept, in 3 bits each.
/// </summary>
public static class Qoa
{
    const int SamplesInFrame = 5120, SamplesInSlice = 20, Widths = 16;

    static readonly int[] widths = [1, 7, 21, 45, 84, 138, 211, 304, 421, 562, 731, 928, 1157, 1419, 1715, 2048];
    static readonly int[] inverse = Array.ConvertAll(widths, width => (65536 + width - 1) / width);

    /// <summary>The code for errors of -8 to 8 widths.</summary>
    static readonly byte[] codes = [7, 7, 7, 5, 5, 3, 3, 1, 0, 0, 2, 2, 4, 4, 6, 6, 6];

    /// <summary>What the eight codes of each width stand for.</summary>
    static readonly int[] values = widths.SelectMany(width =>
        new[] { .75, -.75, 2.5, -2.5, 4.5, -4.5, 7, -7 }.Select(value => (int)Math.Round(width * value, MidpointRounding.AwayFromZero))).ToArray();

    public static byte[] Pack(params float[][] channels)
    {
        int length = channels[0].Length;
        var guesses = Array.ConvertAll(channels, _ => Guess.New());
        var lastWidth = new int[channels.Length];
        using MemoryStream file = new();
        // "qoaf"
        Put(file, 0x716F6166UL << 32 | (uint)length);
        for (int from = 0; from < length; from += SamplesInFrame)
        {
            int count = Math.Min(SamplesInFrame, length - from), slices = (count + SamplesInSlice - 1) / SamplesInSlice;
            int size = 8 + (16 + 8 * slices) * channels.Length;
            Put(file, (ulong)channels.Length << 56 | (ulong)Sound.Rate << 32 | (ulong)count << 16 | (uint)size);
            foreach (var guess in guesses)
            {
                Put(file, guess.History);
                Put(file, guess.Weights);
            }
            for (int slice = from; slice < from + count; slice += SamplesInSlice)
                for (int i = 0; i < channels.Length; i++)
                {
                    var samples = channels[i].AsSpan(slice, Math.Min(SamplesInSlice, from + count - slice));
                    Put(file, Slice(samples, ref guesses[i], ref lastWidth[i]));
                }
        }
        return file.ToArray();
    }

    static void Put(MemoryStream file, ulong value)
    {
        Span<byte> bytes = stackalloc byte[8];
        BinaryPrimitives.WriteUInt64BigEndian(bytes, value);
        file.Write(bytes);
    }

    /// <summary>Tries every width, the last one first, and keeps the one with the smallest error.</summary>
    static ulong Slice(ReadOnlySpan<float> samples, ref Guess guess, ref int width)
    {
        Span<int> wanted = stackalloc int[samples.Length];
        for (int i = 0; i < wanted.Length; i++) wanted[i] = (int)MathF.Round(Math.Clamp(samples[i], -1, 1) * 32767);

        var start = guess;
        int first = width;
        long least = long.MaxValue;
        ulong best = 0;
        for (int i = 0; i < Widths; i++)
        {
            int tried = (i + first) % Widths;
            var trial = start;
            long error = Try(wanted, tried, ref trial, least, out ulong slice);
            if (error >= least) continue;
            (least, best, guess, width) = (error, slice, trial, tried);
        }
        return best << (SamplesInSlice - samples.Length) * 3;
    }

    static long Try(ReadOnlySpan<int> wanted, int width, ref Guess guess, long least, out ulong slice)
    {
        long error = 0;
        slice = (ulong)width;
        foreach (int sample in wanted)
        {
            int expected = guess.Next, miss = sample - expected;
            int steps = (miss * inverse[width] + 32768) >> 16;
            // rounds away from zero
            steps += Math.Sign(miss) - Math.Sign(steps);
            int code = codes[Math.Clamp(steps, -8, 8) + 8], value = values[width * 8 + code];
            int heard = Math.Clamp(expected + value, short.MinValue, short.MaxValue);
            error += (long)(sample - heard) * (sample - heard) + guess.Strain;
            if (error >= least) break;
            guess.Learn(heard, value);
            slice = slice << 3 | (uint)code;
        }
        return error;
    }

    /// <summary>Expects the next sample from the last four, and learns from how wrong it was.</summary>
    struct Guess
    {
        int sample0, sample1, sample2, sample3, weight0, weight1, weight2, weight3;

        public static Guess New() => new() { weight2 = -8192, weight3 = 16384 };

        public readonly ulong History => Four(sample0, sample1, sample2, sample3);
        public readonly ulong Weights => Four(weight0, weight1, weight2, weight3);

        public readonly int Next => (sample0 * weight0 + sample1 * weight1 + sample2 * weight2 + sample3 * weight3) >> 13;

        /// <summary>Grows when the weights do: they must stay small enough for 16 bits.</summary>
        public readonly long Strain
        {
            get
            {
                long size = (long)weight0 * weight0 + (long)weight1 * weight1 + (long)weight2 * weight2 + (long)weight3 * weight3;
                long excess = Math.Max(0, (size >> 18) - 0x8ff);
                return excess * excess;
            }
        }

        public void Learn(int sample, int error)
        {
            int change = error >> 4;
            weight0 += sample0 < 0 ? -change : change;
            weight1 += sample1 < 0 ? -change : change;
            weight2 += sample2 < 0 ? -change : change;
            weight3 += sample3 < 0 ? -change : change;
            (sample0, sample1, sample2, sample3) = (sample1, sample2, sample3, sample);
        }

        static ulong Four(int a, int b, int c, int d) => (ulong)(ushort)a << 48 | (ulong)(ushort)b << 32 | (ulong)(ushort)c << 16 | (ushort)d;
    }
}
