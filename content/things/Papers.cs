using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>What people have written, drawn and recorded. It lies flat, its upper edge to +z.</summary>
static class Papers
{
    const int Written = 0x6A6256;

    static void Lines(MeshKit kit, float width, int count, float from, float height = .045f)
    {
        kit.Smooth(Written);
        for (int line = 0; line < count; line++) kit.Box(-.02f * (line % 2), height, from - line * .11f, width * (line == count - 1 ? .5f : 1), .004f, .028f);
    }

    /// <summary>A storm lamp: chapters of the player's own story.</summary>
    public static void Lamp(MeshKit kit)
    {
        kit.Smooth(0x4E5A58).Lathe(0, 0, 0, 9, (.3f, 0), (.3f, .1f), (.22f, .16f)).Lathe(0, .62f, 0, 9, (.24f, 0), (.12f, .14f), (.1f, .2f));
        kit.Glowing(0xFFD08A).Lathe(0, .16f, 0, 8, (.12f, 0), (.18f, .2f), (.1f, .46f));
        kit.Smooth(Brass).Tube(.025f, 4, new(-.28f, .08f, 0), new(-.3f, .7f, 0), new(0, 1, 0), new(.3f, .7f, 0), new(.28f, .08f, 0));
    }

    public static void Sheets(MeshKit kit)
    {
        kit.Smooth(0xD9CBA8);
        using (kit.At(.1f, 0, .1f, yaw: -14)) kit.Block(0, 0, 0, .8f, .02f, .56f);
        kit.Smooth(0xEAE0C8).Block(0, .02f, 0, .62f, .02f, .8f);
        Lines(kit, .46f, 5, .24f);
        kit.Smooth(0x9C3F35).Lathe(.16f, .04f, -.27f, 8, (.07f, 0), (.06f, .02f));
    }

    public static void Diary(MeshKit kit)
    {
        kit.Smooth(Teal).Block(0, 0, 0, .66f, .05f, .86f, .01f);
        kit.Smooth(Paper).Block(.02f, .05f, 0, .6f, .09f, .8f);
        kit.Smooth(Teal).Block(0, .14f, 0, .66f, .04f, .86f, .01f);
        kit.Smooth(0xD8CBB2).Box(.04f, .18f, .14f, .36f, .012f, .2f);
        kit.Smooth(0x9C4A3C).Box(.2f, .18f, 0, .05f, .012f, .87f);
    }

    /// <summary>A framed picture of a house on a hill.</summary>
    public static void Picture(MeshKit kit)
    {
        kit.Smooth(Wood).Block(0, 0, 0, .84f, .06f, .92f, .02f);
        kit.Smooth(0xEAE4D4).Box(0, .06f, 0, .7f, .01f, .78f);
        kit.Smooth(0x7FA0A2).Box(0, .07f, .08f, .58f, .008f, .54f);
        kit.Smooth(0x8C9A72).Box(0, .078f, -.1f, .58f, .006f, .2f);
        kit.Smooth(0xC9A98A).Box(.08f, .084f, 0, .2f, .008f, .24f);
        kit.Smooth(0x96584A).Box(.08f, .09f, .14f, .26f, .008f, .09f);
    }

    public static void Envelope(MeshKit kit)
    {
        kit.Smooth(0xE0D2B0).Block(0, 0, 0, .9f, .05f, .6f, .01f);
        kit.Smooth(0xC8B68E).Face(default, new(-.44f, .056f, .29f), new(.44f, .056f, .29f), new(0, .062f, -.06f));
        kit.Smooth(0x9C3F35).Lathe(0, .05f, -.04f, 9, (.1f, 0), (.08f, .03f));
        kit.Smooth(Slate).Box(.33f, .055f, -.18f, .12f, .006f, .14f);
    }

    public static void Notice(MeshKit kit)
    {
        kit.Smooth(0xA98756).Block(0, 0, 0, .9f, .05f, .92f, .02f);
        kit.Smooth(0xEDE3C4);
        using (kit.At(0, .05f, 0, yaw: 6)) kit.Box(0, 0, 0, .64f, .015f, .74f);
        kit.Smooth(0x3B3A38).Box(0, .068f, .22f, .48f, .006f, .1f);
        Lines(kit, .44f, 4, .06f, .068f);
        kit.Smooth(0x9C3F35).Lathe(0, .06f, .33f, 7, (.05f, 0), (.035f, .07f));
    }

    public static void Phone(MeshKit kit)
    {
        kit.Smooth(0x2B3036).Block(0, 0, 0, .46f, .09f, .86f, .03f);
        kit.Glowing(0x6FBFA8).Box(0, .09f, .04f, .38f, .008f, .62f);
        kit.Smooth(0xB9B6AC).Disc(0, .09f, -.35f, .045f, .01f);
        kit.Glowing(0xDDEFE0).Box(-.05f, .1f, .2f, .2f, .006f, .05f).Box(0, .1f, .08f, .28f, .006f, .03f);
    }

    /// <summary>A third of the plan of the bunker's gate, torn off: sheet one, two or three.</summary>
    public static Action<MeshKit> Plan(int sheet) => kit =>
    {
        kit.Smooth(0x8FA9B4)
            .Prism(0, .03f, new(-.4f, -.4f), new(.3f, -.42f), new(.42f, -.2f),
                new(.36f, .06f), new(.42f, .3f), new(.34f, .42f), new(-.4f, .4f));
        kit.Smooth(White);
        for (int line = 0; line < 3; line++) kit.Box(-.06f, .03f, -.24f + line * .2f, .5f - line * .08f, .006f, .025f);
        kit.Box(-.2f + sheet * .08f, .03f, 0, .025f, .006f, .6f);
        if (sheet == 1) kit.Lathe(-.14f, .03f, .16f, 9, (.13f, 0), (.13f, .006f));
        if (sheet == 2) kit.Box(.1f, .03f, -.14f, .22f, .006f, .22f);
        if (sheet == 3) kit.Face(default, new(-.26f, .04f, -.3f), new(0, .04f, -.3f), new(-.13f, .04f, -.04f));
        kit.Smooth(0x9C3F35).Disc(.16f, .03f, .28f, .05f, .012f);
    };
}
