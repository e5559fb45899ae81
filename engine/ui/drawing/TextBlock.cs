namespace Wick;

/// <summary>A text broken into lines and measured in pixels, ready to be drawn.</summary>
public sealed class TextBlock
{
    /// <summary>The type scale in canvas units. A text that must shrink goes down these steps; the smallest serves for nothing else.</summary>
    static readonly float[] sizes = [11, 13, 16, 19, 22, 28];

    /// <summary>A letter and its distance from the left end of its line.</summary>
    public readonly record struct Placed(Letter Letter, float X);

    public readonly record struct Line(Placed[] Letters, float Width);

    public readonly List<Line> Lines = [];

    public int Pixels { get; }
    public float LineHeight { get; }

    /// <summary>Of the longest line.</summary>
    public float Width { get; private set; }

    public float Height => Lines.Count * LineHeight;

    /// <summary>Lays out a label's text for a scale of so many pixels to the unit.</summary>
    public static TextBlock Of(Label label, float scale)
    {
        var letters = Markup.Read(label.Text, label.On);
        float size = label.FontSize;
        while (true)
        {
            float room = label.Wrap && label.Size.X > 0 ? label.Size.X * scale : float.MaxValue;
            TextBlock block = new(letters, label, size, scale, room);
            bool fits = (label.Size.X <= 0 || block.Width <= label.Size.X * scale + 1) && (label.Size.Y <= 0 || block.Height <= label.Size.Y * scale + 1);
            int smaller = Array.FindLastIndex(sizes, s => s < size);
            if (fits || smaller < 0) return label.Align == Align.Centre && label.Wrap ? block.Balanced(narrower => new(letters, label, size, scale, narrower)) : block;
            size = sizes[smaller];
        }
    }

    TextBlock(List<Letter> letters, Label label, float size, float scale, float limit)
    {
        Pixels = Math.Max(4, (int)MathF.Round(size * scale));
        LineHeight = MathF.Round((label.LineSpacing > 0 ? label.LineSpacing : size * 1.36f) * scale);
        Break(letters, label, scale, limit);
    }

    /// <summary>Lines of about the same length, so that no word is left alone in the last one.</summary>
    TextBlock Balanced(Func<float, TextBlock> broken)
    {
        var best = this;
        for (float limit = Width * 0.94f; Lines.Count > 1 && limit > Width * 0.5f; limit -= Width * 0.06f)
        {
            var narrower = broken(limit);
            if (narrower.Lines.Count > Lines.Count || narrower.Width > limit + 1) break;
            best = narrower;
        }
        return best;
    }

    void Break(List<Letter> letters, Label label, float scale, float limit)
    {
        float tracking = label.Tracking * scale;
        int start = 0, space = -1;
        float width = 0;
        for (int i = 0; i < letters.Count; i++)
        {
            int code = letters[i].Code;
            if (code == '\n')
            {
                Add(start, i);
                (start, space, width) = (i + 1, -1, 0);
                continue;
            }
            if (code == ' ') space = i;
            width += Typefaces.Advance(code, Pixels, label.Light) + tracking;
            if (width <= limit || space < start || code == ' ') continue;
            Add(start, space);
            // The word that didn't fit begins the next line.
            (i, start, space, width) = (space, space + 1, -1, 0);
        }
        Add(start, letters.Count);

        void Add(int from, int to)
        {
            var line = new Placed[to - from];
            float x = 0;
            for (int i = from; i < to; i++)
            {
                line[i - from] = new(letters[i], x);
                x += Typefaces.Advance(letters[i].Code, Pixels, label.Light) + tracking;
            }
            x = Math.Max(0, x - tracking);
            Lines.Add(new(line, x));
            Width = Math.Max(Width, x);
        }
    }
}
