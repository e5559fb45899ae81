namespace Tallowmark.Content;

/// <summary>Wick Row: two tracks with wagons that never left.</summary>
static class Siding
{
    public static void Plan(Cell cell)
    {
        float end = MathF.Min(49.6f, cell.EndX + 1);
        cell.Soil(11, 11, 50, 50);
        cell.Sheet(10, 22, end, 40, .01f, 0x7A7264);
        cell.Draw(kit => Gravel(kit, end));
        foreach (float z in new[] { 26f, 34.5f })
        {
            cell.Draw(kit => Track(kit, z, end));
            using (cell.At(11.4f, z, 90)) cell.Stand(Layer.Prop, kit => kit.BufferStop());
        }
        using (cell.At(27, 30.3f)) cell.StreetLamp(works: true);
        Wagon(20, 26, 0x5C716E, Props.Freight.OpenVan);
        Wagon(33, 26, 0x6E5A50, Props.Freight.ClosedVan);
        Wagon(40, 34.5f, 0x6B5A4C, Props.Freight.Logs);
        foreach (var (x, z, yaw) in new[] { (22f, 43.5f, 2f), (36f, 44f, -3f), (41f, 17f, 4f) })
        {
            int paint = cell.Random.Pick(0x6F8A84, 0x8A5148, 0xA08A5A);
            using (cell.At(x, z, yaw))
                if (cell.IsFree(8, 3.6f) && cell.LeavesWays(8, 3.4f)) Tall(7.8f, 3.2f, 3.3f, kit => kit.Container(paint));
        }
        using (cell.At(17, 31, 180)) cell.Stand(Layer.Prop, Signal);
        for (int i = 0; i < 2; i++) cell.Somewhere(13, 29, 44, 32, 3.4f, cell.Trace);
        cell.Somewhere(13, 13, 36, 20, 5, cell.Trace);
        cell.Grow(17, 17, trees: 2);

        void Wagon(float x, float z, int paint, Props.Freight freight)
        {
            // their doors look to the camera
            using (cell.At(x, z, 180)) Tall(10.4f, 3.3f, 4.4f, kit =>
            {
                using (kit.At(0, .3f, 0)) kit.Wagon(paint, freight);
            });
        }

        void Tall(float width, float depth, float height, Action<MeshKit> shape)
        {
            using (cell.At(-width / 2, -depth / 2)) cell.Building(width, depth, height, kit =>
            {
                using (kit.At(width / 2, 0, depth / 2)) shape(kit);
            }, roof: 1);
        }
    }

    static void Gravel(MeshKit kit, float end)
    {
        (kit.Flat, kit.Vary) = (true, .12f);
        for (int i = 0; i < 260; i++)
            kit.Ink(kit.Pick(0x8A8172, 0x6E675A, 0x958C7C))
                .Patch(kit.Range(11, end), .025f, kit.Range(22.5f, 39.5f), kit.Range(.2f, .7f), kit.Range(.2f, .5f), 6);
        for (int i = 0; i < 60; i++)
            using (kit.At(kit.Range(11, end), .03f, kit.Range(22, 40))) kit.Grass(kit.Range(.4f, 1), 0x746C52);
    }

    static void Track(MeshKit kit, float z, float end)
    {
        kit.Vary = .1f;
        for (float x = 11; x < end; x += 1.25f) kit.Ink(0x5E4A38, Surface.Worn).Box(x, 0, z, .6f, .14f, 4.2f);
        kit.Vary = .05f;
        foreach (int side in new[] { -1, 1 }) kit.Ink(0x8A5C42, Surface.Smooth).Box((11 + end) / 2, .12f, z + side * 1.35f, end - 11, .24f, .2f);
    }

    static void Signal(MeshKit kit)
    {
        kit.Ink(Props.Pole, Surface.Smooth).Bar(new(0, 0, 0), new(0, 6, 0), .16f).Box(0, 4.6f, -.2f, .7f, 1.5f, .3f, .05f, bottom: true);
        kit.Ink(0x8C2F26, Surface.Smooth).Box(0, 5.5f, -.4f, .3f, .3f, .1f, bottom: true);
    }
}
