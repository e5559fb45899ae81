using Tallowmark.Content;

namespace Tallowmark.Bench;

/// <summary>Takes a picture of panels over a street at dusk, without the game behind them: <c>panels Inventory+Box out.png</c>.</summary>
static class PanelSheet
{
    static readonly string[] things = ["UseItem/Menu/Menu_UseItem_1", "UseItem/Menu/Menu_UseItem_8", "Weapon/Menu/Menu_Weapon_5", "Costume/Menu/Menu_Costume_3"];

    /// <param name="names">Children of the interface's root, joined by "+".</param>
    public static int Save(string names, string file, int width = 1280, int height = 720)
    {
        if (!GameWindow.Open("panels", width, height)) return 1;
        Templates.AddAll(typeof(Panels).Assembly);
        Atlas.Add();
        Look.Scene("dusk", people: 5);
        var ui = Kit.Node("UI").At(0, 100);
        var root = Panels.Root(ui);
        foreach (var panel in root.Children) panel.SetActive(names.Split('+').Contains(panel.Name));
        ui.Holding(root).SetParent(Engine.Root);
        var holders = root.GetAllBelow<Preview>(inactive: false).Select(p => p.Object).Where(o => o.ChildCount == 0).ToArray();
        for (int i = 0; i < holders.Length; i++)
            if (Templates.Load($"Prefab/{things[i % things.Length]}") is { } thing) Templates.New(thing, holders[i]);

        for (int frame = 0; frame < 90; frame++)
        {
            foreach (var holder in holders) holder.LocalAngles = new(0, frame, 0);
            GameWindow.Frame(1 / 60f);
        }
        GameWindow.Draw();
        GameWindow.Save(file);
        GameWindow.Close();
        return 0;
    }
}
