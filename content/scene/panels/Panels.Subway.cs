using static Tallowmark.Content.Palette;
using static Tallowmark.Content.Pieces;
using static Wick.Kit;
using static Wick.UiKit;

namespace Tallowmark.Content;

/// <summary>A ride on the Lamp Line: where to, how long, how the survivor will be then; and the map of the line beside it.</summary>
public static partial class Panels
{
    static SceneObject Subway() =>
        RightPage("Subway", 1457,
            Field(480, 270, (0, 160)),
            Sprite("Icon", "Icon_92", (0, 240), (60, 60), Flame),
            Label("Label_Name", "", (0, 172), 22, width: 340),
            Sprite("Line", "band", (0, 144), (300, 2), Flame.Fade(0.6f)),
            Label("Label_Time", "", (0, 114), 16, width: 340, color: Dim),
            Label("Label_Battery", "", (0, 82), 16, width: 340, color: Dim),
            IconButton("Button_Before", "SubwayBefore", (-204, 160), "icon_left", width: 56, height: 120).ByWheel(1),
            IconButton("Button_Next", "SubwayNext", (204, 160), "icon_right", width: 56, height: 120).ByWheel(-1),
            Field(480, 210, (0, -92)),
            Node("InfoNext").Holding(Needs(0, -34, 440, 58)),
            Caption(3412, (0, -222), 16, 456, color: Dim),
            Button("Button_Ok", "SubwayOk", (0, -268), 300, 1457, look: MainLook));

    static SceneObject SubwayMap() =>
        LeftPage("SubwayMap", 1648,
            Inset(480, 480, (0, 54), light: false),
            Node("MapSub", LineMap()).At(0, 54),
            Node("MarkerPos", Sprite("Sprite_Marker", "marker_station", size: (44, 44))).At(0, 54),
            Inset(480, 130, (0, -266), light: false), Picture("Picture", Pictures.Train, (0, -266), (472, 122)));

    /// <summary>A window on the map, which the panel moves to the chosen station.</summary>
    static SceneObject LineMap()
    {
        var map = Picture("Texture_Map", Pictures.LampLine, default, (472, 472));
        map.Get<Picture>()!.Part = new(0.04f, 0.048f, 0.3f, 0.3f);
        return map;
    }
}
