namespace Wick;

/// <summary>
/// Game code writes plain state colours: red, green, grey. Here content says how each is really shown, so that no panel
/// needs an exception. Colours that nobody graded are shown as they are.
/// </summary>
public static class Grading
{
    static readonly Dictionary<uint, (Color Icon, Color Back, string Rim, Color Paper, Color Picture)> states = [];
    static readonly Dictionary<string, Color> markup = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>The shade round letters that stand over the world.</summary>
    public static Color Halo = Color.Black.Fade(0.8f);

    /// <param name="state">As game code writes it.</param>
    /// <param name="icon">On icons and texts.</param>
    /// <param name="back">On cells and buttons; white leaves them as they were drawn.</param>
    /// <param name="rim">A picture laid over such a cell or button.</param>
    /// <param name="paper">On paper and on bright buttons; nothing takes the icon's.</param>
    /// <param name="picture">On pictures outside the atlas; nothing leaves the state's own colour.</param>
    public static void State(Color state, Color icon, Color back, string rim = "", Color? paper = null, Color? picture = null) =>
        states[Key(state)] = (icon, back, rim, paper ?? icon, picture ?? state);

    /// <summary>A colour of markup, as panels show it; paper shows it as written.</summary>
    public static void Inline(string rrggbb, Color onPanel) => markup[rrggbb] = onPanel;

    internal static Color OfIcon(Color color) => states.TryGetValue(Key(color), out var shown) ? shown.Icon * Color.White.Fade(color.A) : color;

    internal static Color OfText(Color color, Backdrop on) =>
        on == Backdrop.Paper && states.TryGetValue(Key(color), out var shown) ? shown.Paper * Color.White.Fade(color.A) : OfIcon(color);

    internal static Color OfPicture(Color color) => states.TryGetValue(Key(color), out var shown) ? shown.Picture * Color.White.Fade(color.A) : color;

    internal static Color OfBack(Color color, out string rim)
    {
        bool known = states.TryGetValue(Key(color), out var shown);
        rim = known ? shown.Rim : "";
        return known ? shown.Back * Color.White.Fade(color.A) : color;
    }

    internal static Color OfMarkup(string rrggbb, Backdrop on) => on != Backdrop.Paper && markup.TryGetValue(rrggbb, out var shown) ? shown : Color.Hex(rrggbb);

    /// <summary>A fading state is still the same.</summary>
    static uint Key(Color color) => color.Fade(0).Packed;
}
