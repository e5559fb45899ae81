namespace Wick;

/// <summary>
/// Leaves a fading band behind a swung blade, whose tip is up: only where it is fast, and narrowing toward the tip.
/// It starts empty whenever it comes on.
/// </summary>
public sealed class Trail : Listed<Trail>
{
    /// <summary>How long a place of the band is seen, in seconds.</summary>
    internal const float Life = .18f;

    /// <summary>Width across the object's up axis.</summary>
    public float Width = .6f;

    /// <summary>Units per second from which the band begins to be seen, and at which it is seen whole.</summary>
    const float Slow = 15, Fast = 26;

    internal readonly record struct Edge(double Time, Vector3 Low, Vector3 High, float Strength);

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
        var tip = Object.Position + across;
        float speed = edges.Count == 0 ? 0 : Vector3.Distance(tip, edges[^1].High) / Time.Delta;
        edges.Add(new(Time.Game, Object.Position - across, tip, Math.Clamp((speed - Slow) / (Fast - Slow), 0, 1)));
        int old = 0;
        while (old < edges.Count && Time.Game - edges[old].Time > Life) old++;
        edges.RemoveRange(0, old);
    }
}
