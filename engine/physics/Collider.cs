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
