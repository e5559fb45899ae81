using Raylib_cs;

namespace Wick;

/// <summary>The size of the window and of the picture in it. Full screen keeps the picture's size and enlarges it.</summary>
public static unsafe partial class GameWindow
{
    static (int Width, int Height) picture;

    static void FollowWishes()
    {
        if (Display.Wish is var (width, height, full))
        {
            Display.Wish = null;
            if (full != Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode)) Raylib.ToggleBorderlessWindowed();
            if (!full) (width, height) = Fitting(width, height);
            if (!full && (Raylib.GetScreenWidth(), Raylib.GetScreenHeight()) != (width, height)) SetWindow(width, height);
            picture = (width, height);
        }
        Screen.Resize((int)(picture.Width * Display.Detail), (int)(picture.Height * Display.Detail));
    }

    /// <summary>A window no larger than its monitor.</summary>
    static (int Width, int Height) Fitting(int width, int height)
    {
        int monitor = Raylib.GetCurrentMonitor();
        return (Math.Min(width, Raylib.GetMonitorWidth(monitor)), Math.Min(height, Raylib.GetMonitorHeight(monitor)));
    }

    /// <summary>In the middle of its monitor: a window that has grown would reach beyond the edge.</summary>
    static void SetWindow(int width, int height)
    {
        int monitor = Raylib.GetCurrentMonitor();
        var corner = Raylib.GetMonitorPosition(monitor);
        Raylib.SetWindowSize(width, height);
        Raylib.SetWindowPosition(
            (int)corner.X + Math.Max(0, (Raylib.GetMonitorWidth(monitor) - width) / 2),
            (int)corner.Y + Math.Max(0, (Raylib.GetMonitorHeight(monitor) - height) / 2));
    }

    static void Measure()
    {
        int monitor = Raylib.GetCurrentMonitor();
        Display.Monitor = new(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        if (!Display.FullScreen) picture = (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
    }
}
