using System.Globalization;

namespace Wick;

/// <summary>The program: its name, the language of the system, and its end.</summary>
public static partial class App
{
    public static string Name { get; set; } = "Wick";

    /// <summary>The system's language as a number: Korean 23, Russian 30, English 10 for any other.</summary>
    public static int SystemLanguage { get; } = LanguageNumber();

    /// <summary>Set by <see cref="Quit"/>; the window's loop ends after this frame.</summary>
    public static bool Quitting { get; private set; }

    public static void Quit() => Quitting = true;

    /// <summary>Asked when the player closes the window: true when the game puts a question first, and goes on.</summary>
    public static Func<bool>? AsksBeforeEnd { get; set; }

    internal static void Close()
    {
        if (AsksBeforeEnd?.Invoke() != true) Quit();
    }

    // The culture of the program is the invariant one, so the language is read where the system keeps it.
    static int LanguageNumber()
    {
        var name = Environment.GetEnvironmentVariable("LC_ALL") is { Length: > 0 } all ? all
            : Environment.GetEnvironmentVariable("LANG") ?? CultureInfo.InstalledUICulture.Name;
        return name.StartsWith("ko", StringComparison.OrdinalIgnoreCase) ? 23
            : name.StartsWith("ru", StringComparison.OrdinalIgnoreCase) ? 30
            : 10;
    }
}
