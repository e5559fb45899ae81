using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>The few things that the story hands from one to the next.</summary>
static class Keepsakes
{
    /// <summary>Keys on a ring. The label tells whose.</summary>
    public static Action<MeshKit> Key(int metal, int label) => kit =>
    {
        kit.Smooth(metal).Lathe(-.24f, .02f, 0, 9, (.2f, 0), (.2f, .06f));
        kit.Smooth(Dark).Disc(-.24f, .08f, 0, .1f, .008f);
        kit.Smooth(metal).Block(.18f, .02f, 0, .56f, .06f, .08f).Block(.36f, .02f, -.09f, .07f, .06f, .14f).Block(.24f, .02f, -.07f, .06f, .06f, .1f);
        kit.Smooth(label);
        using (kit.At(-.42f, 0, .16f, yaw: 30)) kit.Block(0, 0, .1f, .22f, .04f, .36f, .01f);
    };

    public static void LunchTin(MeshKit kit)
    {
        kit.Smooth(0x7E9AA0).Block(0, 0, 0, .86f, .34f, .56f, .09f);
        kit.Smooth(0x5E7F86).Block(0, .2f, 0, .88f, .04f, .58f, .02f);
        kit.Smooth(Bright).Tube(.03f, 4, new(-.2f, .33f, 0), new(-.16f, .5f, 0), new(.16f, .5f, 0), new(.2f, .33f, 0));
        kit.Smooth(0xD9762F).Box(.24f, .34f, -.1f, .14f, .006f, .2f);
    }

    public static void PocketWatch(MeshKit kit)
    {
        kit.Smooth(Brass).Disc(0, 0, 0, .32f, .1f, 12);
        kit.Smooth(White).Disc(0, .1f, 0, .26f, .012f, 12);
        kit.Smooth(Dark).Box(0, .112f, .08f, .03f, .008f, .18f).Box(.06f, .112f, 0, .14f, .008f, .03f);
        kit.Smooth(Brass).Disc(0, .02f, .38f, .07f, .06f).Tube(.022f, 4, new(0, .03f, .44f), new(.2f, .02f, .6f), new(.46f, .02f, .42f), new(.5f, .02f, .1f));
    }

    public static void Recorder(MeshKit kit)
    {
        kit.Smooth(0xB5553A).Block(0, 0, 0, .86f, .36f, .56f, .05f);
        kit.Smooth(Dark).Box(-.1f, .36f, 0, .5f, .02f, .34f);
        kit.Smooth(White).Disc(-.22f, .38f, 0, .1f, .02f).Disc(.02f, .38f, 0, .1f, .02f);
        kit.Glowing(0xF0765A).Disc(.3f, .36f, .12f, .05f, .03f);
        kit.Smooth(White).Box(0, .12f, -.285f, .6f, .1f, .01f);
    }

    /// <summary>A piece of the sawn nameplate.</summary>
    public static void Plate(MeshKit kit)
    {
        kit.Smooth(0xD0A640).Prism(0, .07f, new(-.42f, -.26f), new(.36f, -.3f), new(.42f, .24f), new(-.38f, .28f));
        kit.Smooth(0x7A5A24);
        foreach (float x in new[] { -.18f, .16f })
            kit.Box(x - .07f, .07f, 0, .05f, .012f, .3f).Box(x + .07f, .07f, 0, .05f, .012f, .3f).Box(x, .07f, .02f, .12f, .012f, .05f);
        kit.Smooth(Dark).Disc(-.34f, .07f, .2f, .03f, .01f, 6).Disc(.34f, .07f, -.22f, .03f, .01f, 6);
    }

    public static Action<MeshKit> Card(int color) => kit =>
    {
        kit.Smooth(color).Block(0, 0, 0, .82f, .03f, .54f, .01f);
        kit.Smooth(White).Box(-.2f, .03f, .04f, .26f, .006f, .3f).Box(.18f, .03f, .12f, .3f, .006f, .05f).Box(.18f, .03f, .02f, .3f, .006f, .05f);
        kit.Smooth(Dark).Box(0, .03f, -.19f, .82f, .006f, .08f);
    };

    // ---- signs of the five kinds of achievements

    /// <summary>Places.</summary>
    public static void Compass(MeshKit kit)
    {
        kit.Smooth(Brass).Forward(0, 0, 0, 14, (.5f, 0), (.5f, .14f));
        kit.Smooth(White).Forward(0, 0, -.01f, 14, (.42f, 0), (.42f, .02f));
        kit.Smooth(0xA8402F).Plate(.04f, (-.09f, 0), (.09f, 0), (.12f, .36f));
        kit.Smooth(Dark).Plate(.04f, (-.09f, 0), (-.12f, -.36f), (.09f, 0));
    }

    /// <summary>Survival.</summary>
    public static void Heart(MeshKit kit)
    {
        kit.Soft = .35f;
        kit.Smooth(0xA8483A).Blob(new(-.2f, .16f, 0), new(.28f, .28f, .2f), 0).Blob(new(.2f, .16f, 0), new(.28f, .28f, .2f), 0);
        kit.Soft = 0;
        kit.Plate(.26f, (0, -.48f), (.44f, .04f), (.2f, .3f), (-.2f, .3f), (-.44f, .04f));
        kit.Smooth(White).Plate(.3f, (-.36f, -.02f), (-.12f, -.02f), (-.12f, .06f), (-.36f, .06f))
            .Plate(.3f, (.1f, -.02f), (.36f, -.02f), (.36f, .06f), (.1f, .06f));
        kit.Bar(new(-.14f, .02f, -.16f), new(-.04f, .22f, -.16f), .07f)
            .Bar(new(-.04f, .22f, -.16f), new(.04f, -.18f, -.16f), .07f).Bar(new(.04f, -.18f, -.16f), new(.12f, .02f, -.16f), .07f);
    }

    /// <summary>Fighting.</summary>
    public static void CrossedBlades(MeshKit kit)
    {
        foreach (int side in new[] { -1, 1 })
            using (kit.At(side * -.22f, -.3f, side * .04f, roll: side * -38)) MeleeWeapons.ShortSword(kit);
    }

    /// <summary>Food and medicine.</summary>
    public static void Cutlery(MeshKit kit)
    {
        kit.Smooth(Paper).Forward(0, 0, .02f, 14, (.36f, 0), (.36f, .06f));
        kit.Smooth(0xC8B68E).Forward(0, 0, 0, 14, (.24f, 0), (.24f, .03f));
        kit.Smooth(Steel).Block(-.48f, -.45f, 0, .06f, .6f, .04f);
        for (int tine = -1; tine <= 1; tine++) kit.Block(-.48f + tine * .06f, .14f, 0, .035f, .32f, .03f);
        kit.Block(-.48f, .12f, 0, .16f, .06f, .04f).Block(.48f, -.45f, 0, .06f, .5f, .04f).Plate(.03f, (.45f, .02f), (.55f, .06f), (.55f, .36f), (.45f, .46f));
    }

    /// <summary>Everything else that one does with one's days.</summary>
    public static void Gear(MeshKit kit)
    {
        kit.Smooth(Steel).Forward(0, 0, 0, 14, (.36f, 0), (.36f, .16f));
        for (int tooth = 0; tooth < 8; tooth++)
            using (kit.At(0, 0, .08f, roll: tooth * 45)) kit.Block(0, .32f, 0, .16f, .16f, .16f);
        kit.Smooth(Dark).Forward(0, 0, -.01f, 10, (.15f, 0), (.15f, .02f));
    }
}
