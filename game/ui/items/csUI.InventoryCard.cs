using static Master.GameData.UseItemData;

namespace Tallowmark;

/// <summary>The card of the chosen thing, or else of the clothes on the body, and the buttons for what can be done with it.</summary>
public partial class csUI
{
    ItemCard inventoryCard;

    /// <summary>The fixed bar of buttons, and the one that pops up beside a cell.</summary>
    readonly SceneObject[] obj_invenactionsub = new SceneObject[2];

    /// <summary>The buttons for weapons, use items and clothes, on the bar that the player has chosen.</summary>
    readonly SceneObject[] obj_invenactionbutton = new SceneObject[3];

    public string num_inventhisnum => inventoryCard.Item;

    void CarryInfoUpdate()
    {
        // It may have been used up, or have fallen out of a bag that is too full.
        if (!Player.carryitem.Contains(num_invenchoice)) ChooseNothing();
        if (num_invenchoice != num_inventhisnum)
        {
            PlayerInventoryInfoReset();
            PlayerInventoryInfoGen(num_invenchoice);
        }
        PlayerInventoryInfoText();
    }

    /// <summary>Goes back to the clothes on the body, for which there are no buttons.</summary>
    void ChooseNothing()
    {
        num_invenchoice = Player.usecostume;
        InventoryActionClose();
    }

    /// <summary>Empties the card. It fills again in the next frame.</summary>
    void PlayerInventoryInfoReset()
    {
        inventoryCard.Clear();
        foreach (var buttons in obj_invenactionbutton) buttons.SetActive(false);
    }

    void PlayerInventoryInfoGen(string item) => inventoryCard.Show(item);

    void PlayerInventoryInfoText()
    {
        inventoryCard.Refresh(UnitsOf(num_inventhisnum));
        inventoryCard.ShowSlot();
        ShowButtons(Use.GID(num_inventhisnum)!);
    }

    // ---- the buttons

    void BindInventoryButtons()
    {
        (obj_invenactionsub[0], obj_invenactionsub[1]) = (obj_inven.Need("ActionSub_0"), obj_inven.Need("ActionSub_1"));
        ChooseActionBar(0);
    }

    void ChooseActionBar(int style)
    {
        obj_invenactionsub[0].SetActive(style == 0);
        obj_invenactionsub[1].SetActive(false);
        FindKinds(obj_invenactionsub[style], obj_invenactionbutton);
    }

    /// <summary>The groups of a panel that belong to weapons, use items and clothes.</summary>
    static void FindKinds(SceneObject panel, SceneObject[] kinds) =>
        (kinds[0], kinds[1], kinds[2]) = (panel.Need("Weapon"), panel.Need("UseItem"), panel.Need("Costume"));

    /// <summary>
    /// Shows the pop-up bar of a panel below a cell of the two upper rows, or above one of the lower rows, and moves it inwards
    /// at the edges. With the fixed bar there is none.
    /// </summary>
    static void PopUpBeside(SceneObject bar, int cell, ItemGrid grid, SceneObject panel)
    {
        if (Use.GetBI().inventype != 1) return;
        var place = grid.Cell(cell).LocalPosition;
        float inwards = (cell % ItemGrid.Columns) switch { 0 => -38, 1 => 38, _ => 0 };
        bar.LocalPosition = new(place.X + inwards, place.Y + panel.Need("ItemSub").LocalPosition.Y + (cell <= 10 ? -125 : 125), -200);
        bar.SetActive(true);
    }

    void InventoryActionClose() => obj_invenactionsub[1].SetActive(false);

    // ---- which there are depends on the thing, and on what stands beside the page

    /// <summary>An open container takes the chosen thing only while the inventory is in use, not the container itself.</summary>
    bool GoesIntoBox => ok_box && num_invenboxstate == 1;

    bool GoesIntoStorage => ok_defenceitem && num_storagestate == 0;

    bool MayDrop => !ok_box || num_invenboxstate == 1;

