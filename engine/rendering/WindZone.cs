namespace Wick;

/// <summary>Wind along the object's forward axis. It moves particles that have a weight for it.</summary>
public sealed class WindZone : Component
{
    public static WindZone? Current { get; private set; }

    public float Strength, Turbulence;

    /// <summary>Where it blows at this moment, with its gusts.</summary>
    public Vector3 Blow(double time)
    {
        float gust = MathF.Sin((float)(time * 1.3 % Math.Tau)) + .6f * MathF.Sin((float)(time * 3.7 % Math.Tau));
        return Object.Forward * (Strength + Turbulence * .5f * gust);
    }

    protected override void Activated() => Current = this;

    protected override void Deactivated()
    {
        if (Current == this) Current = null;
    }
}
