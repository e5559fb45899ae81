using System.Collections;
using static Master.GameData.ActiveData;
using static Master.GameData.UseItemData;
using static Master.GameData.WeaponData;

namespace Tallowmark;

/// <summary>What a container or a corpse holds, beside the inventory.</summary>
public partial class csUI
{
    public bool ok_box => obj_box.ActiveSelf;
    SceneObject obj_box;

    /// <summary>The container. With the storage list open it is the shelter's storage.</summary>
    public string num_boxitem = "";

    readonly ItemGrid contents = new();
    ItemCard boxCard;
    Label lab_boxname;

    /// <summary>Stands in the card's place while nothing is chosen.</summary>
    SceneObject boxHint;

    /// <summary>The fixed bar of buttons; the other layout, with a bar that pops up; and the buttons of the one that is used.</summary>
    readonly SceneObject[] obj_boxactionsub = new SceneObject[2];
    SceneObject boxButtons, takeEverything;

    /// <summary>The holder of the model that turns.</summary>
    public SceneObject? tr_boxrot;

    /// <summary>The item in each cell of the container, from 1.</summary>
    public string[] num_boxitemnum => contents.Items;

    /// <summary>The chosen item, which is the one on the card; empty for none.</summary>
    public string num_boxthisitem => boxCard.Item;

    void BindBox()
    {
        obj_box = AddPage("Box", Side.Right, ok: BoxGetAllAll, closed: BoxLeave);
        lab_boxname = obj_box.Need<Label>("Label_Title");
        boxCard = new(obj_box.Need("InfoSub"));
        boxHint = obj_box.Need("Hint");
        (obj_boxactionsub[0], obj_boxactionsub[1]) = (obj_box.Need("ActionSub_0"), obj_box.Need("ActionSub_1"));
        AddGrid(contents, obj_box, "Button_ItemBox_", 92, nameof(BoxItem));
    }

    void BoxOpen(string item)
    {
        num_boxitem = item;
        BoxReset();
    }

    void BoxLeave()
    {
        tr_boxrot = null;
        LeaveObject();
    }

    /// <summary>Draws the container with nothing chosen in it, and with the bar of buttons that the player has set.</summary>
    void BoxReset()
    {
        bool popsUp = Use.GetBI().inventype == 1;
        obj_box.Need("ItemSub").LocalPosition = new(0, popsUp ? -110 : -138, 0);
        obj_boxactionsub[0].SetActive(!popsUp);
        obj_boxactionsub[1].SetActive(popsUp);
        boxButtons = popsUp ? obj_boxactionsub[1].Need("ActionSub") : obj_boxactionsub[0];
        takeEverything = obj_boxactionsub[popsUp ? 1 : 0].Need("Button_GetAllAll");
        boxCard.Clear();
        BoxCarry();
    }

    /// <summary>Draws the container anew. The choice stays as long as its thing is in there.</summary>
    void BoxCarry()
    {
        var box = Use.GIDA(num_boxitem);
        if (!box.carryitem.Contains(num_boxthisitem))
        {
            boxCard.Clear();
            BoxActionClose();
        }
        lab_boxname.Text = TitleOf(box);
        tr_boxrot = contents.Show(ItemArray([.. box.carryitem]), box.size, num_boxthisitem, slots: false);
        BoxCarryInfoText();
        takeEverything.SetActive(box.carryitem.Count > 0);
        boxHint.SetActive(num_boxthisitem == "");
        boxHint.Need<Label>("Label").Text = Use.GetLocal(box.carryitem.Count > 0 ? Text.ChooseThing : Text.NothingLeft);
    }

    /// <summary>A corpse bears the first and last name of who it was, unless nobody knew them.</summary>
    static string TitleOf(GameData.ActiveData box)
    {
        var (first, last) = (box.name / 1000, box.name % 1000);
        bool known = box is { type: Corpse, lowtype: 1 } && BaseData.NameData.ContainsKey(first) && BaseData.NameData.ContainsKey(last);
        return known ? FullName(box.name) : Use.GetLocal(box.name);
    }

    static string FullName(int name) => $"{Use.GetName(name / 1000)} {Use.GetName(name % 1000)}";

    void BoxCarryInfoText()
    {
        var item = Use.GID(num_boxthisitem);
        int units = item?.useiteminfo?.amount ?? 1;
        if (item != null) boxCard.Refresh(units);
        Offer(boxButtons,
            ("Button_Get", item != null), ("Button_GetAll", units > 1),
            ("Button_Trash", item != null), ("Button_TrashAll", units > 1),
            ("Button_Eat", item?.useiteminfo is { type: Food }),
            ("Button_Use", item?.useiteminfo is { type: Medicine }),
            ("Button_Unload", item?.weaponinfo is { type: Gun, maginammo: > 0 }),
            ("Button_Disassamble", item is { itemtype: GameData.Weapon or GameData.Costume }));
        NameMeal(boxButtons, item);
        boxButtons.Need<Sprite>("Button_Disassamble/Sprite_Front").Color = color_set[num_boxdis == 1 ? Red : Green];
    }

    /// <summary>A cell was tapped. From now on the container is in use, and nothing is chosen in the inventory.</summary>
    void BoxItem(int cell)
    {
        if (contents.Items[cell] == "") return;
        (num_invenboxstate, num_boxdis) = (2, 0);
        boxCard.Show(contents.Items[cell]);
        ChooseNothing();
        PlayerCountClose();
        BoxCarry();
        PopUpBeside(obj_boxactionsub[1].Need("ActionSub"), cell, contents, obj_box);
    }

    void BoxActionClose() => obj_boxactionsub[1].Need("ActionSub").SetActive(false);

    IEnumerator BoxObjRot_Co() => Turn(() => tr_boxrot);
}
