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

        var spit = csBank.BankInOut(ok_defence ? "ZombieRangeDefence" : "ZombieRange", 2, null)!;
        spit.SetParent(obj_map.Need("Obj"), keepPose: false);
        spit.Position = Object.Position + 0.3f * Object.Forward + new Vector3(0, 2.3f, 0);
        spit.LocalAngles = Vector3.Zero;
        spit.LocalScale = new(0.3f);
        spit.SetActive(true);
        spit.Send(nameof(csZombieRange.Active), new object[] { Object, Object.Forward });
    }
}
