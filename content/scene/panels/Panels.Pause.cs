using static Tallowmark.Content.Pieces;
using static Wick.Kit;
using static Wick.UiKit;

namespace Tallowmark.Content;

/// <summary>The pause, and the question whether to leave the game.</summary>
public static partial class Panels
{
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
}
