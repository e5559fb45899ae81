namespace Tallowmark;

public partial class csHuman
{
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
        spit.Send(nameof(csZombieRange.Active), new object[] { Object, Object.Forward });
    }
}
