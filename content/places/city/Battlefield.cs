namespace Tallowmark.Content;

/// <summary>
/// Number 2999: the yard of Wick House by night. The player holds out in the middle; they come from the south, the west and
/// the east, so the only tall thing stands in the north.
/// </summary>
static class Battlefield
{
    public static SceneObject Make() => Cell.Make(2999, District.All[7], [Border.Closed, Border.Closed, Border.Closed, Border.Closed], cell =>
    {
        cell.Floor("CONCRETE", -50, -50, 50, 50, Cell.Road);
        using (cell.At(0, 0, 0, Cell.Road))
        {
            cell.Sheet(-50, -50, 50, 50, 0, cell.District.Soil);
            cell.Draw(Yard);
            cell.Draw(Redoubt);
            cell.Litter(90, -40, -40, 40, 36);
            foreach (var (x, z, yaw) in new[] { (-14f, 17f, 140f), (14f, 17f, 220f), (-20f, -15f, 45f), (20f, -15f, -45f) })
                using (cell.At(x, z, yaw)) cell.Floodlight();
        }
        foreach (int side in new[] { -1, 1 })
            using (cell.At(3.2f * side, 0)) cell.Light(Cell.Always, csLight.Obj.Event_1, 3.4f, 10, 1.1f, "FFC070");
        foreach (var (x, z, yaw) in new[] { (-27f, 20f, 30f), (29f, 17f, 200f), (-30f, -27f, 80f), (31f, -24f, -40f), (24f, 28f, 100f) })
            using (cell.At(x, z, yaw, Cell.Road)) cell.Car();
        using (cell.At(-20, 39)) cell.Building(40, 10, House.HeightOf(2), kit => new House(kit, cell.District, 40, 10, 2, Fronts.South, false, 20).Draw());
        foreach (int side in new[] { -1, 1 })
            for (int i = 0; i < 4; i++)
            {
                Fence(cell, side * (24 + i * 4), 43, 0);
                // gaps in the middle: that is where they come in
                Fence(cell, side * 43, 12 + i * 8, 90);
                Fence(cell, side * 43, -12 - i * 8, 90);
                Fence(cell, side * (12 + i * 8), -43, 0);
            }
        cell.Grow(-48, 40, trees: 0);
        for (int i = 0; i < 14; i++)
            using (cell.At(cell.Random.Pick(-47, 47), cell.Random.Range(-46, 46)))
                if (cell.IsFree(2, 2) && MathF.Abs(cell.Here(0, 0).Y) > 9) cell.Tree(7, 9);
    });

    static void Fence(Cell cell, float x, float z, float yaw)
    {
        using (cell.At(x, z, yaw, Cell.Road)) cell.Stand(Layer.Wall, 4, .4f, 3, kit => kit.WireFence());
    }

    /// <summary>Slabs, tyre marks, and yellow lines round the middle.</summary>
    static void Yard(MeshKit kit)
    {
        (kit.Flat, kit.Vary) = (true, .05f);
        for (int x = -8; x < 8; x++)
            for (int z = -8; z < 8; z++)
            {
                if ((x + .5f) * (x + .5f) + (z + .5f) * (z + .5f) > 60 || kit.Chance(.02f)) continue;
                kit.Ink(kit.Pick(0xA9A99F, 0xA1A197, 0xB1B0A6)).Box(x * 4.4f + 2.2f, -.5f, z * 4.4f + 2.2f, 4.34f, .53f, 4.34f);
                if (kit.Chance(.3f)) using (kit.At(x * 4.4f, .03f, z * 4.4f)) kit.Grass(kit.Range(.3f, .8f), 0x8A8A74);
            }
        for (int i = 0; i < 40; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 40);
            using (kit.At(cos * 9, .03f, sin * 9, -i * 9)) kit.Ink(0xC9A94E, Surface.Paint).Box(0, 0, 0, .3f, .02f, 1);
        }
        for (int i = 0; i < 12; i++)
            using (kit.At(kit.Range(-26, 26), .03f, kit.Range(-30, 20))) kit.BloodStains();
    }

    /// <summary>By night whoever stands here wants to see what comes over the sandbags.</summary>
    static void Lantern(MeshKit kit)
    {
        using (kit.At(.9f, 0, .6f))
        {
            kit.Smooth(0x4E4538).Box(0, 0, 0, .12f, 2.3f, .12f);
            kit.Ink(0xFFC070, Surface.Glow).Box(0, 2.3f, 0, .3f, .36f, .3f);
            kit.Smooth(0x3A342C).Box(0, 2.66f, 0, .42f, .1f, .42f);
        }
    }

    /// <summary>Sandbags and crates round the spot where the player stands.</summary>
    static void Redoubt(MeshKit kit)
    {
        for (int i = 0; i < 8; i++)
            using (kit.At(0, .03f, 0, i * 45))
            using (kit.At(0, 0, -3.2f))
                if (i % 4 == 2)
                {
                    kit.Crates();
                    Lantern(kit);
                }
                else kit.Sandbags(2, i % 2 == 0 ? 2 : 3);
    }
}
