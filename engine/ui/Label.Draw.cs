namespace Wick;

public sealed partial class Label
{
    readonly record struct Made(string Text, Vector2 Size, float FontSize, float LineSpacing, float Tracking, float Scale, bool Wrap, bool Light, Backdrop On);

    /// <summary>The text as it was last laid out, and for what; the spare one serves a second camera with another scale.</summary>
    TextBlock? block, spareBlock;
    Made made, spareMade;

    /// <summary>Shows where the next letter will go.</summary>
    internal bool Caret;

    /// <summary>Of the whole text, in canvas units.</summary>
    internal float Height
    {
        get
        {
            Lay(Ui.Scale);
            return block!.Height / Ui.Scale;
        }
    }

    /// <summary>Width and height of the whole text in pixels.</summary>
    internal Vector2 Measure(float scale)
    {
        Lay(scale);
        return new(block!.Width, block.Height);
    }

    internal override void Draw(Pen pen, Atlas atlas)
    {
        if (Text.Length == 0 && !Caret) return;
        Lay(pen.Unit.Y);
        pen.Use(atlas.Id, atlas.Width, atlas.Height);
        if (Plate != "") ShowPlate(pen, atlas);
        if (On == Backdrop.World) Write(pen, atlas, halo: true);
        Write(pen, atlas, halo: false);
        if (Sign != "") ShowSign(pen, atlas);
    }

    /// <summary>How far an icon pushes the text to the right.</summary>
    float SignWidth(float unit) => Sign == "" ? 0 : (FontSize * 1.5f + 6) * unit;

    void ShowSign(Pen pen, Atlas atlas)
    {
        if (atlas.Find(Sign) is not { } sign) return;
        float size = FontSize * 1.5f * pen.Unit.Y, left = Start(block!.Width, pen.Unit.X) - SignWidth(pen.Unit.X);
        Sprite.ShowWhole(pen, sign, new(left, -size / 2, left + size, size / 2), Grading.OfText(Color, On));
    }

    void Lay(float scale)
    {
        Made wanted = new(Text, Size, FontSize, LineSpacing, Tracking, scale, Wrap, Light, On);
        if (made != wanted) (block, made, spareBlock, spareMade) = (spareBlock, spareMade, block, made);
        if (block == null || made != wanted) (block, made) = (TextBlock.Of(this, scale), wanted);
    }

    void ShowPlate(Pen pen, Atlas atlas)
    {
        if (atlas.Find(Plate) is not { } plate) return;
        var size = new Vector2(Math.Max(block!.Width + 12 * pen.Unit.X, FontSize * 1.5f * pen.Unit.X), block.Height + 3 * pen.Unit.Y);
        if (Size.X > 0 && Size.Y > 0) size = Size * pen.Unit;
        float left = Start(block.Width, pen.Unit.X) + (block.Width - size.X) / 2, top = -size.Y / 2;
        Sprite.ShowSliced(pen, plate, new(left, top, left + size.X, top + size.Y), Color.White.Fade(Color.A));
        TextMesh.Plates.Add((pen.Origin + new Vector2(left, top) + size / 2, size));
    }

    void Write(Pen pen, Atlas atlas, bool halo)
    {
        var color = Grading.OfText(Color, On);
        var shade = Grading.Halo.Fade(Grading.Halo.A * color.A);
        float height = Size.Y > 0 ? Size.Y * pen.Unit.Y : block!.Height;
        // The block keeps to the side of its pivot; a line is centred on its capitals, which are 0.7 of the size high.
        float middle = height * (Pivot.Y - 1) + (height - block!.Height) * (1 - Pivot.Y) + block.LineHeight / 2;
        foreach (var line in block.Lines)
        {
            float start = Start(line.Width, pen.Unit.X), foot = pen.SnapY(middle + block.Pixels * 0.35f);
            bool ends = Align == Align.Ends;
            foreach (var (letter, x) in line.Letters)
            {
                if (ends && letter.Code == ':')
                {
                    start += Size.X * pen.Unit.X - line.Width;
                    ends = false;
                }
                else Show(letter.Code, start + x, foot, halo ? shade : letter.Color?.Fade(color.A) ?? color);
            }
            if (Caret && !halo && line == block.Lines[^1]) Show('|', start + line.Width, foot, color);
            middle += block.LineHeight;
        }

        void Show(int code, float x, float foot, Color ink)
        {
            var picture = atlas.Letters.Find(code, block.Pixels, Light, halo);
            if (picture.Width == 0) return;
            float left = pen.SnapX(x) + picture.Right, top = foot + picture.Down;
            pen.Quad(new(left, top, left + picture.Width, top + picture.Height), new(picture.X, picture.Y, picture.X + picture.Width, picture.Y + picture.Height), ink);
        }
    }

    /// <summary>Where a line begins. Without a width of its own the text leans on the object's position.</summary>
    float Start(float line, float unit)
    {
        float room = Size.X > 0 ? Size.X * unit : 0, left = Size.X > 0 ? -Pivot.X * room : 0;
        return Align switch
        {
            Align.Left or Align.Ends => left + SignWidth(unit),
            Align.Right => left + room - line,
            _ => left + (room - line + SignWidth(unit)) / 2,
        };
    }
}
