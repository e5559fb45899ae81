namespace Tallowmark;

/// <summary>The card of the chosen thing, or else of the clothes on the body.</summary>
public partial class csUI
{
    ItemCard inventoryCard;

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
}
