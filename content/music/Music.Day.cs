using Wick.Synthesis;
using static Tallowmark.Content.Instruments;

namespace Tallowmark.Content;

/// <summary>The city by day: two or three players, who play a few bars and rest as long.</summary>
public static partial class Music
{
    /// <summary>A guitar on a doorstep, which plays and then listens.</summary>
    static void Doorstep(Score score)
    {
        var chords = Chord.Read("G D/F# Em C | G D C C | Em D C G | G D C C | G G");
        Pluck(0, 3, "0-213-2-", .45f);
        Pluck(3, 4, "0---2-3-", .4f);
        Pluck(6, 9, "0-213-4-", .45f);
        Pluck(11, 15, "0--2--31", .4f);
        score.Tune("D5 G5:2 A5 | B5:4", 20, (key, hold) => Piano(key, hold + 2, .2f), .14f, side: .35f, wet: .8f);
        score.Tune("D5 G5:2 A5 | E5:4", 60, (key, hold) => Piano(key, hold + 2, .2f), .14f, side: .35f, wet: .8f);
        score.Hold(chords[8..16], 32, 4, (key, hold) => Strings(key, hold, .12f, 1.8f), .055f, centre: 55, wet: .6f);
        score.Air(520, .022f);

        void Pluck(int from, int to, string pattern, float bright) =>
            score.Broken(chords[from..to], from * 4, 4, pattern, 43, (key, hold) => Guitar(key, hold, bright), .25f, side: -.1f, wet: .4f);
    }

    /// <summary>Two notes of a piano, and low strings as wide as the street.</summary>
    static void WideStreet(Score score)
    {
        var chords = Chord.Read("Fmaj7 G/F Fmaj7 Em7 | Am7 G Fmaj7 Fmaj7");
        score.Hold(chords, 0, 8, (key, hold) => Strings(key, hold, .18f, 2.6f), .1f, centre: 53, wet: .5f);
        for (int i = 0; i < 8; i++) score.Play(Piano(chords[i].Bass(41), 6, .25f), i * 8, .15f, wet: .4f);
        score.Tune("-:2 C5 E5 | B4:4 | -:4 | -:3 D5 | G5:4 | -:2 E5:2 | C5:6 | -:6 | A4 C5 | E5:4 | -:4 | D5 B4 | G4:6 | -:4 | A4 E5 | C5:4", 2,
            (key, hold) => Piano(key, hold + 3, .25f), .22f, side: .2f, wet: .7f);
        score.Air(300, .014f, turns: 2);
    }

    /// <summary>Three beats, steel tongues, one cello.</summary>
    static void InThree(Score score)
    {
        var chords = Chord.Read("Am Am D/A D/A | G G Am Am | Fmaj7 Fmaj7 Em Em | Am Am D/A D/A | G G Am Am | Am Am");
        Strike(0, 4, "0-2-1-", .2f);
        Strike(6, 12, "0-3-2-", .2f);
        Strike(14, 19, "02-41-", .18f);
        score.Tune("E3:5 D3 | F#3:5 A3 | G3:6 | E3:4 -:2", 0, Cello, .2f, side: .3f, wet: .5f);
        score.Tune("A3:3 G3:2 F3 | G3:5 E3 | E3:4 D3:2 | A2:5 -", 24, Cello, .2f, side: .3f, wet: .5f);
        for (int bar = 0; bar < 22; bar += 2) score.Play(Guitar(chords[bar].Bass(40), 5, .15f), bar * 3, .22f, side: .05f, wet: .3f);
        score.Air(460, .014f);

        void Strike(int from, int to, string pattern, float gain) =>
            score.Broken(chords[from..to], from * 3, 3, pattern, 57, (key, _) => Tongue(key), gain, side: -.3f, wet: .5f);
    }
}
