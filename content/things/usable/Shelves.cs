using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

enum Goods { Mixed, Tins, Cartons, Bottles, Medicine }

/// <summary>Boards with something on them: behind glass, in a shop, at home.</summary>
static class Shelves
{
    /// <summary>A row of goods on a board, with gaps.</summary>
    public static void Row(MeshKit kit, float width, Goods goods, float depth)
    {
        for (float x = -width / 2 + .25f; x < width / 2 - .15f;)
        {
            float wide = kit.Range(.24f, .42f);
            if (kit.Chance(.33f))
            {
                x += kit.Range(.3f, .9f);
                continue;
            }
            One(kit, goods == Goods.Mixed ? kit.Pick(Goods.Tins, Goods.Cartons, Goods.Bottles) : goods, x, wide, depth);
            x += wide + .06f;
        }
    }

    static void One(MeshKit kit, Goods goods, float x, float width, float depth)
    {
        switch (goods)
        {
            case Goods.Tins:
                kit.Smooth(kit.Pick(0x9C4A3C, 0xC0A468, 0x5F7D6A, 0xB9B6AC)).Disc(x, 0, 0, width * .45f, .34f, 7);
                break;
            case Goods.Cartons:
                kit.Smooth(kit.Pick(0xC0A468, Slate, 0xA8503C, 0x8C9A72, Cream)).Box(x, 0, 0, width, kit.Range(.35f, .6f), depth);
                break;
            case Goods.Bottles:
                kit.Ink(kit.Pick(0x6F8F6A, 0x8A6B42, 0x7FA0A2), Surface.Glass).Lathe(x, 0, 0, 6, (.12f, 0), (.12f, .34f), (.05f, .44f), (.05f, .58f));
                break;
            default:
                kit.Smooth(kit.Pick(White, 0xD3DDD8, 0x9FBFB2)).Box(x, 0, 0, width, kit.Range(.25f, .4f), depth);
                kit.Smooth(MedicalGreen).Box(x, .1f, -depth / 2, width * .5f, .08f, .03f);
                break;
        }
    }

    public static void Books(MeshKit kit, float width, float fill)
    {
        for (float x = -width / 2 + .15f; x < width / 2 - .2f;)
        {
            float thick = kit.Range(.1f, .2f);
            if (!kit.Chance(fill))
            {
                x += kit.Range(.2f, .7f);
                continue;
            }
            kit.Smooth(kit.Pick(0x8E4B3A, Slate, 0xC0A468, 0x5F6B45, 0x6B5570, 0xB9AF9A));
            using (kit.At(x, 0, -.05f, roll: kit.Chance(.16f) ? 14 : 0)) kit.Box(0, 0, 0, thick, kit.Range(.45f, .7f), .5f);
            x += thick + .02f;
        }
    }

    public static void Bookshelf(MeshKit kit, Look look)
    {
        kit.Ink(look.Wood, Surface.Worn).Box(0, 0, .38f, 3.4f, 3.85f, .08f);
        foreach (int side in new[] { -1, 1 }) kit.Box(side * 1.66f, 0, 0, .12f, 3.85f, .85f);
        for (int board = 0; board <= 4; board++)
        {
            kit.Ink(Oak, Surface.Worn).Block(0, board * .95f, 0, 3.3f, .1f, .85f);
            if (board == 4) continue;
            using (kit.At(0, board * .95f + .1f, -.05f)) Books(kit, 3.3f, look.Full ? .85f : .4f);
        }
    }

    public static void Shop(MeshKit kit, Look look)
    {
        kit.Smooth(0xBDB6A2).Box(0, .1f, 0, 3.3f, 2.2f, .1f);
        foreach (int side in new[] { -1, 1 })
            for (int board = 0; board < 3; board++)
            {
                kit.Smooth(0xCFC6AE).Block(0, .16f + board * .72f, side * .34f, 3.3f, .08f, .6f);
                if (!look.Full && !kit.Chance(.3f)) continue;
                using (kit.At(0, .24f + board * .72f, side * .36f)) Row(kit, 3.3f, Goods.Mixed, .34f);
            }
        kit.Smooth(Teal);
        foreach (int side in new[] { -1, 1 }) kit.Box(side * 1.66f, 0, 0, .1f, 2.3f, 1.3f);
    }

    public static void MedicineCabinet(MeshKit kit, Look look)
    {
        kit.Smooth(0xDCDDD2).Box(0, 0, 0, 1.9f, 2.5f, .8f, .06f);
        kit.Ink(0x39454A).Box(0, .95f, -.4f, 1.7f, 1.4f, .04f);
        for (int board = 0; board < 2; board++)
            using (kit.At(0, 1 + board * .68f, -.44f))
            {
                kit.Smooth(0xCFD3CB).Box(0, -.05f, 0, 1.7f, .05f, .14f);
                if (look.Full) Row(kit, 1.8f, Goods.Medicine, .14f);
            }
        kit.Smooth(0xC6CBC4).Box(0, .1f, -.42f, 1.7f, .75f, .08f, .03f);
        kit.Cross(0, .48f, -.47f, .5f);
    }
}
