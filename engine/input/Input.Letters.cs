using System.Text;

namespace Wick;

public static partial class Input
{
    static readonly StringBuilder letters = new();

    /// <summary>What was typed since the last frame; <c>\b</c> takes a letter back.</summary>
    internal static string Letters { get; private set; } = "";

    public static void Type(string text) => letters.Append(text);

    static void AdvanceLetters()
    {
        Letters = letters.Length == 0 ? "" : letters.ToString();
        letters.Clear();
    }
}
