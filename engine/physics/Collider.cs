namespace Wick;

/// <summary>
/// A shape that queries find and bodies meet, on the layer of its object. It counts from the statement that switches
/// it on to the one that switches it off, and wherever its object is moved meanwhile.
/// </summary>
public abstract class Collider : Component
{
    static int lastNumber;

    Vector3 center;
    bool trigger;

    /// <summary>Bodies pass through a trigger; queries and contacts notice it.</summary>
    public bool Trigger
    {
        get => trigger;
        set
        {
            trigger = value;
            Changed();
        }
    }

    /// <summary>The middle of the shape, seen from the object.</summary>
    public Vector3 Center
    {
        get => center;
        set
        {
            center = value;
            Changed();
        }
    }

    /// <summary>The colour of splinters that are struck off it, found when it is hit for the first time.</summary>
    public Lazy<Color>? Splinters;

    /// <summary>The shape as it stands in the world; brought up to date before each query.</summary>
    internal Solid Solid;

    /// <summary>Decides between equals, so that the same scene always gives the same order.</summary>
    internal int Number;

    /// <summary>Counts how often it was switched on.</summary>
    internal int Life;

    /// <summary>The volumes that it is in, each as it was switched on at that time.</summary>
    internal List<(Collider Volume, int Life)>? Inside;

    internal GridPlace Place;
    internal bool Stale;
    internal int Seen;

    /// <summary>Half extents and rounding for a scale.</summary>
    protected abstract (Vector3 Half, float Round) Measure(Vector3 scale);

    protected override void Activated()
    {
        if (Number == 0) Number = ++lastNumber;
        Life++;
        Place = default;
        Stale = true;
        Space.Refresh(this);
        if (Object.Layer == Layer.Sensor) Contacts.Watch(this);
    }

    protected override void Deactivated()
    {
        Space.Remove(this);
        if (Object.Layer == Layer.Sensor) Contacts.Watch(this);
        if (!Object.Active) Inside?.Clear();
    }

    protected internal override void Moved() => Changed();

    protected internal override void LayerChanged()
    {
        Changed();
        if (Object.Active) Contacts.Watch(this);
    }

    internal void Update()
    {
        var scale = Vector3.Abs(Object.Scale);
        var (half, round) = Measure(scale);
        Solid = new(Object.ToWorld(center), Object.Rotation, half, round);
    }

    protected void Changed()
    {
        if (Stale || Object is null || !Awake) return;
        Stale = true;
        Space.Refresh(this);
    }
}

public sealed class BoxCollider : Collider
{
    Vector3 size = Vector3.One;

    /// <summary>Full edge lengths.</summary>
    public Vector3 Size
    {
        get => size;
        set
        {
            size = value;
            Changed();
        }
    }

    protected override (Vector3, float) Measure(Vector3 scale) => (size * scale / 2, 0);
}

public sealed class SphereCollider : Collider
{
    float radius = 0.5f;

    public float Radius
    {
        get => radius;
        set
        {
            radius = value;
            Changed();
        }
    }

    protected override (Vector3, float) Measure(Vector3 scale) =>
        (Vector3.Zero, radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z)));
}

/// <summary>An upright capsule: what a standing person fills.</summary>
public sealed class CapsuleCollider : Collider
{
    float radius = 0.5f, height = 2;

    public float Radius
    {
        get => radius;
        set
        {
            radius = value;
            Changed();
        }
    }

    /// <summary>From end to end, both caps included.</summary>
    public float Height
    {
        get => height;
        set
        {
            height = value;
            Changed();
        }
    }

    protected override (Vector3, float) Measure(Vector3 scale)
    {
        float round = radius * MathF.Max(scale.X, scale.Z);
        return (new(0, MathF.Max(0, height * scale.Y / 2 - round), 0), round);
    }
}
