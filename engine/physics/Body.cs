namespace Wick;

/// <summary>
/// Lets an object be moved by physics. One with a capsule is a walker: it stays upright, falls, stops at walls and is
/// carried by <see cref="MoveBy"/>. Any other flies, turns and comes to rest, and is told what it <see cref="Component.Struck"/>;
/// if its collider is a trigger it flies through everything and is told where it <see cref="Component.Entered"/>.
/// A kinematic body goes only where it is put.
/// </summary>
public sealed partial class Body : Component
{
    const float Fall = 9.81f;

    static readonly int beforePeople = Layer.Mask(Layer.Ground, Layer.Wall, Layer.Building, Layer.Character, Layer.Usable, Layer.Prop);
    static readonly int beforePieces = Layer.Mask(Layer.Ground, Layer.Wall, Layer.Building, Layer.Character, Layer.Prop);

    static readonly List<Collider> near = [];

    bool kinematic;
    Vector3 velocity, spin;

    public bool Kinematic
    {
        get => kinematic;
        set
        {
            kinematic = value;
            velocity = spin = steps = Vector3.Zero;
            still = 0;
        }
    }

    public bool Gravity { get; set; } = true;

    /// <summary>Units per second. A walker has only its fall here: its steps end with the frame they were made for.</summary>
    public Vector3 Velocity
    {
        get => velocity;
        set
        {
            velocity = value;
            still = 0;
        }
    }

    /// <summary>Radians per second round the world's axes.</summary>
    public Vector3 Spin
    {
        get => spin;
        set
        {
            spin = value;
            still = 0;
        }
    }

    internal Collider? Shape => Object.Get<Collider>();

    protected override void Activated()
    {
        Physics.Bodies.Add(this);
        velocity = spin = steps = Vector3.Zero;
        still = 0;
        before = Object.Position;
        touching.Clear();
        touched.Clear();
    }

    protected override void Deactivated() => Physics.Bodies.Remove(this);

    internal void Step(float seconds)
    {
        if (kinematic || Shape is not { Awake: true } shape) return;
        if (shape is CapsuleCollider { Trigger: false } capsule) Walk(capsule, seconds);
        else if (shape is not CapsuleCollider) Fly(shape, seconds);
    }

    /// <summary>What stands in the way of a thing on this layer.</summary>
    static int Solids(int layer) => layer switch
    {
        Layer.Character => beforePeople,
        Layer.Debris or Layer.Piece => beforePieces,
        _ => 0,
    };
}
