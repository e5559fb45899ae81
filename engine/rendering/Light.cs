namespace Wick;

public enum LightKind
{
    /// <summary>One for the whole world; shines along the object's forward axis.</summary>
    Sun,
    Point,
    /// <summary>A cone along the object's forward axis. One is drawn as a torch with shadows, the others only glow.</summary>
    Spot,
}

public sealed class Light : Listed<Light>
{
    public LightKind Kind = LightKind.Point;

    /// <summary>How far it reaches.</summary>
    public float Range = 10;

    /// <summary>The whole opening of a spot, in degrees.</summary>
    public float Angle = 60;

    public Color Color = Color.White;
    public float Intensity = 1;
    public bool Shadows;

    /// <summary>The air round it shines, too; off for light that only fills a room.</summary>
    public bool Halo = true;

    /// <summary>A flash, or a lamp in somebody's hand: it never stands long enough to become part of the kept picture.</summary>
    public bool Fleeting;

    /// <summary>This spot is the one with shadows. Without such a one it is the next to the middle of the picture.</summary>
    public bool First;

    /// <summary>Told where a lamp went on or off, or has changed.</summary>
    internal static event Action<Light>? Switched;

    /// <summary>Its strength in the kept picture: without the flicker, and changed in steps, so that tiles of different moments fit.</summary>
    internal float Kept { get; private set; }

    // with the flicker taken out
    float mean;

    Color keptColor;

    /// <summary>Its colour as light: authors choose it as they see it on the screen.</summary>
    internal Vector3 Radiance(float intensity) => Color.Rgb * Color.Rgb * (2 * intensity);

    internal void Ease(float seconds)
    {
        mean += (Intensity - mean) * MathF.Min(1, seconds * .8f);
        if (MathF.Abs(mean - Kept) <= Kept * .15f + .1f && Color == keptColor) return;
        (Kept, keptColor) = (mean, Color);
        Switched?.Invoke(this);
    }

    protected override void Activated()
    {
        (Kept, mean, keptColor) = (Intensity, Intensity, Color);
        base.Activated();
        Switched?.Invoke(this);
    }

    protected override void Deactivated()
    {
        base.Deactivated();
        Switched?.Invoke(this);
    }
}
