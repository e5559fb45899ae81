using System.Collections.Concurrent;

namespace Wick.Synthesis;

/// <summary>Fast Fourier transform of one power-of-two length, in place.</summary>
public sealed class Fourier
{
    static readonly ConcurrentDictionary<int, Fourier> known = new();

    readonly int length;
    readonly int[] swap;

    // The angles of each pass lie in a row: those of the pass with half = 1, 2, 4 ... start at that index.
    readonly float[] cosines, sines;

    Fourier(int length)
    {
        this.length = length;
        (cosines, sines, swap) = (new float[length], new float[length], new int[length]);
        for (int half = 1; half < length; half <<= 1)
            for (int i = 0; i < half; i++)
            {
                cosines[half + i] = (float)Math.Cos(Math.PI * i / half);
                sines[half + i] = (float)-Math.Sin(Math.PI * i / half);
            }
        for (int i = 1; i < length; i++) swap[i] = swap[i >> 1] >> 1 | ((i & 1) != 0 ? length >> 1 : 0);
    }

    public static Fourier Of(int length) => known.GetOrAdd(length, static size => new(size));

    public void Run(float[] real, float[] imaginary)
    {
        for (int i = 0; i < length; i++)
        {
            int other = swap[i];
            if (other <= i) continue;
            (real[i], real[other]) = (real[other], real[i]);
            (imaginary[i], imaginary[other]) = (imaginary[other], imaginary[i]);
        }
        for (int half = 1; half < length; half <<= 1)
            for (int from = 0; from < length; from += half * 2)
                Cross(real.AsSpan(from, half * 2), imaginary.AsSpan(from, half * 2), half);
    }

    /// <summary>Back to time: the same transform with both halves exchanged.</summary>
    public void Back(float[] real, float[] imaginary)
    {
        Run(imaginary, real);
        for (int i = 0; i < length; i++) (real[i], imaginary[i]) = (real[i] / length, imaginary[i] / length);
    }

    void Cross(Span<float> real, Span<float> imaginary, int half)
    {
        Span<float> realA = real[..half], realB = real[half..], imaginaryA = imaginary[..half], imaginaryB = imaginary[half..];
        ReadOnlySpan<float> cosine = cosines.AsSpan(half, half), sine = sines.AsSpan(half, half);
        int i = 0, width = Vector<float>.Count;
        for (; i + width <= half; i += width)
        {
            Vector<float> re = new(realB[i..]), im = new(imaginaryB[i..]), cos = new(cosine[i..]), sin = new(sine[i..]);
            Vector<float> x = re * cos - im * sin, y = re * sin + im * cos, a = new(realA[i..]), b = new(imaginaryA[i..]);
            (a + x).CopyTo(realA[i..]);
            (b + y).CopyTo(imaginaryA[i..]);
            (a - x).CopyTo(realB[i..]);
            (b - y).CopyTo(imaginaryB[i..]);
        }
        for (; i < half; i++)
        {
            float x = realB[i] * cosine[i] - imaginaryB[i] * sine[i], y = realB[i] * sine[i] + imaginaryB[i] * cosine[i];
            (realA[i], realB[i]) = (realA[i] + x, realA[i] - x);
            (imaginaryA[i], imaginaryB[i]) = (imaginaryA[i] + y, imaginaryA[i] - y);
        }
    }
}
