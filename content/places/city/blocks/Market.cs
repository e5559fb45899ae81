namespace Tallowmark.Content;

/// <summary>Old Town: a square with a fountain and the stalls of the last market day.</summary>
static class Market
{
    public static void Plan(Cell cell)
    {
        cell.Soil(11, 11, 50, 50);
        cell.Pave(11, 11, cell.EndX > 45 ? 50 : 46, cell.EndZ > 45 ? 50 : 46, [0xB5A48A, 0xA89880, 0xBCAE94], 1.2f);
        using (cell.At(28, 28, 180))
            if (cell.IsFree(8, 8)) cell.Stand(Layer.Prop, 6.8f, 6.8f, 1.2f, Fountain);
        using (cell.At(22.5f, 28, 90)) cell.StreetLamp(works: true);
        int number = 0;
        foreach (var (x, z) in new[] { (17f, 20f), (17f, 37f), (38f, 19f), (38f, 37f), (28f, 41f), (41f, 28f) })
            using (cell.At(x, z, 180 + cell.Random.Range(-12, 12)))
            {
                if (!cell.IsFree(4, 3)) continue;
                int cloth = cell.Random.Pick(0x9C4A3C, 0x54706A, 0xA8873F, 0x7A5A48);
                bool torn = number++ == 3;
                cell.Stand(Layer.Usable, kit => kit.MarketStall(cloth, torn));
                using (cell.At(0, 2.6f)) cell.Container();
            }
        for (int i = 0; i < 4; i++)
            cell.Somewhere(17, 17, 44, 44, 2.4f, () =>
            {
                cell.Stand(Layer.Prop, kit => kit.TreeTub());
                cell.Tree(5, 6.5f);
            });
        for (int i = 0; i < 3; i++) cell.Somewhere(13, 13, 44, 44, 5, cell.Trace);
        cell.Litter(30, 12, 12, 48, 48);
    }

    static void Fountain(MeshKit kit)
    {
        kit.Ink(0xC2B79F).Lathe(0, 0, 0, 12, (4.1f, 0), (4.1f, .25f), (3.6f, .25f), (3.6f, .26f));
        kit.Lathe(0, .2f, 0, 12, (3.3f, 0), (3.3f, .85f), (2.8f, .86f), (2.8f, .5f));
        kit.Ink(0xB9AE96)
            .Lathe(0, .4f, 0, 8, (.8f, 0), (.5f, .4f), (.42f, 1.9f), (1.5f, 2.3f),
                (1.45f, 2.45f), (.3f, 2.5f), (.3f, 3.3f), (.5f, 3.4f), (.1f, 3.9f));
        // a mast for the last fair, and flags from it to the stalls at the corners
        kit.Ink(0xB9A67E, Surface.Worn).Lathe(0, 3.8f, 0, 6, (.12f, 0), (.08f, 4.4f), (.2f, 4.5f), (0, 4.9f));
        foreach (var stall in new Vector3[] { new(11, 3.2f, 9), new(11, 3.2f, -8), new(-10, 3.2f, 10), new(-10, 3.2f, -8) })
            kit.Pennants(new(0, 8.1f, 0), stall, 9);
        kit.Flat = true;
        kit.Ink(0x4F6F74, Surface.Glass).Lathe(0, .2f, 0, 12, (2.8f, .3f), (2.8f, .55f));
        for (int i = 0; i < 5; i++) kit.Ink(0x6E8A4C, Surface.Smooth).Patch(kit.Range(-1.8f, 1.8f), .77f, kit.Range(-1.8f, 1.8f), .4f, .3f);
    }
}
