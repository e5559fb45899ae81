using System.Collections;
using static Master.GameData.WeaponData;

namespace Tallowmark;

/// <summary>The weapon in the hand: its model, drawing it, putting it away, and the beam of its laser sight.</summary>
public partial class csHuman
{
    /// <summary>A weapon that nobody uses for so long is put away.</summary>
    const float WeaponRest = 15;

    /// <summary>The holders in the right hand by weapon type × 100 + lowtype, and which of them is in use.</summary>
    readonly Dictionary<int, SceneObject> obj_weaponhandD = [];
    int num_weaponpos;

    bool ok_laser;
    LineStrip? line_laser;

    /// <summary>Finds the holders in the hand of the present body. All are empty-handed to the eye until a weapon is drawn.</summary>
    void SetWeaponPos()
    {
        var hand = Model.Need(csBank.Hand);
        foreach (var (key, name) in ((int, string)[])
        [
            (101, "ShortMelee"), (102, "MediumMelee"), (103, "LongMelee"),
            (204, "Pistol"), (205, "SMG"), (206, "Shotgun"), (207, "Rifle"), (208, "SniperRifle"), (209, "MiniGun"),
        ])
        {
            obj_weaponhandD[key] = hand.Need("WeaponHand/" + name);
            obj_weaponhandD[key].SetActive(false);
        }
        // A body may come from the pool as it was when its last life was broken off.
        ReturnWeapon();
        line_laser = hand.Need<LineStrip>("LaserTrail");
        line_laser.Enabled = ok_laser = false;
    }

    /// <summary>Puts a model of the first weapon into its holder, which is still hidden. There must be none in it.</summary>
    protected void WeaponGen()
    {
        var id = Human.weaponslot[0];
        if (Use.GID(id)?.weaponinfo is not { type: Melee or Gun } weapon) return;
        var model = csBank.Take(Use.ItemBankName(2, id, 3), HandOf(weapon)!);
        csDropObj.ShowAttachments(model.Child(0), weapon);
        model.SetActive(true);
        if (weapon.type == Gun && model.Child(0).Find("Muzzle") is { } end) Muzzle(weapon)!.Position = end.Position;
    }

    /// <summary>Empties the hand. Every holder has a part of its own, the muzzle or the blade's trail; any other is a weapon.</summary>
    protected void ReturnWeapon()
    {
        foreach (var holder in obj_weaponhandD.Values)
            foreach (var part in holder.Children)
                if (part.Name is not ("Fire" or "Trail")) csBank.Give(part.Name, part);
    }

    /// <summary>The holder in the hand for a weapon; hands and teeth have none.</summary>
    SceneObject? HandOf(GameData.WeaponData weapon) =>
        weapon.type is Melee or Gun ? obj_weaponhandD.GetValueOrDefault(weapon.type * 100 + weapon.lowtype) : null;

    /// <summary>Draws the weapon at once, and leaves off whatever else the hands were at.</summary>
    protected void WeaponOutput()
    {
        StopCoroutineD(nameof(WeaponOutput_Co));
        LeaveWork();
        ok_weapon = ok_weaponrof = true;
        if (ok_reload) StopCoroutineD(nameof(Reload_Co));
        timing_input = 0;
        var weapon = Weapon;
        HandOf(weapon)?.SetActive(true);
        if (weapon.type == Gun) ReadyGun(weapon);
        timing_rof = 0.75f * weapon.rof;
        ShowArmed(weapon.type, weapon.lowtype);
        ani_this.ResetTrigger("Shoot_t");
        this_actionsub = ActionStateSub.ReadyWeapon;
    }

    void ReadyGun(GameData.WeaponData gun)
    {
        num_weaponpos = 200 + gun.lowtype;
        if (gun.lowtype == Minigun)
        {
            if (gun.maginammo > 0) Barrel(gun)?.Play();
            else Barrel(gun)?.Stop();
        }
        if (gun.gm.Contains(LaserSight)) line_laser!.Enabled = ok_laser = true;
    }

    /// <summary>The same after the moment that a change of weapons takes.</summary>
    IEnumerator WeaponOutput_Co()
    {
        yield return Wait.Game(0.45f);
        WeaponOutput();
    }

    /// <summary>Puts the weapon away.</summary>
    public void WeaponInput()
    {
        StopCoroutinesD(nameof(FastShot_Co), nameof(WeaponOutput_Co));
        ok_weapon = false;
        ShowArmed(0, 0);
        ani_this.ResetTrigger("Shoot_t");
        if (Use.CCD(num_mychar) == null) return;
        if (Use.GID(Human.weaponslot[0])?.weaponinfo is { } weapon) HandOf(weapon)?.SetActive(false);
        if (ok_laser) line_laser!.Enabled = ok_laser = false;
        if (ok_reload) StopCoroutineD(nameof(Reload_Co));
    }

    /// <summary>Holds itself as one does with such a weapon; 0 for none.</summary>
    protected void ShowArmed(int type, int lowtype)
    {
        ani_this.SetInt("WeaponType_i", type);
        ani_this.SetInt("WeaponLowType_i", lowtype);
    }

    void WatchWeapon()
    {
        // Who sits holds a gun only to load it.
        if (this_action == ActionState.Sit && ok_weapon && !ok_reload) WeaponInput();
        if (this_action is not (ActionState.Idle or ActionState.Walk or ActionState.Run))
        {
            timing_input = 0;
            return;
        }
        if (!ok_weapon) return;
        timing_input += Time.Delta;
        if (timing_input >= WeaponRest) RestWeapon();
    }

    protected virtual void RestWeapon() => WeaponInput();

    /// <summary>Lays the beam from the muzzle to whatever it meets.</summary>
    void GunLaser()
    {
        if (Muzzle(Weapon) is not { } muzzle) return;
        float reach = Firearm.Of(Weapon.index).Beam + Farther.Beam;
        bool met = Physics.Ray(muzzle.Position, Object.Forward, reach, FireLine, out var hit);
        line_laser!.Set(muzzle.Position, met ? hit.Point : muzzle.Position + reach * Object.Forward);
    }
}
