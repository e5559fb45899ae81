namespace Wick;

/// <summary>Grown and fallen things: foliage, stones, stains, grass.</summary>
public sealed partial class MeshKit
{
    static readonly (Vector3[] Points, int[] Triangles) coarse = Icosahedron(), fine = Halved(coarse);

    /// <summary>A rounded lump: foliage, sacks, stones.</summary>
    /// <param name="rough">How far its points stray from the round shape.</param>
    /// <param name="detail">0: 20 faces, 1: 80 faces.</param>
    public MeshKit Blob(Vector3 centre, Vector3 radii, float rough = .15f, int detail = 1)
    {
        var (round, triangles) = detail == 0 ? coarse : fine;
        Span<Vector3> points = stackalloc Vector3[round.Length];
        for (int i = 0; i < points.Length; i++) points[i] = centre + round[i] * radii * (1 + Range(-rough, rough));

        var before = softCentre;
        softCentre = centre;
        for (int i = 0; i < triangles.Length; i += 3) Face(centre, points[triangles[i]], points[triangles[i + 1]], points[triangles[i + 2]]);
        softCentre = before;
        return this;
    }

    /// <summary>A ragged spot on the ground: stain, puddle, moss, mended asphalt. Lay it at least 0.02 above what it covers.</summary>
    public MeshKit Patch(float x, float y, float z, float radiusX, float radiusZ, int sides = 9, float rough = .3f)
    {
        // two slow waves round the rim; chance for each corner would make it look like a shard
        float first = Range(0, MathF.Tau), second = Range(0, MathF.Tau);
        Span<Vector3> rim = stackalloc Vector3[sides];
        for (int i = 0; i < sides; i++)
        {
            float angle = i * MathF.Tau / sides;
            float r = 1 + rough * (.55f * MathF.Sin(2 * angle + first) + .45f * MathF.Sin(3 * angle + second));
            rim[i] = new(x + MathF.Cos(angle) * radiusX * r, y, z + MathF.Sin(angle) * radiusZ * r);
        }
        Face(new(x, y - 1, z), rim);
        return this;
    }

    /// <summary>Bent blades of grass, lit as if they lay on the ground.</summary>
    public MeshKit Tuft(float x, float y, float z, float height, int blades = 5, float spread = .25f)
    {
        var shade = Shade;
        Shade = p => .55f + .6f * (p.Y - y) / height;
        var across = Broadside();
        for (int i = 0; i < blades; i++)
        {
            var (sin, cos) = MathF.SinCos(Range(0, MathF.Tau));
            float away = Range(0, spread), width = Range(.05f, .1f), tall = height * Range(.6f, 1.1f);
            var foot = new Vector3(x + cos * away, y, z + sin * away);
            var tip = foot + new Vector3(cos, 0, sin) * (tall * Range(.2f, .6f)) + new Vector3(0, tall, 0);
            Corner(foot - across * width, Vector3.UnitY);
            Corner(foot + across * width, Vector3.UnitY);
            Corner(tip, Vector3.UnitY);
        }
        Shade = shade;
        return this;
    }

    /// <summary>The level direction that runs along the screen, however the frame is turned: thin things show their width.</summary>
    public Vector3 Broadside()
    {
        Matrix4x4.Invert(Place, out var back);
        var across = Vector3.TransformNormal(new(.7071f, 0, -.7071f), back);
        return Vector3.Normalize(across with { Y = 0 });
    }

    /// <summary>Does something at chance places of a rectangle.</summary>
    public void Scatter(int count, float fromX, float fromZ, float toX, float toZ, Action<float, float> place)
    {
        for (int i = 0; i < count; i++) place(Range(fromX, toX), Range(fromZ, toZ));
    }

    static (Vector3[], int[]) Icosahedron()
    {
        float p = (1 + MathF.Sqrt(5)) / 2;
        Vector3[] points =
        [
            new(-1, p, 0), new(1, p, 0), new(-1, -p, 0), new(1, -p, 0), new(0, -1, p), new(0, 1, p),
            new(0, -1, -p), new(0, 1, -p), new(p, 0, -1), new(p, 0, 1), new(-p, 0, -1), new(-p, 0, 1),
        ];
        int[] triangles =
        [
            0, 11, 5, 0, 5, 1, 0, 1, 7, 0, 7, 10, 0, 10, 11, 1, 5, 9, 5, 11, 4, 11, 10, 2, 10, 7, 6, 7, 1, 8,
            3, 9, 4, 3, 4, 2, 3, 2, 6, 3, 6, 8, 3, 8, 9, 4, 9, 5, 2, 4, 11, 6, 2, 10, 8, 6, 7, 9, 8, 1,
        ];
        return ([.. points.Select(Vector3.Normalize)], triangles);
    }

    // Each triangle becomes four; the new points move out onto the sphere.
    static (Vector3[], int[]) Halved((Vector3[] Points, int[] Triangles) shape)
    {
        var points = new List<Vector3>(shape.Points);
        var middles = new Dictionary<(int, int), int>();
        var triangles = new List<int>();
        for (int i = 0; i < shape.Triangles.Length; i += 3)
        {
            int a = shape.Triangles[i], b = shape.Triangles[i + 1], c = shape.Triangles[i + 2];
            int ab = Middle(a, b), bc = Middle(b, c), ca = Middle(c, a);
            triangles.AddRange([a, ab, ca, ab, b, bc, ca, bc, c, ab, bc, ca]);
        }
        return ([.. points], [.. triangles]);

        int Middle(int i, int j)
        {
            var key = (Math.Min(i, j), Math.Max(i, j));
            if (middles.TryGetValue(key, out int known)) return known;
            points.Add(Vector3.Normalize(points[i] + points[j]));
            return middles[key] = points.Count - 1;
        }
    }
}
