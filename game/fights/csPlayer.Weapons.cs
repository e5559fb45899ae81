namespace Tallowmark;

/// <summary>What panels do with the player's weapons: put them at hand, change their parts.</summary>
public partial class csPlayer
{
    public void InputQuickWeaponIn((int Slot, string Id) order)
    {
        PlaySound("WeaponQuick", follow: true);
        QuickWeaponIn(order);
    }

    /// <summary>A weapon has other parts than before: the hand takes it anew.</summary>
    public void InputRefit(string weapon)
    {
        if (Human.weaponslot[0] != weapon) return;
        ReturnWeapon();
        WeaponGen();
    }
}
