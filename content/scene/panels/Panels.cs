using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>Everything on the screen that isn't the world: one tree of panels, each in the file of its subject.</summary>
public static partial class Panels
{
    const int Layer = 5;

    /// <summary>The tree below the interface's object. What stands further down the list lies in front.</summary>
    public static SceneObject Root(SceneObject ui)
    {
        var root = Node("Root",
            Node("Back").Tagged("BACK").Touchable(),
            BaseUI(), DefenceMenu(), DefenceMain(),
            Effect(), TitleUI(),
            MenuChoice(),
            PlayerInfo(), Inventory(), Save(), GoOther(), Mission(), Journal(), JournalInfo(), Achievement(),
            System(), QuickMenu(), GoDefense(),
            Box(), Vending(), Trade(), Ad(), DefenceItem(), Bench(), AmmoBench(), BombBench(), Sleep(), SubwayMap(), Subway(),
            Hacking(), SecretKey(), Supply(),
            // Beside the player's page a bed may be open: these two lie over it.
            UpState(), PlayerInfoSub(),
            DefenceUpgrade(), DefenceResult(),
            Map()
        ).Sized(2 / Canvas.MinHeight).With<Canvas>();

        // From here on all is nearer than the map and the pictures of things.
        root.Holding(Nearer(-400, Count(), NameInput(), Message()));
        root.Holding(Nearer(-410, Dead()));
        root.Holding(Nearer(-420, Tutorial(), CutScene()));
        root.Holding(Nearer(-430, MessagePop(), HelpSub()));
        root.Holding(Nearer(-440, Help(), Language(), Graphic(), Display(), HotkeyChoice(), LoadFail()));
        root.Holding(Nearer(-450, Splash(), Loading()));
        root.Holding(Nearer(-460, PadeUI()));
        root.Holding(Nearer(-470, NoClick("NoClick"), NoClick("NoClickShift")));
        root.Holding(Nearer(-480, Pause(), Quit()));
        root.Holding(Nearer(-490, Point()));

        foreach (var button in root.GetAllBelow<csButton>()) button.target_obj = ui;
        root.Need<Curtain>("MenuChoice").Behind = root.Need("BaseUI").GetAllBelow<Panel>().Where(panel => panel.Object.Name != "BaseUI").ToArray();
        var smallMap = root.Need<View>("BaseUI/TopRightUI/MapSub/View");
        (smallMap.Eye, smallMap.Parts) = (root.Need("Map/Camera"), [root.Need("Map/MapSubPanel"), root.Need("Map/MarkerSubPanel")]);
        return root.AllOnLayer(Layer);
    }

    static SceneObject[] Nearer(float z, params SceneObject[] panels)
    {
        foreach (var panel in panels) panel.LocalPosition = panel.LocalPosition with { Z = z };
        return panels;
    }
}
