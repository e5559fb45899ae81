using Wick.Synthesis;

namespace Tallowmark.Bench;

/// <summary>The shape of a sound: its peak in dB, how fast it rises and falls by 20 dB, and where its power lies.</summary>
sealed class Figures
{
    public readonly float Peak;
    readonly float centre, rise, fall, low, middle, high;

    public Figures(float[] samples)
    {
        float peak = samples.Max(Math.Abs);
        Peak = 20 * MathF.Log10(peak + 1e-9f);
        int top = Array.FindIndex(samples, v => Math.Abs(v) == peak);
        rise = (top - Array.FindIndex(samples, v => Math.Abs(v) >= peak * .05f)) * 1000f / Sound.Rate;
        fall = (Array.FindLastIndex(samples, v => Math.Abs(v) >= peak * .1f) - top) * 1000f / Sound.Rate;

        int size = 1;
        while (size < samples.Length && size < 1 << 18) size <<= 1;
        float[] real = new float[size], imaginary = new float[size];
        samples.AsSpan(0, Math.Min(size, samples.Length)).CopyTo(real);
        Fourier.Of(size).Run(real, imaginary);
        double all = 1e-12, weighted = 0, below250 = 0, above2500 = 0;
        for (int i = (int)(30L * size / Sound.Rate) + 1; i < size / 2; i++)
        {
            double hz = (double)i * Sound.Rate / size, power = (double)real[i] * real[i] + (double)imaginary[i] * imaginary[i];
            all += power;
            weighted += power * hz;
            if (hz < 250) below250 += power;
            if (hz > 2500) above2500 += power;
        }
        (centre, low, high) = ((float)(weighted / all), (float)(below250 / all), (float)(above2500 / all));
        middle = 1 - low - high;
    }

    public override string ToString() => $"{centre,7:0} {rise,8:0.0} {fall,8:0}  {low,6:0.00}/{middle:0.00}/{high:0.00}";

    /// <summary>The jump from the last to the first sample of a loop, against an ordinary one: about 1 is no seam.</summary>
    public static string Seam(float[] samples)
    {
        double ordinary = samples.Zip(samples.Skip(1), (a, b) => (double)Math.Abs(a - b)).Average();
        return $"{Math.Abs(samples[0] - samples[^1]) / ordinary,4:0.0}";
    }
}
