namespace Wick.Synthesis;

/// <summary>Decibels, and how loud something is to an ear: by the usual broadcast weighting, then mean power.</summary>
public static class Loudness
{
    public static float Gain(float decibels) => MathF.Pow(10, decibels / 20);

    /// <summary>The loudest tenth of a second. A shorter sound counts as if silence followed.</summary>
    public static float Moment(float[] samples)
    {
        var heard = Weigh(samples);
        int window = Sound.Rate / 10;
        double sum = 0, most = 1e-12;
        for (int i = 0; i < heard.Length; i++)
        {
            sum += (double)heard[i] * heard[i];
            if (i >= window) sum -= (double)heard[i - window] * heard[i - window];
            most = Math.Max(most, sum);
        }
        return (float)(10 * Math.Log10(most / window));
    }

    /// <summary>A whole piece in stereo; passages 10 dB below the mean don't count.</summary>
    public static float Whole(float[] left, float[] right)
    {
        const int Part = Sound.Rate / 10, Overlap = 4;
        var power = new double[left.Length / Part];
        foreach (var side in new[] { left, right })
            for (int i = 0; i < power.Length; i++) power[i] += PowerOf(side, i * Part, Part);

        var blocks = Enumerable.Range(0, Math.Max(0, power.Length - Overlap + 1))
            .Select(i => power.AsSpan(i, Overlap).ToArray().Sum() / (Overlap * Part))
            .Where(block => block > 1e-7).ToArray();
        if (blocks.Length == 0) return -120;
        double least = blocks.Average() * .1;
        return (float)(-.691 + 10 * Math.Log10(blocks.Where(block => block > least).Average()));
    }

    /// <summary>In pieces, each with a little run-up: no second copy of the music.</summary>
    static double PowerOf(float[] samples, int from, int count)
    {
        int start = Math.Max(0, from - count / 4);
        double power = 0;
        foreach (float heard in Weigh(samples.AsSpan(start, from + count - start))[(from - start)..]) power += (double)heard * heard;
        return power;
    }

    /// <summary>The head lifts what lies above 2 kHz by 4 dB; what lies below 40 Hz isn't heard.</summary>
    static float[] Weigh(ReadOnlySpan<float> samples)
    {
        var head = Head();
        var floor = Floor();
        var heard = new float[samples.Length];
        for (int i = 0; i < samples.Length; i++) heard[i] = (float)floor.Next(head.Next(samples[i]));
        return heard;
    }

    static Stage Head()
    {
        const double Hz = 1681.97, Lift = 3.99984, Q = .70718;
        double k = Math.Tan(Math.PI * Hz / Sound.Rate), high = Math.Pow(10, Lift / 20), band = Math.Pow(high, .49967), norm = 1 + k / Q + k * k;
        return new((high + band * k / Q + k * k) / norm, 2 * (k * k - high) / norm,
            (high - band * k / Q + k * k) / norm, 2 * (k * k - 1) / norm, (1 - k / Q + k * k) / norm);
    }

    static Stage Floor()
    {
        const double Hz = 38.135, Q = .50033;
        double k = Math.Tan(Math.PI * Hz / Sound.Rate), norm = 1 + k / Q + k * k;
        return new(1, -2, 1, 2 * (k * k - 1) / norm, (1 - k / Q + k * k) / norm);
    }

    /// <summary>Two poles, two zeros.</summary>
    struct Stage(double in0, double in1, double in2, double out1, double out2)
    {
        double first, second;

        public double Next(double value)
        {
            double result = in0 * value + first;
            first = in1 * value - out1 * result + second;
            second = in2 * value - out2 * result;
            return result;
        }
    }
}
