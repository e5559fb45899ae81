namespace Tallowmark;

/// <summary>The inventory page.</summary>
public partial class csUI
{
    public bool ok_inven;
    public SceneObject obj_inven;

    /// <summary>The chosen item; the item on the card, and the pool's name of its model.</summary>
    public string num_invenchoice = "", num_inventhisnum = "", name_inventhisitem = "";
    public int num_inventorymax, num_invenboxstate, num_invendis;

    SceneObject obj_inveninfo;
    Label lab_inveninfoname, lab_inveninfocustom, lab_invenweight, lab_coin, lab_battery;

    /// <summary>Groups of the card and of both action bars: weapon, use item, costume.</summary>
    readonly SceneObject[] obj_inveninfosub = new SceneObject[3], obj_invenactionbutton = new SceneObject[3];

    /// <summary>The fixed action bar, and the one that pops up beside a cell.</summary>
    readonly SceneObject[] obj_invenactionsub = new SceneObject[2];

    /// <summary>The cells 1 to 20: item in each, the pool's name of its model, cells that it takes.</summary>
    readonly SceneObject[] obj_invenitem = new SceneObject[21];
    public readonly string[] num_invenitemnum = new string[21], name_invenitem = new string[21];
    public readonly int[] num_invenslot = new int[21];

    SceneObject obj_invenammosub;
    readonly SceneObject[] obj_invenammolist = new SceneObject[6];
    readonly Label[] lab_invenammocount = new Label[6];

    /// <summary>The preview that turns.</summary>
    public SceneObject? tr_invenrot;

    void BindInventory()
    {
        obj_inveninfo = obj_inven.Need("InfoSub");
        (lab_inveninfoname, lab_inveninfocustom) = (obj_inveninfo.Need<Label>("Label_Name"), obj_inveninfo.Need<Label>("Label_Custom"));
        FindKinds(obj_inveninfo, obj_inveninfosub);
        (obj_invenactionsub[0], obj_invenactionsub[1]) = (obj_inven.Need("ActionSub_0"), obj_inven.Need("ActionSub_1"));
        (lab_invenweight, lab_coin, lab_battery) = (obj_inven.Need<Label>("Label_Weight"), obj_inven.Need<Label>("Label_Coin"), obj_inven.Need<Label>("Label_Battery"));
        obj_invenammosub = obj_inven.Need("AmmoPackSub");
        for (int i = 1; i <= 5; i++)
        {
            obj_invenammolist[i] = obj_invenammosub.Need("Button_Ammo_" + i);
            lab_invenammocount[i] = obj_invenammolist[i].Need<Label>("Label");
        }
    }

    void BindInventoryGrid() => AddGrid(obj_inven, "Button_Item_", 91, nameof(InventoryItem), obj_invenitem, num_invenitemnum, name_invenitem, num_invenslot);

    /// <summary>The parts of an item card that show a weapon, a use item and a costume.</summary>
    static void FindKinds(SceneObject card, SceneObject[] kinds)
    {
        (kinds[0], kinds[1], kinds[2]) = (card.Need("Weapon"), card.Need("UseItem"), card.Need("Costume"));
    }

    /// <summary>Twenty cells in four rows, numbered from 1.</summary>
    void AddGrid(SceneObject panel, string name, float width, string message, SceneObject[] cells, string[] items, string[] models, int[] slots)
    {
        var list = panel.Need("ItemSub");
        for (int i = 0; i < 20; i++)
        {
            var cell = cells[i + 1] = AddRow("Button_Item", list, name + (i + 1), -182 + width * (i % 5), 136 - 92 * (i / 5));
            Sends(cell.Need("Small"), message, i + 1);
            Sends(cell.Need("Large"), message, i + 1);
            items[i + 1] = models[i + 1] = "";
            slots[i + 1] = 1;
        }
    }
}
