using static Tallowmark.Content.Pieces;
using static Wick.Kit;
using static Wick.UiKit;

namespace Tallowmark.Content;

/// <summary>The bar at the left that leads from page to page, in two styles: five at a time, or all at once and small.</summary>
public static partial class Panels
{
    /// <summary>Page numbers and their pictures. From 22 on they only say which panel is open.</summary>
    static readonly (int Page, string Icon)[] pages =
    [
        (1, "icon_person"), (2, "icon_pack"), (3, "Icon_59"), (4, "Icon_73"), (5, "Icon_58"), (6, "Icon_72"), (7, "Icon_54"), (8, "Icon_60"), (9, "Icon_66"),
        (11, "icon_help"), (12, "icon_quick"), (13, "icon_barricade"),
        (22, "icon_terminal"), (23, "icon_letters"), (24, "icon_supply"), (25, "Icon_92"),
    ];

    static SceneObject MenuChoice() =>
        Node("MenuChoice",
            Shade(0.7f),
            Node("MenuChoiceSub_0",
                IconOnly("Button_Up", "TotalMenuUp", (-565, 310), "icon_up").ByWheel(1),
                IconOnly("Button_Down", "TotalMenuDown", (-565, -310), "icon_down").ByWheel(-1)).Holding(PageButtons(i => (-565, 220 - 110 * (i % 5)))),
            Node("MenuChoiceSub_1",
                Node("MenuChoiceSubBig").Holding(PageButtons(_ => (-565, 240)))).Holding(Small(PageButtons(i => (-600 + 70 * (i % 2), 100 - 70 * (i / 2))))).Hidden(),
            CloseButton("PlayerLeftClose", (-612, 334))).With<Curtain>().Hidden();

    static SceneObject IconOnly(string name, string message, (float X, float Y) at, string icon) =>
        Node(name, Sprite("Icon", icon, size: (34, 34))).At(at.X, at.Y).Touchable(96, 60).Sends(message);

    static SceneObject[] PageButtons(Func<int, (float, float)> place) => [.. pages.Select((page, i) => PageButton(page.Page, page.Icon, place(i)))];

    static SceneObject PageButton(int page, string icon, (float X, float Y) at)
    {
        var button = Node($"Button_Choice_{page}",
            Sprite("Sprite", "hud", size: (96, 96)),
            Sprite("Sprite_Front", icon, size: (54, 54)),
            page == 13 ? Sprite("Sprite_Front_2", "icon_moon", (30, 30), (22, 22)) : null).At(at.X, at.Y).Touchable(96, 96);
        return page < 22 ? button.Sends("TotalMenuOpen", page) : button;
    }

    static SceneObject[] Small(SceneObject[] buttons)
    {
        foreach (var button in buttons) button.Sized(0.6f);
        return buttons;
    }
}
