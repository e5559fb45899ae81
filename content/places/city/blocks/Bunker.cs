namespace Tallowmark.Content;

/// <summary>A concrete gate in a green mound, turned to the south-west. Its barricade takes a bomb.</summary>
static class Bunker
{
    public static void Plan(Cell cell)
    {
        cell.Keep(-29.8f, 29.8f, 1.8f);
        using var axis = cell.At(-29.8f, 29.8f, 45);
        // nothing between it and the camera
        using (cell.At(0, -13)) cell.Reserve(12, 24);
        // so near the gate that nobody squeezes in behind it
        using (cell.At(0, -.6f)) cell.Barricade(1);
        using (cell.At(-6, 1.8f)) cell.Building(12, 9, 3.6f, Mound, roof: 3);
        foreach (int side in new[] { -1, 1 })
            using (cell.At(side * 4.6f, -1.4f, side * 14)) cell.Stand(Layer.Wall, 3.2f, .8f, 1.2f, kit => kit.Sandbags(3, 3));
    }

    static void Mound(MeshKit kit)
    {
        kit.Vary = .06f;
        kit.Ink(0x6F7448).Box(6, 0, 5, 12, 3.4f, 9, topX: .7f, topZ: .6f);
        for (int i = 0; i < 26; i++)
            using (kit.At(kit.Range(2.6f, 9.4f), 3.36f, kit.Range(3.2f, 7)))
                if (kit.Chance(.25f)) kit.Bush(kit.Range(.5f, 1));
                else kit.Grass(kit.Range(.6f, 1.2f), 0x6F7448);
        kit.Ink(0xA8A398).Box(6, 0, .5f, 7, 4, 1.6f, .08f);
        foreach (int side in new[] { -1, 1 }) kit.Box(6 + side * 4.3f, 0, .6f, 2, 2.6f, 1.2f, .08f, topX: .7f);
        kit.Ink(0x23292D).Box(6, 0, -.34f, 3.8f, 3.2f, .1f);
        kit.Ink(0x5E6645, Surface.Smooth).Box(4.2f, 0, -.6f, .5f, 3.2f, .6f, .04f);
        kit.Ink(0xC9A94E, Surface.Paint).Box(6, 3.4f, -.36f, 5, .3f, .1f);
        kit.Ink(0x8E9490, Surface.Smooth).Lathe(8, 3.2f, 5, 7, (.3f, 0), (.3f, 1.4f), (.6f, 1.5f), (.1f, 1.9f));
    }
}
