using SkiaSharp;
using static Wick.SketchKit;

namespace Tallowmark.Content;

/// <summary>The game's name as the title shows it, and nowhere else: strokes 20 wide with cut corners, wax drips, two candles.</summary>
public static partial class Atlas
{
    const float LetterGap = 13, WordmarkScale = 1.28f;

    /// <summary>Width and strokes of each letter; those without strokes are the candles, with the height of their wick.</summary>
    static readonly (float Width, string Strokes, float Candle)[] wordmark =
    [
        (62, "M0 10 H62 M31 10 V100", 0),
        (66, "M10 100 V28 L28 10 H38 L56 28 V100 M10 66 H56", 0),
        (54, "", 14),
        (54, "", 34),
        (66, "M10 28 L28 10 H38 L56 28 V72 L38 90 H28 L10 72Z", 0),
        (86, "M10 0 V78 L22 90 L43 69 L64 90 L76 78 V0", 0),
        (86, "M10 100 V22 L22 10 L43 31 L64 10 L76 22 V100", 0),
        (66, "M10 100 V28 L28 10 H38 L56 28 V100 M10 66 H56", 0),
        (66, "M10 100 V10 H42 L56 24 V44 L42 58 H10 M34 58 L56 80 V100", 0),
        (64, "M10 0 V100 M54 0 V24 L30 50 H10 M30 50 L54 76 V100", 0),
    ];

    /// <summary>Wax that runs down: letter, place, top, length, width.</summary>
    static readonly (int Letter, float X, float Y, float Length, float Width)[] drips =
    [
        (0, 26, 98, 20, 6), (0, 35, 98, 8, 5), (2, 3, 30, 34, 6), (2, 16.5f, 24, 20, 5), (2, 44, 98, 18, 5.5f),
        (3, 4, 46, 26, 5.5f), (3, 17, 44, 38, 6), (3, 30, 98, 13, 5), (4, 33, 88, 22, 6), (5, 22, 96, 14, 6),
        (5, 66, 96, 7, 5), (6, 5, 98, 8, 5), (7, 52, 98, 9, 5), (8, 13, 98, 17, 5.5f), (9, 52, 98, 8, 5),
    ];

    static void AddWordmark()
    {
        float width = wordmark.Sum(l => l.Width + LetterGap) - LetterGap;
        Sprites.Add("wordmark", width * WordmarkScale, 100 * WordmarkScale, margin: 64, paint: c =>
        {
            c.Scale(WordmarkScale);
            DrawWordmark(c, width);
        });
    }

    static void DrawWordmark(SKCanvas canvas, float width)
    {
        SKPath word = new(), flames = new(), cores = new();
        float x = 0;
        for (int i = 0; i < wordmark.Length; i++)
        {
            var (letterWidth, strokes, candle) = wordmark[i];
            word = word.Op(candle > 0 ? Candle(x, candle) : Letter(x, strokes), SKPathOp.Union);
            if (candle > 0)
            {
                flames = flames.Op(CandleFlame(x + 10, candle, 34, 8), SKPathOp.Union);
                cores = cores.Op(CandleFlame(x + 10, candle, 20, 3.5f), SKPathOp.Union);
            }
            foreach (var drip in drips)
                if (drip.Letter == i) word = word.Op(Stroke(Path($"M{x + drip.X} {drip.Y} V{drip.Y + drip.Length}"), drip.Width, round: true), SKPathOp.Union);
            x += letterWidth + LetterGap;
        }

        canvas.Shadow(word, 5, 4, 0.75f);
        canvas.Save();
        canvas.Translate(0, 4);
        canvas.Fill(word, Color.Hex("5B3E22"));
        canvas.Restore();
        canvas.Fill(word, Color.Hex("FBF1D2"), Color.Hex("C99A55"));
        canvas.Inside(word, () =>
        {
            DrawChips(canvas, width);
            canvas.Line(word, Color.Hex("FFFBE8", 0.55f), 1.6f);
        });
        canvas.Fill(flames, Color.Hex("F79A2E"));
        canvas.Fill(cores, Color.Hex("FFF2B8"));
    }

    static SKPath Letter(float x, string strokes)
    {
        var letter = Stroke(SKPath.ParseSvgPathData(strokes), 20);
        letter.Transform(SKMatrix.CreateTranslation(x, 0));
        return letter;
    }

    /// <summary>The letter L as a candle that has burnt down to some height, its rim molten.</summary>
    static SKPath Candle(float x, float top)
    {
        var candle = Stroke(Path($"M{x + 10} {top} V90 H{x + 54}"), 20);
        return candle.Op(Path($"M{x - 2} {top - 1} H{x + 22} V{top + 5} L{x + 14} {top + 2} L{x + 6} {top + 7} L{x - 2} {top + 1}Z"), SKPathOp.Difference);
    }

    static SKPath CandleFlame(float x, float foot, float height, float width) =>
        Path($"M{x} {foot - height} L{x + width} {foot - height * 0.42f} L{x + width * 0.6f} {foot - 3} L{x} {foot} L{x - width * 0.6f} {foot - 3} L{x - width} {foot - height * 0.42f}Z");

    /// <summary>Small flaws in the wax.</summary>
    static void DrawChips(SKCanvas canvas, float width)
    {
        Random random = new(4);
        for (int i = 0; i < 34; i++)
        {
            float x = random.NextSingle() * width, y = random.NextSingle() * 112, size = 1.5f + random.NextSingle() * 5;
            canvas.Fill(Path($"M{x} {y} L{x + size * 2} {y + size * 0.6f} L{x + size * 0.7f} {y + size}Z"), Color.Hex("7A5526", 0.28f));
        }
    }
}
