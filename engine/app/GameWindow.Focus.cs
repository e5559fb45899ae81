using Raylib_cs;

namespace Wick;

/// <summary>What happens while the player looks at another window: the game stands still, in silence.</summary>
public static unsafe partial class GameWindow
{
    static bool focused = true;

    /// <summary>Until then nobody has looked away: a window that opens behind others starts all the same.</summary>
    static bool hadFocus;

    static void HearFocus()
    {
        bool now = Raylib.IsWindowFocused();
        hadFocus |= now;
        if (!hadFocus || now == focused) return;
        focused = now;
        ForgetTaps();
        Speakers.Mute(!focused);
        Engine.TellFocus(focused);
    }

    /// <summary>Nothing moves until the player comes back. Now and then the picture is shown anew, for something may have lain over it.</summary>
    static void StandStill()
    {
        Draw();
        Raylib.SwapScreenBuffer();
        for (int i = 0; i < 10 && !focused && !App.Quitting; i++)
        {
            Thread.Sleep(50);
            Hear();
        }
        Passed();
    }
}
