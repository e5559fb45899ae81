namespace Wick.Synthesis;

/// <summary>Samples under construction. Every method changes them in place and returns the same sound.</summary>
public sealed partial class Sound
{
    public const int Rate = 48000;

    /// <summary>Samples between two looks at a curve.</summary>
    internal const int Step = 32;

    public readonly float[] Samples;

    /// <summary>End and start are neighbours: what reaches beyond the end goes on at the start, and filters start warm.</summary>
    public readonly bool Loop;

    public Sound(float seconds, bool loop = false) : this(new float[Math.Max(1, (int)MathF.Round(seconds * Rate))], loop) { }

    public Sound(float[] samples, bool loop = false) => (Samples, Loop) = (samples, loop);

    public float Seconds => Samples.Length / (float)Rate;

    public Sound Copy() => new((float[])Samples.Clone(), Loop);

    // ---- mixing

    public Sound Add(Sound layer, float gain = 1, float at = 0)
    {
        int to = (int)(at * Rate), length = Samples.Length;
        if (Loop) to = (to % length + length) % length;
        foreach (float sample in layer.Samples)
        {
            if (to == length)
            {
                if (!Loop) break;
                to = 0;
            }
            if (to >= 0) Samples[to] += sample * gain;
            to++;
        }
        return this;
    }

    public Sound Gain(float gain)
    {
        foreach (ref float sample in Samples.AsSpan()) sample *= gain;
        return this;
    }

    /// <summary>Makes the loudest sample 1 (or that much), so that gains alone decide a mix.</summary>
    public Sound Full(float peak = 1)
    {
        float now = Peak();
        return now > 0 ? Gain(peak / now) : this;
    }

    public float Peak()
    {
        float peak = 0;
        foreach (float sample in Samples) peak = Math.Max(peak, Math.Abs(sample));
        return peak;
    }

    // ---- how loud it is when

    public Sound Shape(Curve loudness)
    {
        float now = loudness.At(0);
        for (int from = 0; from < Samples.Length; from += Step)
        {
            float next = loudness.At((from + Step) / (float)Rate), rise = (next - now) / Step;
            foreach (ref float sample in Part(from))
            {
                sample *= now;
                now += rise;
            }
            now = next;
        }
        return this;
    }

    /// <summary>Rises within the first time, then falls to a third every second time.</summary>
    public Sound Fade(float rise, float fall)
    {
        int rising = Math.Max(1, (int)(rise * Rate));
        float keep = MathF.Exp(-1 / (fall * Rate)), left = 1;
        for (int i = 0; i < Samples.Length; i++) Samples[i] *= i < rising ? (i + .5f) / rising : left *= keep;
        return this;
    }

    /// <summary>A hill: silent at both ends, loudest at a share of the length.</summary>
    public Sound Hill(float top = .5f, float steep = 2)
    {
        for (int i = 0; i < Samples.Length; i++)
        {
            float time = (i + .5f) / Samples.Length;
            Samples[i] *= MathF.Pow(Blend.Ease(time < top ? time / top : (1 - time) / (1 - top)), steep * .5f);
        }
        return this;
    }

    /// <summary>Closes the end without a click.</summary>
    public Sound Out(float seconds = .01f)
    {
        int count = Math.Min(Samples.Length, (int)(seconds * Rate));
        for (int i = 0; i < count; i++) Samples[^(i + 1)] *= Blend.Ease((float)i / count);
        return this;
    }

    // ---- its ceiling

    /// <summary>Presses the sound against a soft ceiling: denser, rougher, never clipped.</summary>
    public Sound Drive(float amount)
    {
        float norm = 1 / Soft(amount);
        foreach (ref float sample in Samples.AsSpan()) sample = Soft(sample * amount) * norm;
        return this;
    }

    /// <summary>Last step of every clip: no rumble, the wanted loudness in dB, peaks held, the end closed.</summary>
    public Sound Finish(float loudness, float peak = .89f)
    {
        // air takes the top of everything; noise that reaches 20 kHz sounds like a tape
        High(28).Low(13000, .6f);
        if (!Loop) Out();
        // a lone spike is a click, not a sound
        peak = Math.Min(peak, Loudness.Gain(loudness + 18));
        for (int round = 0; round < 4; round++)
        {
            float now = Loudness.Moment(Samples);
            if (now < -90 || round > 0 && Math.Abs(loudness - now) < .2f) break;
            Limit(Loudness.Gain(loudness - now), peak, knee: .6f);
        }
        return this;
    }

    /// <summary>Straight up to the knee, a share of the peak; from there bending towards it.</summary>
    internal void Limit(float gain, float peak, float knee)
    {
        knee *= peak;
        foreach (ref float sample in Samples.AsSpan())
        {
            float value = sample * gain, size = Math.Abs(value);
            sample = size > knee ? MathF.CopySign(knee + (peak - knee) * MathF.Tanh((size - knee) / (peak - knee)), value) : value;
        }
    }

    Span<float> Part(int from) => Samples.AsSpan(from, Math.Min(Step, Samples.Length - from));

    static float Soft(float x) => x > 3 ? 1 : x < -3 ? -1 : x * (27 + x * x) / (27 + 9 * x * x);
}
