namespace Wick;

/// <summary>
/// A flat view of the world: right, up, into it, and units per pixel. Pixels and depth count from one origin for all,
/// so pictures taken in different places fit together.
/// </summary>
readonly record struct ViewPlane(Vector3 Right, Vector3 Up, Vector3 Forward, float UnitsPerPixel)
{
    /// <summary>How far the depth reaches to either side of the origin.</summary>
    public const float Range = 4000;

    public static ViewPlane OfCamera(float unitsPerPixel) => new(Camera.ViewRight, Camera.ViewUp, Camera.ViewForward, unitsPerPixel);

    public static ViewPlane Along(Vector3 forward, Vector3 up, float unitsPerPixel)
    {
        forward = Vector3.Normalize(forward);
        var right = Vector3.Normalize(Vector3.Cross(up, forward));
        return new(right, Vector3.Cross(forward, right), forward, unitsPerPixel);
    }

    /// <summary>The matrix that shows a window of this plane, given in pixels.</summary>
    public Matrix4x4 Window(int left, int bottom, int width, int height)
    {
        float x = 2 / (width * UnitsPerPixel), y = 2 / (height * UnitsPerPixel), z = 1 / Range;
        return new(
            Right.X * x, Up.X * y, Forward.X * z, 0,
            Right.Y * x, Up.Y * y, Forward.Y * z, 0,
            Right.Z * x, Up.Z * y, Forward.Z * z, 0,
            -1 - 2f * left / width, -1 - 2f * bottom / height, 0, 1);
    }

    public (int X, int Y) Pixel(Vector3 point) =>
        ((int)MathF.Floor(Vector3.Dot(point, Right) / UnitsPerPixel), (int)MathF.Floor(Vector3.Dot(point, Up) / UnitsPerPixel));

    /// <summary>A way through the world as it goes over the plane; standing still is exactly zero.</summary>
    public Vector2 Heading(Vector3 moved) => moved.LengthSquared() < 1e-5f ? default : new(Vector3.Dot(moved, Right), Vector3.Dot(moved, Up));

    /// <summary>What a box covers, in units of the plane.</summary>
    public Area Cover(Vector3 middle, Vector3 half)
    {
        float x = Vector3.Dot(middle, Right), y = Vector3.Dot(middle, Up);
        float w = Vector3.Dot(half, Vector3.Abs(Right)), h = Vector3.Dot(half, Vector3.Abs(Up));
        return new(x - w, y - h, x + w, y + h);
    }

    /// <summary>A distance as the depth buffer counts it.</summary>
    public static float Depth(float units) => units / (2 * Range);
}

/// <summary>A rectangle on a plane.</summary>
public readonly record struct Area(float Left, float Bottom, float Right, float Top)
{
    public static readonly Area None = new(float.MaxValue, float.MaxValue, float.MinValue, float.MinValue);

    public bool Meets(in Area other) => Left < other.Right && Right > other.Left && Bottom < other.Top && Top > other.Bottom;

    public Area With(float x, float y) => new(MathF.Min(Left, x), MathF.Min(Bottom, y), MathF.Max(Right, x), MathF.Max(Top, y));

    public Area With(Vector2 point) => With(point.X, point.Y);

    public Area Within(in Area other) =>
        new(MathF.Max(Left, other.Left), MathF.Max(Bottom, other.Bottom), MathF.Min(Right, other.Right), MathF.Min(Top, other.Top));

    public Area With(in Area other) => With(other.Left, other.Bottom).With(other.Right, other.Top);

    public Area By(float x, float y) => new(Left + x, Bottom + y, Right + x, Top + y);

    public static Area operator /(in Area a, float by) => new(a.Left / by, a.Bottom / by, a.Right / by, a.Top / by);
}
