namespace Tallowmark;

/// <summary>What closes the ways of this cell: walls, which the story opens, and heaps, which must be blown up.</summary>
public partial class csMap
{
    static readonly Dictionary<string, int[]> walled = new()
    {
        ["150028150028"] = [1],
        ["150038150029"] = [2],
        ["150040150045"] = [3],
        ["150033150039"] = [4],
        ["150032150035"] = [11],
        ["150037150037"] = [12],
        ["150036150039"] = [13],
        ["150037150039"] = [14, 15],
        ["150040150040"] = [16],
        ["150042150026"] = [18],
        ["150044150041"] = [19],
        ["150043150029"] = [20],
        ["150042150030"] = [21],
    };

    readonly List<SceneObject> obj_destory = [];

    protected override int[] Walls => walled.GetValueOrDefault(num_mymap, []);

    void DestoryGen()
    {
        obj_destory.Clear();
        foreach (var marker in Marked("DestoryObj", [1, 2, 3]))
            if (csDestroyObj.StandsIn(num_mymap, marker.item_index)) obj_destory.Add(Raise("DestoryObj", marker, nameof(csDestroyObj.SetActive)));
    }

    /// <summary>Everything that bars a way here bursts.</summary>
    public void DestoryObj()
    {
        foreach (var heap in obj_destory) heap.Send(nameof(csDestroyObj.DestoryObj));
    }

    protected override void ReturnGates()
    {
        base.ReturnGates();
        GiveAll("DestoryObj", obj_destory);
    }
}
