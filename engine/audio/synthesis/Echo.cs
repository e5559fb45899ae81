namespace Wick.Synthesis;

/// <summary>
/// A place that answers: a few early echoes, and a tail whose heights die first. A sound is folded with it, which is done
/// on their spectra. Both ears hear a tail of their own.
/// </summary>
public sealed class Echo
{
    // How long lows, middles and heights take to fall by 60 dB, how fast the tail swells, and the early echoes.
    public static readonly Echo Street = new("street", 1.5f, 1.05f, .42f, .03f, (.031f, .36f), (.058f, .34f), (.093f, .34f), (.137f, .3f), (.196f, .25f), (.283f, .18f));
    public static readonly Echo Avenue = new("avenue", 2.6f, 1.9f, .7f, .09f, (.064f, .4f), (.151f, .42f), (.262f, .34f), (.405f, .30f), (.61f, .2f));
    public static readonly Echo Room = new("room", .38f, .32f, .22f, .004f, (.007f, .5f), (.0113f, .45f), (.0171f, .36f), (.023f, .3f));
    public static readonly Echo Stairs = new("stairs", 1.1f, 1.2f, .75f, .008f, (.011f, .5f), (.019f, .4f), (.034f, .35f));
    public static readonly Echo Hall = new("hall", 3.1f, 2.7f, 1.35f, .03f, (.019f, .25f), (.037f, .22f), (.059f, .18f));
    public static readonly Echo Valley = new("valley", 5.2f, 4.2f, 1.6f, .12f, (.07f, .14f), (.13f, .12f));

    readonly Answer full, half;

    Echo(string name, float lows, float middles, float heights, float swell, params (float At, float Gain)[] echoes)
    {
        var left = Dice.Apart(name + 0, () => Tail(lows, middles, heights, swell, echoes));
        var right = Dice.Apart(name + 1, () => Tail(lows, middles, heights, swell, echoes));
        full = new(left.Samples, right.Samples);
        half = new(Halve(left.Copy()), Halve(right.Copy()));
    }

    /// <summary>What the left ear hears of a sound made in this place.</summary>
    public float[] Of(Sound sound) => full.To(sound.Samples, sound.Loop).Left;

    /// <summary>
    /// Adds what both ears hear, at half the rate: four times faster, and nobody misses a hall's heights above 10 kHz.
    /// Uses the sound up.
    /// </summary>
    public void Fill(Sound sound, Sound left, Sound right)
    {
        var answer = half.To(Halve(sound), sound.Loop);
        Double(answer.Left, left);
        Double(answer.Right, right);
    }

    static Sound Tail(float lows, float middles, float heights, float swell, (float At, float Gain)[] echoes)
    {
        float seconds = Math.Max(lows, middles) * .9f;
        var tail = new Sound(seconds)
            .Add(Band(190, .6f, lows), 1)
            .Add(Band(450, .6f, (lows + middles) / 2), 1)
            .Add(Band(1100, .6f, middles), .8f)
            .Add(Band(2600, .6f, (middles + heights) / 2), .5f)
            .Add(Band(6000, .5f, heights), .25f)
            .High(90);
        // As loud as the sound itself in the middle of hearing: by the sum over all pitches the bass would boom.
        float power = 0;
        foreach (float sample in tail.Copy().Band(700, .7f).Samples) power += sample * sample;
        tail.Gain(1 / MathF.Sqrt(power * (Sound.Rate / 2) / 1570));
        // an echo is a short smear, not a copy
        foreach (var (at, gain) in echoes)
            tail.Add(Tones.Noise(.012f).Fade(.001f, .003f).Low(3200).Full(), gain * .09f, Dice.Near(at, .04f));
        return tail.Out(.1f);

        Sound Band(float hz, float q, float silent) => Tones.Noise(seconds).Band(hz, q).Fade(swell, silent / 6.9f);
    }

    static float[] Halve(Sound sound)
    {
        // two stages: 24 dB an octave
        sound.Low(9000, .54f).Low(9000, 1.31f);
        var half = new float[(sound.Samples.Length + 1) / 2];
        for (int i = 0; i < half.Length; i++) half[i] = sound.Samples[i * 2];
        return half;
    }

    static void Double(float[] half, Sound sound)
    {
        for (int i = 0; i < sound.Samples.Length; i++)
        {
            int at = i / 2, next = at + 1 < half.Length ? at + 1 : sound.Loop ? 0 : at;
            sound.Samples[i] += i % 2 == 0 ? half[at] * 2 : half[at] + half[next];
        }
    }

    /// <summary>Both tails as one: the left one is the real part, the right one the imaginary part.</summary>
    sealed class Answer(float[] left, float[] right)
    {
        readonly Dictionary<int, (float[] Real, float[] Imaginary)> spectra = [];

        public (float[] Left, float[] Right) To(float[] sound, bool loop)
        {
            int tail = left.Length, size = 1;
            while (size < Math.Min(sound.Length + tail, tail * 3)) size <<= 1;
            var fourier = Fourier.Of(size);
            var spectrum = Spectrum(size);
            float[] leftEar = new float[sound.Length], rightEar = new float[sound.Length], real = new float[size], imaginary = new float[size];
            int part = Math.Min(sound.Length, size - tail);
            for (int from = 0; from < sound.Length; from += part)
            {
                int count = Math.Min(part, sound.Length - from);
                Array.Clear(real);
                Array.Clear(imaginary);
                sound.AsSpan(from, count).CopyTo(real);
                fourier.Run(real, imaginary);
                Multiply(real, imaginary, spectrum.Real, spectrum.Imaginary);
                fourier.Back(real, imaginary);
                for (int i = 0, to = from; i < count + tail; i++, to++)
                {
                    if (to == sound.Length)
                    {
                        // the tail of a loop's end sounds in its beginning
                        if (!loop) break;
                        to = 0;
                    }
                    leftEar[to] += real[i];
                    rightEar[to] += imaginary[i];
                }
            }
            return (leftEar, rightEar);
        }

        (float[] Real, float[] Imaginary) Spectrum(int size)
        {
            lock (spectra)
            {
                if (spectra.TryGetValue(size, out var known)) return known;
                float[] real = new float[size], imaginary = new float[size];
                left.CopyTo(real, 0);
                right.CopyTo(imaginary, 0);
                Fourier.Of(size).Run(real, imaginary);
                return spectra[size] = (real, imaginary);
            }
        }

        static void Multiply(float[] real, float[] imaginary, float[] byReal, float[] byImaginary)
        {
            for (int i = 0; i < real.Length; i++)
                (real[i], imaginary[i]) = (real[i] * byReal[i] - imaginary[i] * byImaginary[i], real[i] * byImaginary[i] + imaginary[i] * byReal[i]);
        }
    }
}
