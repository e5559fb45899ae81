namespace Tallowmark.Content;

/// <summary>Tunnel Quarter: allotments, each with its hut, and one that somebody keeps.</summary>
static class Allotments
{
    public static void Plan(Cell cell)
    {
        cell.Soil(11, 11, 50, 50);
        cell.Pave(27.5f, 12, 30, 47, [0x9A9C82, 0xA5A68C], 2);
        int plot = 0;
        foreach (float x in new[] { 19.5f, 38 })
            foreach (float z in new[] { 17.5f, 28.5f, 39.5f })
            {
                int wood = cell.Random.Pick(0x5E7F78, 0x8A6A4C, 0x9C8F6A, 0x6A5A72);
                cell.Place(x + (x < 30 ? -4.4f : 4.4f), z, 0, kit => Hut(kit, wood));
                cell.Place(x + (x < 30 ? 2 : -2), z + 1, 0, kit => kit.VegetableBeds());
                if (plot % 2 == 0) cell.Place(x, z - 3, 0, kit => kit.BathTub());
                else cell.Place(x, z - 3, 15, kit => kit.Scarecrow());
                for (int i = -2; i <= 2; i++)
                    using (cell.At(x + i * 3, z + 5.2f)) cell.TryStand(Layer.Wall, 3, .4f, 1.3f, kit => kit.Fence());
                plot++;
            }
        cell.Furnish(31, 30, 4, 1);
    }

    static void Hut(MeshKit kit, int wood)
    {
        kit.Vary = .07f;
        for (int i = 0; i < 6; i++) kit.Ink(wood, Surface.Worn).Box(-1.25f + i * .5f, 0, 0, .48f, 2.5f, 2.8f);
        kit.Ink(0x23292D).Box(.4f, 0, -1.42f, .95f, 2.1f, .06f);
        kit.Ink(0x7FA0A2, Surface.Glass).Box(-.75f, 1.1f, -1.42f, .7f, .7f, .06f);
        kit.Ink(0x6E6A62).Gable(0, 2.5f, 0, 2.9f, .9f, 2.8f, .3f, .12f);
    }
}
