namespace Wick;

public sealed partial class Sprite
{
    internal override void Draw(Pen pen, Atlas atlas)
    {
        if (fill <= 0 || atlas.Find(Name) is not { } place) return;
        pen.Use(atlas.Id, atlas.Width, atlas.Height);

        var size = new Vector2(Size.X > 0 ? Size.X : place.Art.Width, Size.Y > 0 ? Size.Y : place.Art.Height);
        switch (place.Art.Tinted)
        {
            case Tinted.Back:
                var color = Grading.OfBack(Color, out string rim);
                Show(pen, atlas.InState(place, State()), size, color);
                if (rim != "" && atlas.Find(rim) is { } over) Show(pen, over, size, Color.White.Fade(color.A));
                break;
            case Tinted.Icon:
                Show(pen, place, size, Grading.OfIcon(Color));
                break;
            default:
                Show(pen, place, size, Color);
                break;
        }
    }

    /// <summary>What the box on this object or on the one above says about the button.</summary>
    string State()
    {
        if ((Object.Get<TouchBox>() ?? Object.Parent?.Get<TouchBox>()) is not { } box) return "";
        return !box.Enabled ? "_off" : box.Held ? "_held" : box.Over ? "_over" : "";
    }

    void Show(Pen pen, SpritePlace place, Vector2 size, Color color)
    {
        var area = Area(pen, size);
        if (fill < 1 && FillUp) pen.Within(area.X - 1000, area.W - (area.W - area.Y) * fill, area.Z + 1000, area.W + 1000);
        if (place.Art.Corner > 0) ShowSliced(pen, place, area, color, Glow);
        else ShowWhole(pen, place, area, color, FillUp ? 1 : fill, Glow);
    }

    /// <param name="fill">The share that is shown, from the left.</param>
    internal static void ShowWhole(Pen pen, SpritePlace place, Vector4 area, Color color, float fill = 1, bool glow = false)
    {
        var art = place.Art;
        var stretch = new Vector2(area.Z - area.X, area.W - area.Y) / new Vector2(art.Width, art.Height);
        if (place.Small != null && stretch.Y < place.Scale * 0.7f) place = place.Small;
        var from = new Vector4(place.X, place.Y, place.X + place.Width, place.Y + place.Height);
        float left = pen.SnapX(area.X - art.Margin * stretch.X), top = pen.SnapY(area.Y - art.Margin * stretch.Y);

        // At its own scale the picture is copied pixel by pixel.
        if (Vector2.DistanceSquared(stretch, new(place.Scale)) < 1e-6f)
        {
            pen.Quad(new(left, top, left + place.Width, top + place.Height), from, color, glow);
            return;
        }
        // The thinnest line is still a pixel.
        float right = Math.Max(left + 1, pen.SnapX(area.Z + art.Margin * stretch.X)), bottom = Math.Max(top + 1, pen.SnapY(area.W + art.Margin * stretch.Y)), slant = 0;
        if (fill < 1)
        {
            // Bars end in a slant.
            right = left + (right - left) * fill;
            from.Z = from.X + place.Width * fill;
            slant = Math.Min((bottom - top) / 2, right - left);
        }
        // Half a pixel inside, or the neighbour in the atlas shines through.
        pen.Quad(new(left, top, right, bottom), from + new Vector4(0.5f, 0.5f, -0.5f, -0.5f), color, glow, slant);
    }

    /// <summary>Nine pieces: the corners keep their size, the edges are stretched one way, the middle both.</summary>
    internal static void ShowSliced(Pen pen, SpritePlace place, Vector4 area, Color color, bool glow = false)
    {
        var art = place.Art;
        float edge = MathF.Round((art.Corner + art.Margin) * place.Scale);
        var corner = new Vector2(edge) * pen.Unit / place.Scale;
        var (left, right) = (pen.SnapX(area.X - art.Margin * pen.Unit.X), pen.SnapX(area.Z + art.Margin * pen.Unit.X));
        var (top, bottom) = (pen.SnapY(area.Y - art.Margin * pen.Unit.Y), pen.SnapY(area.W + art.Margin * pen.Unit.Y));
        corner = Vector2.Min(corner, new Vector2(right - left, bottom - top) / 2);

        ReadOnlySpan<float> x = [left, left + corner.X, right - corner.X, right], y = [top, top + corner.Y, bottom - corner.Y, bottom];
        ReadOnlySpan<float> u = [place.X, place.X + edge, place.X + place.Width - edge, place.X + place.Width];
        ReadOnlySpan<float> v = [place.Y, place.Y + edge, place.Y + place.Height - edge, place.Y + place.Height];
        for (int i = 0; i < 3; i++)
            for (int j = 0; j < 3; j++)
                pen.Quad(new(x[i], y[j], x[i + 1], y[j + 1]), new(u[i], v[j], u[i + 1], v[j + 1]), color, glow);
    }
}
