using Wick.Synthesis;
using static Tallowmark.Content.Instruments;

namespace Tallowmark.Content;

public static partial class Sounds
{
    /// <summary>One musical gesture and its echo: plain, sad, eerie, tense, hopeful, won, lost.</summary>
    static Recipe[] Stings =>
    [
        new("Event_0", 4, -22, s => Sting(s, score => score.Tune("A4:.7 D5:.7 E5:2", 0, (key, hold) => Piano(key, hold + 2, .4f), .5f))),
        new("Event_1", 5, -22, s => Sting(s, score =>
        {
            score.Tune("F4:1.2 E4:.8 D4:2.5", 0, Cello, .4f);
            score.Hold(Chord.Read("Bb"), 0, 3, (key, hold) => Piano(key, hold, .15f), .25f, centre: 52);
        })),
        new("Event_2", 5.5f, -23, s => Sting(s, score =>
        {
            score.Play(Bowl(69, 5), 0, .3f, side: -.5f, wet: .8f);
            score.Play(Bowl(75, 4.5f), .7f, .22f, side: .5f, wet: .8f);
            score.Play(Strings(57, 2.5f, .1f, 1.5f), .2f, .12f);
            score.Play(Strings(58, 2.5f, .1f, 1.5f), .5f, .1f);
        })),
        new("Event_3", 4, -19, s => Sting(s, score =>
        {
            score.Play(Drum(78, .14f, .5f), 0, .45f);
            for (int i = 0; i < 6; i++) score.Play(Stroke(i < 5 ? 50 : 51, .7f), .5f + i * .25f, .5f + i * .08f);
            score.Play(Drum(78, .16f, .6f), 2, .5f);
            score.Play(Strings(50, 1.2f, .4f, .1f), 2, .15f);
            score.Play(Strings(51, 1.2f, .4f, .1f), 2, .13f);
        })),
        new("Event_4", 6, -21, s => Sting(s, score =>
        {
            score.Tune("A4:.7 D5:.7 E5:.7 F#5:3", 0, (key, hold) => Piano(key, hold + 2, .45f), .4f);
            score.Hold(Chord.Read("G D"), .7f, 1.5f, (key, hold) => Strings(key, hold, .4f, .6f), .13f);
        })),
        new("DefenceWin", 4.5f, -19, s => Sting(s, score =>
        {
            score.Play(Drum(74, .2f, .4f), 0, .5f);
            score.Tune("D4:.5 F4:.25 A4:.5 D5:2", 0, (key, hold) => Strings(key, hold, .8f, .06f), .3f);
            score.Hold(Chord.Read("Bb D"), 0, 1.25f, (key, hold) => Strings(key, hold, .6f, .12f), .16f, centre: 55);
            score.Play(Drum(74, .3f, .5f), 1.25f, .6f);
        })),
        new("DefenceFail", 4.5f, -20, s => Sting(s, score =>
        {
            score.Play(Drum(64, .3f, .2f), 0, .6f);
            score.Hold(Chord.Read("Dm C#dim"), 0, 1.4f, (key, hold) => Strings(key, hold, .35f, .15f), .2f, centre: 50);
            score.Tune("F4:1.2 E4:.6 C#4:2", 0, Cello, .3f);
        })),
    ];

    static void Sting(Sound sting, Action<Score> write)
    {
        Score score = new(sting.Seconds);
        write(score);
        var (left, right) = score.Finish(Echo.Hall);
        sting.Add(new(left), .5f).Add(new(right), .5f).Out(.6f);
    }
}
