/*
 * Draws small goods and gear into the MeshKit it is given and keeps no state of its own. The
 * methods fit Action<MeshKit>, so UseItems picks them by row for its mesh store, and BombAndLure
 * makes its meshes from Bomb and Lure; a change to those two shows in both places. Order matters
 * within a method: a paint call such as Smooth colours the shapes after it until the next paint
 * call. Heights count up from the ground at 0, and stacked parts start where the part below ends.
 */
using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>Coins, batteries, parts, and what goes off.</summary>
static class Supplies
{
    public static void Shells(MeshKit kit)
    {
        kit.Smooth(0xDCCBA6).Block(0, 0, 0, .84f, .34f, .5f, .02f);
        for (int shell = 0; shell < 8; shell++)
        {
            // Integer division gives the column and the remainder the row, so eight shells fill
            // four columns of two. Shell 5 is in column 2, row 1: x = -.29 + 2 * .195 = .1, z =
            // -.11 + .22 = .11. They start at .3, sunk .04 into a box .34 high.
            float x = -.29f + shell / 2 * .195f, z = -.11f + shell % 2 * .22f;
            kit.Smooth(Brass).Disc(x, .3f, z, .09f, .12f, 7);
            kit.Smooth(0x9C3F35).Disc(x, .42f, z, .082f, .24f, 7);
        }
    }

    public static void Coins(MeshKit kit)
    {
        // The last coin ends at 4 * .075 + .06 = .36, which is why the stamp on this pile lies at
        // .365. A change of count or step must move that stamp too.
        for (int coin = 0; coin < 5; coin++) kit.Smooth(0xD0A640).Disc(-.14f + kit.Range(-.02f, .02f), coin * .075f, 0, .22f, .06f, 11);
        kit.Disc(.27f, 0, -.12f, .22f, .06f, 11);
        kit.Smooth(0xA67F2A).Disc(.27f, .06f, -.12f, .12f, .012f).Disc(-.14f, .365f, 0, .12f, .012f);
    }

    public static void Batteries(MeshKit kit)
    {
        foreach (var (x, z) in new[] { (-.17f, 0f), (.17f, .05f) })
        {
            kit.Smooth(0x33383A).Disc(x, 0, z, .15f, .46f, 9);
            kit.Smooth(0xC08A3A).Disc(x, .46f, z, .15f, .24f, 9);
            kit.Smooth(Bright).Disc(x, .7f, z, .06f, .07f, 7);
        }
    }

    public static void WeaponParts(MeshKit kit)
    {
        kit.Smooth(0x7E888A);
        using (kit.At(-.18f, .08f, .05f))
        {
            // Eight steps of 45 degrees close the circle. Each tooth starts inside the disc of
            // radius .25, so no gap shows at its root.
            for (int tooth = 0; tooth < 8; tooth++)
                using (kit.At(0, 0, 0, yaw: tooth * 45)) kit.Block(0, 0, -.27f, .1f, .14f, .12f);
            kit.Disc(0, 0, 0, .25f, .14f, 9);
            kit.Smooth(Dark).Disc(0, .14f, 0, .09f, .012f, 7);
        }
        kit.Smooth(0x4A5258);
        for (int winding = 0; winding < 7; winding++) kit.Across(.14f + winding * .06f, .12f, -.25f, 7, (.1f, 0), (.1f, .028f));
        kit.Smooth(0xB08A4A).Disc(.36f, 0, .18f, .13f, .1f, 6).Disc(.36f, .1f, .18f, .06f, .24f, 7);
    }

    /// <summary>Folded cloth, a reel and a needle.</summary>
    public static void ClothingParts(MeshKit kit)
    {
        kit.Smooth(Slate).Block(-.08f, 0, 0, .7f, .16f, .54f, .05f);
        kit.Smooth(0xA8A08E).Block(-.08f, .16f, 0, .66f, .14f, .5f, .05f);
        kit.Smooth(Wine).Block(-.08f, .3f, 0, .6f, .12f, .46f, .04f);
        kit.Smooth(Wood).Disc(.38f, 0, -.2f, .13f, .04f).Disc(.38f, .26f, -.2f, .13f, .04f);
        kit.Smooth(0xC9AE5A).Disc(.38f, .04f, -.2f, .11f, .22f);
        kit.Smooth(Bright).Bar(new(-.2f, .45f, -.1f), new(.16f, .47f, .1f), .025f);
    }

    public static void Gunpowder(MeshKit kit)
    {
        kit.Smooth(0x4A4F4A).Lathe(0, 0, 0, 9, (.3f, 0), (.3f, .55f), (.22f, .62f));
        // The label is .005 wider than the drum, or the two surfaces would coincide and flicker.
        kit.Smooth(Red).Lathe(0, 0, 0, 9, (.305f, .16f), (.305f, .42f));
        kit.Smooth(0xB4BAB8).Disc(0, .62f, 0, .14f, .1f, 9);
        kit.Ink(0x2A2C2E).Patch(.3f, .012f, -.38f, .26f, .16f, 9, .25f).Lathe(.32f, .01f, -.38f, 7, (.17f, 0), (0, .12f));
    }

    /// <summary>Five sticks, a clock and a wire.</summary>
    public static void Bomb(MeshKit kit)
    {
        // Three sticks below and two above, each row centred: row 0 gives x = -.32, 0, .32 and row
        // 1 gives -.16, .16, over the gaps.
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 3 - row; i++)
                kit.Smooth(Red).Forward((i - (2 - row) * .5f) * .32f, .15f + row * .27f, -.5f, 8, (.15f, 0), (.15f, 1));
        kit.Smooth(Dark).Block(0, 0, -.25f, 1.02f, .34f, .1f).Block(0, 0, .25f, 1.02f, .34f, .1f);
        kit.Smooth(0x4E5A58).Block(0, .5f, 0, .5f, .2f, .42f, .03f);
        kit.Glowing(0xB7D98A).Block(0, .7f, 0, .34f, .02f, .18f);
        kit.Smooth(0xC9AE5A).Tube(.03f, 4, new(.2f, .6f, .1f), new(.5f, .75f, .3f), new(.45f, .3f, .5f));
    }

    /// <summary>A box that beeps, with a lamp and an aerial.</summary>
    public static void Lure(MeshKit kit)
    {
        kit.Smooth(0x4E5A58).Lathe(0, 0, 0, 8, (.3f, 0), (.3f, .34f), (.16f, .42f));
        kit.Glowing(0xF0765A).Lathe(0, .42f, 0, 8, (.12f, 0), (.12f, .12f), (.05f, .18f));
        kit.Smooth(0xB4BAB8).Bar(new(.2f, .3f, 0), new(.3f, 1, 0), .03f);
        kit.Smooth(0x23282B);
        for (int slot = -1; slot <= 1; slot++) kit.Block(slot * .13f, .14f, -.28f, .08f, .14f, .04f);
        kit.Smooth(0xC9AE5A).Lathe(0, 0, 0, 8, (.31f, .04f), (.31f, .1f));
    }
}
