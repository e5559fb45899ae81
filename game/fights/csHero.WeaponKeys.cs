namespace Tallowmark;

/// <summary>What the keys do that draw the weapon, reload it, and change it for the other one.</summary>
public abstract partial class csHero
{
    public void InputWeaponHandOn()
    {
        if (IsHeld || this_action == ActionState.Sit || ok_weapon) return;
        ForgetThing();
        WeaponOutput();
    }

    public void InputGunReload()
    {
        ForgetThing();
        GunReload();
    }

    /// <summary>Lets go of what the player is bent over.</summary>
    void ForgetThing()
    {
        if (this_actionsub is not (ActionStateSub.DropObjWait or ActionStateSub.ActiveObjWait)) return;
        obj_target = null;
        ActivePointerIcon("PointerOff");
    }

    public void InputQuickWeaponChange()
    {
        PlaySound("WeaponChange", follow: true);
        QuickWeaponChange();
    }
}
