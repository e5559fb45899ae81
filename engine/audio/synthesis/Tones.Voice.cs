namespace Wick.Synthesis;

public static partial class Tones
{
    /// <summary>A vowel is the first resonances of a throat, and how loud the second and third are.</summary>
    readonly record struct Vowel(float First, float Second, float Third, float SecondGain, float ThirdGain);

    static readonly Dictionary<char, Vowel> vowels = new()
    {
        ['a'] = new(740, 1180, 2550, .55f, .22f),
        ['o'] = new(540, 860, 2400, .45f, .10f),
        ['u'] = new(340, 760, 2250, .28f, .06f),
        ['e'] = new(560, 1750, 2500, .38f, .26f),
        ['i'] = new(300, 2200, 3000, .22f, .20f),
        ['h'] = new(620, 1250, 2450, .45f, .16f),
        ['m'] = new(250, 1050, 2100, .07f, .03f),
    };

    /// <summary>
    /// A wordless voice that passes through vowels. Breath mixes air in, roughness breaks the pitch (both 0 to 1);
    /// a size above 1 is a larger throat.
    /// </summary>
    public static Sound Voice(float seconds, Curve hz, string path, float breath, float rough = .1f, float size = 1)
    {
        var cords = Cords(seconds, hz, breath, rough);
        return new Sound(seconds)
            .Add(cords.Copy().Band(Along(path, seconds, vowel => vowel.First / size), 6))
            .Add(cords.Copy().Band(Along(path, seconds, vowel => vowel.Second / size), 9).Shape(Along(path, seconds, vowel => vowel.SecondGain)), -1)
            .Add(cords.Copy().Band(Along(path, seconds, vowel => vowel.Third / size), 10).Shape(Along(path, seconds, vowel => vowel.ThirdGain)))
            .Add(cords.Copy().Band(3500 / size, 9), -.09f)
            .Add(cords.Band(260 / size, .7f), .08f);
    }

    /// <summary>What leaves the cords before the throat shapes it: puffs of air, no two alike.</summary>
    static Sound Cords(float seconds, Curve hz, float breath, float rough)
    {
        var sound = new Sound(seconds);
        var hiss = Hiss.New();
        float phase = 0, length = 1, loud = 1, last = 0, drift = 0, turn = 0;
        bool even = true;
        for (int i = 0; i < sound.Samples.Length; i++)
        {
            if (i % Step == 0)
            {
                // no throat holds a note
                drift += (Dice.Between(-1, 1) - drift) * .03f;
                turn = hz.At(i / (float)Rate) / Rate * (1 + drift * (.015f + .12f * rough));
            }
            phase += turn * length;
            if (phase >= 1)
            {
                phase--;
                even = !even;
                length = 1 + Dice.Between(-.16f, .16f) * rough + (even ? .10f : -.08f) * rough;
                loud = 1 - rough * (even ? .45f : 0) - rough * Dice.Between(0, .5f);
            }
            float flow = Flow(phase), air = hiss.Next() * (.25f + .75f * flow) * breath;
            sound.Samples[i] = ((flow - last) * 12 * (1 - breath * .6f) + air * .35f) * loud;
            last = flow;
        }
        return sound;
    }

    /// <summary>The cords open slowly, close fast, and stay closed for the rest of a turn.</summary>
    static float Flow(float phase) =>
        phase < .42f ? .5f - .5f * MathF.Cos(MathF.PI * phase / .42f)
        : phase < .6f ? MathF.Cos(MathF.PI / 2 * (phase - .42f) / .18f)
        : 0;

    static Curve Along(string path, float seconds, Func<Vowel, float> part)
    {
        if (path.Length == 1) return part(vowels[path[0]]);
        return Curve.Of(time =>
        {
            float at = Math.Clamp(time / seconds * (path.Length - 1), 0, path.Length - 1.001f), share = at % 1;
            share = Blend.Ease(share);
            return part(vowels[path[(int)at]]) * (1 - share) + part(vowels[path[(int)at + 1]]) * share;
        });
    }
}
