namespace Tallowmark;

/// <summary>What a container or a corpse holds.</summary>
public partial class csUI
{
    public bool ok_box;
    SceneObject obj_box;

    /// <summary>The container; the item on the card, and the pool's name of its model.</summary>
    public string num_boxitem = "", num_boxthisitem = "", name_boxthisitem = "";
    public int num_boxchoice, num_boxdis;

    SceneObject obj_boxinfo;
    Label lab_boxname, lab_boxinfoname, lab_boxinfocustom;
    readonly SceneObject[] obj_boxinfosub = new SceneObject[3], obj_boxactionsub = new SceneObject[2], obj_boxactionbutton = new SceneObject[9];

    /// <summary>The cells 1 to 20, as in the inventory.</summary>
    readonly SceneObject[] obj_boxitem = new SceneObject[21];
    public readonly string[] num_boxitemnum = new string[21], name_boxitem = new string[21];
    public readonly int[] num_boxslot = new int[21];

    /// <summary>The preview that turns.</summary>
    public SceneObject? tr_boxrot;

    void BindBox()
    {
        lab_boxname = obj_box.Need<Label>("Label_Title");
        obj_boxinfo = obj_box.Need("InfoSub");
        (lab_boxinfoname, lab_boxinfocustom) = (obj_boxinfo.Need<Label>("Label_Name"), obj_boxinfo.Need<Label>("Label_Custom"));
        FindKinds(obj_boxinfo, obj_boxinfosub);
        (obj_boxactionsub[0], obj_boxactionsub[1]) = (obj_box.Need("ActionSub_0"), obj_box.Need("ActionSub_1"));
    }

    void BindBoxGrid() => AddGrid(obj_box, "Button_ItemBox_", 92, nameof(BoxItem), obj_boxitem, num_boxitemnum, name_boxitem, num_boxslot);
}
