namespace Wick;

/// <summary>An outline with eight sides, in pixels from the middle of the screen: a person fills most of theirs, but only half of a rectangle.</summary>
struct Octagon()
{
    // the second one is turned by an eighth: it has x + y and y - x for its axes
    Area straight = Area.None, turned = Area.None;

    /// <summary>Grows round a disc.</summary>
    public void Take(Vector2 middle, float radius)
    {
        straight = Round(straight, middle.X, middle.Y, radius);
        turned = Round(turned, middle.X + middle.Y, middle.Y - middle.X, radius * 1.4142f);
    }

    public readonly bool Meets(in Area other) => straight.Meets(other);

    /// <summary>The corners, one after the other; some may fall together.</summary>
    public readonly void Corners(Span<Vector2> corners)
    {
        var (s, t) = (straight, turned);
        corners[0] = new(t.Left - s.Bottom, s.Bottom);
        corners[1] = new(s.Bottom - t.Bottom, s.Bottom);
        corners[2] = new(s.Right, s.Right + t.Bottom);
        corners[3] = new(s.Right, t.Right - s.Right);
        corners[4] = new(t.Right - s.Top, s.Top);
        corners[5] = new(s.Top - t.Top, s.Top);
        corners[6] = new(s.Left, s.Left + t.Top);
        corners[7] = new(s.Left, t.Left - s.Left);
    }

    static Area Round(in Area area, float x, float y, float radius) => area.With(x - radius, y - radius).With(x + radius, y + radius);
}
