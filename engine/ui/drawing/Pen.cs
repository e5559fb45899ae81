using System.Runtime.InteropServices;

namespace Wick;

/// <summary>A corner of the interface's triangles: place in pixels from the upper left, place in the texture, premultiplied colour.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly record struct Corner(float X, float Y, float U, float V, uint Color);

/// <summary>
/// Records quads. What follows each other out of the same texture becomes one draw call. Nothing here touches the
/// graphics card: <see cref="Ui.Draw"/> hands the record over.
/// </summary>
sealed class Pen
{
    public readonly record struct Run(uint Texture, int From, int To);

    readonly List<Corner> corners = [];
    readonly List<Run> runs = [];
    Vector2 turn = Vector2.UnitX;
    uint texture;
    float textureWidth, textureHeight;

    /// <summary>The widget's position in pixels of the screen, from the upper left.</summary>
    public Vector2 Origin { get; private set; }

    /// <summary>Pixels of one unit of the widget that is being drawn, along its x and its y.</summary>
    public Vector2 Unit { get; private set; }

    /// <summary>The opacity of the panels round the widget.</summary>
    public float Alpha { get; private set; }

    /// <summary>Nothing is drawn outside of it: left, top, right, bottom in pixels.</summary>
    public Vector4 Clip { get; private set; }

    public ReadOnlySpan<Corner> Corners => CollectionsMarshal.AsSpan(corners);
    public List<Run> Runs => runs;

    public void Clear()
    {
        corners.Clear();
        runs.Clear();
    }

    /// <summary>Goes to a widget. From here on, places are pixels from its position, x right and y down.</summary>
    public void Goto(Matrix3x2 place, float alpha, Vector4 clip)
    {
        Origin = place.Translation;
        Unit = new(new Vector2(place.M11, place.M12).Length(), new Vector2(place.M21, place.M22).Length());
        // An unturned widget has x to the right; the screen's y runs down, so that needs no turn.
        turn = Unit.X > 0 ? new Vector2(place.M11, place.M12) / Unit.X : Vector2.UnitX;
        if (MathF.Abs(turn.Y) < 1e-4f && turn.X > 0) turn = Vector2.UnitX;
        Alpha = alpha;
        Clip = clip;
    }

    /// <summary>Draws only inside a rectangle, until the next widget.</summary>
    public void Within(float left, float top, float right, float bottom) => Clip = new(
        Math.Max(Clip.X, Origin.X + left), Math.Max(Clip.Y, Origin.Y + top), Math.Min(Clip.Z, Origin.X + right), Math.Min(Clip.W, Origin.Y + bottom));

    public void Use(uint id, float width, float height) => (texture, textureWidth, textureHeight) = (id, width, height);

    /// <summary>Where a pixel of an unturned widget comes to lie: on a whole pixel of the screen.</summary>
    public float SnapX(float x) => turn == Vector2.UnitX ? MathF.Round(Origin.X + x) - Origin.X : x;

    public float SnapY(float y) => turn == Vector2.UnitX ? MathF.Round(Origin.Y + y) - Origin.Y : y;

    /// <summary>A rectangle, shown with a rectangle of the texture in its pixels.</summary>
    /// <param name="glow">Adds light instead of covering.</param>
    /// <param name="slant">How far the lower right corner is drawn in.</param>
    public void Quad(Vector4 area, Vector4 from, Color color, bool glow = false, float slant = 0)
    {
        float alpha = color.A * Alpha;
        if (alpha <= 0 || area.Z <= area.X || area.W <= area.Y) return;
        var shown = color.Fade(alpha).Premultiplied;
        uint packed = (glow ? shown.Fade(0) : shown).Packed;

        float lean = slant / (area.Z - area.X) * (from.Z - from.X);
        Span<Corner> shape =
        [
            At(area.X, area.Y, from.X, from.Y, packed), At(area.Z, area.Y, from.Z, from.Y, packed),
            At(area.Z - slant, area.W, from.Z - lean, from.W, packed), At(area.X, area.W, from.X, from.W, packed),
        ];
        Emit(shape);
    }

    Corner At(float x, float y, float u, float v, uint color) =>
        new(Origin.X + x * turn.X - y * turn.Y, Origin.Y + x * turn.Y + y * turn.X, u / textureWidth, v / textureHeight, color);

    void Emit(ReadOnlySpan<Corner> shape)
    {
        var (low, high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (ref readonly var corner in shape)
        {
            low = Vector2.Min(low, new(corner.X, corner.Y));
            high = Vector2.Max(high, new(corner.X, corner.Y));
        }
        if (high.X <= Clip.X || high.Y <= Clip.Y || low.X >= Clip.Z || low.Y >= Clip.W) return;

        Span<Corner> one = stackalloc Corner[8], other = stackalloc Corner[8];
        int count = shape.Length;
        shape.CopyTo(other);
        if (low.X < Clip.X || low.Y < Clip.Y || high.X > Clip.Z || high.Y > Clip.W)
        {
            count = Cut(shape, one, static (c, clip) => c.X - clip.X);
            count = Cut(one[..count], other, static (c, clip) => clip.Z - c.X);
            count = Cut(other[..count], one, static (c, clip) => c.Y - clip.Y);
            count = Cut(one[..count], other, static (c, clip) => clip.W - c.Y);
        }

        if (runs.Count == 0 || runs[^1].Texture != texture) runs.Add(new(texture, corners.Count, corners.Count));
        for (int i = 2; i < count; i++)
        {
            corners.Add(other[0]);
            corners.Add(other[i - 1]);
            corners.Add(other[i]);
        }
        runs[^1] = runs[^1] with { To = corners.Count };
    }

    /// <summary>Cuts a convex shape along one side of the clip rectangle; inside is where the distance is positive.</summary>
    int Cut(ReadOnlySpan<Corner> shape, Span<Corner> kept, Func<Corner, Vector4, float> inside)
    {
        int count = 0;
        for (int i = 0; i < shape.Length; i++)
        {
            var (a, b) = (shape[i], shape[(i + 1) % shape.Length]);
            float here = inside(a, Clip), there = inside(b, Clip);
            if (here >= 0) kept[count++] = a;
            if (here >= 0 == there >= 0) continue;
            float t = here / (here - there);
            kept[count++] = new(a.X + (b.X - a.X) * t, a.Y + (b.Y - a.Y) * t, a.U + (b.U - a.U) * t, a.V + (b.V - a.V) * t, a.Color);
        }
        return count;
    }
}
