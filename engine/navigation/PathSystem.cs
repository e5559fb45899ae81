namespace Wick;

/// <summary>The scene's path search: its graphs, who waits for a path, and the work that must not meet a search.</summary>
public sealed class PathSystem : Component
{
    // A path across a street takes some hundred nodes: several people get theirs in a frame, none waits long.
    const int NodesPerFrame = 1000;

    static readonly Queue<Agent> waiting = new();

    readonly Queue<Func<bool>> work = new();
    readonly PathSearch search = new();

    /// <summary>The one of the present scene, or null.</summary>
    public static PathSystem? Current { get; private set; }

    public List<GridGraph> Graphs { get; } = [];

    /// <summary>Measures every graph anew, here and now.</summary>
    public void Scan()
    {
        foreach (var graph in Graphs) graph.Scan();
    }

    /// <summary>Queues a work item. It is called once a frame, while nobody searches, until it answers true.</summary>
    public void AddWork(Func<bool> step) => work.Enqueue(step);

    /// <summary>Queues finding out which nodes can reach each other.</summary>
    public void QueueFloodFill() => AddWork(() =>
    {
        foreach (var graph in Graphs) graph.FloodFill();
        return true;
    });

    /// <summary>The place nearest to a point where somebody could walk; if it says where they are, one to which they get from there.</summary>
    public Vector3? NearestGround(Vector3 place, Vector3? somebody = null)
    {
        var graph = GraphOf(place);
        int area = somebody is { } feet ? graph?.Nearest(feet, feet)?.Area ?? 0 : 0;
        return graph?.Nearest(place, place, area)?.Position;
    }

    internal static void Ask(Agent agent) => waiting.Enqueue(agent);

    protected override void Activated() => Current = this;

    protected override void Deactivated()
    {
        if (Current == this) Current = null;
    }

    protected internal override void Frame()
    {
        if (work.TryPeek(out var step))
        {
            if (step()) work.Dequeue();
            return;
        }
        int searched = 0;
        while (searched < NodesPerFrame && waiting.TryDequeue(out var agent))
            searched += agent.Find(search, GraphOf(agent.Object.Position));
    }

    /// <summary>Places lie far above each other: the graph at about the same height is the right one.</summary>
    GridGraph? GraphOf(Vector3 place)
    {
        GridGraph? nearest = null;
        foreach (var graph in Graphs)
            if (nearest == null || MathF.Abs(graph.Center.Y - place.Y) < MathF.Abs(nearest.Center.Y - place.Y)) nearest = graph;
        return nearest;
    }
}
