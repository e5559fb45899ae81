using Wick.Synthesis;
using static Tallowmark.Content.Instruments;

namespace Tallowmark.Content;

/// <summary>The city by night, and houses: no beat. Things happen at free times, half tones side by side.</summary>
public static partial class Music
{
    static void Bowls(Score score)
    {
        Ground(score, 38, .16f);
        foreach (var (at, key) in new[] { (2f, 62f), (9.5f, 69f), (17f, 63f), (27f, 57f), (34.5f, 70f), (41f, 62f) })
            score.Play(Bowl(key, 7), at, .2f, Anywhere(.7f), wet: .8f);
        score.Play(Choir(62, 7, "uuo"), 20, .1f, side: .5f, wet: .9f);
        score.Play(Choir(63, 6, "uou"), 24, .07f, side: -.5f, wet: .9f);
        score.Air(260, .03f);
    }

    /// <summary>A slow heart, and metal under a bow.</summary>
    static void SlowHeart(Score score)
    {
        for (int beat = 0; beat < 12; beat++)
        {
            // now and then it misses one
            if (beat % 6 == 5) continue;
            score.Play(Drum(72, .09f, .08f), beat * 4, .09f, wet: .3f);
            score.Play(Drum(66, .1f, .06f), beat * 4 + .42f, .06f, wet: .3f);
        }
        foreach (var (at, key) in new[] { (3f, 64f), (12f, 70f), (21f, 65f), (31f, 76f), (38f, 71f) })
            score.Play(Bowl(key, 10, bowed: true), at, .16f, Anywhere(.8f), wet: .8f);
        score.Play(Cello(40, 8), 26, .08f, side: -.4f, wet: .9f);
        score.Play(Cello(41, 7), 29, .07f, side: .4f, wet: .9f);
        score.Air(190, .05f, turns: 2);
    }

    /// <summary>Single notes of a piano, each a little wrong beside the last.</summary>
    static void WrongNotes(Score score)
    {
        Ground(score, 35, .11f);
        score.Tune("F#4:5 C5:4 | B4:7 | D4:2 F4:6 | E4:9 | C5:3 F#4:4 | -:2 B3:6", 1, (key, _) => Piano(key, 6, .35f), .26f, side: .1f, wet: .9f);
        score.Tune("B2:12 | C3:12 | B2:11 | A#2:13", 0, (key, _) => Piano(key, 8, .1f), .24f, side: -.2f, wet: .7f);
        score.Air(700, .012f);
    }

    /// <summary>Strings lean against each other; wood ticks in the dark.</summary>
    static void LeaningStrings(Score score)
    {
        foreach (var (at, key) in new[] { (0f, 69), (1.5f, 70), (3f, 76), (13f, 68), (15f, 69), (16f, 75), (27f, 71), (28f, 72), (31f, 65), (38f, 64), (39f, 70) })
            score.Play(Strings(key, 8, .12f, 3.5f), at, .075f, Anywhere(.8f), wet: .8f);
        for (float at = 4; at < 47; at += Dice.Between(1.7f, 6))
        {
            score.Play(Bodies.Wood(Dice.Pick(240f, 310f, 520f), .03f), at, .16f, Anywhere(.9f), wet: .8f);
            if (Dice.Between(0, 1) < .4f) score.Play(Bodies.Wood(410, .02f), at + .13f, .09f, Anywhere(.9f), wet: .8f);
        }
        foreach (var (at, key) in new[] { (8, 40), (24, 41), (40, 40) }) score.Play(Strings(key, 6, .03f, 3), at, .07f, wet: .5f);
        score.Air(900, .01f);
    }

    /// <summary>Somebody's music box, nearly run down, which remembers half of the tune.</summary>
    static void MusicBox(Score score)
    {
        score.Tune("A4 D5:2 E5 | F5:5 | -:3 | C5:2 D5:2 | A4:6 | -:6 | A4 D5:2.2 E5:1.3 | F5:4.5",
            1, (key, _) => Tongue(key + 12 + Anywhere(.12f)), .16f, side: .35f, wet: .7f);
        foreach (var (at, key) in new[] { (0, 50), (12, 46), (22, 53), (32, 49) }) score.Play(Strings(key, 10, .04f, 3.5f), at, .1f, side: -.3f);
        score.Play(Sounds.Hinge(2.4f, 26, 240), 17, .05f, side: -.8f, wet: .8f);
        score.Play(Sounds.Hinge(1.8f, 33, 300), 37, .04f, side: .8f, wet: .8f);
        score.Air(240, .035f);
    }

    /// <summary>Strings of a piano, stopped by a hand. Five beats, so one never settles.</summary>
    static void StoppedStrings(Score score)
    {
        for (int bar = 0; bar < 12; bar++)
        {
            if (bar is 4 or 5 or 10 or 11) continue;
            score.Tune(bar % 4 == 3 ? "E3 -:.5 E3:.5 F3 -:2" : "E3 -:.5 E3:.5 B3 - G3", bar * 5,
                (key, _) => Piano(key, 1.2f, .6f).Fade(.001f, .09f).Add(Bodies.Wood(180, .02f), .25f), .3f, side: -.15f, wet: .5f);
        }
        foreach (var (at, key) in new[] { (8, 64), (22, 65), (28, 59), (47, 70), (54, 64) }) score.Play(Bowl(key, 6, bowed: true), at, .12f, Anywhere(.7f), wet: .7f);
        score.Play(Strings(40, 13, .04f, 5), 18, .1f, wet: .4f);
        score.Play(Strings(41, 9, .04f, 4), 44, .09f, wet: .4f);
        score.Air(330, .03f);
    }

    /// <summary>Breath on the other side of the wall.</summary>
    static void BehindTheWall(Score score)
    {
        foreach (var (at, key) in new[] { (0, 57), (4, 58), (8, 52), (19, 56), (22, 57), (25, 51), (36, 58), (38, 59) })
            score.Play(Choir(key, 7, "uhu").Low(900), at, .11f, Anywhere(.8f), wet: .7f);
        for (int breath = 0; breath < 5; breath++)
            score.Play(Tones.Noise(3.6f).Band((500, 900, 3), 1.4f).Hill(.4f, 2).Full(), breath * 9.6f + 2, .035f, side: breath % 2 == 0 ? -.7f : .7f, wet: .5f);
        foreach (int at in new[] { 13, 31, 44 }) score.Play(Cello(45, 5), at, .05f, side: .2f, wet: .7f);
        score.Air(210, .05f);
    }

    /// <summary>One deep note and its fifth, under everything.</summary>
    static void Ground(Score score, int key, float gain)
    {
        for (int at = 0; at < 48; at += 12)
        {
            score.Play(Strings(key, 13, .05f, 4), at, gain, side: -.3f, wet: .4f);
            score.Play(Strings(key + 7, 13, .04f, 5), at + 3, gain * .5f, side: .3f, wet: .5f);
        }
    }

    static float Anywhere(float most) => Dice.Between(-most, most);
}
