using System.Collections;

namespace Tallowmark;

/// <summary>
/// Keeps the grid on which people find their ways. The city is far too large for one: the field grid travels with the
/// player, and the interior has a grid of its own.
/// </summary>
public class csGraphUpdater : Component
{
    // 500 nodes take some 2 ms: no frame may be held up by them. After a journey the screen is dark, and speed counts more.
    const int NodesPerFrame = 500, NodesAfterJourney = 2000;

    bool ok_updatepath;
    SceneObject? tr_target;

    /// <summary>Where the player was when the field was last moved.</summary>
    Vector3 vec_path;

    PathSystem paths;
    GridGraph graph_field, graph_building;
    GridNode[] tmp = [];

    /// <summary>The field is being moved; whether it must move again afterwards.</summary>
    bool updatingGraph, ok_again;

    /// <summary>Other cells stand round the player than before: no node may be kept.</summary>
    bool ok_newworld;

    protected override void Created()
    {
        paths = Object.Get<PathSystem>()!;
        (graph_field, graph_building) = (paths.Graphs[0], paths.Graphs[1]);
    }

    public void SetTarget() => tr_target = csManager.tr_player;

    public void StartScan()
    {
        ok_updatepath = ok_newworld = true;
        // Too high to be anywhere near: the next frame moves the field in any case.
        vec_path = csManager.tr_player.Position with { Y = 15 };
    }

    public void StopScan() => ok_updatepath = false;

    public void ActiveBuildingScan() => Start(nameof(ActiveBuildingScan_Co));

    /// <summary>A passage has opened or closed in the field.</summary>
    public void StartScanActive(bool on)
    {
        ok_newworld = true;
        UpdateGraph();
    }

    /// <summary>The interior has to stand before it can be measured.</summary>
    IEnumerator ActiveBuildingScan_Co()
    {
        yield return null;
        while (updatingGraph) yield return null;
        graph_building.Scan();
    }

    protected override void Frame()
    {
        if (!ok_updatepath || csManager.tr_player == null) return;
        var place = csManager.tr_player.Position with { Y = 0 };
        if (Vector3.Distance(place, vec_path) < 11) return;
        vec_path = place;
        UpdateGraph();
    }

    void UpdateGraph()
    {
        if (updatingGraph)
        {
            ok_again = true;
            return;
        }
        updatingGraph = true;
        var steps = UpdateGraphCoroutine();
        paths.AddWork(() =>
        {
            if (steps.MoveNext()) return false;
            updatingGraph = false;
            if (ok_again) UpdateGraph();
            return true;
        });
        ok_again = false;
    }

    IEnumerator UpdateGraphCoroutine()
    {
        if (tr_target == null) yield break;
        var way = tr_target.Position - graph_field.Center;
        int dx = (int)MathF.Round(way.X), dz = (int)MathF.Round(way.Z);
        if (dx == 0 && dz == 0 && !ok_newworld) yield break;

        bool all = ok_newworld || Math.Abs(dx) > graph_field.Width || Math.Abs(dz) > graph_field.Depth;
        ok_newworld = false;
        graph_field.Center += new Vector3(dx, 0, dz);
        graph_field.RebuildTransforms();
        if (!all) ShiftNodes(dx, dz);
        yield return null;

        int margin = GridGraph.Erosion + 1, measured = 0;
        for (int z = 0; z < graph_field.Depth; z++)
            for (int x = 0; x < graph_field.Width; x++)
            {
                if (!all && !IsNew(x, dx, graph_field.Width) && !IsNew(z, dz, graph_field.Depth)) continue;
                graph_field.Measure(graph_field.Nodes[z * graph_field.Width + x], x, z);
                if (++measured % (all ? NodesAfterJourney : NodesPerFrame) == 0) yield return null;
            }
        for (int z = 0; z < graph_field.Depth; z++)
            for (int x = 0; x < graph_field.Width; x++) graph_field.Connect(x, z, graph_field.Nodes[z * graph_field.Width + x]);
        paths.QueueFloodFill();

        bool IsNew(int at, int shift, int size) => shift > 0 ? at >= size - shift - margin : shift < 0 && at < margin - shift;
    }

    /// <summary>Nodes that leave the grid on one side come back on the other, to be measured there.</summary>
    void ShiftNodes(int dx, int dz)
    {
        var nodes = graph_field.Nodes;
        int width = graph_field.Width, depth = graph_field.Depth;
        if (tmp.Length != nodes.Length) tmp = new GridNode[nodes.Length];
        nodes.CopyTo(tmp, 0);
        for (int z = 0; z < depth; z++)
            for (int x = 0; x < width; x++)
            {
                int i = z * width + x;
                nodes[i] = tmp[(z + dz + depth) % depth * width + (x + dx + width) % width];
                nodes[i].Index = i;
            }
    }
}