    void ShowButtons(GameData.ItemInfo item)
    {
        var buttons = obj_invenactionbutton[item.itemtype - 1];
        buttons.SetActive(!ok_trade);
        // Nothing can be done with it here, and an empty bar would only cover the cells.
        if (ok_trade) InventoryActionClose();
        if (item.weaponinfo is { } weapon) ShowButtons(buttons, weapon);
        if (item.useiteminfo is { } stack) ShowButtons(buttons, stack);
        if (item.costumeinfo != null) ShowCostumeButtons(buttons);
        if (item.useiteminfo == null) buttons.Need<Sprite>("Button_Disassamble/Sprite_Front").Color = color_set[num_invendis == 1 ? Red : Green];
    }

    void ShowButtons(SceneObject buttons, GameData.WeaponData weapon)
    {
        bool alone = !ok_box && !ok_defenceitem && !ok_bench;
        Offer(buttons,
            ("Button_Quick_0", alone), ("Button_Quick_1", alone),
            ("Button_Clear", !ok_bench && Player.weaponslot.Contains(num_inventhisnum)),
            ("Button_Unload", weapon is { type: GameData.WeaponData.Gun, maginammo: > 0 }),
            ("Button_Trash", MayDrop),
            ("Button_Disassamble", alone || GoesIntoBox));
        OfferPlaces(buttons, movable: true);
    }

    void ShowCostumeButtons(SceneObject buttons)
    {
        // Nobody undresses without other clothes.
        bool spare = num_inventhisnum != Player.usecostume;
        Offer(buttons,
            ("Button_DressUp", spare),
            ("Button_Trash", spare && MayDrop),
            ("Button_Disassamble", spare && !ok_bench && MayDrop));
        OfferPlaces(buttons, spare);
    }

    /// <summary>Where a weapon or a piece of clothing can be put.</summary>
    void OfferPlaces(SceneObject buttons, bool movable)
    {
        bool lies = num_inventhisnum == num_benchthisitem;
        Offer(buttons,
            ("Button_PutIn", movable && GoesIntoBox),
            ("Button_StoragePutIn", movable && GoesIntoStorage),
            ("Button_BenchIn", movable && ok_bench && !lies),
            ("Button_BenchOut", movable && ok_bench && lies));
    }

    void ShowButtons(SceneObject buttons, GameData.UseItemData stack)
    {
        int units = UnitsOf(num_inventhisnum);
        bool slots = stack.type is Medicine or Food or Bombs or Lures && !ok_box && !ok_defenceitem;
        bool drops = stack.type is not (Coins or Batteries) && MayDrop;
        Offer(buttons,
            ("Button_Quick_0", slots), ("Button_Quick_1", slots),
            ("Button_Clear", Player.quickslot.Contains(num_inventhisnum)),
            ("Button_Use", stack.type is Medicine or Batteries or Bombs or Lures),
            ("Button_Eat", stack.type == Food),
            ("Button_Trash", drops && units > 0), ("Button_TrashAll", drops && units > 1),
            ("Button_PutIn", GoesIntoBox && units > 0), ("Button_PutInAll", GoesIntoBox && units > 1),
            ("Button_StoragePutIn", GoesIntoStorage && units > 0), ("Button_StoragePutInAll", GoesIntoStorage && units > 1));
        NameMeal(buttons, Use.GID(num_inventhisnum));
        if (units == 0) InventoryActionClose();
    }

    /// <summary>Nobody eats cola, beer or spirits.</summary>
    static void NameMeal(SceneObject bar, GameData.ItemInfo? item)
    {
        bool drunk = item?.useiteminfo is { } meal && BaseData.UseItemData[meal.index].IsDrunk;
        bar.Need<Label>("Button_Eat/Caption").Text = Use.GetLocal(drunk ? Text.Drink : Text.Eat);
    }

    static void Offer(SceneObject bar, params ReadOnlySpan<(string Button, bool On)> buttons)
    {
        foreach (var (button, on) in buttons) bar.Need(button).SetActive(on);
    }
}
