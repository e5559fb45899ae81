namespace Tallowmark.Content;

/// <summary>Candlelight in a dead city: smoked slate, the colour of tallow, and one flame that says "this one".</summary>
static class Palette
{
    public static readonly Color
        Soot = Color.Hex("0D1210"),       // outlines, backs of bars, tags
        Slate = Color.Hex("19211E"),      // panels
        SlateLight = Color.Hex("3A4740"), // headers, separators
        Rim = Color.Hex("4B5A51"),
        Edge = Color.Hex("66766B"),       // the upper edge of a panel
        Tallow = Color.Hex("F0E4C4"),     // text, idle icons
        Dim = Color.Hex("B4B498"),        // secondary text
        Mute = Color.Hex("7C8577"),       // hints, whatever is off
        Flame = Color.Hex("F2A541"),      // chosen, primary; at most a twentieth of the screen
        Life = Color.Hex("D2523F"), LifeCeiling = Color.Hex("6E2C28"),
        Stamina = Color.Hex("E0A63E"), StaminaCeiling = Color.Hex("735628"),
        Mind = Color.Hex("6DB2B6"),
        Experience = Color.Hex("A9C15E"),
        Good = Color.Hex("A3C85C"),
        Bad = Color.Hex("E85B41"),
        Paper = Color.Hex("DDD0AE"), Ink = Color.Hex("202020"), RedInk = Color.Hex("9E0D0D"),
        Brass = Color.Hex("C9A45A"),
        Chalk = Color.Hex("D7E6EA");      // lines on blueprints

    /// <summary>Says how the plain state colours of the game look on the screen.</summary>
    public static void Grade()
    {
        Grading.Halo = Soot.Fade(0.8f);
        Grading.State(Color.White, icon: Tallow, back: Color.White, paper: Ink);
        Grading.State(Color.Bytes(255, 50, 50), icon: Bad, back: Bad, paper: RedInk);
        Grading.State(Color.Bytes(50, 255, 50), icon: Good, back: Color.White, rim: "chosen", paper: Ink);
        Grading.State(Color.Bytes(50, 50, 255), icon: Mind, back: Mind, picture: Color.White);
        Grading.State(Color.Bytes(230, 230, 230), icon: Tallow, back: Color.White, paper: Ink);
        Grading.State(Color.Bytes(100, 100, 100), icon: Mute, back: Color.Hex("707070", 0.45f), picture: Color.Hex("8A9490"));
        Grading.State(Color.Bytes(20, 20, 20), icon: Ink, back: Ink);
        Grading.State(Color.Bytes(230, 230, 20), icon: Stamina, back: Stamina);

        Grading.Inline("9e0d0d", Bad);
        Grading.Inline("32ff32", Good);
        Grading.Inline("32c832", Good);
        Grading.Inline("202020", Tallow);
    }
}
