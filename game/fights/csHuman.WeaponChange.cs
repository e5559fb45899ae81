using static Master.GameData.WeaponData;

namespace Tallowmark;

/// <summary>
/// The weapon in use and a second one, and how they change places. Neither slot is ever empty: bare hands are carried like a
/// weapon and fill it.
/// </summary>
public partial class csHuman
{
    /// <summary>The first slot is the hand itself.</summary>
    public void QuickWeaponIn((int Slot, string Id) order)
    {
        var (slot, id) = order;
        if (slot != 0)
        {
            Human.weaponslot[slot] = id;
            return;
        }
        bool drawn = ok_weapon;
        QuickWeaponOut(0);
        Human.weaponslot[0] = id;
        WeaponGen();
        FightWith(Weapon.type == Gun);
        if (!drawn) return;
        timing_output = Weapon.type switch { Melee => -0.2f, Gun => -0.3f, Hands => -0.15f, Claws => -0.2f, _ => timing_output };
        StartCoroutineD(nameof(WeaponOutput_Co));
    }

    /// <summary>Empties a slot to the bare hands.</summary>
    public void QuickWeaponOut(int slot)
    {
        bool drawn = slot == 0 && ok_weapon;
        if (drawn) WeaponInput();
        if (slot == 0) ReturnWeapon();
        Human.weaponslot[slot] = BareHands(Human);
        if (slot == 0) FightWith(gun: false);
        if (drawn) StartCoroutineD(nameof(WeaponOutput_Co));
        if (ok_reload) StopCoroutineD(nameof(Reload_Co));
    }

    /// <summary>Its panel puts a weapon away, or a trade takes it.</summary>
    public void InputWeaponQuickOut(int slot) => QuickWeaponOut(slot);

    protected static string BareHands(GameData.HumanData human) => human.carryitem.Find(static id => Use.GID(id) is { weaponinfo.type: Hands }) ?? "";

    /// <summary>Takes the other weapon. During a blow or a stagger that is only noted, and asking again takes it back.</summary>
    public void QuickWeaponChange()
    {
        StopCoroutineD(nameof(FastShot_Co));
        if (this_action == ActionState.Delay)
        {
            this_actionsub = this_actionsub == ActionStateSub.ChangeWeapon ? ActionStateSub.ReadyWeapon : ActionStateSub.ChangeWeapon;
            return;
        }
        // What was noted is done now, and only once.
        if (this_actionsub == ActionStateSub.ChangeWeapon) this_actionsub = ActionStateSub.ReadyWeapon;
        var (first, second) = (Human.weaponslot[0], Human.weaponslot[1]);
        bool drawn = ok_weapon;
        timing_output = 0;
        num_shoot = 0;
        QuickWeaponIn((0, second));
        QuickWeaponIn((1, first));
        timing_rof = 0.75f * Weapon.rof;
        // Armed, though the hand is empty until the weapon is out: no blow and no shot comes before.
        if (drawn) (ok_weapon, ok_weaponrof) = (true, false);
    }

    /// <summary>A fight goes on with what is in the hand now, from near or from afar.</summary>
    void FightWith(bool gun)
    {
        var (old, now) = gun ? (ActionState.Melee, ActionState.Gun) : (ActionState.Gun, ActionState.Melee);
        if (this_action == old) this_action = now;
        else if (this_actionnext == old) this_actionnext = now;
        else return;
        this_actionsub = ActionStateSub.ReadyWeapon;
    }

    /// <summary>A weapon that broke leaves the hand, and what is left is drawn.</summary>
    bool DropsBrokenWeapon()
    {
        if (Weapon.durathis > 0) return false;
        QuickWeaponOut(0);
        WeaponOutput();
        if (IsPlayer) Tell(Use.GetLocal(Text.WeaponBroken));
        return true;
    }
}
