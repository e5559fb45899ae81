namespace Tallowmark.Content;

/// <summary>Centre: four white tents, and a row that grew while there was still somebody to lay it.</summary>
static class Lazaret
{
    public static void Plan(Cell cell)
    {
        cell.Soil(11, 11, 50, 50);
        cell.Pave(11, 11, cell.EndX > 45 ? 50 : 46, cell.EndZ > 45 ? 50 : 46, cell.District.Slabs, 3);
        foreach (var (x, z) in new[] { (19f, 20f), (28f, 20f), (37f, 20f) }) cell.Place(x, z, 0, kit => kit.HospitalTent());
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 7; i++)
            {
                bool covered = row > 0 || i % 3 > 0;
                cell.Place(15.5f + i * 3.4f, 31 + row * 4.6f, cell.Random.Range(-4, 4), kit => kit.Stretcher(covered));
            }
        using (cell.At(42, 36, 190)) cell.Container(UsableObjects.Ambulance);
        cell.Furnish(32.5f, 28, 1, 1, 0xA09A8A);
    }
}
