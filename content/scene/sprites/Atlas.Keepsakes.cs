using SkiaSharp;
using static Tallowmark.Content.Palette;
using static Wick.SketchKit;

namespace Tallowmark.Content;

/// <summary>Things that the story hands over, drawn large for the reader, and the phone that plays voices.</summary>
public static partial class Atlas
{
    static readonly Color
        BrassDark = Color.Hex("8A6A34"),
        Steel = Color.Hex("9AA7A2"), SteelDark = Color.Hex("5C6A66"),
        Blueprint = Color.Hex("32566B");

    static void AddKeepsakes()
    {
        Keep("keep_ring", c =>
        {
            c.Line(Cut(74, 20, 72, 72, 21), Steel, 9);
            KeyAt(c, 84, 64, 16, Brass, BrassDark, 1.2f);
            KeyAt(c, 138, 66, -24, Steel, SteelDark, 0.9f);
        });
        Keep("keep_tin", c =>
        {
            Solid(c, "M28 74 L48 52 H172 L192 74 V170 H28Z", Color.Hex("7FA093"), Color.Hex("4E6A60"));
            c.Fill(Path($"M28 74 H192 V88 H28Z"), Color.Hex("A9C2B6"));
            c.Line(Path($"M84 52 V34 H136 V52"), Steel, 8);
            Solid(c, "M98 80 H122 V104 H98Z", Brass, BrassDark);
            c.Fill(Path($"M52 122 H168 V130 H52Z M52 138 H140 V146 H52Z"), Color.Hex("DCE7DF", 0.6f));
        });
        Keep("keep_plan_1", c => Plan(c, "M70 62 H150 V142 H70Z M110 62 V142 M70 102 H150 M110 82 L130 102 L110 122 L90 102Z"));
        Keep("keep_plan_2", c => Plan(c, "M58 80 H92 V120 H128 V70 H162 M92 80 V58 M128 120 V146 M58 120 H74 M146 96 H162"));
        Keep("keep_plan_3", c => Plan(c, "M66 66 H154 V84 H126 V132 H94 V84 H66Z M94 146 H126 M110 132 V146"));
        Keep("keep_bomb", c =>
        {
            Solid(c, "M40 84 H180 V168 H40Z", Color.Hex("6A5A44"), Color.Hex("43382B"));
            foreach (float x in new[] { 50f, 88, 126 })
            {
                Solid(c, $"M{x} 64 H{x + 32} V156 H{x}Z", Color.Hex("B4503C"), Color.Hex("7A3024"));
                c.Fill(SKPath.ParseSvgPathData($"M{x} 84 H{x + 32} V90 H{x}Z M{x} 134 H{x + 32} V140 H{x}Z"), Tallow);
            }
            c.Line(Path($"M66 64 L84 34 L120 44 L142 64 M104 64 L120 44"), Color.Hex("E0A63E"), 5);
            Solid(c, "M82 96 H138 V126 H82Z", Color.Hex("27302C"), Color.Hex("161C1A"));
            c.Fill(Path($"M90 104 H102 V118 H90Z M106 104 H118 V118 H106Z M122 104 H130 V118 H122Z"), Color.Hex("E85B41"));
        });
        Keep("keep_police", c => { KeyAt(c, 110, 40, 20, Steel, SteelDark, 1.5f); Tag(c, 44, 96, Color.Hex("3E5C78")); });
        Keep("keep_slip", c =>
        {
            Solid(c, "M52 40 L160 28 L174 166 L66 180Z", Paper, Color.Hex("B3A37C"));
            c.Line(Path($"M74 70 L148 62 M76 90 L150 82 M78 110 L128 105"), Ink.Fade(0.7f), 4);
            c.Line(Path($"M86 146 L104 132 L112 148 L134 130"), RedInk, 4);
        });
        Keep("keep_watch", c =>
        {
            c.Line(Path($"M110 46 V26 L92 18 L70 34 L56 22 L34 40"), Brass, 5);
            Solid(c, "M84 46 H136 L170 80 V132 L136 166 H84 L50 132 V80Z", Brass, BrassDark);
            c.Fill(Cut(66, 62, 88, 88, 26), Tallow);
            c.Line(Path($"M110 106 V76 M110 106 L132 116"), Ink, 5);
            c.Line(Path($"M110 66 V72 M110 140 V146 M70 106 H76 M144 106 H150"), Ink, 3);
        });
        Keep("keep_hall", c => KeyAt(c, 110, 30, 0, Brass, BrassDark, 2.1f));
        Keep("keep_pass", c =>
        {
            Solid(c, "M40 40 H180 V168 H40Z", Paper, Color.Hex("B3A37C"));
            c.Fill(Path($"M40 40 H180 V64 H40Z"), Color.Hex("5B7A4C"));
            Solid(c, "M52 78 H98 V134 H52Z", Color.Hex("7C8577"), Color.Hex("4B5A51"));
            c.Fill(Path($"M68 88 H82 L86 102 L75 110 L64 102Z M56 134 L62 116 H88 L94 134Z"), Tallow);
            c.Line(Path($"M110 84 H168 M110 100 H160 M110 116 H168 M52 150 H168"), Ink.Fade(0.65f), 4);
            c.Line(Cut(132, 118, 34, 34, 10), RedInk, 4);
        });
        for (int n = 1; n <= 4; n++) AddPlate(n);
        Keep("keep_card_blue", c => Card(c, Color.Hex("4C7FA6"), Color.Hex("2E5472")));
        Keep("keep_card_red", c => Card(c, Color.Hex("B4503C"), Color.Hex("7A3024")));

        Sprites.Add("phone", 340, 640, margin: 10, paint: c =>
        {
            var shell = Cut(0, 0, 340, 640, 34);
            c.Shadow(shell, 6, 3, 0.5f);
            c.Fill(shell, Color.Hex("2B3330"), Color.Hex("161C1A"));
            c.Line(Cut(2, 2, 336, 636, 33), Color.Hex("66766B"), 3);
            c.Fill(Cut(22, 40, 296, 540, 12), Color.Hex("0D1513"));
            c.Fill(Path($"M130 18 H210 V24 H130Z"), Color.Hex("0D1513"));
            c.Fill(Cut(146, 592, 48, 34, 9), Color.Hex("3A4740"));
        });
    }

