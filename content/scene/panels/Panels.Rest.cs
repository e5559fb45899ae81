using static Tallowmark.Content.Palette;
using static Tallowmark.Content.Pieces;
using static Wick.Kit;
using static Wick.UiKit;

namespace Tallowmark.Content;

/// <summary>What takes hours: a night's sleep and a ride on the Lamp Line. Both say beforehand how the survivor will be.</summary>
public static partial class Panels
{
    static SceneObject Sleep()
    {
        var counter = Node("Counter");
        Digits(counter, 2, 108, n => $"Label_{3 - n}", "SleepUp", "SleepDown", n => 3 - n);
        return RightPage("Sleep", 1456,
            Inset(480, 300, (0, 144), light: false), Picture("Picture", Pictures.Bed, (0, 144), (472, 292)),
            Node("Timer", counter).At(-110, 144),
            Sprite("Moon", "icon_moon", (126, 216), (52, 52), Flame),
            Lines(Label("Label_Time", "", (126, 150), 19, width: 190, on: Backdrop.World), 28),
            Button("Button_Max", "SleepMax", (126, 78), 150, 1425),
            Node("InfoNext").Holding(Needs(0, -64, 460, 42)),
            Button("Button_Ok", "SleepOk", (0, -260), 300, 1456, look: MainLook));
    }

    static SceneObject Subway() =>
        RightPage("Subway", 1457,
            Field(480, 210, (0, 190)),
            Sprite("Icon", "Icon_92", (0, 248), (44, 44), Flame),
            Label("Label_Name", "", (0, 186), 22, width: 340),
            Label("Label_Time", "", (0, 146), 16, width: 340, color: Dim),
            Label("Label_Battery", "", (0, 118), 16, width: 340, color: Dim),
            IconButton("Button_Before", "SubwayBefore", (-204, 190), "icon_left", width: 56, height: 80),
            IconButton("Button_Next", "SubwayNext", (204, 190), "icon_right", width: 56, height: 80),
            Node("InfoNext").Holding(Needs(0, 20, 460, 46)),
            Button("Button_Ok", "SubwayOk", (0, -180), 300, 1457, look: MainLook));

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
