namespace Wick;

/// <summary>The log: one line per event. Games subscribe to show it; a handler that logs is not called again.</summary>
public static class Log
{
    static readonly HashSet<string> said = [];

    [ThreadStatic]
    static bool telling;

    public static event Action<string, bool>? Line;

    /// <summary>Where lines go besides the subscribers; tests replace it.</summary>
    public static Action<string> Output = Console.WriteLine;

    public static void Info(string text) => Tell(text, error: false);

    public static void Error(string text) => Tell(text, error: true);

    /// <summary>Logs an error only the first time it is met: a missing thing asked for in every frame is named once.</summary>
    public static void Once(string text)
    {
        lock (said)
        {
            if (!said.Add(text)) return;
        }
        Tell(text, error: true);
    }

    public static void Forget()
    {
        lock (said) said.Clear();
    }

    static void Tell(string text, bool error)
    {
        // A full disk or a closed console behind the output is no reason to end the game.
        try { Output(text); }
        catch (Exception unwritten) when (unwritten is IOException or UnauthorizedAccessException) { }
        if (telling) return;
        telling = true;
        try { Line?.Invoke(text, error); }
        finally { telling = false; }
    }
}
