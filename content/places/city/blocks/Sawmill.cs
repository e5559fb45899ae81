namespace Tallowmark.Content;

/// <summary>Far North: a sawmill, and wood for a winter that somebody still counted on.</summary>
static class Sawmill
{
    public static void Plan(Cell cell)
    {
        cell.Soil(11, 11, 50, 50);
        foreach (var (x, z, yaw) in new[] { (18f, 20f, 4f), (18f, 27f, -3f), (40f, 40f, 90f) }) cell.Place(x, z, yaw, Logs);
        cell.Place(31, 31, 0, Saw);
        cell.Place(40, 20, 100, kit => kit.Lorry(0x6E7652, 0));
        cell.Place(20, 41, 20, kit =>
        {
            kit.Soft = .4f;
            kit.Ink(0xCDB383).Blob(new(0, .2f, 0), new(2.4f, 2, 2), .1f).Blob(new(1.6f, .1f, -.8f), new(1.3f, 1, 1.2f), .1f);
            kit.Soft = 0;
        });
        for (int i = 0; i < 3; i++) cell.Place(26 + i * 4, 42, 0, kit => kit.LogPile());
        cell.Furnish(26, 22, 4);
    }

    static void Logs(MeshKit kit)
    {
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 4 - row; i++)
                using (kit.At(0, row * .95f, (i - (3 - row) * .5f) * 1.15f)) kit.Trunk(6.2f, .55f);
    }

    static void Saw(MeshKit kit)
    {
        foreach (int x in new[] { -1, 1 })
            foreach (int z in new[] { -1, 1 })
                kit.Ink(0x6E5843, Surface.Worn).Bar(new(x * 4.2f, 0, z * 2.2f), new(x * 4.2f, z < 0 ? 3.4f : 4.4f, z * 2.2f), .24f);
        kit.Vary = .1f;
        for (int i = 0; i < 14; i++)
            if (i is not (4 or 5 or 9)) kit.Ink(0x8A7B62, Surface.Worn).Bar(new(-4.6f + i * .7f, 3.4f, -2.7f), new(-4.6f + i * .7f, 4.5f, 2.6f), .1f, .66f);
        kit.Ink(0x8A6A48, Surface.Worn).Box(0, .8f, 0, 7, .2f, 1.6f, bottom: true);
        using (kit.At(-1, 1, 0)) kit.Trunk(4, .5f);
        kit.Ink(0xC9CCC4, Surface.Smooth).Bar(new(1.6f, 1.6f, -.05f), new(1.6f, 1.6f, .05f), 1.8f, 1.8f, 14);
    }
}
