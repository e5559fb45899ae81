namespace Wick;

/// <summary>A grid of nodes over the ground, one for each unit.</summary>
public sealed class GridGraph
{
    /// <summary>The eight neighbours: first straight ones, then each between two of them.</summary>
    internal static readonly (int X, int Z)[] Around = [(0, 1), (1, 0), (0, -1), (-1, 0), (1, 1), (1, -1), (-1, -1), (-1, 1)];

    /// <summary>How many nodes away an obstacle may close a node.</summary>
    public const int Erosion = 1;

    /// <summary>The room that a walker needs round a node.</summary>
    const float Clearance = 0.6f;

    /// <summary>How far above and below the centre ground is looked for.</summary>
    const float Above = 45, Below = 20;

    internal static readonly int Ground = Layer.Mask(Layer.Ground), Obstacles = Layer.Mask(Layer.Wall, Layer.Building, Layer.Usable, Layer.Prop);

    Vector3 corner;
    GridNode[] queue = [];

    public GridGraph(int width, int depth, Vector3 center)
    {
        (Width, Depth, Center) = (width, depth, center);
        Nodes = new GridNode[width * depth];
        for (int i = 0; i < Nodes.Length; i++) Nodes[i] = new() { Index = i };
        RebuildTransforms();
    }

    public int Width { get; }
    public int Depth { get; }

    /// <summary>Takes effect with <see cref="RebuildTransforms"/>.</summary>
    public Vector3 Center { get; set; }

    /// <summary>All nodes, at z · width + x.</summary>
    public GridNode[] Nodes { get; }

    public void RebuildTransforms() => corner = Center - new Vector3(Width, 0, Depth) / 2;

    /// <summary>The node that a point lies in, or null beyond the rim.</summary>
    public GridNode? NodeAt(Vector3 point)
    {
        var place = point - corner;
        int x = (int)MathF.Floor(place.X), z = (int)MathF.Floor(place.Z);
        return x < 0 || z < 0 || x >= Width || z >= Depth ? null : Nodes[z * Width + x];
    }

    /// <summary>Measures everything anew: places, walkability, connections and areas.</summary>
    public void Scan()
    {
        RebuildTransforms();
        for (int z = 0; z < Depth; z++)
            for (int x = 0; x < Width; x++) Measure(Nodes[z * Width + x], x, z);
        for (int z = 0; z < Depth; z++)
            for (int x = 0; x < Width; x++) Connect(x, z, Nodes[z * Width + x]);
        FloodFill();
    }

    /// <summary>Takes a node's position and walkability from the scene.</summary>
    public void Measure(GridNode node, int x, int z)
    {
        var place = corner + new Vector3(x + 0.5f, 0, z + 0.5f);
        bool found = Physics.Ray(place + Vector3.UnitY * Above, -Vector3.UnitY, Above + Below, Ground, out var hit);
        node.Position = found ? hit.Point : place;
        node.Walkable = found && Physics.HasRoom(hit.Point, Clearance, Obstacles);
    }

    /// <summary>Finds out which neighbours a node's walker can step to. Corners are not cut.</summary>
    public void Connect(int x, int z, GridNode node)
    {
        node.Ways = 0;
        if (!node.Walkable) return;
        for (int i = 0; i < 4; i++)
            if (CanStep(node, x + Around[i].X, z + Around[i].Z)) node.Ways |= (byte)(1 << i);
        for (int i = 4; i < 8; i++)
        {
            int both = 1 << (i - 4) | 1 << (i - 3 & 3);
            if ((node.Ways & both) == both && CanStep(node, x + Around[i].X, z + Around[i].Z)) node.Ways |= (byte)(1 << i);
        }
    }

    /// <summary>Finds out which nodes can reach each other.</summary>
    public void FloodFill()
    {
        if (queue.Length == 0) queue = new GridNode[Nodes.Length];
        foreach (var node in Nodes) node.Area = 0;
        int area = 0;
        foreach (var first in Nodes)
        {
            if (first.Area != 0 || !first.Walkable) continue;
            first.Area = ++area;
            queue[0] = first;
            for (int at = 0, end = 1; at < end; at++)
                for (int i = 0; i < 8; i++)
                {
                    if (Neighbour(queue[at], i) is not { Area: 0 } next) continue;
                    next.Area = area;
                    queue[end++] = next;
                }
        }
    }

    internal GridNode? Neighbour(GridNode node, int way) =>
        (node.Ways & 1 << way) == 0 ? null : Nodes[node.Index + Around[way].Z * Width + Around[way].X];

    /// <summary>The walkable node nearest to a point, of one area if that is given; among equals the one nearest to somebody.</summary>
    internal GridNode? Nearest(Vector3 point, Vector3 somebody, int area = 0, int reach = int.MaxValue)
    {
        var place = point - corner;
        int x = (int)Math.Clamp(place.X, 0, Width - 1), z = (int)Math.Clamp(place.Z, 0, Depth - 1);
        GridNode? best = null;
        float nearest = float.MaxValue;
        reach = Math.Min(reach, Math.Max(Width, Depth));
        for (int ring = 0; ring <= reach && (ring - 1) * (ring - 1) <= nearest; ring++)
            for (int dz = -ring; dz <= ring; dz++)
            {
                if (z + dz < 0 || z + dz >= Depth) continue;
                int step = Math.Abs(dz) == ring ? 1 : 2 * ring;
                for (int dx = -ring; dx <= ring; dx += step)
                {
                    if (x + dx < 0 || x + dx >= Width) continue;
                    var node = Nodes[(z + dz) * Width + x + dx];
                    if (!node.Walkable || area != 0 && node.Area != area) continue;
                    float distance = Vector3.DistanceSquared(node.Position, point) + Vector3.DistanceSquared(node.Position, somebody) * 0.001f;
                    if (distance >= nearest) continue;
                    (best, nearest) = (node, distance);
                }
            }
        return best;
    }

    bool CanStep(GridNode from, int x, int z)
    {
        if (x < 0 || z < 0 || x >= Width || z >= Depth) return false;
        var to = Nodes[z * Width + x];
        return to.Walkable && MathF.Abs(to.Position.Y - from.Position.Y) <= Body.Climb;
    }
}
