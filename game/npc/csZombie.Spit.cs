namespace Tallowmark;

/// <summary>The dead hold no guns, but some spit from afar.</summary>
public partial class csZombie
{
    protected override bool HasBadBlood => ok_range;

    protected override ActionState WayToFight => ok_range ? ActionState.Gun : ActionState.Melee;

    protected override void GetWeaponReady()
    {
        if (!ok_range)
        {
            base.GetWeaponReady();
            return;
        }
        this_actionsub = ActionStateSub.ReadyWeapon;
        timing_rof = 0;
        ok_weapon = ok_weaponrof = true;
        ShowArmed(4, 14);
    }

    protected override void RestWeapon()
    {
        if (!ok_range)
        {
            base.RestWeapon();
            return;
        }
        ok_weapon = false;
        ShowArmed(0, 0);
    }

    protected override void TakeAim(Vector3 way, bool ready)
    {
        Gather(from: 3);
        if (ready && !Physics.Ray(Object.Position + Shoulder, way, 13, SpitLine, out _)) this_actionsub = ActionStateSub.AttackWeapon;
    }

    protected override void ShootWhenDue()
    {
        Gather(from: 2);
        if (timing_rof >= 3.5f) ZombieFire();
    }

    /// <summary>Spit foams at the mouth some time before it flies.</summary>
    void Gather(float from)
    {
        if (timing_rof >= from && eff_zombierange is { Playing: false }) eff_zombierange.Play();
    }

    protected override void LetGo()
    {
        base.LetGo();
        eff_zombierange?.Stop();
    }

    /// <summary>Throws a glob of spit straight ahead.</summary>
    void ZombieFire()
    {
        PlaySound("ZombieRange_0", report: true);
        this_actionsub = ActionStateSub.ReadyWeapon;
        eff_zombierange?.Stop();
        timing_rof = 0;
        ani_this.SetTrigger("Shoot_t");
        if (obj_map == null) return;

        var spit = csBank.Take(ok_defence ? "ZombieRangeDefence" : "ZombieRange", obj_map.Need("Obj"));
        spit.Position = Object.Position + 0.3f * Object.Forward + new Vector3(0, 2.3f, 0);
        spit.LocalScale = new(0.3f);
        spit.SetActive(true);
        spit.Send(nameof(csZombieRange.Active), (Object, Object.Forward));
    }
}
