namespace Wick;

public sealed partial class Trail
{
    internal readonly record struct Edge(double Time, Vector3 Low, Vector3 High);

    List<Edge> edges = [];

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
