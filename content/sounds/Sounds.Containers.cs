using Wick.Synthesis;
using static Wick.Synthesis.Bodies;
using static Wick.Synthesis.Tones;

namespace Tallowmark.Content;

public static partial class Sounds
{
    /// <summary>Opened and searched, one second each.</summary>
    static Recipe[] Containers =>
    [
        new("BoxOpen_0", 1, -27, s => s.Add(Rummage(.9f)).Out(.1f)),
        // cardboard and planks
        new("BoxOpen_1", 1, -26, s => s
            .Add(Noise(.2f).Band((900, 1700, .15f), .9f).Hill(.5f).Full(), .5f)
            .Add(Wood(260, .02f, .002f), .9f, at: .16f)
            .Add(Rummage(.7f), .45f, at: .26f)
            .In(Echo.Room, .2f).Out(.1f)),
        // a tin door
        new("BoxOpen_2", 1, -24, s => s
            .Add(Clack(1200, .7f), .9f)
            .Add(Tin(230, .07f, .0018f), .55f, at: .05f)
            .Add(Hinge(.4f, 95, 780), .16f, at: .12f)
            .Add(Tin(265, .08f, .0016f), .4f, at: .52f)
            .Add(Rummage(.45f), .2f, at: .5f)
            .In(Echo.Room, .35f).Out(.12f)),
        // a drawer
        new("BoxOpen_3", 1, -25, s => s
            .Add(Scrape(.34f, 750, 60), .7f)
            .Add(Noise(.34f).Low(420).Hill(.6f).Full(), .4f)
            .Add(Wood(175, .035f, .0026f), 1, at: .33f)
            .Add(Rummage(.55f), .35f, at: .42f)
            .In(Echo.Room, .25f).Out(.1f)),
        // a car's boot
        new("BoxOpen_4", 1, -22, s => s
            .Add(Clack(1050, .9f), .8f)
            .Add(Thud(90, .03f), .5f)
            .Add(Hinge(.45f, 60, 520), .22f, at: .12f)
            .Add(Noise(.45f).Band((400, 900, .4f), .7f).Hill(.6f).Full(), .25f, at: .1f)
            .Add(Tin(150, .09f, .003f), .7f, at: .56f)
            .Add(Thud(72, .04f), .5f, at: .56f)
            .In(Echo.Street, .22f).Out(.12f)),
        // a bag
        new("BoxOpen_5", 1, -28, s => s
            .Add(Zip(.36f), .6f, at: .02f)
            .Add(Cloth(.65f), .8f, at: .32f)
            .Out(.1f)),
    ];

    static Sound Rummage(float seconds) => new Sound(seconds)
        .Add(Cloth(seconds, 1900), .8f)
        .Add(Grains(seconds, 7, _ => Dice.Pick(0, 1, 2) switch
        {
            0 => Wood(Dice.Between(350, 900), .012f),
            1 => Tin(Dice.Between(900, 2000), .02f).Gain(.5f),
            _ => Plastic(Dice.Between(500, 1200)),
        }), .28f);

    static Sound Zip(float seconds) => Creak(seconds, Curve.Path((0, 90), (seconds * .5f, 260), (seconds, 330)), .06f)
        .Ring((2100, .0015f, .6f), (3400, .0012f, 1), (5200, .0008f, .7f)).Hill(.5f, .8f).Full();
}
