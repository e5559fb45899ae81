namespace Tallowmark.Bench;

/// <summary>Every model of the menus as panels show it, in the cells of a bag: <c>dotnet run --project bench -- menus out.png</c>.</summary>
static class MenuSheet
{
    const int Columns = 17;
    const float Cell = 72;

    static IEnumerable<string> Small =>
    [
        .. BaseData.WeaponData.Values.Where(row => row.type != GameData.WeaponData.Claws).Select(row => $"Weapon/Menu/Menu_Weapon_{row.index}"),
        .. BaseData.UseItemData.Keys.Select(n => $"UseItem/Menu/Menu_UseItem_{n}"),
        .. BaseData.CostumeData.Keys.Select(n => $"Costume/Menu/Menu_Costume_{n}"),
        .. Enumerable.Range(1, 8).Select(category => $"UseItem/Menu/Menu_Journal_{category}"),
        .. Enumerable.Range(1, 5).Select(kind => $"UseItem/Menu/Menu_Achievement_{kind}"),
    ];

    /// <summary>Those that take two cells.</summary>
    static IEnumerable<string> Wide => BaseData.WeaponData.Values.Where(row => row.inven == 2).Select(row => $"Weapon/Menu/Menu_Weapon_{row.index}_Big");

    public static void Fill(Sheet sheet)
    {
        var canvas = Kit.Node("Root").Sized(2 / Canvas.MinHeight).With<Canvas>();
        int cell = 0;
        foreach (var path in Small) canvas.Holding(Shown(path, cell++, wide: false));
        foreach (var path in Wide)
        {
            if (cell % Columns == Columns - 1) cell++;
            canvas.Holding(Shown(path, cell, wide: true));
            cell += 2;
        }
        Kit.Node("UI", canvas.AllOnLayer(Layer.Ui)).At(0, 100).SetParent(Engine.Root);
    }

    static SceneObject Shown(string path, int cell, bool wide)
    {
        float x = (cell % Columns - (Columns - 1) / 2f + (wide ? .5f : 0)) * Cell, y = (4.5f - cell / Columns) * Cell;
        return Kit.Node("Cell",
            UiKit.Sprite("Back", "cell", at: (x, y), size: (Cell * (wide ? 2 : 1) - 3, Cell - 3), color: Color.Hex("30383A")),
            UiKit.Holder("Obj", (x, y), Cell * .86f, wide).Holding(Templates.Load("Prefab/" + path)!.Copy()));
    }
}
