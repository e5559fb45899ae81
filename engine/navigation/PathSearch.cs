namespace Wick;

/// <summary>Finds the shortest way over a grid and pulls it straight.</summary>
sealed class PathSearch
{
    // A little slimmer than the room that nodes promise, so that a way along a wall isn't refused.
    const float Shoulders = 0.56f;

    /// <summary>Who stands in a gap can still get out of it.</summary>
    const float Slim = 0.2f;

    readonly PriorityQueue<GridNode, float> open = new();
    readonly List<Vector3> steps = [];
    int number;

    /// <summary>
    /// Fills a list with the points to walk to. The last one is the target, on the ground, where it can be reached, else
    /// the nearest place that can. Answers how many nodes were looked at.
    /// </summary>
    public int Find(GridGraph graph, Vector3 from, Vector3 target, bool straighten, List<Vector3> path)
    {
        path.Clear();
        if (Begin(graph, from) is not { } start) return 1;
        var goal = graph.Nearest(target, from, start.Area)!;
        int seen = Search(graph, start, goal);

        steps.Clear();
        steps.Add(End(goal, target));
        for (var node = goal; node != null; node = node.Before) steps.Add(node.Position);
        steps.Add(from);
        steps.Reverse();
        if (straighten) Straighten(graph, path);
        else path.AddRange(steps);
        return seen;
    }

    /// <summary>
    /// The nearest node, or the nearest that no wall hides: a gap may have no nodes of its own, and the next room is close then.
    /// </summary>
    static GridNode? Begin(GridGraph graph, Vector3 from)
    {
        const int far = 6;
        var nearest = graph.Nearest(from, from, reach: 4);
        if (nearest == null || IsOpen(nearest)) return nearest;
        GridNode? best = null;
        float least = float.MaxValue;
        for (int z = -far; z <= far; z++)
            for (int x = -far; x <= far; x++)
            {
                if (graph.NodeAt(from + new Vector3(x, 0, z)) is not { Walkable: true } node) continue;
                float distance = Vector3.DistanceSquared(node.Position, from);
                if (distance < least && IsOpen(node)) (best, least) = (node, distance);
            }
        return best ?? nearest;

        bool IsOpen(GridNode node) => Physics.IsWayFree(from, node.Position, Slim, GridGraph.Obstacles);
    }

    int Search(GridGraph graph, GridNode start, GridNode goal)
    {
        number++;
        open.Clear();
        Reach(start, null, 0);
        open.Enqueue(start, 0);
        int seen = 0;
        while (open.TryDequeue(out var node, out _))
        {
            if (node == goal) break;
            if (node.Done) continue;
            node.Done = true;
            seen++;
            for (int way = 0; way < 8; way++)
            {
                if (graph.Neighbour(node, way) is not { } next) continue;
                float cost = node.Cost + (way < 4 ? 1 : 1.41421356f);
                if (next.Search == number && next.Cost <= cost) continue;
                Reach(next, node, cost);
                open.Enqueue(next, cost + Left(graph, next, goal));
            }
        }
        return seen + 1;
    }

    void Reach(GridNode node, GridNode? before, float cost)
    {
        node.Search = number;
        node.Done = false;
        node.Before = before;
        node.Cost = cost;
    }

    /// <summary>
    /// What is left: diagonal steps first, then straight ones. A little more than the truth: ways become a touch longer,
    /// and a search looks at half as many nodes.
    /// </summary>
    static float Left(GridGraph graph, GridNode node, GridNode goal)
    {
        int x = Math.Abs(node.Index % graph.Width - goal.Index % graph.Width), z = Math.Abs(node.Index / graph.Width - goal.Index / graph.Width);
        return 1.2f * (Math.Max(x, z) + 0.41421356f * Math.Min(x, z));
    }

    static Vector3 End(GridNode goal, Vector3 target)
    {
        var spot = goal.Position with { X = target.X, Z = target.Z };
        if (Vector3.Distance(spot, goal.Position) > 2) return goal.Position;
        if (!Physics.Ray(spot + Vector3.UnitY, -Vector3.UnitY, 2, GridGraph.Ground, out var hit)) return goal.Position;
        return Physics.IsWayFree(goal.Position, hit.Point, Shoulders, GridGraph.Obstacles) ? hit.Point : goal.Position;
    }

    /// <summary>Leaves out every point that can be passed by on a straight line.</summary>
    void Straighten(GridGraph graph, List<Vector3> path)
    {
        int at = 0;
        while (at < steps.Count - 1)
        {
            int to = at + 1;
            while (to + 1 < steps.Count && IsClear(graph, steps[at], steps[to + 1])) to++;
            path.Add(steps[to]);
            at = to;
        }
    }

    static bool IsClear(GridGraph graph, Vector3 from, Vector3 to)
    {
        float length = Vector3.Distance(from, to);
        float height = from.Y;
        for (float at = 0.5f; at < length; at += 0.5f)
        {
            var place = Vector3.Lerp(from, to, at / length);
            if (graph.NodeAt(place) is not { } node) return false;
            // Close to its ends a line may cross nodes that are too near to a wall for a whole step.
            if (!node.Walkable && at > 1 && at < length - 1) return false;
            if (node.Walkable && MathF.Abs(node.Position.Y - height) > Body.Climb) return false;
            if (node.Walkable) height = node.Position.Y;
        }
        return Physics.IsWayFree(from, to, Shoulders, GridGraph.Obstacles);
    }
}