    static void Keep(string name, Action<SKCanvas> paint) => Sprites.Add(name, 220, 200, margin: 6, paint: paint);

    /// <summary>A shape with its shadow, lit from above.</summary>
    static void Solid(SKCanvas canvas, string path, Color top, Color bottom)
    {
        var shape = SKPath.ParseSvgPathData(path);
        canvas.Shadow(shape, 3, 3, 0.45f);
        canvas.Fill(shape, top, bottom);
    }

    static void KeyAt(SKCanvas canvas, float x, float y, float turn, Color light, Color dark, float scale = 1)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(turn);
        canvas.Scale(scale);
        var key = Shape("+ M-14 0 H14 L20 8 V24 L14 32 H-14 L-20 24 V8Z",
            "- M-8 9 H8 V22 H-8Z", "+ M-4 30 H4 V80 H-4Z", "+ M4 58 H15 V65 H4Z M4 70 H18 V78 H4Z");
        canvas.Shadow(key, 3, 3, 0.4f);
        canvas.Fill(key, light, dark);
        canvas.Restore();
    }

    static void Tag(SKCanvas canvas, float x, float y, Color color)
    {
        canvas.Line(Path($"M{x + 38} {y + 4} L100 60"), Steel, 3);
        Solid(canvas, FormattableString.Invariant($"M{x} {y + 14} L{x + 16} {y} H{x + 60} V{y + 76} H{x}Z"), color, color * Color.Hex("A0A0A0"));
        canvas.Fill(Path($"M{x + 12} {y + 30} H{x + 48} V{y + 36} H{x + 12}Z M{x + 12} {y + 44} H{x + 40} V{y + 50} H{x + 12}Z"), Tallow.Fade(0.8f));
    }

    static void Plan(SKCanvas canvas, string lines)
    {
        Solid(canvas, "M36 38 H168 L184 54 V176 H36Z", Blueprint, Color.Hex("233F50"));
        canvas.Line(Path($"M44 46 H164 M44 168 H176"), Chalk.Fade(0.35f), 2);
        canvas.Line(SKPath.ParseSvgPathData(lines), Chalk, 3.5f);
        canvas.Line(Path($"M50 156 H120"), Chalk.Fade(0.7f), 3);
    }

    /// <summary>One of the four brass plates of the story, with as many notches as its number says.</summary>
    static void AddPlate(int number) => Keep($"keep_plate_{number}", c =>
    {
        Solid(c, "M34 58 L52 44 H168 L186 58 V146 L168 160 H52 L34 146Z", Brass, BrassDark);
        c.Line(Cut(46, 56, 128, 92, 12), BrassDark, 3);
        for (int i = 0; i < number; i++)
            c.Fill(Path($"M{114 - 11 * number + 22 * i} 76 H{122 - 11 * number + 22 * i} V128 H{114 - 11 * number + 22 * i}Z"),
                Soot.Fade(0.8f));
        c.Fill(Path($"M40 98 H46 V106 H40Z M174 98 H180 V106 H174Z"), Soot);
    });

    static void Card(SKCanvas canvas, Color light, Color dark)
    {
        Solid(canvas, "M30 62 L42 50 H178 L190 62 V148 L178 160 H42 L30 148Z", light, dark);
        canvas.Fill(Path($"M30 72 H190 V90 H30Z"), Soot.Fade(0.75f));
        Solid(canvas, "M46 106 H80 V134 H46Z", Brass, BrassDark);
        canvas.Line(Path($"M96 112 H172 M96 126 H150"), Tallow.Fade(0.8f), 4);
    }
}
