namespace Wick;

/// <summary>
/// Collects triangles with a current colour, place and bone. A lamp post:
/// <code>
/// kit.Ink(0x4E5A58, Surface.Smooth);
/// kit.Lathe(0, 0, 0, 6, (.3f, 0), (.12f, .5f), (.09f, 7.6f));
/// kit.Bar(new(0, 7.5f, 0), new(1.5f, 7.9f, 0), .12f);
/// kit.Ink(0xFFD08A, Surface.Glow).Box(1.6f, 7.7f, 0, .6f, .12f, .3f, bottom: true);
/// </code>
/// The camera sees the tops and the -x and -z faces: put detail there. Shapes stand on their y.
/// Measures are world units; a person is 2.9 tall, and nothing thinner than 0.06 stays visible.
/// </summary>
public sealed partial class MeshKit(int seed = 1)
{
    public Random Random = new(seed);

    /// <summary>Where the next shape stands. Change it with <see cref="At"/>.</summary>
    public Matrix4x4 Place = Matrix4x4.Identity;

    /// <summary>The bone that carries the next shapes (people only, 0 to 15).</summary>
    public int Bone;

    /// <summary>The next shapes cast no shadow: stains, grass, litter.</summary>
    public bool Flat;

    /// <summary>The next shapes are there for the sun alone: a ceiling nobody shall see.</summary>
    public bool Unseen;

    /// <summary>The next turned shapes have no lids: their ends are hidden in others.</summary>
    public bool Open;

    /// <summary>How far <see cref="Ink"/> strays in brightness. This replaces textures: planks and slabs take 0.1.</summary>
    public float Vary = .05f;

    /// <summary>Rounds the shading, 0 (facets) to 1: people 0.45, leaves 0.55.</summary>
    public float Soft;

    /// <summary>Multiplies the colour by place, in the units of the shape: trees are darker below.</summary>
    public Func<Vector3, float>? Shade;

    internal readonly Corners Corners = new();

    Vector3 color = Vector3.One;
    Surface surface = Surface.Rough;
    Vector3 softCentre;
    bool softAxis;

    /// <summary>Chooses colour (0xRRGGBB) and surface of what follows.</summary>
    public MeshKit Ink(int rgb, Surface surface = Surface.Rough)
    {
        color = new Vector3(rgb >> 16 & 255, rgb >> 8 & 255, rgb & 255) / 255 * (1 + Range(-Vary, Vary));
        this.surface = surface;
        return this;
    }

    /// <summary>
    /// A local frame for as long as the result is in use: <c>using (kit.At(3, 0, 5, yaw: 90)) Chair(kit);</c> Frames nest; angles are degrees.
    /// Whatever is set on the kit inside (shadow, softness, shade) ends with it.
    /// </summary>
    public Frame At(float x, float y, float z, float yaw = 0, float scale = 1, float pitch = 0, float roll = 0)
    {
        const float degree = MathF.PI / 180;
        Frame before = new(this);
        Place = Matrix4x4.CreateScale(scale)
            * Matrix4x4.CreateRotationZ(roll * degree) * Matrix4x4.CreateRotationX(pitch * degree) * Matrix4x4.CreateRotationY(yaw * degree)
            * Matrix4x4.CreateTranslation(x, y, z) * Place;
        return before;
    }

    /// <summary>What the kit was set to when the frame began.</summary>
    public readonly struct Frame(MeshKit kit) : IDisposable
    {
        readonly Matrix4x4 place = kit.Place;
        readonly bool flat = kit.Flat, unseen = kit.Unseen, open = kit.Open;
        readonly float vary = kit.Vary, soft = kit.Soft;
        readonly Func<Vector3, float>? shade = kit.Shade;

        public void Dispose() =>
            (kit.Place, kit.Flat, kit.Unseen, kit.Open, kit.Vary, kit.Soft, kit.Shade) = (place, flat, unseen, open, vary, soft, shade);
    }

    /// <summary>By chance, both ends included.</summary>
    public float Range(float from, float to) => from + (to - from) * Random.NextSingle();

    /// <summary>One of these by chance.</summary>
    public T Pick<T>(params ReadOnlySpan<T> choices) => choices[Random.Next(choices.Length)];

    /// <summary>True in this part of all cases.</summary>
    public bool Chance(float part) => Random.NextSingle() < part;

    /// <summary>A flat polygon, turned so that it faces away from <paramref name="inside"/>: winding mistakes can't happen.</summary>
    public MeshKit Face(Vector3 inside, params ReadOnlySpan<Vector3> points)
    {
        var normal = Vector3.Zero;
        for (int i = 2; i < points.Length; i++) normal += Vector3.Cross(points[i - 1] - points[0], points[i] - points[0]);
        if (normal.LengthSquared() < 1e-12f) return this;

        bool flip = Vector3.Dot(normal, points[0] - inside) < 0;
        normal = Vector3.Normalize(flip ? -normal : normal);
        for (int i = 2; i < points.Length; i++)
        {
            Corner(points[0], Rounded(points[0], normal));
            Corner(points[flip ? i - 1 : i], Rounded(points[flip ? i - 1 : i], normal));
            Corner(points[flip ? i : i - 1], Rounded(points[flip ? i : i - 1], normal));
        }
        return this;
    }

    /// <summary>What was drawn. It ends the kit.</summary>
    public Mesh ToMesh()
    {
        using (Corners) return new(Corners.Finish());
    }

    void Corner(Vector3 at, Vector3 normal)
    {
        float shade = Shade?.Invoke(at) ?? 1;
        var c = Vector3.Clamp(color * shade, Vector3.Zero, Vector3.One) * 255;
        Corners.Add(new(Vector3.Transform(at, Place), Vertex.Pack(normal, Bone), (uint)c.X | (uint)c.Y << 8 | (uint)c.Z << 16 | (uint)surface << 24),
            castsShadow: !Flat, seen: !Unseen);
    }

    // Soft shading leans the normal away from the centre of a lump, or from the axis of something turned.
    Vector3 Rounded(Vector3 at, Vector3 normal)
    {
        if (Soft > 0)
        {
            var away = at - softCentre;
            if (softAxis)
            {
                away.Y = 0;
                if (away.LengthSquared() > 1e-8f) away = Vector3.Normalize(away) * MathF.Sqrt(MathF.Max(0, 1 - normal.Y * normal.Y));
                away.Y = normal.Y;
            }
            else away = Vector3.Normalize(away);
            normal = Vector3.Lerp(normal, away, Soft);
        }
        return Vector3.Normalize(Vector3.TransformNormal(normal, Place));
    }
}
