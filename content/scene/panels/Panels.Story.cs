using static Tallowmark.Content.Palette;
using static Tallowmark.Content.Pieces;
using static Wick.Kit;
using static Wick.UiKit;

namespace Tallowmark.Content;

/// <summary>The story's own screens: a scene in words, and the pages that teach.</summary>
public static partial class Panels
{
    static SceneObject CutScene() =>
        Node("CutScene",
            Node("Next").Touchable().Sends("CutSceneClose", sound: ""),
            Picture("Texture", Pictures.Candlelight, default, (2600, 1100)).With<TweenAlpha>(fade => fade.Duration = 1),
            Node("Sub",
                Sprite("Sprite", "paper", size: (1000, 230)),
                Lines(Sentence("Label_Text", (-468, 90), 936, 176, on: Backdrop.Paper), 35),
                // in the middle: at the right one click too many would use what lies at hand
                Label("Label_In", "", (0, -92), 16, width: 300, on: Backdrop.Paper).Says(505)).At(0, -200)).Hidden();

    static SceneObject Tutorial() =>
        Node("Tutorial",
            Node("Button_Close").Touchable().Sends("TutorialClose", sound: ""),
            Node("SpotSub", Sprite("Ring", "ring", size: (100, 100))),
            Node("Sub",
                Sprite("Band", "band", (0, -134), (860, 150), Color.Hex("0A0F0D", 0.84f)),
                Lines(Centred("Label_Text", (0, -80), 640, 120), 30),
                Sprite("Sprite_Door", "icon_door", (-250, -156), (44, 44), Flame).Off(),
                Label("Label_In", "", (0, -192), 16, color: Flame).Says(505))).Hidden();

    static SceneObject Pause() =>
        Node("Pause", Shade(0.66f),
            Sprite("Icon", "icon_pause", (0, 60), (96, 96)),
            Sprite("Button_Start", "button_main", (0, -60), (280, 58)).Touchable(280, 58).Sends("PauseOff").Holding(
                Label("Label_Text", "", (0, 1), 28, width: 256, on: Backdrop.Paper).Says(505))).Hidden();

    /// <summary>What the window's close button asks, over whatever there is.</summary>
    static SceneObject Quit() =>
        Node("Quit", Shade(0.66f),
            Notice("Notice", 420, 290, 1498, "icon_door",
                Button("Button_Yes", "QuitActive", (-94, -104), 176, 1426, look: BadLook),
                Button("Button_No", "QuitStay", (94, -104), 176, 1427, look: MainLook))).Hidden();

    static SceneObject Dead() =>
        Node("Dead",
            Node("Dark",
                Sprite("Sheet", "white", color: Color.Hex("0B110F", 0.6f)).With<FullScreen>(),
                Vignette(),
                Sprite("Candle", "candle_out", (0, 130))).With<Panel>().With<TweenAlpha>(fade => fade.Smooth = true),
            Label("Label_Dead", "", (0, 10), 28, width: 900).Says(1431).With<TweenAlpha>(fade => fade.Duration = 2),
            Lines(Label("Label_Why", "", (0, -76), 18, width: 760, color: Tallow), 26).With<TweenAlpha>(),
            Label("Label_Text", "", (0, -36), 16, width: 600, color: Dim).Says(1432).With<TweenAlpha>(),
            Node("Button_ReStart",
                Sprite("Plate", "button_main", (0, -210), (320, 58)),
                Caption(1433, (0, -209), 28, 296, on: Backdrop.Paper)).Touchable().Sends("PlayerReStart").Hidden()).Hidden();
}
