namespace Wick.Synthesis;

/// <summary>Where sound comes from: noise, tones, and crowds of small events.</summary>
public static partial class Tones
{
    const int Rate = Sound.Rate, Step = Sound.Step;

    public static Sound Noise(float seconds, bool loop = false)
    {
        var sound = new Sound(seconds, loop);
        var hiss = Hiss.New();
        foreach (ref float sample in sound.Samples.AsSpan()) sample = hiss.Next();
        return sound;
    }

    /// <summary>Noise that falls 6 dB an octave from that pitch on: rumble, wind, distance.</summary>
    public static Sound Brown(float seconds, float from, bool loop = false)
    {
        var sound = Noise(seconds, loop);
        float share = 1 - MathF.Exp(-MathF.Tau * from / Rate), level = 0, gain = 1 / MathF.Sqrt(share);
        if (loop)
            foreach (float sample in sound.Samples) level += (sample - level) * share;
        foreach (ref float sample in sound.Samples.AsSpan())
        {
            level += (sample - level) * share;
            sample = level * gain;
        }
        return sound;
    }

    /// <summary>One short push, to strike a body with. Softer hammers are wider.</summary>
    public static Sound Tap(float seconds, float width)
    {
        var sound = new Sound(seconds);
        int count = Math.Max(2, (int)(width * Rate));
        for (int i = 0; i < Math.Min(count, sound.Samples.Length); i++) sound.Samples[i] = MathF.Sin(MathF.PI * (i + .5f) / count) * 8 / count;
        return sound;
    }

    public static Sound Sine(float seconds, Curve hz, float start = 0) => Wave(seconds, hz, start, static (phase, _) => MathF.Sin(MathF.Tau * phase));

    /// <summary>Saw tooth. Its step is rounded over two samples, so no mirrored overtones whistle along.</summary>
    public static Sound Saw(float seconds, Curve hz, float start = 0) => Wave(seconds, hz, start, static (phase, turn) =>
    {
        float value = 2 * phase - 1;
        if (phase < turn)
        {
            float part = phase / turn;
            return value - (part + part - part * part - 1);
        }
        if (phase > 1 - turn)
        {
            float part = (phase - 1) / turn;
            return value - (part * part + part + part + 1);
        }
        return value;
    });

    /// <summary>Runs through a form again and again; it is told where in its turn it is, and how much of a turn one sample takes.</summary>
    static Sound Wave(float seconds, Curve hz, float phase, Func<float, float, float> form)
    {
        var sound = new Sound(seconds);
        float turn = 0;
        for (int i = 0; i < sound.Samples.Length; i++)
        {
            if (i % Step == 0) turn = hz.At(i / (float)Rate) / Rate;
            sound.Samples[i] = form(phase, turn);
            phase += turn;
            if (phase >= 1) phase--;
        }
        return sound;
    }

    /// <summary>Many small sounds, thrown over a time; each is told how late in the throw it comes. Above 1, more of them are early.</summary>
    public static Sound Grains(float seconds, int count, Func<float, Sound> grain, float early = 1, float from = 0, float? to = null, bool loop = false)
    {
        var sound = new Sound(seconds, loop);
        for (int i = 0; i < count; i++)
        {
            float late = MathF.Pow(Dice.Between(0, 1), early);
            sound.Add(grain(late), 1, from + late * ((to ?? seconds) - from));
        }
        return sound;
    }

    /// <summary>Sticking and slipping, as a hinge or an old board does: pushes at a changing rate.</summary>
    public static Sound Creak(float seconds, Curve hz, float uneven)
    {
        var sound = new Sound(seconds);
        for (float at = .002f; at < seconds; at += Dice.Near(1 / hz.At(at), uneven))
            sound.Samples[Math.Min(sound.Samples.Length - 1, (int)(at * Rate))] += Dice.Between(.5f, 1);
        return sound;
    }

    /// <summary>A bubble: a short tone that rises as the air shrinks. Water is made of them.</summary>
    public static Sound Bubble(float hz, float fall) => Sine(fall * 5, (hz, hz * Dice.Between(1.08f, 1.35f), fall * 4)).Fade(.002f, fall);

    /// <summary>White noise with a generator of its own: with that of the dice every noise would be the last one, a sample later.</summary>
    struct Hiss
    {
        uint state;

        public static Hiss New() => new() { state = Dice.Next() * 2654435769 };

        public float Next()
        {
            state = state * 1664525 + 1013904223;
            return (int)state * (1f / int.MaxValue);
        }
    }
}
