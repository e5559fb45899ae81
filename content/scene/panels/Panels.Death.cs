using static Tallowmark.Content.Palette;
using static Tallowmark.Content.Pieces;
using static Wick.Kit;
using static Wick.UiKit;

namespace Tallowmark.Content;

/// <summary>The end of a life.</summary>
public static partial class Panels
{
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
