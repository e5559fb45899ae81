namespace Wick;

/// <summary>Leaves a fading band behind its moving object: blades, flying things. It starts empty whenever it comes on.</summary>
public sealed partial class Trail : Listed<Trail>
{
    /// <summary>How long a place of the band is seen, in seconds.</summary>
    public float Life = .18f;

    /// <summary>Width across the object's up axis.</summary>
    public float Width = .6f;

    public Color Color = Color.White.Fade(.5f);
}
