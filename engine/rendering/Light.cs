namespace Wick;

public enum LightKind
{
    /// <summary>One for the whole world; shines along the object's forward axis.</summary>
    Sun,
    Point,
    /// <summary>A cone along the object's forward axis. The one next to the middle of the picture is drawn as a torch with shadows.</summary>
    Spot,
}

public sealed partial class Light : Listed<Light>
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
}
