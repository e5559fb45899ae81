namespace Tallowmark.Content;

/// <summary>What somebody had begun, and nobody took in, packed up or carried on.</summary>
static partial class Incidents
{
    /// <summary>Saturday, a quarter past eleven. Nobody packed up.</summary>
    public static void MarketDay(Cell cell)
    {
        int[] cloths = [0x9C4A3C, 0x54706A, 0xA8873F, 0x6A5A72, 0x7A5A48];
        int i = 0;
        foreach (var (x, z, yaw) in new[] { (-3.2f, 9.6f, 82f), (-3.3f, 14, 95), (-3.1f, 18.6f, 88), (3.5f, 11.6f, -94), (3.4f, 17, -84) })
        {
            int cloth = cloths[i++];
            bool torn = i == 4;
            Put(cell, x, z, yaw, kit => kit.MarketStall(cloth, torn));
        }
        Lay(cell, 0, 0, 0, kit =>
        {
            for (int j = 0; j < 60; j++)
                kit.Ink(j % 3 == 0 ? 0x7F9440 : j % 3 == 1 ? 0x8A5148 : 0xA3924C, Surface.Smooth)
                    .Blob(new(kit.Range(-1.6f, 2) + j * .02f, .13f, 6.2f + kit.Range(0, 9)), new(.15f), .05f, 0);
            using (kit.At(.6f, 0, 8.4f, 30, roll: 14)) kit.Handcart();
            using (kit.At(-.5f, 0, 12, 70)) kit.ShoppingTrolley();
        });
    }

    /// <summary>From house to house, as always on Mondays. Nobody has taken it in.</summary>
    public static void WashingStreet(Cell cell)
    {
        Lay(cell, 0, 0, 0, kit =>
        {
            foreach (var (z, turn) in new[] { (8.6f, .5f), (13f, -.6f), (17.4f, .4f) })
            {
                Vector3 left = new(-5.6f, 5.4f, z - turn), right = new(5.6f, 5.2f, z + turn);
                kit.Ink(0x6E5843, Surface.Worn).Bar(left with { Y = 0 }, left + Vector3.UnitY * .3f, .18f)
                    .Bar(right with { Y = 0 }, right + Vector3.UnitY * .3f, .18f);
                for (int i = 0; i < 10; i++)
                {
                    float a = i / 10f, b = (i + 1) / 10f;
                    Vector3 from = Hang(a), to = Hang(b - .012f);
                    kit.Ink(0xD8CBB2, Surface.Smooth).Bar(Hang(a), Hang(b), .05f);
                    if (kit.Chance(.12f)) continue;
                    float low = kit.Range(1, 2);
                    kit.Ink(kit.Pick(0xE6E0D0, 0xE6E0D0, 0x7FA0A8, 0xC98A94, 0xD0A648, 0x9C4A3C, 0x7F9440), Surface.Smooth);
                    foreach (int side in new[] { -1, 1 })
                        kit.Face(from + new Vector3(0, -1, 9 * side), from, to, to + new Vector3(0, -low, -.22f), from + new Vector3(0, -low - .1f, -.3f));
                }

                Vector3 Hang(float part) => Vector3.Lerp(left, right, part) - new Vector3(0, 2.4f * part * (1 - part), 0);
            }
        });
        foreach (var (x, z) in new[] { (-3.4f, 10.6f), (2.6f, 15.2f) })
            Lay(cell, x, z, 20, kit => kit.Ink(0xA08660, Surface.Worn).Lathe(0, 0, 0, 10, (.5f, 0), (.7f, .65f))
                .Ink(0xE6E0D0, Surface.Smooth).Blob(new(0, .7f, 0), new(.5f, .25f, .45f), .25f, 0));
        Put(cell, 1, 19.6f, 6, kit => kit.AnyCar(0xB8A27A, Props.Body.Bubble, Props.Wreck.Stripped));
    }

    /// <summary>It took four of them two nights to get it this far. It was never locked.</summary>
    public static void Safe(Cell cell)
    {
        Put(cell, .4f, 11, cell.Broadside - 112, kit =>
        {
            for (int i = 0; i < 3; i++)
                using (kit.At(-1.5f, .2f, -.8f + i * .8f, roll: -90)) kit.Ink(0x7E6248, Surface.Worn).Lathe(0, 0, 0, 7, (.2f, 0), (.2f, 3));
            kit.Ink(0x4F5F5C, Surface.Smooth).Box(0, .4f, 0, 2.6f, 3, 2.3f, .12f);
            kit.Ink(0x1E2225).Box(0, .7f, -1.16f, 2, 2.4f, .05f);
            for (int i = 0; i < 3; i++) kit.Ink(0x8E9490, Surface.Smooth).Box(0, 1.1f + i * .7f, -1.2f, 1.9f, .06f, .08f);
            // its door
            using (kit.At(-1.25f, .65f, -1.15f, 62))
                kit.Ink(0x5E706C, Surface.Smooth).Box(-1, 0, 0, 2.1f, 2.5f, .36f, .06f)
                    .Ink(0xC9B27A, Surface.Smooth).Bar(new(-1.4f, 1.3f, -.3f), new(-.6f, 1.3f, -.3f), .12f)
                    .Bar(new(-1, .9f, -.3f), new(-1, 1.7f, -.3f), .12f);
        });
        Lay(cell, 0, 0, 0, kit =>
        {
            kit.Flat = true;
            foreach (float x in new[] { -.7f, 1.1f }) kit.Ink(0x3E3C3C).Box(x + 1, 0, 17, .16f, .025f, 11);
            // paper, as it turned out
            for (int i = 0; i < 240; i++)
            {
                var (sin, cos) = MathF.SinCos(kit.Range(0, MathF.Tau));
                float away = kit.Range(.4f, 1) * kit.Range(1, 6);
                using (kit.At(cos * away, .03f, 8.4f + sin * away * .8f, kit.Range(0, 360)))
                    kit.Ink(kit.Pick(0x8FA88C, 0xA9B898, 0xC0B48C), Surface.Smooth).Box(0, 0, 0, .42f, .025f, .2f);
            }
            kit.Flat = false;
            kit.Ink(0xC9B48A, Surface.Smooth).Tube(.07f, 5, new(-.4f, 1, 9.3f), new(-1.6f, .1f, 7.6f), new(-3, .08f, 7.2f), new(-3.8f, .08f, 8.4f));
        });
        Put(cell, 3, 18.4f, 178, kit => kit.AnyCar(0x56657C, Props.Body.Pickup, Props.Wreck.OpenHood));
    }

    /// <summary>A boat too large for any canal, begun in the street by somebody who had read the right book.</summary>
    public static void Ark(Cell cell)
    {
        Put(cell, 0, 14.5f, 4, kit => kit.Ark());
        Put(cell, -7, 12, 88, kit =>
        {
            kit.Vary = .12f;
            for (int row = 0; row < 3; row++)
                for (int i = 0; i < 4; i++) kit.Ink(0xB8966C, Surface.Worn).Box(kit.Range(-.2f, .2f), row * .3f, -.6f + i * .4f, 4.6f, .26f, .34f);
        });
        Lay(cell, 0, 8, 0, kit =>
        {
            for (int i = 0; i < 20; i++) kit.Ink(0xC9AE82).Box(kit.Range(-3, 3), 0, kit.Range(-1, 1), kit.Range(.2f, .6f), .05f, .12f);
            using (kit.At(3.6f, 0, .6f, 40)) kit.Ladder(3.4f);
        });
    }
}
