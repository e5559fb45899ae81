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
            Inset(480, 176, (0, 208), light: false), View(Pictures.Bed, 0, (0, 208), (472, 168)),
            Field(480, 200, (0, 10)),
            Node("Timer", counter).At(-130, 10), Caption(181, (-8, 10), 19, 50, Align.Left, Dim),
            Sprite("Icon", "icon_rate", (118, 78), (30, 30), Dim),
            Lines(Label("Label_Time", "", (118, 28), 19, width: 210), 28),
            Button("Button_Max", "SleepMax", (118, -44), 150, 1425),
            Node("InfoNext").Holding(Needs(0, -126, 460, 42)),
            Label("Label_Hungry", "", (0, -243), 17, width: 480, color: Flame).Says(1325),
            Button("Button_Ok", "SleepOk", (0, -288), 300, 1456, look: MainLook));
    }

    /// <summary>A strip out of a higher picture.</summary>
    /// <param name="low">Where it begins, as a share of the whole.</param>
    static SceneObject View(Texture texture, float low, (float, float) at, (float Width, float Height) size)
    {
        var view = Picture("Picture", texture, at, size);
        view.Get<Picture>()!.Part = new(0, low, 1, size.Height / size.Width * texture.Width / texture.Height);
        return view;
    }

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
