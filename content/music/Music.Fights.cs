using Wick.Synthesis;
using static Tallowmark.Content.Instruments;

namespace Tallowmark.Content;

/// <summary>Fights grow by players, not by volume; every eighth bar somebody stops.</summary>
public static partial class Music
{
    /// <summary>Each chord lasts two bars. The call, four bars of a cello, is what only this fight has.</summary>
    static void Fight(Score score, float heat, int low, string accents, string chordNames, string call)
    {
        var chords = Chord.Read(chordNames);
        int bars = (int)MathF.Round(score.Seconds / score.Beat / 4);
        for (int bar = 0; bar < bars; bar++)
        {
            var chord = chords[bar / 2 % chords.Length];
            bool wide = bars >= 20 && bar is >= 8 and < 12;
            if (wide || bar % 8 == 4) Bar(score, bar, chord, 1, "x.......x.......", low);
            else Bar(score, bar, chord, heat, accents, low);
            if (bar % 2 == 1) continue;
            if (bar >= 4) Carpet(score, bar, chord, heat, .25f, .05f, centre: heat > 3 ? 65 : 60);
            if (wide) score.Hold([chord], bar * 4, 7, (key, hold) => Choir(key, hold, "oao"), .16f, centre: 60, wet: .7f);
        }
        for (int bar = 4; bar + 4 <= bars; bar += 8)
        {
            score.Tune(call, bar * 4, Cello, .17f, side: .3f, wet: .4f);
            if (heat >= 2 && bar >= 12) score.Tune(call, bar * 4, (key, hold) => Strings(key, hold, .7f, .1f), .1f, side: -.2f, wet: .5f, shift: 12);
        }
    }

    /// <summary>Eighty bars in five steps up, each after a breath. The last four fall back to drums, and there the ring closes.</summary>
    static void Siege(Score score)
    {
        var chords = Chord.Read("Dm Bb F C | Dm F C Dm");
        for (int bar = 0; bar < 76; bar++)
        {
            var chord = chords[bar / 2 % 8];
            float heat = 1 + bar / 16f * .85f;
            if (bar % 16 == 12)
            {
                Bar(score, bar, chord, 1, "x.......x.......", 38);
                continue;
            }
            Bar(score, bar, chord, heat, heat < 2 ? "x..o..x.o.x..o.." : heat < 3.4f ? "x..x..x.x..x..xo" : "x.xxo.xxx.xxo.xx", 38);
            if (bar >= 16 && bar % 2 == 0) Carpet(score, bar, chord, heat, .2f, .04f, centre: 60);
        }
        for (int bar = 76; bar < 80; bar++) Bar(score, bar, chords[bar / 2 % 8], 1, "x...o...x...o.o.", 38);

        const string Slow = "A3:2 D4:4 E4:2 | F4:6 E4:2 | C4:4 D4:4 | A3:8 | A3:2 D4:4 E4:2 | F4:4 G4:2 A4:2 | G4:4 E4:4 | D4:7 -";
        score.Tune(Slow, 128, Cello, .22f, side: .2f, wet: .4f, shift: -12);
        score.Tune(Slow, 192, (key, hold) => Strings(key, hold, .7f, .15f), .14f, side: .2f, wet: .5f);
        score.Tune(Slow, 256, (key, hold) => Strings(key, hold, .8f, .12f), .13f, side: .3f, wet: .5f, shift: 12);
        score.Tune(Slow, 256, (key, hold) => Choir(key, hold, "oa"), .12f, side: -.3f, wet: .6f);
    }

    /// <summary>Strings that hold the chord for two bars.</summary>
    static void Carpet(Score score, int bar, Chord chord, float heat, float bright, float gain, int centre) =>
        score.Hold([chord], bar * 4, 8, (key, hold) => Strings(key, hold, bright + heat * .1f, .5f), gain + .012f * heat, centre);

    /// <summary>One bar of a fight. Heat, 1 to 5, adds players; even the hottest run has holes.</summary>
    static void Bar(Score score, int bar, Chord chord, float heat, string accents, int low)
    {
        int bass = chord.Bass(low);
        if (bass > low + 6) bass -= 12;
        string run = heat < 2 ? "0-0-1-0---0-2-1-" : heat < 3 ? "0-001-0-2-0-1-2-" : bar % 2 == 0 ? "001-2010-0102-10" : "001-2010301-4-20";

        score.Beats(accents, bar, () => Drum(78, .11f, .45f), .24f, wet: .35f);
        for (int i = 0; i < 16; i++)
        {
            float beat = bar * 4 + i * .25f;
            bool accent = accents[i] == 'x';
            if (run[i] != '-')
                score.Play(Stroke(chord.Step(run[i] - '0', low + 12), .3f + heat * .12f),
                    beat, accent ? .36f : .19f, side: i % 2 == 0 ? -.4f : .25f, wet: .25f);
            if (accent) score.Play(Bass(bass, score.Beat * .45f), beat, .11f, wet: .05f);
        }
        if (heat >= 2 && bar % 8 >= 2) score.Beats(heat >= 4 ? "x.o.x.o.x.o.x.oo" : "..o...x...o...xo", bar, Shaker, .075f, side: .5f);
        if (heat >= 2.5f) score.Beats(bar % 2 == 0 ? "....x.......x..." : "....x.......x.xo", bar, () => Drum(185, .06f, 1.1f), .26f, side: .15f, wet: .45f);
        if (heat >= 3) score.Beats(bar % 4 == 3 ? "..........x..x.." : "......x.........", bar, () => Scrap(Dice.Pick(310f, 420f)), .1f, side: .6f, wet: .5f);
        if (bar % 8 == 7) score.Beats("........o.oxoxxx", bar, () => Drum(104, .09f, .6f), .26f, side: -.3f, wet: .4f);
    }
}
