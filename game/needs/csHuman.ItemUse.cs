using static Master.GameData.UseItemData;

namespace Tallowmark;

/// <summary>Eating, drinking, treating wounds, changing batteries.</summary>
public partial class csHuman
{
    /// <summary>In the midst of a reaction, sitting down, or dead: nobody thinks, and nothing can be used.</summary>
    protected bool IsHeld => this_action is ActionState.Delay or ActionState.NoAction or ActionState.Dead;

    /// <summary>A blow or a stagger comes to its end first. In a menu, where time stands still, it never would.</summary>
    protected bool MayUse => !IsHeld || this_action != ActionState.Dead && Time.Scale == 0;

    /// <summary>Uses one unit, be it from the bag or straight out of a box.</summary>
    public void ActiveUse(string num_carry)
    {
        if (!MayUse) return;
        var item = Use.GIDU(num_carry);
        ShowUse(item);
        if (item.type is Medicine or Food) Consume(num_carry, item);
        else if (item.type == Batteries) ChangeBattery(item);
        else if (item.type == Bombs) LayBomb(num_carry);
        else if (item.type == Lures) SignalInstall(num_carry);
        if (item.type is Medicine or Food or Batteries or Materials) Spend(num_carry);
    }

    void ShowUse(GameData.UseItemData item)
    {
        var (sound, trigger) = (item.type, BaseData.UseItemData[item.index].sort) switch
        {
            (Medicine or Batteries, _) => ("Use", "Heal_t"),
            (Food, 2 or 3) => ("Drink", "Drink_t"),
            (Food, 4 or 5) => ("Eat_0", "Eat_t"),
            (Food, 6) => ("Eat_1", "Eat_t"),
            _ => ("", ""),
        };
        if (sound == "") return;
        PlaySound(sound, follow: true);
        if (!ok_weapon) ani_this.SetTrigger(trigger);
    }

    protected virtual void Consume(string id, GameData.UseItemData item) => Human.UseItem(id);

    protected virtual void ChangeBattery(GameData.UseItemData item)
    {
        if (ok_flash) FlashOnOff(0);
        Use.GetPI().FlashTimeCharge();
    }

    void Spend(string id)
    {
        var stack = Use.GIDU(id);
        stack.amount--;
        if (stack.amount < 1) Human.UseUp(id);
        ItemArray();
    }

    public void ItemGet(string num_item) => Human.GetItem(num_item);

    /// <summary>Tidies the bag.</summary>
    public void ItemArray() => Human.ArrayItem();

    /// <summary>Lays one of two things ready, which a key uses at once.</summary>
    public void QuickUseIn((int Slot, string Id) order) => Human.quickslot[order.Slot] = order.Id;

    public void QuickUseOut(int slot) => Human.quickslot[slot] = "";
}
