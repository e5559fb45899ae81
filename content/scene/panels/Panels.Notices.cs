using static Tallowmark.Content.Pieces;
using static Wick.Kit;
using static Wick.UiKit;

namespace Tallowmark.Content;

/// <summary>What the player is told: the ticker, the mission banner, and notices that must be closed.</summary>
public static partial class Panels
{
    static SceneObject Message()
    {
        var ticker = Node("SystemTextSub").With<Panel>();
        for (int n = 0; n < 10; n++)
            ticker.Holding(Label($"Label_Text_{n}", "", (0, -234), 19, width: 760, on: Backdrop.World).On("tag").Off()
                .With<TweenPosition>(rise => (rise.From, rise.To, rise.Duration) = (new(0, -234, 0), new(0, -64, 0), 3.5f))
                .With<TweenAlpha>(fade => (fade.From, fade.To, fade.Duration) = (1, 0, 1.5f)));
        // Missions come with what was found: their banner stands clear of the lines that tell it.
        return Node("Message", ticker,
            Node("MissionTitleSub",
                Banner(Label("Label_Title", "", default, 28, width: 680)).With<TweenAlpha>(fade => fade.Duration = 2.5f)).At(0, 235).Hidden());
    }

    /// <summary>The band behind the text fades with it.</summary>
    static SceneObject Banner(SceneObject label)
    {
        label.Get<Label>()!.Size.Y = 64;
        return label.On("banner");
    }

    /// <summary>Notices by their number; those that ask something have a second button.</summary>
    static SceneObject MessagePop()
    {
        var all = Node("MessagePop", Shade(0.66f)).Hidden();
        for (int n = 1; n <= 26; n++) all.Holding(Message(n).Hidden());
        return all;
    }

    static SceneObject Message(int number)
    {
        string icon = number switch
        {
            Popup.EmptyHands or Popup.GreenArrows => "candle_small",
            Popup.PinnedNote => "Icon_54",
            Popup.NotSaved or Popup.CopyFailed or Popup.SignInFailed => "Icon_73",
            Popup.SafePlace => "Icon_90",
            Popup.LeaveWatch or Popup.CallBack => "icon_barricade",
            Popup.BoxEmpty => "icon_supply",
            Popup.NothingToTrade => "icon_swap",
            _ => "icon_lock",
        };
        return number switch
        {
            Popup.LeaveWatch => Question(1505, "PlayerDefenceStopGoRoom", BadLook),
            Popup.CallBack => Question(1506, "PlayerDefenceResetOk", MainLook),
            _ => Notice($"MessagePop_{number}", 460, 330, 1520 + number, icon,
                Button("Button_Close", "PlayerMessageClose", (0, -126), 200, 1421, look: MainLook, height: 48, size: 19)),
        };

        SceneObject Question(int text, string message, string look) => Notice($"MessagePop_{number}", 460, 330, 1520 + number, icon,
            Button("Button_Close", "PlayerMessageClose", (-106, -126), 200, 1422, height: 48, size: 19),
            Button("Button_Ok", message, (106, -126), 200, text, look: look, height: 48, size: 19));
    }
}
