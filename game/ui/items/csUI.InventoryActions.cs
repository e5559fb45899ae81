using static Master.GameData.UseItemData;

namespace Tallowmark;

/// <summary>What the buttons of the inventory do. The player object does the work at once, inside the message.</summary>
public partial class csUI
{
    /// <summary>1 once taking apart has been pressed; the second press does it.</summary>
    public int num_invendis;

    // ---- choosing

    void InventoryItem(int cell)
    {
        if (num_invenitemnum[cell] == "") return;
        LookIntoInventory();
        num_invenchoice = num_invenitemnum[cell];
        PopUpBeside(obj_invenactionsub[1], cell, inventory, obj_inven);
    }

    void AmmoPack(int kind)
    {
        LookIntoInventory();
        num_invenchoice = Player.carryitem.Find(id => Use.GID(id)?.useiteminfo is { type: Rounds } stack && stack.lowtype == kind) ?? num_invenchoice;
        if (Use.GetBI().inventype != 1) return;
        float row = obj_invenammolist[kind].LocalPosition.Y + obj_invenammosub.LocalPosition.Y;
        // Beside the first and the last it would reach beyond the screen.
        obj_invenactionsub[1].LocalPosition = new(426, kind switch { 1 => row - 48, 5 => row + 48, _ => row }, -200);
        obj_invenactionsub[1].SetActive(true);
    }

    /// <summary>The inventory is in use from now on, and nothing is chosen in the container beside it.</summary>
    void LookIntoInventory()
    {
        (num_invenboxstate, num_invendis) = (1, 0);
        PlayerCountClose();
        if (ok_box) BoxReset();
    }

    // ---- slots

    void InventoryWeaponQuick(int slot)
    {
        if (Player.weaponslot[slot] == num_invenchoice) return;
        if (Use.GIDW(num_invenchoice).durathis <= 0.0001f)
        {
            ActiveSystemText(Use.GetLocal(Text.CantUseBroken));
            return;
        }
        if (Player.weaponslot[1 - slot] == num_invenchoice) csManager.obj_player.Send(nameof(csPlayer.InputWeaponQuickOut), 1 - slot);
        csManager.obj_player.Send(nameof(csPlayer.InputQuickWeaponIn), (slot, num_invenchoice));
    }

    void InventoryWeaponQuickOut() => csManager.obj_player.Send(nameof(csPlayer.InputWeaponQuickOut), SlotOf(Player.weaponslot));

    void InventoryUseQuick(int slot)
    {
        if (Player.quickslot[slot] == num_invenchoice) return;
        if (Player.quickslot[1 - slot] == num_invenchoice) csManager.obj_player.Send(nameof(csPlayer.InputQuickUseOut), 1 - slot);
        csManager.obj_player.Send(nameof(csPlayer.InputQuickUseIn), (slot, num_invenchoice));
    }

    void InventoryQuickOut() => csManager.obj_player.Send(nameof(csPlayer.InputQuickUseOut), SlotOf(Player.quickslot));

    int SlotOf(string[] slots) => Math.Max(0, Array.IndexOf(slots, num_invenchoice));

    // ---- using

    void InventoryWeaponUnLoad()
    {
        if (Use.GIDW(num_invenchoice).maginammo > 0) csManager.obj_player.Send(nameof(csPlayer.InputUnLoad), num_invenchoice);
    }

    void InventoryUse()
    {
        // A bomb takes a second to lay, and in the menu time stands still.
        if (Use.GIDU(num_invenchoice).type == Bombs) CloseAndDo(nameof(csPlayer.InputUse));
        else csManager.obj_player.Send(nameof(csPlayer.InputUse), num_invenchoice);
        if (!Use.ItemCheckSimple(num_invenchoice)) ChooseNothing();
    }

    void InventoryDressUp()
    {
        if (num_invenchoice != Player.usecostume) CloseAndDo(nameof(csPlayer.InputDressUp));
    }

    void CloseAndDo(string order)
    {
        LeftClose(true);
        DoWithFreeHands(order, num_invenchoice);
    }

    // ---- getting rid of it

    void InventoryTrash()
    {
        if (UnitsOf(num_invenchoice) > 1) AskHowMany(CountState.InvenTrash);
        else ThrowAway(1);
    }

    void InventoryTrashAll() => ThrowAway(UnitsOf(num_invenchoice));

    void ThrowAway(int units)
    {
        // What goes away can't stay in a trader's proposal.
        if (ok_trade && num_invenchoice == num_tradethisitem[1]) TradeProposalActive();
        csManager.obj_player.Send(nameof(csPlayer.InputItemTrash), (num_invenchoice, units, true));
        csManager.obj_player.Send(nameof(csPlayer.DropItem));
        if (!Player.carryitem.Contains(num_invenchoice) || UnitsOf(num_invenchoice) == 0) ChooseNothing();
    }

    void InventoryDisassamble()
    {
        if (num_invendis == 0)
        {
            num_invendis = 1;
            ActiveSystemText(Use.GetLocal(Text.PressAgain));
            Play("WeaponQuick");
            return;
        }
        num_invendis = 0;
        TellTakenApart(num_invenchoice);
        csManager.obj_player.Send(nameof(csPlayer.InputItemDisassembleInstance), num_invenchoice);
        csManager.obj_player.Send(nameof(csPlayer.BenchWork));
        ChooseNothing();
    }

    /// <summary>Sound, text and achievement, for things in the bag and in boxes.</summary>
    void TellTakenApart(string item)
    {
        bool weapon = Use.GID(item)!.itemtype == GameData.Weapon;
        Play(weapon ? "DisassambleWeapon" : "DiassambleCloth");
        ActiveSystemText(Use.GetLocal(weapon ? Text.WeaponTakenApart : Text.ClothesTakenApart));
        csHuman.Count(Deed.TakenApart);
    }
}
