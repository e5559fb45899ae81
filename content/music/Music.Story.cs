using Wick.Synthesis;
using static Tallowmark.Content.Instruments;

namespace Tallowmark.Content;

public static partial class Music
{
    static void Plain(Score score)
    {
        score.Broken(Chord.Read("Dm Am Bb F | Gm Dm A Dm"), 0, 4, "0-213---", 43, (key, hold) => Guitar(key, hold, .35f), .26f, wet: .45f);
        score.Air(420, .015f);
    }

    /// <summary>A cello over a piano, in C minor.</summary>
    static void Sorrow(Score score)
    {
        var chords = Chord.Read("Cm Ab Eb Bb | Cm Fm Gsus4 G | Ab Eb Fm Cm | Ab Fm G Cm");
        score.Broken(chords, 0, 4, "0---2-3-", 48, (key, hold) => Piano(key, hold, .15f), .17f, side: -.2f, wet: .45f);
        for (int bar = 0; bar < 16; bar++) score.Play(Piano(chords[bar].Bass(36), 5, .25f), bar * 4, .15f, side: -.1f);
        score.Tune("-:4 | C4:2 Eb4:2 | D4:3 Bb3 | F3:4 | -:2 G3 C4 | Ab3:4 | C4:4 | B3:3 - | Eb4:3 C4 | G3:4 | Ab3:2 F3:2 | G3:4 | C4:2 Ab3:2 | F3:3 G3 | D3:4 | C3:3 -",
            0, Cello, .3f, side: .2f, wet: .5f);
        score.Hold(chords[8..15], 32, 4, (key, hold) => Strings(key, hold, .15f, 1.5f), .09f, centre: 55);
        score.Air(350, .008f);
    }

    /// <summary>Low strokes that swell once and sink again, with half tones above them.</summary>
    static void Threat(Score score)
    {
        for (int bar = 0; bar < 20; bar++)
        {
            int low = bar % 8 < 6 ? 45 : 46;
            float swell = .5f + .5f * MathF.Sin(MathF.Tau * (bar / 20f - .25f));
            for (int i = 0; i < 8; i++)
                if (i != 6 || bar % 2 == 1)
                    score.Play(Stroke(low, .2f + .3f * swell), bar * 4 + i * .5f,
                        (i % 4 == 0 ? .24f : .13f) * (.5f + .6f * swell), side: -.25f, wet: .3f);
            if (swell > .6f)
                for (int i = 0; i < 4; i++) score.Play(Stroke(low + 19), bar * 4 + i + .5f, .11f * swell, side: .4f, wet: .4f);
            if (bar % 2 == 0) score.Play(Drum(74, .16f, .3f), bar * 4, .12f + .12f * swell, wet: .4f);
            if (bar % 4 == 3) score.Play(Scrap(290), bar * 4 + 3, .05f + .08f * swell, side: .6f, wet: .8f);
        }
        foreach (var (at, key) in new[] { (8, 64), (16, 65), (28, 70), (36, 71), (44, 76), (46, 77), (60, 64) })
            score.Play(Strings(key, 7, .25f, 3.5f), at, .09f, Anywhere(.7f), wet: .6f);
        score.Air(180, .04f);
    }

    /// <summary>The tune in major, and everybody joins.</summary>
    static void Hope(Score score)
    {
        var chords = Chord.Read("D A/C# Bm G | D A G G | Bm G D A | G A Bm Bm | D A/C# Bm G | Em G D D");
        score.Broken(chords[..8], 0, 4, "0-213-2-", 45, (key, hold) => Guitar(key, hold, .5f), .2f, side: -.3f);
        score.Broken(chords[8..22], 32, 4, "0213243-", 45, (key, hold) => Guitar(key, hold, .55f), .17f, side: -.3f);
        score.Hold(chords[4..23], 16, 4, (key, hold) => Strings(key, hold, .35f, 1.2f), .085f, voices: 4, wet: .5f);
        score.Tune("A4 D5:2 E5 | F#5:3 E5 | C#5:2 D5:2 | B4:4 | A4 D5:2 E5 | F#5:2 A5:2 | B5:4 | A5:4",
            32, (key, hold) => Strings(key, hold, .6f, .25f), .12f, side: .35f, wet: .6f);
        score.Tune("A4 D5:2 E5 | F#5:2 E5 C#5 | D5:2 B4:2 | G4:4 | B4:2 D5:2 | B4:2 A4:2 | D5:4",
            64, (key, hold) => Piano(key, hold + 1.5f, .5f), .26f, side: .1f, wet: .5f);
        score.Hold(chords[12..20], 48, 4, (key, hold) => Choir(key, hold, "oao"), .06f, centre: 64, voices: 2, wet: .8f);
        for (int bar = 8; bar < 22; bar += 2) score.Play(Drum(68, .25f, .1f), bar * 4, .13f, wet: .4f);
        for (int bar = 0; bar < 23; bar++) score.Play(Cello(chords[bar].Bass(36), 3.2f), bar * 4, .1f, side: .15f, wet: .4f);
        score.Air(600, .008f);
    }

    static void Farewell(Score score)
    {
        var chords = Chord.Read("Bb F Gm Dm | Bb C Dm Dm | Gm A D D");
        score.Broken(chords[..11], 0, 4, "0-2-3-2-", 50, (key, hold) => Piano(key, hold, .2f), .17f, side: -.2f, wet: .45f);
        for (int bar = 0; bar < 12; bar++) score.Play(Piano(chords[bar].Bass(), 5, .2f), bar * 4, .26f, side: -.1f);
        score.Tune("F5 D5:2 C5 | A4:4 | G4 D5:2 C5 | A4:4 | F5 D5:2 F5 | G5:3 E5 | F5:4 | -:2 A4 D5 | E5:2 D5:2 | C#5:4 | D5:6",
            0, (key, hold) => Piano(key, hold + 2, .45f), .3f, side: .15f, wet: .5f);
        score.Hold(chords[4..11], 16, 4, (key, hold) => Strings(key, hold, .3f, 1.3f), .11f, centre: 56, voices: 4);
        score.Hold(chords[8..11], 32, 4, (key, hold) => Choir(key, hold, "uoa"), .07f, centre: 62, wet: .8f);
    }
}
