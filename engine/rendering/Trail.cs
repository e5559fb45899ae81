namespace Wick;

/// <summary>Leaves a fading band behind its moving object: blades, flying things. It starts empty whenever it comes on.</summary>
public sealed class Trail : Listed<Trail>
{
    /// <summary>How long a place of the band is seen, in seconds.</summary>
    public float Life = .18f;

    /// <summary>Width across the object's up axis.</summary>
    public float Width = .6f;

    public Color Color = Color.White.Fade(.5f);

    internal readonly record struct Edge(double Time, Vector3 Low, Vector3 High);

    readonly List<Edge> edges = [];

    /// <summary>The band as it is seen, oldest edge first.</summary>
    internal IReadOnlyList<Edge> Edges => edges;

    protected override void Activated()
    {
        base.Activated();
        edges.Clear();
    }

    protected internal override void LateFrame()
    {
        if (Time.Delta == 0) return;
        var across = Object.Up * (Width / 2);
        edges.Add(new(Time.Game, Object.Position - across, Object.Position + across));
        int old = 0;
        while (old < edges.Count && Time.Game - edges[old].Time > Life) old++;
        edges.RemoveRange(0, old);
    }
}
