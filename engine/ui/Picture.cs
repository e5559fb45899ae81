namespace Wick;

/// <summary>A picture outside the atlas, or a part of it.</summary>
public sealed class Picture : Widget
{
    /// <summary>Nothing is shown without one.</summary>
    public Texture? Texture;

    /// <summary>The part that is shown, as shares of the whole, from the lower left.</summary>
    public Rect Part = new(0, 0, 1, 1);

    internal override void Draw(Pen pen, Atlas atlas)
    {
        if (Texture == null) return;
        pen.Use(Texture.OnCard(atlas.Scale), 1, 1);
        var area = Area(pen, Size == default ? new(Texture.Width, Texture.Height) : Size);
        pen.Quad(new(pen.SnapX(area.X), pen.SnapY(area.Y), pen.SnapX(area.Z), pen.SnapY(area.W)),
            new(Part.X, 1 - Part.Top, Part.Right, 1 - Part.Y), Grading.OfPicture(Color));
    }
}
