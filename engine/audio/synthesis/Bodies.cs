using static Wick.Synthesis.Tones;

namespace Wick.Synthesis;

/// <summary>Things that can be struck. The pitch is that of the lowest tone (smaller things are higher), the fall how long it rings.</summary>
public static class Bodies
{
    public static Sound Wood(float hz, float fall, float width = .0012f) => Strike(hz, fall, width, .9f, [1, 1.58f, 2.31f, 3.2f, 4.6f, 6.1f]);

    public static Sound Steel(float hz, float fall, float width = .0004f) => Strike(hz, fall, width, .5f, [1, 1.47f, 2.09f, 2.56f, 3.39f, 4.08f, 5.4f, 7.1f]);

    public static Sound Tin(float hz, float fall, float width = .0006f) => Strike(hz, fall, width, .4f, [1, 1.31f, 1.77f, 2.05f, 2.62f, 3.11f, 3.9f, 5.2f, 6.8f]);

    public static Sound Brass(float hz, float fall, float width = .00012f) => Strike(hz, fall, width, .55f, [1, 1.62f, 2.38f, 3.1f]);

    public static Sound Plastic(float hz, float fall = .018f, float width = .0005f) => Strike(hz, fall, width, .6f, [1, 1.9f, 2.7f, 4.4f]);

    /// <summary>Something heavy meets something that gives way.</summary>
    public static Sound Thud(float hz, float fall, float dull = 300) => new Sound(fall * 6)
        .Add(Sine(fall * 6, (hz * 2.2f, hz, fall * .6f)).Fade(.0015f, fall), .8f)
        .Add(Noise(fall * 4).Fade(.001f, fall * .5f).Low(dull).Full(), .7f)
        .Out();

    /// <summary>Two small parts of a mechanism meet: a dry click with a little steel in it.</summary>
    public static Sound Clack(float hz, float weight) => new Sound(.16f)
        .Add(Noise(.03f).Fade(.0003f, .0022f + .003f * weight).Band(Dice.Near(hz * 1.3f), .6f).Full(), .8f)
        .Add(Steel(hz, .005f + .012f * weight, .0003f), .45f)
        .Add(Steel(hz * 1.9f, .004f, .0002f), .25f, .004f + .006f * weight)
        .Add(Thud(130 + 100 * (1 - weight), .012f, 700), .5f * weight);

    /// <summary>One thing drawn along another, over so many ridges a second.</summary>
    public static Sound Scrape(float seconds, float hz, float ridges = 90)
    {
        var sound = Noise(seconds).Band((hz * .8f, hz * 1.25f, seconds), 1.1f).Low(hz * 2.4f);
        var catches = Creak(seconds, ridges, .5f).Low(ridges * 6).Full();
        for (int i = 0; i < sound.Samples.Length; i++) sound.Samples[i] *= .35f + .65f * Math.Abs(catches.Samples[i]);
        return sound.Hill(.35f, 1.5f).Full();
    }

    /// <summary>Higher tones are weaker and die sooner, the more so the more the material damps.</summary>
    static Sound Strike(float hz, float fall, float width, float damp, ReadOnlySpan<float> ratios)
    {
        Span<(float, float, float)> tones = stackalloc (float, float, float)[ratios.Length];
        for (int i = 0; i < tones.Length; i++)
            tones[i] = (Dice.Near(hz * ratios[i], .03f), fall / MathF.Pow(ratios[i], damp), Dice.Between(.5f, 1) / MathF.Pow(ratios[i], .35f));
        return Tap(fall * 6 + .01f, width).Ring(tones).Out(.005f).Full();
    }
}
