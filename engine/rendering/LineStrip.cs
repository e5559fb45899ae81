namespace Wick;

/// <summary>A glowing line between points of the world: laser sights, tracers. Write the points in every frame.</summary>
public sealed class LineStrip : Listed<LineStrip>
{
    public Vector3[] Points = new Vector3[2];
    public float Width = .06f;

    /// <summary>Alpha is its strength.</summary>
    public Color Color = Color.White;

    /// <summary>The far end, where it is thinner or weaker; the same as <see cref="Color"/> when left alone.</summary>
    public Color? EndColor;

    public void Set(Vector3 from, Vector3 to)
    {
        if (Points.Length != 2) Points = new Vector3[2];
        (Points[0], Points[1]) = (from, to);
    }
}
