namespace Wick;

/// <summary>
/// Shows the 3D model below its object as a picture among the widgets. Models fit a box of 1 × 1 × 1, wide ones 2 × 1 × 1,
/// and are seen along z from a little above. The object's scale is the size on the canvas, and turning it turns the model.
/// The picture is drawn anew only when model, turn or material change.
/// </summary>
public sealed class Preview : Widget
{
    /// <summary>The models look best from a little above.</summary>
    public static readonly Matrix4x4 Tilt = Matrix4x4.CreateRotationX(-20 * MathF.PI / 180);

    /// <summary>Room round the box, for corners that stick out while the model turns.</summary>
    const float Margin = 0.15f;

    static readonly List<Renderer> parts = [];

    ModelPicture? picture;

    public Preview() => Size = Vector2.One;

    internal override void Draw(Pen pen, Atlas atlas)
    {
        parts.Clear();
        Object.GetAllBelow(parts, inactive: false);
        parts.RemoveAll(static p => !p.Enabled);
        if (parts.Count == 0) return;

        var room = Size + new Vector2(2 * Margin);
        var area = Area(pen, room);
        int width = (int)MathF.Ceiling(area.Z - area.X), height = (int)MathF.Ceiling(area.W - area.Y);
        if (picture == null || !picture.Fits(atlas, width, height)) picture = atlas.Models.Take(width, height);
        if (picture == null || !atlas.Models.Draw(picture, parts, Object, room)) return;

        float left = pen.SnapX(area.X), top = pen.SnapY(area.Y), fall = pen.Unit.Y / 18;
        pen.Use(atlas.Id, atlas.Width, atlas.Height);
        Show(new Vector2(left, top) + new Vector2(fall / 3, fall), Color.Black.Fade(0.5f * Color.A));
        Show(new(left, top), Color);

        void Show(Vector2 at, Color color) => pen.Quad(new(at.X, at.Y, at.X + width, at.Y + height),
            new(picture.X, picture.Y, picture.X + width, picture.Y + height), color);
    }
}
