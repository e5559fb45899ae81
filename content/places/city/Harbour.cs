namespace Tallowmark.Content;

/// <summary>Number 1300: open water round everything, with what drifts in it. Seen over walls, never entered.</summary>
static class Harbour
{
    public static SceneObject Make() => Cell.Make(1300, District.All[0], [Border.Closed, Border.Closed, Border.Closed, Border.Closed], cell =>
    {
        cell.Sheet(-50, -50, 50, 50, .06f, Cell.DarkWater, Surface.Glass);
        cell.Block(Layer.Wall, 98, 98, 1);
        cell.Draw(Drift);
    });

    static void Drift(MeshKit kit)
    {
        kit.Glints(-50, -50, 50, 50, .06f, 1300);
        for (int i = 0; i < 14; i++)
            using (kit.At(kit.Range(-46, 46), 0, kit.Range(-46, 46))) Bank(kit);
        for (int i = 0; i < 5; i++)
            using (kit.At(kit.Range(-42, 42), -.35f, kit.Range(-42, 42), kit.Range(0, 360), 1, kit.Range(-4, 4), kit.Range(-9, 9)))
                kit.Boat(kit.Pick(0x7A4A44, 0x54706A, 0x8C7B5C));
        for (int i = 0; i < 9; i++)
            kit.Ink(0x5E4A36, Surface.Worn).Lathe(kit.Range(-46, 46), -.5f, kit.Range(-46, 46), 6, (.22f, 0), (.2f, kit.Range(1.5f, 2.6f)));
    }

    /// <summary>Mud, stones and reeds.</summary>
    static void Bank(MeshKit kit)
    {
        float size = kit.Range(2, 5);
        kit.Flat = true;
        kit.Ink(0x6F6A50).Patch(0, .1f, 0, size, size * .7f, 14);
        for (int i = 0; i < size * 6; i++)
        {
            var (sin, cos) = MathF.SinCos(kit.Range(0, MathF.Tau));
            float away = kit.Range(.3f, 1.1f) * size;
            kit.Ink(kit.Pick(0x7F9440, 0x8C9443, Props.DarkLeaf), Surface.Leaf).Tuft(cos * away, .05f, sin * away * .7f, kit.Range(.9f, 1.9f), 8, .5f);
        }
    }
}
