namespace Tallowmark.Bench;

/// <summary>Every model of the menus as panels show it, in the cells of a bag: <c>dotnet run --project bench -- menus out.png</c>.</summary>
static class MenuSheet
{
    const int Columns = 17;
    const float Cell = 75;

    public static void Fill(Sheet sheet)
    {
        var canvas = Kit.Node("Root").Sized(2 / Canvas.MinHeight).With<Canvas>();
        int cell = 0;
        Tables.Load();
        foreach (var weapon in BaseData.WeaponData.Values.Where(row => row.type != GameData.WeaponData.Claws)) Add($"Weapon/Menu/Menu_Weapon_{weapon.index}", wide: false);
        foreach (int n in BaseData.UseItemData.Keys) Add($"UseItem/Menu/Menu_UseItem_{n}", wide: false);
        foreach (int n in BaseData.CostumeData.Keys) Add($"Costume/Menu/Menu_Costume_{n}", wide: false);
        for (int n = 1; n <= 8; n++) Add($"UseItem/Menu/Menu_Journal_{n}", wide: false);
        for (int n = 1; n <= 5; n++) Add($"UseItem/Menu/Menu_Achievement_{n}", wide: false);
        foreach (var weapon in BaseData.WeaponData.Values.Where(row => row.inven == 2)) Add($"Weapon/Menu/Menu_Weapon_{weapon.index}_Big", wide: true);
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
