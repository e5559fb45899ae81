namespace Tallowmark.Content;

/// <summary>
/// Far North: ledges of pale stone, a pit full of rain, and a derrick over the last block. One wades round the shaft in its
/// middle, about which stand the blocks that were cut and never lifted.
/// </summary>
static class Quarry
{
    const int Stone = 0xC6BCA4;
    const float Water = .08f, ShaftX = 4.6f, ShaftZ = 3.7f;

    public static void Plan(Cell cell)
    {
        cell.Sheet(11, 11, 50, 50, 0, 0xA0957A, Surface.Worn);
        cell.Floor("DIRTY", 11, 11, 50, 50);
        cell.Draw(Dust);
        using (cell.At(30, 30)) Pit(cell);
        // stepped down towards the street, so that nothing behind is hidden
        foreach (var (x, z, width, depth, high) in new[] { (41.5f, 41f, 6f, 5f, 2.6f),
            (41.5f, 35.8f, 6f, 4.4f, 1.6f), (35f, 41.5f, 6f, 5f, 1.8f), (29f, 42f, 5f, 4f, 1f) })
            using (cell.At(x, z))
                if (x + width / 2 < cell.EndX + 1 && z + depth / 2 < cell.EndZ + 1)
                    cell.TryStand(Layer.Wall, width, depth, high, kit => Ledge(kit, width, depth, high));
        using (cell.At(21, 37, 180)) cell.TryStand(Layer.Prop, Derrick);
        using (cell.At(19, 25, 12)) cell.TryStand(Layer.Usable, 3, 8.6f, 2.6f, kit => kit.Lorry(0x7A6A4C, Stone));
        using (cell.At(37, 21, 90)) cell.StreetLamp(works: true);
        for (int i = 0; i < 7; i++)
            cell.Somewhere(14, 14, 44, 44, 3,
                () => cell.TryStand(Layer.Wall, 2, 1.6f, 1.2f, kit => kit.Ink(Stone)
                    .Box(0, 0, 0, kit.Range(1.5f, 2.2f), kit.Range(.8f, 1.3f), 1.5f, .1f)));
        for (int i = 0; i < 3; i++) cell.Somewhere(13, 13, 44, 24, 5, cell.Trace);
        cell.Grow(13, 13, trees: 2, 0x9C9174);
    }

    static void Dust(MeshKit kit)
    {
        (kit.Flat, kit.Vary) = (true, .05f);
        for (int i = 0; i < 120; i++)
            kit.Ink(kit.Pick(0xB3A88C, 0x948A70, 0xA79C80))
                .Patch(kit.Range(13, 48), .01f + i * .0002f, kit.Range(13, 48), kit.Range(.5f, 2), kit.Range(.4f, 1.4f));
    }

    static void Pit(Cell cell)
    {
        cell.Draw(Pool);
        cell.Shallow(-7.8f, -3, 7.8f, 3, Water);
        foreach (int side in new[] { -1, 1 }) cell.Shallow(-5, side * 4.6f - 1.6f, 5, side * 4.6f + 1.6f, Water);
        cell.Deep(-ShaftX, -ShaftZ, ShaftX, ShaftZ, Water);
        const float stage = -2.5f, rim = .25f, endX = ShaftX + .4f, endZ = ShaftZ + rim - .4f;
        Blocks(cell, -endX, endX, ShaftZ + rim, 0);
        Blocks(cell, stage + Shores.Neck, endX, -ShaftZ - rim, 0);
        foreach (int side in new[] { -1, 1 }) Blocks(cell, -endZ, endZ, side * ShaftX, 90);
        using (cell.At(stage, -ShaftZ, 0, Water + .1f)) Shores.Stage(cell, -.6f);
    }

    static void Pool(MeshKit kit)
    {
        using (kit.At(0, 0, 0))
        {
            (kit.Flat, kit.Vary) = (true, 0);
            kit.Ink(0x8C836C).Patch(0, .04f, 0, 10, 8.4f, 24, .1f);
            kit.Ink(0x7A9C94, Surface.Glass).Patch(0, .06f, 0, 9.4f, 7.8f, 24, .08f);
            kit.Ink(Cell.PaleWater, Surface.Glass).Patch(0, Water, 0, 8.3f, 6.6f, 22, .1f);
            kit.Ink(Cell.DarkWater, Surface.Glass)
                .Face(new(0, -9, 0), new(-ShaftX, Water + .02f, -ShaftZ), new(ShaftX, Water + .02f, -ShaftZ),
                    new(ShaftX, Water + .02f, ShaftZ), new(-ShaftX, Water + .02f, ShaftZ));
        }
        kit.Glints(-7, -5.4f, 7, 5.4f, Water + .02f, 50);
        kit.Vary = .09f;
        for (int i = 0; i < 26; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 26 + kit.Range(-.1f, .1f));
            if (kit.Chance(.6f))
                using (kit.At(cos * 9.6f, 0, sin * 8, kit.Range(0, 360)))
                    kit.Ink(Stone).Box(0, -.1f, 0, kit.Range(.6f, 1.3f), kit.Range(.2f, .4f), kit.Range(.4f, .9f), .1f);
        }
    }

    /// <summary>They stand in the water, in a row along x.</summary>
    static void Blocks(Cell cell, float from, float to, float z, float yaw)
    {
        float length = to - from;
        using var turned = cell.At(0, 0, yaw);
        using var row = cell.At((from + to) / 2, z, 0, -.5f);
        cell.Stand(Layer.Prop, length, .8f, 1.5f, kit =>
        {
            int count = (int)MathF.Round(length / 1.5f);
            kit.Vary = .07f;
            for (int i = 0; i < count; i++)
                kit.Ink(Stone).Box((i + .5f) * length / count - length / 2, 0, 0, length / count - .06f, kit.Range(1.1f, 1.7f), .8f, .07f);
        });
    }

    static void Ledge(MeshKit kit, float width, float depth, float high)
    {
        kit.Vary = .07f;
        int columns = (int)(width / 1.5f), layers = Math.Max(1, (int)(high / .85f));
        for (int layer = 0; layer < layers; layer++)
            for (int i = 0; i < columns; i++)
                kit.Ink(Stone).Box((i + .5f) * width / columns - width / 2, layer * high / layers,
                    layer * .12f, width / columns - .05f, high / layers - .03f, depth - layer * .2f + kit.Range(-.2f, .2f), .07f);
        for (int i = 0; i < 3; i++)
            using (kit.At(kit.Range(-width, width) * .4f, high - .04f, kit.Range(-depth, depth) * .3f)) kit.Grass(kit.Range(.4f, .9f), 0x9A9070);
    }

    static void Derrick(MeshKit kit)
    {
        kit.Ink(Props.Wood, Surface.Worn);
        foreach (int x in new[] { -1, 1 })
            foreach (int z in new[] { -1, 1 }) kit.Bar(new(x * 1.5f, 0, z * 1.5f), new(0, 6, 0), .26f);
        kit.Bar(new(0, 5.6f, 0), new(5.4f, 6.8f, -1), .24f);
        kit.Ink(0x3A3C3E, Surface.Smooth).Bar(new(5.2f, 6.7f, -1), new(5.2f, 2.6f, -1), .07f).Lathe(0, .3f, 0, 8, (.5f, 0), (.5f, 1));
        kit.Ink(Stone).Box(5.2f, 1.4f, -1, 1.7f, 1.2f, 1.3f, .08f, bottom: true);
    }
}
