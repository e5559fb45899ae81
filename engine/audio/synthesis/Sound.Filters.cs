namespace Wick.Synthesis;

/// <summary>What takes pitches away, raises them, or lets them ring.</summary>
public sealed partial class Sound
{
    public Sound Low(Curve hz, float q = .7f) => Filter(new(Sieve.Kind.Low, q), hz);

    public Sound High(Curve hz, float q = .7f) => Filter(new(Sieve.Kind.High, q), hz);

    /// <summary>Keeps what lies round that pitch; the higher q, the narrower.</summary>
    public Sound Band(Curve hz, float q = 1) => Filter(new(Sieve.Kind.Band, q), hz);

    /// <summary>Raises (above 0 dB) or lowers what lies round that pitch.</summary>
    public Sound Bell(float hz, float decibels, float q = 1) => Filter(new(Sieve.Kind.Bell, q, Loudness.Gain(decibels) - 1), hz);

    Sound Filter(Sieve sieve, Curve hz)
    {
        sieve.Tune(hz.At(0));
        if (Loop) sieve.Run(((float[])Samples.Clone()).AsSpan(Math.Max(0, Samples.Length - Rate)));
        if (hz.Still)
        {
            sieve.Run(Samples);
            return this;
        }
        for (int from = 0; from < Samples.Length; from += Step)
        {
            sieve.Tune(hz.At(from / (float)Rate));
            sieve.Run(Part(from));
        }
        return this;
    }

    /// <summary>
    /// Strikes a body with this sound. Each of its tones has a pitch, the seconds until a third is left, and a loudness:
    /// this is what wood, tin and glass are made of.
    /// </summary>
    public Sound Ring(params ReadOnlySpan<(float Hz, float Fall, float Gain)> tones)
    {
        int width = Vector<float>.Count, count = (tones.Length + width - 1) / width * width;
        Span<float> turnX = stackalloc float[count], turnY = stackalloc float[count], gains = stackalloc float[count];
        for (int i = 0; i < tones.Length; i++)
        {
            var (hz, fall, gain) = tones[i];
            if (hz > Rate * .45f) continue;
            var (sine, cosine) = MathF.SinCos(MathF.Tau * hz / Rate);
            float keep = MathF.Exp(-1 / (fall * Rate));
            (turnX[i], turnY[i], gains[i]) = (keep * cosine, keep * sine, gain);
        }

        var strike = (float[])Samples.Clone();
        Array.Clear(Samples);
        // every tone is a hand that turns and shrinks; as many as fit are turned at once
        for (int i = 0; i < count; i += width) Turn(strike, new(turnX[i..]), new(turnY[i..]), new(gains[i..]));
        return this;
    }

    /// <summary>Puts the sound into a place; at 1 the answer is as loud as the sound.</summary>
    public Sound In(Echo place, float wet)
    {
        var answer = place.Of(this);
        for (int i = 0; i < answer.Length; i++) Samples[i] += answer[i] * wet;
        return this;
    }

    void Turn(float[] strike, Vector<float> turnX, Vector<float> turnY, Vector<float> gains)
    {
        Vector<float> x = default, y = default;
        int warmUp = Loop ? Math.Min(strike.Length, 2 * Rate) : 0;
        for (int i = -warmUp; i < strike.Length; i++)
        {
            var push = new Vector<float>(strike[i < 0 ? strike.Length + i : i]);
            (x, y) = (x * turnX - y * turnY + push, x * turnY + y * turnX);
            if (i >= 0) Samples[i] += Vector.Dot(y, gains);
        }
    }
}
