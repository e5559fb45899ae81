namespace Tallowmark.Content;

/// <summary>West Bank: hulls on stocks, boats keel up, nets that never dried.</summary>
static class Boatyard
{
    public static void Plan(Cell cell)
    {
        cell.Soil(11, 11, 50, 50);
        cell.Pave(13, 21, 46, 37, [0x94805F, 0x8A7656, 0x9E8A68], 1.5f);
        cell.Place(21, 29, 20, kit => kit.Ark());
        cell.Place(31, 31, 8, kit => Hull(kit, 0x7A4A44));
        cell.Place(38, 28, -12, kit => Hull(kit, 0x54706A));
        foreach (var (x, z, paint) in new[] { (17f, 41f, 0x8C7B5C), (22f, 42f, 0x4F7078), (27f, 41f, 0x7A5A4C) })
            cell.Place(x, z, 80, kit => kit.Ink(paint, Surface.Smooth).Box(0, .1f, 0, 2.4f, 1, 5.6f, .1f, .35f, .72f)
                .Ink(0x5E4A36, Surface.Worn).Box(0, 1.08f, 0, .16f, .14f, 4.4f));
        cell.Place(38, 41, 0, Nets);
        cell.Place(31, 17, 0, kit => kit.LobsterPots());
        cell.Furnish(27, 25, 1);
    }

    static void Hull(MeshKit kit, int paint)
    {
        foreach (float z in new[] { -1.6f, 1.6f })
            kit.Ink(0x6E5843, Surface.Worn).Bar(new(-1.4f, 0, z), new(-.5f, 1.3f, z), .2f).Bar(new(1.4f, 0, z), new(.5f, 1.3f, z), .2f);
        using (kit.At(0, 1.1f, 0, scale: 1.15f)) kit.Boat(paint);
    }

    static void Nets(MeshKit kit)
    {
        kit.Ink(Props.Wood, Surface.Worn);
        for (int i = 0; i < 4; i++) kit.Bar(new(-4.5f + i * 3, 0, 0), new(-4.5f + i * 3, 3, 0), .16f);
        kit.Bar(new(-4.6f, 2.9f, 0), new(4.6f, 2.9f, 0), .1f);
        for (int i = 0; i < 9; i++)
        {
            float x = -4.3f + i, low = kit.Range(.3f, 1.3f);
            kit.Ink(kit.Pick(0x4F7078, 0x5E7F78, 0x8C7B5C), Surface.Smooth);
            foreach (int side in new[] { -1, 1 })
                kit.Face(new(x, 2, 9 * side), new(x, 2.9f, 0), new(x + 1, 2.9f, 0), new(x + .9f, low, -.5f), new(x + .1f, low + .2f, -.6f));
        }
        for (int i = 0; i < 6; i++) kit.Ink(0x9C4A3C, Surface.Smooth).Blob(new(-4 + i * 1.5f, .2f, -.8f), new(.2f), 0, 0);
    }
}
