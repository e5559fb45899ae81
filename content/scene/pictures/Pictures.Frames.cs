using SkiaSharp;
using static Tallowmark.Content.Palette;
using static Wick.SketchKit;

namespace Tallowmark.Content;

/// <summary>The nine pictures that hang in the town, each 320 × 300 with its frame; after them come the notices.</summary>
static partial class Pictures
{
    static readonly Action<SKCanvas>[] hung = [Engine, Fish, TeaHouse, SmilingLamp, Calendar, Council, PocketMap, DeckChairs, Tunnel];
    static readonly Action<SKCanvas>[] pinned = [NoHumming, NoNets, Closed, Quiet, NoDyeing, Thanks, Letters, DontFeed, MindTheGap];

    static readonly Texture[] framed = [.. Enumerable.Range(1, 32).Select(number => new Texture(320, 300, c =>
    {
        if (number <= hung.Length) Hang(c, hung[number - 1]);
        else Pin(c, pinned.ElementAtOrDefault(number - hung.Length - 1));
    }))];

    public static Texture Framed(int number) => framed[number - 1];

    static void Hang(SKCanvas c, Action<SKCanvas> paint)
    {
        var frame = Cut(4, 4, 312, 288, 6);
        c.Shadow(frame, 4, 4, 0.6f);
        c.Fill(frame, Color.Hex("8A6A44"), Color.Hex("4E3A26"));
        c.Line(Cut(10, 10, 300, 276, 4), Color.Hex("C39A62", 0.7f), 2);
        c.Fill(Path($"M20 20 H300 V276 H20Z"), Color.Hex("CFC6A4"), Color.Hex("A99C78"));
        c.Inside(Path($"M20 20 H300 V276 H20Z"), () => paint(c));
        // The glass in front of it.
        c.Fill(Path($"M20 20 H170 L20 200Z"), Color.White.Fade(0.07f));
    }

    static void Engine(SKCanvas c)
    {
        Fill(c, "M20 214 H300 V276 H20Z", Color.Hex("7C7458"));
        Line(c, "M20 222 H300", Color.Hex("4B4636"), 5);
        Fill(c, "M60 120 H196 V104 H244 V208 H60Z M84 120 V84 H104 V120Z", Color.Hex("3E4A45"));
        Fill(c, "M204 116 H234 V146 H204Z", Color.Hex("CFC6A4"));
        Fill(c, "M46 186 H60 V212 H40Z M60 150 H196 V158 H60Z", Color.Hex("8A6A34"));
        foreach (float x in new[] { 76f, 122, 168, 212 }) c.Fill(Cut(x - 18, 186, 36, 36, 10), Color.Hex("2A332F"));
        foreach (var (x, y, size) in new[] { (94f, 60f, 40f), (130, 44, 54), (178, 52, 46), (150, 90, 44), (214, 66, 34) })
            c.Fill(Cut(x - size, y - size * 0.6f, 2 * size, size * 1.2f, size * 0.35f), Color.Hex("EFE8D2", 0.85f));
        for (int i = 0; i < 5; i++) Person(c, 44 + 56 * i, 268, 0.42f, Color.Hex("35332A"));
    }

    static void Fish(SKCanvas c)
    {
        Fill(c, "M20 20 H300 V276 H20Z", Color.Hex("B9BFA8"));
        Fill(c, "M34 226 L52 212 H84 L98 224 L112 214 V246 L98 236 L84 248 H52Z", Color.Hex("53706C"));
        Fill(c, "M52 230 H84 L98 236 L84 248 H52 L34 226Z", Color.Hex("3A5450"));
        Fill(c, "M48 222 H54 V228 H48Z", Tallow);
    }

    static void TeaHouse(SKCanvas c)
    {
        Fill(c, "M20 20 H300 V276 H20Z", Color.Hex("8E4A38"));
        Fill(c, "M70 40 H250 V176 H70Z", Color.Hex("E8C87E"));
        Fill(c, "M156 40 H164 V176 H156Z M70 104 H250 V111 H70Z", Color.Hex("6B3327"));
        Fill(c, "M20 196 H300 V214 H20Z", Color.Hex("5B2C22"));
        foreach (float x in new[] { 74f, 138 })
        {
            Fill(c, FormattableString.Invariant($"M{x} 164 H{x + 40} L{x + 33} 196 H{x + 7}Z"), Tallow);
            Line(c, FormattableString.Invariant($"M{x + 12} 154 L{x + 18} 142 L{x + 12} 130 M{x + 26} 154 L{x + 32} 142 L{x + 26} 130"), Tallow.Fade(0.7f), 3);
        }
        Fill(c, "M212 196 L204 150 L206 128 L216 138 H230 L240 128 L242 152 L256 176 L252 196Z M252 196 L272 176 L266 160 L278 156 L286 180 L270 196Z", Color.Hex("2A2622"));
        Fill(c, "M213 147 H218 V152 H213Z M228 147 H233 V152 H228Z", Flame);
        Line(c, "M90 240 H230", Color.Hex("E8C87E"), 8);
    }

