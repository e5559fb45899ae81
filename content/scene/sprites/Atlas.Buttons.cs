using static Tallowmark.Content.Palette;
using static Wick.SketchKit;

namespace Tallowmark.Content;

/// <summary>Buttons. The looks that end in <c>_over</c>, <c>_held</c> and <c>_off</c> are chosen by the state of the button's box.</summary>
public static partial class Atlas
{
    static void AddButtons()
    {
        AddButton("button", "47564D", "333F39", "74857A");
        AddButton("button_over", "5B6C61", "435149", "C9C6A6");
        AddButton("button_main", "F0B45A", "D68B33", "FFDD9A");
        AddButton("button_main_over", "F8C878", "E39B41", "FFEFC4");
        AddButton("button_bad", "8E3A2E", "702A22", "D0685A");
        foreach (var kind in new[] { "button", "button_main", "button_bad" })
        {
            AddButton($"{kind}_held", "2A342F", "303B35", "F2A541", foot: 0);
            AddButton($"{kind}_off", "232B28", "232B28", "3A453F", foot: 0, alpha: 0.9f);
        }

        // Over the world buttons are see-through.
        AddHudButton("hud", 84, 15, rim: 0.62f, back: 0.66f);
        AddHudButton("hud_over", 84, 15, rim: 0.9f, back: 0.74f);
        AddHudButton("hud_held", 84, 15, rim: 1, back: 0.9f);
        AddHudButton("hud_attack", 144, 30, rim: 0.62f, back: 0.66f);
        AddHudButton("hud_attack_held", 144, 30, rim: 1, back: 0.9f);
        Sprites.Add("hud_attack_fill", 144, 144, c => c.Fill(Cut(5, 5, 134, 134, 27.5f), Color.Hex("AEB79C", 0.29f)));
    }

    /// <param name="foot">Height of the dark edge below, on which a button that isn't held stands.</param>
    static void AddButton(string name, string top, string bottom, string rim, float foot = 3, float alpha = 1) =>
        Sprites.Add(name, 56, 46, margin: 3, corner: 16, tinted: Tinted.Back, paint: c =>
        {
            var shape = Cut(0, 0, 56, 46, 8);
            if (foot > 0) c.Fill(Cut(0, foot, 56, 46, 8), Soot.Fade(0.9f));
            c.Fill(shape, Color.Hex(top, alpha), Color.Hex(bottom, alpha));
            c.Line(Cut(0.9f, 0.9f, 54.2f, 44.2f, 7.6f), Color.Hex(rim, alpha), 1.8f);
        });

    static void AddHudButton(string name, float size, float corner, float rim, float back) =>
        Sprites.Add(name, size, size, margin: 6, tinted: Tinted.Back, paint: c =>
        {
            var shape = Cut(0, 0, size, size, corner);
            c.Shadow(shape, 3, 1, 0.35f);
            c.Fill(shape, Slate.Fade(back));
            c.Inside(shape, () => c.Fill(Path($"M0 0 H{size} L0 {size}Z"), Color.Hex("A9BFB0", 0.07f)));
            c.Line(Cut(1.25f, 1.25f, size - 2.5f, size - 2.5f, corner - 0.5f), Color.Hex("C9CBB2", rim), 2.5f);
        });
}
