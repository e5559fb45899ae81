namespace Tallowmark;

/// <summary>One live cell of the city.</summary>
public partial class csMap : csPlace
{
    /// <summary>The cell is filled.</summary>
    public bool ok_loading = true;

    public void DoorOut(object[] order) { }
}
