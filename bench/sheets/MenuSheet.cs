namespace Tallowmark.Bench;

/// <summary>Every model of the menus as panels show it, in the cells of a bag: <c>dotnet run --project bench -- menus out.png</c>.</summary>
static class MenuSheet
{
    const int Columns = 17;
    const float Cell = 75;

    static readonly (string Path, int Count)[] groups =
        [("Weapon/Menu/Menu_Weapon_", 45), ("UseItem/Menu/Menu_UseItem_", 47), ("Costume/Menu/Menu_Costume_", 30), ("UseItem/Menu/Menu_Journal_", 8), ("UseItem/Menu/Menu_Achievement_", 5)];

    public static void Fill(Sheet sheet)
    {
        var canvas = Kit.Node("Root").Sized(2 / Canvas.MinHeight).With<Canvas>();
        int cell = 0;
        foreach (var (path, count) in groups)
            for (int n = 1; n <= count; n++)
            {
                if (path.EndsWith("Weapon_") && n is >= 29 and <= 32) continue;
                Add($"{path}{n}", wide: false);
            }
        foreach (int n in new[] { 12, 13, 14, 22, 23, 24, 25, 26, 27, 39, 40, 42, 43, 45 }) Add($"Weapon/Menu/Menu_Weapon_{n}_Big", wide: true);
        Kit.Node("UI", canvas.AllOnLayer(Layer.Ui)).At(0, 100).SetParent(Engine.Root);

        void Add(string path, bool wide)
        {
            if (wide && cell % Columns == Columns - 1) cell++;
            float x = (cell % Columns - (Columns - 1) / 2f + (wide ? .5f : 0)) * Cell, y = (4.3f - cell / Columns) * Cell;
            canvas.Holding(
                UiKit.Sprite("Back", "cell", at: (x, y), size: (Cell * (wide ? 2 : 1) - 3, Cell - 3), color: Color.Hex("30383A")),
                UiKit.Holder("Obj", (x, y), Cell * .86f, wide).Holding(Templates.Load("Prefab/" + path)!.Copy()));
            cell += wide ? 2 : 1;
        }
    }
}
