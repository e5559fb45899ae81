namespace Wick;

/// <summary>
/// Lets an object be moved by physics. One with a capsule is a walker: it stays upright, falls, stops at walls and is
/// carried by <see cref="MoveBy"/>. Any other flies, turns and comes to rest, and is told what it <see cref="Component.Struck"/>.
/// A kinematic body goes only where it is put.
/// </summary>
public sealed partial class Body : Component
{
    /// <summary>What a walker steps up by itself, on ground.</summary>
    internal const float Climb = 0.6f;

    bool kinematic;
    Vector3 steps;

    public bool Kinematic
    {
        get => kinematic;
        set
        {
            kinematic = value;
            Velocity = Spin = Vector3.Zero;
        }
    }

    public bool Gravity { get; set; } = true;

    /// <summary>Units per second. A walker has only its fall here: its steps end with the frame they were made for.</summary>
    public Vector3 Velocity { get; set; }

    /// <summary>Radians per second round the world's axes.</summary>
    public Vector3 Spin { get; set; }

    /// <summary>
    /// Takes a step. A free walker makes it in the next physics step, as far as walls let it, an upward part included;
    /// a kinematic one is there at once, feet on the ground.
    /// </summary>
    public void MoveBy(Vector3 delta)
    {
        if (!kinematic)
        {
            steps += delta;
            return;
        }
        var place = Object.Position + delta;
        if (Physics.Ray(place + Vector3.UnitY, -Vector3.UnitY, 2, Layer.Mask(Layer.Ground), out var ground)) place.Y = ground.Point.Y;
        Object.Position = place;
    }
}
