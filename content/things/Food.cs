using static Tallowmark.Content.Packaging;
using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>What one eats and drinks, fresh and tinned. Outline and one mark tell them apart, not the colour alone.</summary>
static class Food
{
    const int Twig = 0x6F4F34;

    // ---- drinks

    public static void Cola(MeshKit kit)
    {
        Can(kit, 0x9C3F35, 0xA84A3E, .23f, .84f);
        kit.Smooth(Paper).Lathe(0, 0, 0, 10, (.247f, .5f), (.247f, .58f)).Block(0, .22f, -.235f, .09f, .24f, .03f);
        kit.Smooth(Bright).Block(.05f, .84f, 0, .12f, .03f, .06f);
    }

    public static void Juice(MeshKit kit)
    {
        kit.Smooth(0xD6A94A).Block(0, 0, 0, .5f, .72f, .4f).Gable(0, .72f, 0, .5f, .22f, .4f, 0, .03f);
        kit.Smooth(Paper).Block(0, .14f, -.205f, .36f, .36f, .01f);
        kit.Smooth(Leaf).Block(0, .26f, -.22f, .14f, .14f, .01f);
    }

    public static void MineralWater(MeshKit kit) => Bottle(kit, 0x8FB4BC, 0xDCE4E0, neck: .24f, cap: 0x4F7FA0);

    public static void Beer(MeshKit kit) => Bottle(kit, 0x5E4028, 0xC9AE5A, .19f, neck: .36f, cap: Brass);

    public static void Whisky(MeshKit kit)
    {
        kit.Ink(0x9A6A34, Surface.Glass).Block(0, 0, 0, .46f, .62f, .28f, .06f).Lathe(0, .6f, 0, 7, (.1f, 0), (.07f, .08f), (.07f, .26f));
        kit.Smooth(Dark).Disc(0, .86f, 0, .085f, .1f);
        kit.Smooth(Paper).Block(0, .14f, -.15f, .34f, .32f, .01f);
    }

    public static void SoftDrinks(MeshKit kit)
    {
        using (kit.At(.2f, 0, .1f)) MineralWater(kit);
        using (kit.At(-.22f, 0, -.12f)) Cola(kit);
    }

    /// <summary>A bottle with its small glass.</summary>
    public static void Spirits(MeshKit kit)
    {
        Bottle(kit, 0x55704A, Paper, .22f, neck: .32f, cap: Wine);
        kit.Smooth(0xB4BAB8).Lathe(.34f, 0, -.2f, 7, (.09f, 0), (.1f, .2f));
    }

    // ---- sweet and salty

    public static void Chocolate(MeshKit kit)
    {
        kit.Smooth(0x5A3A26).Block(0, .1f, 0, .84f, .1f, .46f, .02f);
        for (int piece = 0; piece < 8; piece++) kit.Block(-.31f + piece / 2 * .207f, .2f, -.11f + piece % 2 * .22f, .17f, .05f, .18f, .02f);
        kit.Smooth(Wine).Block(.2f, .08f, 0, .5f, .19f, .5f);
        kit.Smooth(Brass).Block(-.06f, .09f, 0, .06f, .18f, .5f);
    }

    public static void Crisps(MeshKit kit)
    {
        kit.Smooth(0xB98A3A).Block(0, 0, 0, .66f, .9f, .3f, .1f);
        kit.Smooth(0x9C4A3C).Block(0, .3f, -.01f, .67f, .3f, .3f, .02f);
        kit.Smooth(0xE3CF95).Blob(new(0, .45f, -.16f), new(.16f, .12f, .04f), .05f, 0);
        kit.Smooth(Cream).Block(0, .86f, 0, .62f, .06f, .08f);
    }

    public static void Biscuits(MeshKit kit)
    {
        Pack(kit, Slate, Paper, .8f, .4f, .34f);
        kit.Smooth(0xC9A468).Disc(-.3f, 0, -.36f, .16f, .07f, 9).Disc(.02f, 0, -.42f, .16f, .07f, 9);
    }

    /// <summary>A bar in torn foil.</summary>
    public static void Snack(MeshKit kit)
    {
        Pack(kit, 0xB98A3A, 0x6B3038, .86f, .22f, .34f, soft: true);
        kit.Smooth(Cream);
        foreach (int side in new[] { -1, 1 }) kit.Block(side * .46f, .08f, 0, .08f, .05f, .3f);
    }

    // ---- fresh

