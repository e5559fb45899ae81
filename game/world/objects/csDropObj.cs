namespace Tallowmark;

/// <summary>An item on the ground.</summary>
public partial class csDropObj : Component
{
    public string num_myitem = "";

    public void SetDropObjNum(string num) => num_myitem = num;
}
