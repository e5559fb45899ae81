using static Tallowmark.Content.Palette;
using static Tallowmark.Content.Pieces;
using static Wick.Kit;
using static Wick.UiKit;

namespace Tallowmark.Content;

/// <summary>
/// The known part of the city. This page is never off: closed it stands far above the screen, where the small map's camera
/// goes on looking at it.
/// </summary>
public static partial class Panels
{
    /// <summary>The middle of the map on its page.</summary>
    const float MapY = 82;

    static SceneObject Map()
    {
        var map = LeftPage("Map", 1471,
            Inset(446, 446, (0, MapY), light: false),
            Node("MapSubPanel",
                Picture("Chart", Pictures.Chart, default, (448, 448)),
                Node("MapSub", Picture("Texture_Map", null, default, (448, 448)).Coloured(Color.Hex("CFC4AA"))),
                // Old paper: the plain colours of the districts would shine.
                Sprite("Paper", "white", size: (448, 448), color: Color.Hex("8C8468", 0.3f))).At(0, MapY).With<Panel>(panel => panel.Clip = new(430, 430)),
            Node("MarkerSubPanel", Node("MarkerSub", Sprite("Sprite_Player", "icon_you", size: (20, 20), color: Color.White)))
                .At(0, MapY).With<Panel>(panel => panel.Clip = new(430, 430)),
            // The small map is turned like the view of the street: there, north-east is up.
            Node("Camera").At(0, MapY).Turned(0, roll: -45),
            Direction(1, "icon_up", 160, -192).ByWheel(1), Direction(2, "icon_down", 160, -296).ByWheel(-1),
            Direction(3, "icon_right", 196, -244), Direction(4, "icon_left", 124, -244),
            Legend(0, "Icon_90", 1646, Good), Legend(1, "Icon_91", 1647), Legend(2, "Icon_92", 1648, Mind),
            Legend(3, "Icon_93", 1649, Flame), Legend(4, "Icon_94", 1650, Stamina), Legend(5, "Icon_118", 1651, Bad),
            Label("Label_Code", "", (-228, -326), 16, Align.Left, 300, Dim).Hidden()).At(-230, 5000, -300);
        map.SetActive(true);
        return map;
    }

    static SceneObject Direction(int way, string icon, float x, float y) => IconButton($"Button_{way}", "PlayerMapDir", (x, y), icon, way, 64, size: 22);

    static SceneObject Legend(int place, string icon, int text, Color? color = null)
    {
        float x = -226 + place / 3 * 160, y = -192 - place % 3 * 42;
        return Sprite("Legend", icon, (x + 12, y), (24, 24), color).Holding(Caption(text, (20, 0), 13, 118, Align.Left, Dim));
    }
}
