using System.Runtime.InteropServices;
using Raylib_cs;

namespace Wick;

/// <summary>Parts of the screen, from -1 to 1, in which a pass has work to do.</summary>
sealed unsafe class ScreenAreas
{
    const int Most = 6000;

    readonly List<Vector3> points = [];
    readonly List<Vector2> hull = [];
    readonly uint array, buffer;
    Vector2 half;

    public ScreenAreas() => (array, buffer) = Gl.Streamed(Most * 12, fullVertex: false);

    /// <summary>Areas are drawn in runs: from the count before they were added to the count after.</summary>
    public int Count => points.Count;

    /// <summary>Begins anew, for a picture of that many pixels.</summary>
    public void Clear(int width, int height)
    {
        points.Clear();
        half = new Vector2(width, height) / 2;
    }

    /// <summary>False when nothing of it is on the screen.</summary>
    public bool Add(in Octagon outline)
    {
        if (!outline.Meets(new(-half.X, -half.Y, half.X, half.Y)) || points.Count > Most - 18) return false;
        Span<Vector2> corners = stackalloc Vector2[8];
        outline.Corners(corners);
        foreach (ref var corner in corners) corner /= half;
        for (int i = 2; i < 8; i++) Add(corners[0], corners[i - 1], corners[i]);
        return true;
    }

    public void Add(in Area area)
    {
        if (area.Right < -1 || area.Left > 1 || area.Top < -1 || area.Bottom > 1 || points.Count > Most - 6) return;
        Vector2 a = new(area.Left, area.Bottom), c = new(area.Right, area.Top);
        Add(a, new(area.Right, area.Bottom), c);
        Add(a, c, new(area.Left, area.Top));
    }

    /// <summary>The smallest convex shape round these points.</summary>
    public void AddHull(List<Vector2> around)
    {
        around.Sort((a, b) => a.X != b.X ? a.X.CompareTo(b.X) : a.Y.CompareTo(b.Y));
        hull.Clear();
        for (int side = 0; side < 2; side++)
        {
            int from = hull.Count;
            foreach (var p in around)
            {
                while (hull.Count >= from + 2 && !TurnsLeft(hull[^2], hull[^1], p)) hull.RemoveAt(hull.Count - 1);
                hull.Add(p);
            }
            hull.RemoveAt(hull.Count - 1);
            around.Reverse();
        }
        for (int i = 2; i < hull.Count; i++) Add(hull[0], hull[i - 1], hull[i]);

        static bool TurnsLeft(Vector2 a, Vector2 b, Vector2 c) => (b.X - a.X) * (c.Y - b.Y) - (b.Y - a.Y) * (c.X - b.X) > 0;
    }

    void Add(Vector2 a, Vector2 b, Vector2 c)
    {
        points.Add(new(a, 0));
        points.Add(new(b, 0));
        points.Add(new(c, 0));
    }

    public void Upload()
    {
        if (points.Count == 0) return;
        fixed (Vector3* first = CollectionsMarshal.AsSpan(points)) Rlgl.UpdateVertexBuffer(buffer, first, Math.Min(points.Count, Most) * 12, 0);
    }

    public void Draw(int from, int to)
    {
        if (to <= from) return;
        Rlgl.EnableVertexArray(array);
        Rlgl.DrawVertexArray(from, to - from);
    }
}
