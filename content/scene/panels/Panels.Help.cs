using static Tallowmark.Content.Palette;
using static Tallowmark.Content.Pieces;
using static Wick.Kit;
using static Wick.UiKit;

namespace Tallowmark.Content;

/// <summary>The paged help, which begins on the screen that it explains, and the one-time notes over panels.</summary>
public static partial class Panels
{
    static SceneObject Help() =>
        Node("Help",
            Node("Block").Touchable(2600, 1100),
            HelpHud(), HelpValues(),
            HelpPage(2, 1600, "icon_fist", "icon_ammo", "icon_ear"), HelpPage(3, 1605, "Icon_91", "icon_search", "Icon_45"),
            HelpPage(4, 1610, "Icon_90", "icon_moon", "icon_tools"), HelpPage(5, 1615, "Icon_118", "icon_pack", "Icon_59"),
            HelpPage(6, 1620, "Icon_92", "icon_battery", "icon_rate"), HelpPage(7, 1625, "Icon_45", "icon_warn", "icon_moon"),
            Node("Help_0_HotKey_Keyboard").Hidden(), Node("Help_0_HotKey_Pad").Hidden(), Node("Help_0_HotKey_PadHotKey").Hidden(),
            Label("Label_In", "", (0, -252), 16, color: Dim, on: Backdrop.World),
            Button("Button_Close", "HelpCloseActive", (-126, -212), 240, 1423, height: 48),
            Button("Button_Next", "HelpClose", (126, -212), 240, look: MainLook, height: 48)).Hidden();

    /// <summary>Lies over the real screen and names its parts.</summary>
    static SceneObject HelpHud() =>
        Node("Help_0",
            Sprite("Shade", "white", size: (2600, 1100), color: Color.Hex("0B110F", 0.45f)),
            Callout(1591, -552, 239, 150), Callout(1590, -170, 262, 230), Callout(1592, 300, 320, 200),
            Callout(1593, 290, -104, 230), Callout(1594, 378, -238, 230),
            Callout(1661, 352, -60, 80), Callout(1658, 572, 2, 130), Callout(1656, 555, -330, 130),
            Node("Help_Bottom", Label("Label_Joystic", "", (-430, -30), 19, width: 200, on: Backdrop.World).On("tag").Says(536))).Hidden();

    static SceneObject Callout(int text, float x, float y, float width) => Caption(text, (x, y), 19, width, on: Backdrop.World).On("tag");

    static SceneObject HelpValues() =>
        Node("Help_1", Cover("Back", Color.Hex("0E1412")), Slate(860, 440, (0, 60)),
            Value(0, "Icon_42", 849, Life, 180), Value(1, "Icon_43", 866, Stamina, 60), Value(2, "Icon_45", 881, Mind, -60)).Hidden();

    static SceneObject Value(int number, string icon, int text, Color color, float y) =>
        Node("Value",
            Sprite("Icon", icon, (-350, y), (72, 72), color),
            Sprite("Line", "white", (44, y - 58), (700, 1), SlateLight)).Holding(Sentence($"Label_{number}", (-290, y + 26), 680, 70, text));

    static SceneObject HelpPage(int number, int text, params string[] icons)
    {
        var page = Node($"Help_{number}", Cover("Back", Color.Hex("0E1412")), Slate(860, 440, (0, 60)), Centred("Text", (0, -16), 760, 120, text, 22)).Hidden();
        for (int i = 0; i < icons.Length; i++)
            page.Holding(Inset(220, 190, (-250 + 250 * i, 124)), Sprite("Picture", icons[i], (-250 + 250 * i, 124), (120, 120)));
        return page;
    }

    static SceneObject HelpSub() =>
        Node("HelpSub", Node("Block").Touchable(2600, 1100),
            Notes("LeftBig", -230, 512, 704, ("Achievenment", 1, "Icon_60"), ("PlayerInfo", 4, "icon_person"), ("Inventory", 13, "icon_pack"), ("Map", 14, "Icon_59"),
                ("Mission", 18, "Icon_72"), ("Journal", 19, "Icon_54"), ("DeskSub", 22, "Icon_58")),
            Notes("LeftSmall", -230, 512, 400, ("SaveSub", 11, "Icon_73")),
            Notes("RightBig", 365, 512, 704, ("AdYesSub", 2, "icon_supply"), ("Box", 3, "icon_storage"), ("Sleep", 5, "icon_moon"), ("Subway", 6, "Icon_92"),
                ("TradeYesSub", 7, "icon_swap"), ("UpState", 8, "icon_plus"), ("Vending", 9, "icon_coin"), ("Bench", 16, "icon_tools"), ("Ammo", 20, "icon_ammo"),
                ("Bomb", 21, "icon_burn"), ("DefenceItem", 26, "icon_storage"), ("Supply", 27, "icon_lock"), ("BenchRemodel", 31, "icon_bench")),
            Notes("RightSmall", 365, 512, 400, ("AdNoSub", 10, "icon_supply"), ("TradeNoSub", 12, "icon_swap")),
            Notes("CenterSmall", 0, 460, 330, ("Count", 15, "icon_plus")),
            Notes("CenterBig", 0, 700, 430, ("SecretKey", 28, "icon_letters"), ("QuickMenu", 30, "icon_quick")),
            Notes("AllBig", 67, 880, 640, ("Hacking", 29, "icon_terminal")),
            Notes("LeftBigDefence", -230, 512, 704, ("DefenceWill", 23, "icon_barricade"), ("DefenceWeapon", 24, "icon_aim"), ("DefenceBomb", 25, "icon_claymore"))).Hidden();

    /// <summary>Notes that cover a panel of the same size until they are closed, one at a time.</summary>
    static SceneObject Notes(string name, float x, float width, float height, params (string Name, int Number, string Icon)[] pages)
    {
        var group = Node(name, Node("BackSub",
            Sprite("Back", "panel", size: (width, height)),
            Sprite("Line", "band", (0, -6), (width * 0.7f, 2), Flame.Fade(0.8f)),
            Button("Button_Close", "HelpSubClose", (0, 46 - height / 2), 240, look: MainLook).Named("Label", "Label_Close", 309))).At(x, 0).Hidden();
        foreach (var (page, number, icon) in pages)
            group.Holding(Node(page,
                Sprite("Light", "glow", (0, 84), (260, 220), Color.Hex("8FA897", 0.5f)),
                Sprite("Icon", icon, (0, 84), (120, 120), Flame),
                Centred(page == "SaveSub" ? "Label_In" : "Text", (0, -22), width - 70, height / 2 - 110, page == "SaveSub" ? 829 : 1550 + number)).Hidden());
        return group;
    }
}