    static void SmilingLamp(SKCanvas c)
    {
        Fill(c, "M20 20 H300 V276 H20Z", Color.Hex("3F6A70"));
        for (int i = 0; i < 12; i++)
        {
            c.Save();
            c.RotateDegrees(i * 30, 150, 130);
            Fill(c, "M144 40 L156 40 L172 -60 H128Z", Color.Hex("F2D58A", 0.25f));
            c.Restore();
        }
        Fill(c, "M150 58 L196 78 L212 126 L190 168 H110 L88 126 L104 78Z", Color.Hex("F6DFA4"));
        Fill(c, "M118 168 H182 V188 L172 200 H128 L118 188Z", Color.Hex("5B6763"));
        Line(c, "M116 116 L126 122 L136 116 M164 116 L174 122 L184 116", Ink, 5);
        Line(c, "M126 140 L140 152 H160 L174 140", Ink, 5);
        Fill(c, "M98 132 H114 V144 H98Z M186 132 H202 V144 H186Z", Bad.Fade(0.6f));
        Fill(c, "M232 120 H256 V146 L264 156 V214 H224 V156 L232 146Z", Color.Hex("2E4A3A"));
        Fill(c, "M224 168 H264 V196 H224Z", Tallow);
        Line(c, "M50 244 H270", Tallow, 10);
    }

    static void Calendar(SKCanvas c)
    {
        Fill(c, "M60 36 H260 V262 H60Z", Tallow);
        Fill(c, "M60 36 H260 V66 H60Z", Color.Hex("53706C"));
        Line(c, "M70 96 L250 84", Color.Hex("6B6250"), 3);
        Fill(c, "M112 92 L132 98 L152 90 L186 108 L172 128 L158 122 L176 164 L124 172 L118 128 L102 134 L94 116Z", Color.Hex("7FA6AC"));
        Fill(c, "M60 190 L84 182 L110 194 L140 184 L172 196 L204 186 L232 194 L260 186 V262 H60Z", Color.Hex("BDB08C"));
        c.Fill(Cut(150, 216, 20, 20, 6), Color.Hex("B4693C"));
        for (int i = 0; i < 8; i++)
        {
            c.Save();
            c.RotateDegrees(i * 45, 160, 226);
            Fill(c, "M158 206 H162 L161 196 H159Z", Color.Hex("B4693C", 0.7f));
            c.Restore();
        }
    }

    static void Council(SKCanvas c)
    {
        Fill(c, "M20 20 H300 V150 H20Z", Color.Hex("5A4436"));
        Fill(c, "M20 150 H300 V276 H20Z", Color.Hex("3E2F25"));
        for (int i = 0; i < 12; i++)
        {
            float x = 44 + 46 * (i % 6), y = i < 6 ? 168 : 244;
            Fill(c, FormattableString.Invariant($"M{x - 16} {y - 74} H{x + 16} V{y} H{x - 16}Z"), Color.Hex("8E4A38"));
            if (i != 8) Person(c, x, y + 6, 0.68f, i % 2 == 0 ? Color.Hex("28302D") : Color.Hex("39423D"));
        }
        Fill(c, "M110 256 H210 V270 H110Z", Brass);
    }

    static void PocketMap(SKCanvas c)
    {
        Fill(c, "M20 20 H300 V276 H20Z", Tallow);
        Line(c, "M60 56 V120 L110 170 H190 V236", Bad, 9);
        Line(c, "M260 50 V110 L210 150 V236 H90", Mind, 9);
        Line(c, "M50 210 L120 210 L160 100 H270", Flame, 9);
        foreach (var (x, y) in new[] { (60f, 70f), (84, 144), (150, 170), (190, 214), (260, 80), (210, 190), (130, 236), (80, 210), (200, 100) })
            c.Fill(Cut(x - 8, y - 8, 16, 16, 4), Ink);
        Fill(c, "M140 128 L172 120 L178 144 L146 152Z", Color.Hex("F8F3E2"));
        for (int i = 0; i < 6; i++) Line(c, $"M{142 + 5 * i} 148 L{150 + 5 * i} 122", Color.Hex("C9BE9A"), 1.5f);
    }

    static void DeckChairs(SKCanvas c)
    {
        Sky(c, 320, 300, moonX: 252, moonY: 66, moon: 16);
        Fill(c, "M20 170 H300 V276 H20Z", Color.Hex("2E4436"));
        for (int i = 0; i < 8; i++)
        {
            float x = 46 + 62 * (i % 4), y = i < 4 ? 206 : 262;
            Line(c, FormattableString.Invariant($"M{x - 18} {y} L{x + 18} {y - 34} M{x + 12} {y} L{x - 12} {y - 20}"),
                i % 2 == 0 ? Color.Hex("C9784E") : Color.Hex("D8C58E"), 6);
            c.Fill(Cut(x + 8, y - 52, 18, 18, 5), Color.Hex("D2A98A"));
            Fill(c, FormattableString.Invariant($"M{x + 7} {y - 47} H{x + 27} V{y - 41} H{x + 7}Z"), Soot);
        }
    }

    static void Tunnel(SKCanvas c)
    {
        Fill(c, "M20 20 H300 V276 H20Z", Color.Hex("2B2A26"));
        for (int i = 0; i < 7; i++)
        {
            float half = 130 - 17 * i;
            c.Line(Cut(160 - half, 150 - half * 0.9f, 2 * half, 1.8f * half, half * 0.4f), Color.Hex("8C8570", 0.9f), 3);
        }
        Line(c, "M90 276 L150 160 M230 276 L170 160", Color.Hex("B9AF90"), 4);
        for (int i = 0; i < 6; i++) Line(c, FormattableString.Invariant($"M{96 + 10 * i} {262 - 18 * i} H{224 - 10 * i}"), Color.Hex("8C8570"), 3);
        c.Fill(Cut(140, 130, 40, 38, 10), Color.Hex("F8F3E2"));
    }
}
