namespace Tallowmark.Content;

/// <summary>Shop fronts, with what is left in their windows.</summary>
sealed partial class House
{
    enum Trade { Fruit, Clothes, Books, Food, Boxes }

    void ShopFront(float length, float? door)
    {
        int bays = Math.Max(1, (int)MathF.Round(length / 4.4f));
        float bay = length / bays;
        int entrance = door is { } at ? DoorWindow(at, bay, bays) : kit.Chance(.5f) ? kit.Random.Next(bays) : -1;
        var trade = (Trade)kit.Random.Next(5);
        for (int i = 0; i <= bays; i++) kit.Ink(paint, Surface.Smooth).Box(Math.Clamp(i * bay, .22f, length - .22f), 0, .2f, .44f, 4.1f, .5f, .05f);
        for (int i = 0; i < bays; i++)
        {
            float x = (i + .5f) * bay;
            if (i == entrance)
            {
                if (door is { } spot) x = Math.Clamp(spot, i * bay + 1.3f, (i + 1) * bay - 1.3f);
                kit.Ink(0x4A3A2C).Box(x, .2f, .55f, bay - .5f, 3.6f, .2f);
                Door(x);
            }
            else ShopWindow(x, bay, trade);
        }
        Fascia(length);
        if (!kit.Chance(style.Awnings)) return;
        float wide = MathF.Min(bay * kit.Random.Next(1, 3), length - .4f);
        using (kit.At(kit.Range(wide / 2 + .2f, length - wide / 2 - .2f), 3.4f, 0)) kit.Awning(wide, kit.Pick(style.Cloths));
    }

    void ShopWindow(float x, float bay, Trade trade)
    {
        using var here = kit.At(x, 0, 0);
        kit.Ink(paint, Surface.Smooth).Box(0, 0, .12f, bay - .4f, .75f, .3f, .04f);
        kit.Flat = true;
        switch (kit.Random.Next(6))
        {
            case 0: RollerShutter(bay - .5f); break;
            case 1: NailedUp(bay); break;
            default:
                using (kit.At(0, .95f, .7f)) Goods(bay - .7f, trade);
                BrokenGlass(bay / 2 - .3f);
                break;
        }
    }

    void RollerShutter(float wide)
    {
        for (int i = 0; i < 9; i++) kit.Ink(0x8E9492, Surface.Smooth).Box(0, .8f + i * .3f, .12f + i % 2 * .03f, wide, .28f, .08f);
    }

    void NailedUp(float bay)
    {
        kit.Vary = .12f;
        for (int i = 0; i < 4; i++)
        {
            float tilt = kit.Range(-.2f, .2f), y = 1.15f + i * .68f;
            kit.Ink(Props.Wood, Surface.Worn).Bar(new(-bay * .46f, y - tilt, -.06f), new(bay * .46f, y + tilt, -.06f), .1f, .45f);
        }
    }

    /// <summary>Only in the corners: one shall see what is inside.</summary>
    void BrokenGlass(float half)
    {
        kit.Ink(0x9FB6BA, Surface.Glass);
        kit.Face(new(0, 2, 9), new(-half, .78f, .05f), new(-half, kit.Range(1.4f, 2.9f), .05f),
            new(-half + kit.Range(.2f, .7f), 1.2f, .05f), new(-half + kit.Range(.7f, 1.3f), .78f, .05f));
        kit.Face(new(0, 2, 9), new(half, .78f, .05f), new(half, kit.Range(1.2f, 2), .05f), new(half - kit.Range(.3f, 1), .78f, .05f));
    }

    /// <summary>A shelf along the window.</summary>
    void Goods(float wide, Trade trade)
    {
        kit.Ink(0xA08660, Surface.Worn).Box(0, -.75f, .05f, wide, .75f, .9f);
        kit.Vary = .1f;
        int count = Math.Max(1, (int)(wide / .8f));
        for (int i = 0; i < count; i++)
            if (kit.Chance(.75f))
                using (kit.At((i + .5f) * wide / count - wide / 2, 0, -.05f)) Article(trade, i);
    }

    void Article(Trade trade, int place)
    {
        switch (trade)
        {
            case Trade.Fruit:
                kit.FruitCrate(kit.Pick(0x7F9440, 0xA3924C, 0x8A5148));
                break;
            case Trade.Clothes when place % 2 == 0:
                kit.Ink(kit.Pick(0x6F8A84, 0x8C7B5C, 0x7A4A44, 0x55677A), Surface.Smooth).Lathe(0, 0, 0, 6, (.34f, 0), (.2f, .6f), (.3f, 1.05f), (.1f, 1.2f));
                kit.Ink(0xD8CBB2, Surface.Smooth).Blob(new(0, 1.4f, 0), new(.15f, .2f, .15f), 0, 0);
                break;
            case Trade.Books:
                for (int i = 0; i < 4; i++)
                    kit.Ink(kit.Pick(0x7A4A44, 0x54706A, 0xB8A27A, 0x55677A, Props.Leaf), Surface.Smooth)
                        .Box(-.24f + i * .16f, 0, 0, .13f, kit.Range(.4f, .65f), .45f);
                break;
            case Trade.Food:
                kit.Ink(0x4F8A6A, Surface.Smooth).Lathe(0, 0, -.1f, 5, (.12f, 0), (.12f, .4f), (.05f, .6f));
                kit.Ink(0xD8D2C0, Surface.Smooth).Box(.3f, 0, 0, .3f, .45f, .3f);
                break;
            case Trade.Boxes:
                kit.Ink(kit.Pick(0xA9855A, 0x7E8C8A, 0x9A8A62)).Box(0, 0, 0, .6f, kit.Range(.3f, .9f), .5f);
                break;
        }
    }

    /// <summary>The sign over the windows; some letters fell off, and nobody can read it any more.</summary>
    void Fascia(float length)
    {
        using var here = kit.At(length / 2, 3.3f, 0);
        kit.Ink(paint, Surface.Smooth).Box(0, 0, -.05f, length, .95f, .5f, .05f, bottom: true);
        kit.Flat = true;
        int letters = kit.Random.Next(5, Math.Max(6, Math.Min(9, (int)length)));
        for (int i = 0; i < letters; i++)
            if (kit.Chance(.87f))
                kit.Ink(0xE6D9B8, Surface.Smooth)
                    .Box((i - letters / 2f + .5f) * .82f, .25f, -.33f, kit.Range(.38f, .62f), .46f, .08f, topX: kit.Pick(1f, .55f, 1f));
    }
}
