namespace Wick;

/// <summary>Built things: boxes, turned shapes, planks, walls, roofs.</summary>
public sealed partial class MeshKit
{
    /// <summary>A box that stands on (x, y, z).</summary>
    /// <param name="bevel">Width of the cut edges; only worth it above 0.5 units of size.</param>
    /// <param name="topX">Size of the top against the foot, along x.</param>
    /// <param name="topZ">The same along z.</param>
    /// <param name="bottom">Also close it below: for whatever hangs, leans or is carried.</param>
    public MeshKit Box(float x, float y, float z, float width, float height, float depth, float bevel = 0, float topX = 1, float topZ = 1, bool bottom = false)
    {
        var centre = new Vector3(x, y + height / 2, z);
        var half = new Vector3(width, height, depth) / 2;

        for (int s = -1; s <= 1; s += 2)
        {
            Face(centre, P(s, -1, -1, 0), P(s, 1, -1, 0), P(s, 1, 1, 0), P(s, -1, 1, 0));
            if (s > 0 || bottom) Face(centre, P(-1, s, -1, 1), P(1, s, -1, 1), P(1, s, 1, 1), P(-1, s, 1, 1));
            Face(centre, P(-1, -1, s, 2), P(1, -1, s, 2), P(1, 1, s, 2), P(-1, 1, s, 2));
        }
        if (bevel > 0) Bevels();
        return this;

        // A corner as the face across the given axis sees it: drawn in along the other two.
        Vector3 P(int sx, int sy, int sz, int axis)
        {
            var p = new Vector3(
                sx * (half.X - (axis == 0 ? 0 : bevel)),
                sy * (half.Y - (axis == 1 ? 0 : bevel)),
                sz * (half.Z - (axis == 2 ? 0 : bevel)));
            float up = (p.Y + half.Y) / height;
            return centre + new Vector3(p.X * (1 + (topX - 1) * up), p.Y, p.Z * (1 + (topZ - 1) * up));
        }

        void Bevels()
        {
            for (int s = -1; s <= 1; s += 2)
                for (int t = -1; t <= 1; t += 2)
                {
                    Face(centre, P(s, -1, t, 0), P(s, 1, t, 0), P(s, 1, t, 2), P(s, -1, t, 2));
                    if (s < 0 && !bottom) continue;
                    Face(centre, P(-1, s, t, 1), P(1, s, t, 1), P(1, s, t, 2), P(-1, s, t, 2));
                    Face(centre, P(t, s, -1, 1), P(t, s, 1, 1), P(t, s, 1, 0), P(t, s, -1, 0));
                    for (int u = -1; u <= 1; u += 2) Face(centre, P(t, s, u, 0), P(t, s, u, 1), P(t, s, u, 2));
                }
        }
    }

    /// <summary>A turned shape: rings of radius and height from bottom to top, closed at both ends. Poles, pots, tyres, hats.</summary>
    public MeshKit Lathe(float x, float y, float z, int sides, params ReadOnlySpan<(float Radius, float Height)> rings) =>
        Lathe(x, y, z, sides, 1, rings);

    /// <summary>A turned shape, flattened or drawn out along z by <paramref name="depth"/>. Trunks of people, tubs.</summary>
    public MeshKit Lathe(float x, float y, float z, int sides, float depth, params ReadOnlySpan<(float Radius, float Height)> rings)
    {
        var foot = new Vector3(x, y, z);
        var centre = softCentre;
        softAxis = true;
        for (int k = 1; k < rings.Length; k++)
        {
            var (lower, upper) = (rings[k - 1], rings[k]);
            var middle = foot + new Vector3(0, (lower.Height + upper.Height) / 2, 0);
            // a flat ring has no inside at its own height
            if (lower.Height == upper.Height) middle.Y -= upper.Radius < lower.Radius ? .01f : -.01f;
            softCentre = middle;
            for (int i = 0; i < sides; i++)
            {
                if (upper.Radius <= 0) Face(middle, P(i, lower), P(i + 1, lower), P(0, upper));
                else if (lower.Radius <= 0) Face(middle, P(0, lower), P(i, upper), P(i + 1, upper));
                else Face(middle, P(i, lower), P(i + 1, lower), P(i + 1, upper), P(i, upper));
            }
        }
        (softCentre, softAxis) = (centre, false);

        float soft = Soft;
        Soft = 0;
        Span<Vector3> lid = stackalloc Vector3[sides];
        Lid(rings[^1], -1, lid);
        Lid(rings[0], 1, lid);
        Soft = soft;
        return this;

        Vector3 P(int i, (float Radius, float Height) ring)
        {
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / sides);
            return foot + new Vector3(cos * ring.Radius, ring.Height, sin * ring.Radius * depth);
        }

