using static Master.GameData.ActiveData;

namespace Tallowmark;

/// <summary>What the buttons of a container do with the chosen thing.</summary>
public partial class csUI
{
    /// <summary>1 once taking apart has been pressed; the second press does it.</summary>
    public int num_boxdis;

    int BoxUnits => Use.GID(num_boxthisitem)?.useiteminfo?.amount ?? 1;

    /// <summary>Eats or uses a piece without taking the rest.</summary>
    void BoxUse()
    {
        var item = num_boxthisitem;
        csManager.obj_player.Send(nameof(csPlayer.InputUse), item);
        if (!Use.ItemCheckSimple(item)) GameData.BoxLeave(num_boxitem, item);
        BoxCarry();
    }

    // ---- taking

    void BoxGet()
    {
        if (BoxUnits > 1) AskHowMany(CountState.BoxGet);
        else BoxGetAll();
    }

    void BoxGetAll() => GetFromBox(BoxUnits);

    void GetFromBox(int units) => csManager.obj_player.Send(nameof(csPlayer.GetBoxObj), TakeOut(units));

    /// <summary>Takes everything. What the player can't carry lies on the ground afterwards.</summary>
    void BoxGetAllAll()
    {
        while (Use.GIDA(num_boxitem).carryitem is [var item, ..])
        {
            GameData.BoxLeave(num_boxitem, item);
            csManager.obj_player.Send(nameof(csPlayer.GetBoxObj), item);
        }
        BoxReset();
        LeftClose(true);
        time_emptied = Time.Real;
    }

    /// <summary>Takes units of the chosen thing out of the container, and returns the item that they are now.</summary>
    string TakeOut(int units)
    {
        var item = num_boxthisitem;
        if (Use.GID(item)?.useiteminfo is { } stack && units < stack.amount)
        {
            stack.amount -= units;
            item = GameData.NewItem(GameData.UseItem, stack.index, units);
        }
        else GameData.BoxLeave(num_boxitem, item);
        GameData.BoxArrayItem(num_boxitem);
        BoxCarry();
        return item;
    }

    // ---- throwing away

    void BoxTrash()
    {
        if (BoxUnits > 1) AskHowMany(CountState.BoxTrash);
        else BoxTrashAll();
    }

    void BoxTrashAll() => DropFromBox(BoxUnits);

    void DropFromBox(int units)
    {
        csManager.obj_player.Send(nameof(csPlayer.InputItemTrash), (TakeOut(units), units, false));
        csManager.obj_player.Send(nameof(csPlayer.DropItem));
    }

    // ---- weapons and clothes

    /// <summary>The rounds of a gun go into the container, too. A corpse has no room for more than it had.</summary>
    void BoxUnload()
    {
        var gun = Use.GIDW(num_boxthisitem);
        int row = GameData.AmmunitionRow(gun.ammo);
        if (gun.maginammo < 1 || row == 0) return;
        var rounds = GameData.NewItem(GameData.UseItem, row, gun.maginammo);
        gun.maginammo = 0;
        var box = Use.GIDA(num_boxitem);
        if (box.type == Corpse) PutInto(rounds, CellsOf(box), Text.PutDown);
        else PutInto(rounds, box.size);
        BoxCarry();
    }

    void BoxDisassamble()
    {
        if (num_boxdis == 0)
        {
            num_boxdis = 1;
            ActiveSystemText(Use.GetLocal(Text.PressAgain));
            Play("WeaponQuick");
            BoxCarryInfoText();
            return;
        }
        num_boxdis = 0;
        var item = num_boxthisitem;
        if (Use.GID(item)?.weaponinfo is { type: GameData.WeaponData.Gun }) BoxUnload();
        TellTakenApart(item);
        Player.GetItem(GameData.NewItem(GameData.UseItem, Use.GID(item)?.weaponinfo != null ? Ware.WeaponKit : Ware.ClothesKit, 1));
        csManager.obj_player.Send(nameof(csPlayer.ItemMax));
        csManager.obj_player.Send(nameof(csPlayer.ItemArray));
        GameData.BoxLeave(num_boxitem, item);
        Use.GIDR(item);
        csManager.obj_player.Send(nameof(csPlayer.BenchWork));
        BoxCarry();
    }
}