    public static void Apple(MeshKit kit)
    {
        kit.Soft = .6f;
        kit.Smooth(0x9C4A3C).Blob(new(0, .34f, 0), new(.36f, .34f, .36f), .03f);
        kit.Soft = 0;
        kit.Smooth(Twig).Bar(new(0, .62f, 0), new(.05f, .84f, 0), .045f);
        kit.Smooth(Leaf).Face(default, new(.05f, .78f, 0), new(.2f, .9f, .08f), new(.32f, .82f, 0), new(.2f, .78f, -.08f));
    }

    public static void Bread(MeshKit kit)
    {
        kit.Soft = .4f;
        kit.Smooth(0xB07F45).Block(0, 0, 0, .95f, .42f, .44f, .14f);
        kit.Soft = 0;
        kit.Smooth(0xDDB980);
        for (int cut = -1; cut <= 1; cut++)
            using (kit.At(cut * .26f, .4f, 0, yaw: 28)) kit.Block(0, 0, 0, .07f, .04f, .3f);
    }

    public static void Cheese(MeshKit kit)
    {
        kit.Smooth(0xD9B24F).Prism(0, .36f, new(-.45f, .28f), new(.5f, .02f), new(-.45f, -.3f));
        kit.Smooth(0xB58F35).Disc(-.2f, .355f, 0, .06f, .012f, 7).Disc(.05f, .355f, .04f, .06f, .012f, 7).Disc(-.33f, .355f, -.14f, .06f, .012f, 7);
        kit.Smooth(0x9C3F35).Block(-.46f, 0, 0, .03f, .37f, .58f);
    }

    public static void Sausages(MeshKit kit)
    {
        kit.Soft = .4f;
        kit.Smooth(0x9C5040);
        for (int i = 0; i < 3; i++)
            using (kit.At(i * .08f, .1f + i * .13f, i * .14f))
                kit.Tube(.09f, 7, new(-.42f, 0, -.2f), new(-.2f, 0, -.28f), new(.18f, 0, -.24f), new(.38f, 0, -.1f));
    }

    public static void Ham(MeshKit kit)
    {
        kit.Soft = .4f;
        kit.Smooth(0xB56E5C);
        using (kit.At(-.1f, .3f, 0, roll: -80)) kit.Lathe(0, -.4f, 0, 9, (.16f, 0), (.3f, .12f), (.26f, .5f), (.08f, .66f));
        kit.Soft = 0;
        kit.Smooth(Paper).Tube(.05f, 6, new(.1f, .32f, 0), new(.5f, .4f, 0)).Blob(new(.52f, .41f, 0), new(.09f, .1f, .1f), .05f, 0);
        kit.Smooth(0xE3B6A0);
        using (kit.At(-.515f, .22f, 0, roll: -80)) kit.Disc(0, 0, 0, .13f, .01f, 9);
    }

    public static void Fish(MeshKit kit)
    {
        kit.Soft = .35f;
        kit.Smooth(0x7E9AA0);
        using (kit.At(-.42f, .2f, 0, roll: -90)) kit.Lathe(0, 0, 0, 8, .45f, (.04f, 0), (.2f, .16f), (.2f, .4f), (.05f, .76f));
        kit.Soft = 0;
        kit.Smooth(0x5E7F86).Plate(.05f, (.32f, .2f), (.54f, .4f), (.48f, .2f), (.54f, .02f));
        kit.Smooth(Dark).Block(-.27f, .24f, -.08f, .05f, .05f, .03f);
    }

    public static void Eggs(MeshKit kit)
    {
        kit.Smooth(0x8C8F80).Block(0, 0, 0, .95f, .2f, .5f, .03f);
        kit.Soft = .5f;
        for (int egg = 0; egg < 6; egg++)
            kit.Smooth(egg % 3 == 1 ? 0xD9B68C : 0xE9DCC6).Blob(new(-.3f + egg % 3 * .3f, .27f, -.11f + egg / 3 * .23f), new(.12f, .16f, .12f), 0);
    }

    public static void Pizza(MeshKit kit)
    {
        kit.Smooth(0xC08F50).Prism(0, .08f, new(-.42f, .34f), new(.02f, -.5f), new(.42f, .34f));
        kit.Smooth(0xD9B24F).Prism(.08f, .03f, new(-.34f, .24f), new(.02f, -.46f), new(.34f, .24f));
        kit.Smooth(0x9C3F35).Disc(-.14f, .1f, .1f, .08f, .03f, 7).Disc(.14f, .1f, .04f, .08f, .03f, 7).Disc(0, .1f, -.2f, .08f, .03f, 7);
        kit.Smooth(0xB07F45).Block(0, 0, .36f, .9f, .15f, .1f, .04f);
    }

