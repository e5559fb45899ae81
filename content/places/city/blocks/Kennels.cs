namespace Tallowmark.Content;

/// <summary>Wick House: cages, and what was delivered for them.</summary>
static class Kennels
{
    public static void Plan(Cell cell)
    {
        cell.Soil(11, 11, 50, 50);
        cell.Pave(13, 17, 46, 43, [0xB9BFBB, 0xADB4B1], 3);
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 4; i++)
            {
                bool open = (i + row) % 3 == 1;
                cell.Place(18 + i * 6.6f, 24 + row * 11, 0, kit => Cage(kit, open));
            }
        cell.Place(41, 17, 96, kit => kit.Lorry(0xC9CCC4, 0));
        for (int i = 0; i < 3; i++) cell.Place(17 + i * 4, 41.5f, 0, kit => kit.SampleCases());
        cell.Place(33, 41.5f, 0, kit => kit.LeakingDrums());
        cell.Furnish(30, 29.5f, 2, 1);
    }

    static void Cage(MeshKit kit, bool open)
    {
        kit.Ink(0x8E9490, Surface.Smooth).Box(0, 0, 0, 4.6f, .2f, 4.4f);
        for (int side = 0; side < 4; side++)
            using (kit.At(0, .2f, 0, side * 90))
                for (int i = 0; i < 8; i++)
                    if (!open || side != 0 || i is < 2 or > 5) kit.Bar(new(-2.1f + i * .6f, 0, -2.1f), new(-2.1f + i * .6f, 2.8f, -2.1f), .09f);
        foreach (int side in new[] { -1, 1 }) kit.Box(side * 2.1f, 3, 0, .16f, .16f, 4.4f).Box(0, 3, side * 2.1f, 4.4f, .16f, .16f);
        kit.Ink(0xA8966C, Surface.Worn).Patch(.3f, .22f, .5f, 1.3f, .9f, 9);
        if (!open) return;
        // bent outwards
        for (int i = 2; i < 6; i++)
            kit.Ink(0x8E9490, Surface.Smooth)
                .Tube(.05f, 4, new(-2.1f + i * .6f, .2f, -2.1f), new(-2.1f + i * .6f, 1.1f, -2.5f), new(-2.4f + i * .72f, 1.7f, -3.2f));
        kit.Ink(0x55211C).Patch(0, .04f, -3.3f, .6f, .8f, 10);
    }
}
