namespace Tallowmark;

/// <summary>Something that stands there to be used: a box, a bed, a bench, a corpse.</summary>
public partial class csActveObj : Component
{
    public string num_myitem = "";

    public void SetActiveObjNum(string num) => num_myitem = num;
}
