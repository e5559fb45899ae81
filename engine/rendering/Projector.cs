namespace Wick;

/// <summary>Paints a ring on the ground below it, looking down along the object's forward axis. It never paints people.</summary>
public sealed class Projector : Listed<Projector>
{
    /// <summary>Half the width of what it paints.</summary>
    public float Size = 1;

    public float Reach = 12;

    /// <summary>Layers that it leaves alone, one bit each. It shows on open ground only, so nothing on them is painted whatever this says.</summary>
    public int Ignored;

    public Color Color = Color.White;
}
