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

    public int Pixels { get; private init; }
    public float LineHeight { get; private init; }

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
            TextBlock block = new()
            {
                Pixels = Math.Max(4, (int)MathF.Round(size * scale)),
                LineHeight = MathF.Round((label.LineSpacing > 0 ? label.LineSpacing : size * 1.36f) * scale),
            };
            block.Break(letters, label, scale);
            bool fits = (label.Size.X <= 0 || block.Width <= label.Size.X * scale + 1) && (label.Size.Y <= 0 || block.Height <= label.Size.Y * scale + 1);
            int smaller = Array.FindLastIndex(sizes, s => s < size);
            if (fits || smaller < 0) return block;
            size = sizes[smaller];
        }
    }

    void Break(List<Letter> letters, Label label, float scale)
    {
        float limit = label.Wrap && label.Size.X > 0 ? label.Size.X * scale : float.MaxValue, tracking = label.Tracking * scale;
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
