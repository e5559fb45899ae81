namespace Wick;

/// <summary>Paints a ring on the open ground below it, looking down along the object's forward axis.</summary>
public sealed class Projector : Listed<Projector>
{
    /// <summary>Half the width of what it paints.</summary>
    public float Size = 1;

    public float Reach = 12;

    public Color Color = Color.White;
}
