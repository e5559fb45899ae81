using Raylib_cs;

namespace Wick;

/// <summary>The size of the window and of the picture in it. Full screen keeps the picture's size and enlarges it.</summary>
public static unsafe partial class GameWindow
{
    static void FollowWishes()
    {
        if (Display.Wish is var (width, height, full))
        {
            Display.Wish = null;
            if (full != Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode)) Raylib.ToggleBorderlessWindowed();
            if (!full) Raylib.SetWindowSize(width, height);
            Screen.Resize(width, height);
        }
        else if (Raylib.IsWindowResized()) Measure();
    }

    static void Measure()
    {
        int monitor = Raylib.GetCurrentMonitor();
        Display.Monitor = new(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        if (!Display.FullScreen) Screen.Resize(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
    }
}
