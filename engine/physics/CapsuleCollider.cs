namespace Wick;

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