    public static void Noodles(MeshKit kit)
    {
        kit.Smooth(Paper).Lathe(0, 0, 0, 10, (.24f, 0), (.34f, .56f));
        kit.Smooth(0x9C4A3C).Lathe(0, 0, 0, 10, (.285f, .18f), (.32f, .4f));
        kit.Smooth(0xDDB95A);
        for (int i = -2; i <= 2; i++) kit.Tube(.03f, 4, new(i * .1f, .56f, -.2f), new(i * .08f, .62f, 0), new(i * .1f, .56f, .2f));
        kit.Smooth(Twig).Bar(new(-.1f, .5f, 0), new(.3f, 1, .1f), .03f).Bar(new(0, .5f, 0), new(.42f, .94f, .05f), .03f);
    }

    public static void Soup(MeshKit kit)
    {
        kit.Smooth(0xB9A58C).Lathe(0, 0, 0, 10, (.18f, 0), (.36f, .26f), (.38f, .3f));
        kit.Smooth(0x8F4A3A).Disc(0, .27f, 0, .33f, .035f, 10);
        kit.Smooth(Leaf).Block(-.12f, .3f, .08f, .09f, .02f, .06f).Block(.08f, .3f, -.14f, .09f, .02f, .06f).Block(-.05f, .3f, -.08f, .09f, .02f, .06f);
        kit.Smooth(0xB4BAB8).Bar(new(.1f, .3f, 0), new(.5f, .62f, .1f), .05f);
    }

    /// <summary>A plate with something of everything.</summary>
    public static void Meal(MeshKit kit)
    {
        kit.Smooth(0xB9B6AC).Lathe(0, 0, 0, 12, (.4f, 0), (.48f, .08f));
        kit.Soft = .4f;
        kit.Smooth(0x9C5040).Blob(new(-.14f, .16f, 0), new(.2f, .13f, .16f), .08f);
        kit.Smooth(0xE3CF95).Blob(new(.16f, .14f, .12f), new(.16f, .1f, .14f), .12f);
        kit.Smooth(Leaf).Blob(new(.16f, .13f, -.16f), new(.15f, .08f, .12f), .15f);
        kit.Soft = 0;
        kit.Smooth(Steel).Bar(new(-.56f, .03f, -.3f), new(-.5f, .03f, .35f), .05f, .03f);
    }

    // ---- tins

    public static void Beans(MeshKit kit)
    {
        Can(kit, 0x6F5A44, Paper);
        kit.Soft = .5f;
        kit.Smooth(0x8C4A3A);
        foreach (var (x, y) in new[] { (-.09f, .32f), (.07f, .3f), (0, .4f) }) kit.Blob(new(x, y, -.31f), new(.08f, .05f, .03f), .03f, 0);
    }

    /// <summary>A flat tin with a fish on its lid.</summary>
    public static void TinnedFish(MeshKit kit)
    {
        kit.Smooth(0x4F7FA0).Block(0, 0, 0, .85f, .2f, .56f, .08f);
        kit.Smooth(Bright).Block(0, .2f, 0, .74f, .02f, .44f);
        kit.Smooth(0x4F7FA0);
        using (kit.At(-.05f, .225f, 0))
            kit.Patch(0, 0, 0, .22f, .1f, 10, 0).Face(new(0, -1, 0), new(.18f, .001f, 0), new(.32f, .001f, .1f), new(.32f, .001f, -.1f));
    }

    public static void TinnedMeat(MeshKit kit)
    {
        kit.Smooth(Wine).Block(0, 0, 0, .62f, .46f, .4f, .07f);
        kit.Smooth(Paper).Block(0, .12f, 0, .63f, .2f, .41f, .02f);
        kit.Smooth(0xB4BAB8).Block(0, .46f, 0, .5f, .02f, .28f);
        kit.Smooth(0x9C5040).Block(0, .17f, -.21f, .2f, .1f, .01f);
    }

    public static void TinnedFruit(MeshKit kit)
    {
        Can(kit, Leaf, 0xD9B24F, .3f, .6f);
        kit.Soft = .5f;
        foreach (float x in new[] { -.07f, .09f }) kit.Smooth(0xB5533F).Blob(new(x, .29f, -.31f), new(.07f, .07f, .03f), 0, 0);
    }

    /// <summary>Its lid stands open.</summary>
    public static void OpenTin(MeshKit kit)
    {
        Can(kit, Steel, Teal, .32f, .56f);
        kit.Smooth(0x9C5040).Disc(0, .565f, 0, .25f, .015f, 10);
        kit.Smooth(Bright);
        using (kit.At(0, .58f, .3f, pitch: 68)) kit.Disc(0, 0, -.28f, .28f, .025f, 10);
    }
}
