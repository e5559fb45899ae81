namespace Tallowmark;

/// <summary>Besides the walls, heaps close ways of the city until they are blown up.</summary>
public partial class csMap
{
    readonly List<SceneObject> obj_destory = [];

    void DestoryGen()
    {
        obj_destory.Clear();
        foreach (var marker in Marked("DestoryObj", csDestroyObj.StandsIn)) obj_destory.Add(Raise("DestoryObj", marker, nameof(csDestroyObj.SetActive)));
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