        void Lid((float Radius, float Height) ring, float inwards, Span<Vector3> points)
        {
            if (Open || ring.Radius <= 0) return;
            for (int i = 0; i < sides; i++) points[i] = P(i, ring);
            Face(foot + new Vector3(0, ring.Height + inwards, 0), points);
        }
    }

    /// <summary>A plank (4 sides) or a rod between two points.</summary>
    public MeshKit Bar(Vector3 from, Vector3 to, float width, float height = 0, int sides = 4)
    {
        if (height == 0) height = width;
        var along = Vector3.Normalize(to - from);
        var up = MathF.Abs(along.Y) > .9f ? Vector3.UnitX : Vector3.UnitY;
        var right = Vector3.Normalize(Vector3.Cross(up, along));
        up = Vector3.Cross(along, right);

        // the corners of a plank lie outside the circle that would just fit into it
        float reach = sides == 4 ? .7071f : .5f;
        Span<Vector3> a = stackalloc Vector3[sides], b = stackalloc Vector3[sides];
        for (int i = 0; i < sides; i++)
        {
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / sides);
            var edge = right * (cos * width * reach) + up * (sin * height * reach);
            a[i] = from + edge;
            b[i] = to + edge;
        }
        var middle = (from + to) / 2;
        for (int i = 0; i < sides; i++)
        {
            int j = (i + 1) % sides;
            Face(middle, a[i], a[j], b[j], b[i]);
        }
        Face(middle, a);
        Face(middle, b);
        return this;
    }

    /// <summary>A bent pipe through these points.</summary>
    public MeshKit Tube(float radius, int sides, params ReadOnlySpan<Vector3> points)
    {
        for (int i = 1; i < points.Length; i++) Bar(points[i - 1], points[i], radius * 2, radius * 2, sides);
        return this;
    }

    /// <summary>An upright block over a convex outline (x, z).</summary>
    public MeshKit Prism(float y, float height, params ReadOnlySpan<Vector2> outline)
    {
        Span<Vector3> top = stackalloc Vector3[outline.Length];
        var centre = Vector3.Zero;
        for (int i = 0; i < outline.Length; i++)
        {
            top[i] = new(outline[i].X, y + height, outline[i].Y);
            centre += top[i] / outline.Length;
        }
        centre.Y = y + height / 2;
        Face(centre, top);
        var down = new Vector3(0, height, 0);
        for (int i = 0; i < outline.Length; i++)
        {
            int j = (i + 1) % outline.Length;
            Face(centre, top[i], top[j], top[j] - down, top[i] - down);
        }
        return this;
    }

    /// <summary>A gable roof over a rectangle centred on (x, z), its ridge along x.</summary>
    /// <param name="eaves">How far it reaches over the walls.</param>
    public MeshKit Gable(float x, float y, float z, float width, float height, float depth, float eaves = .5f, float thickness = .25f)
    {
        float slope = height / (depth / 2);
        var side = new Vector3(width / 2 + eaves, 0, 0);
        var thick = new Vector3(0, thickness, 0);
        for (int s = -1; s <= 1; s += 2)
        {
            var low = new Vector3(x, y - eaves * slope, z + s * (depth / 2 + eaves));
            var ridge = new Vector3(x, y + height, z);
            var inside = (low + ridge + thick) / 2;
            Face(inside, low - side + thick, low + side + thick, ridge + side + thick, ridge - side + thick);
            Face(inside, low - side, low + side, low + side + thick, low - side + thick);
            Face(inside, low - side, ridge - side, ridge - side + thick, low - side + thick);
            Face(inside, low + side, ridge + side, ridge + side + thick, low + side + thick);
            Face(inside, low - side, low + side, ridge + side, ridge - side);
        }
        return this;
    }

    /// <summary>An opening in a wall: from and to along it, bottom and top above its foot.</summary>
    public readonly record struct Opening(float From, float To, float Bottom, float Top);

    /// <summary>A wall from the origin along +x, centred on z = 0, with openings that don't overlap. Place it with <see cref="At"/>.</summary>
    public MeshKit Wall(float length, float height, float thickness, params ReadOnlySpan<Opening> openings)
    {
        var holes = openings.ToArray();
        Array.Sort(holes, (a, b) => a.From.CompareTo(b.From));
        float x = 0;
        foreach (var hole in holes)
        {
            Piece(x, hole.From, 0, height);
            Piece(hole.From, hole.To, 0, hole.Bottom);
            Piece(hole.From, hole.To, hole.Top, height);
            x = hole.To;
        }
        Piece(x, length, 0, height);
        return this;

        void Piece(float from, float to, float bottom, float top)
        {
            if (to - from < .001f || top - bottom < .001f) return;
            Box((from + to) / 2, bottom, 0, to - from, top - bottom, thickness, bottom: bottom > 0);
        }
    }
}
