using Tallowmark.Content;

namespace Tallowmark.Bench;

/// <summary>Starts the real game and takes a picture after so many frames.</summary>
static class Game
{
    public static int Run(int frames, string file)
    {
        if (!GameWindow.Open("game")) return 1;
        MainScene.Open();
        for (int i = 0; i < frames; i++) GameWindow.Frame(1 / 60f);
        GameWindow.Draw();
        GameWindow.Save(file);
        Console.WriteLine(GameWindow.Parts);
        GameWindow.Close();
        return 0;
    }
}
