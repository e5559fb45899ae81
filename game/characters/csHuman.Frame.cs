namespace Tallowmark;

/// <summary>What every character does in every frame. The classes of the player and of the brains call it from their own step.</summary>
public partial class csHuman
{
    protected override void Frame()
    {
        if (Use.CCD(num_mychar) == null) return;
        CountTime();
        WalkAndRun();
        Act();
        if (this_action != ActionState.Dead)
        {
            WatchWeapon();
            Live();
        }
        WatchLightQuality();
    }

    void CountTime()
    {
        if (timing_doubleclick <= 0.3f) timing_doubleclick += Time.Delta;
        if (ok_weaponrof) timing_rof += Time.Delta;
        if (timing_restore > 0 && (timing_restore -= Time.Delta) <= 0) EndFight();
        if (timing_shoot > 0 && (timing_shoot -= Time.Delta) < 0) (num_shoot, timing_shoot) = (0, -1);
    }

    protected virtual void EndFight()
    {
        timing_restore = 0;
        ok_restore = true;
    }

    void Act()
    {
        switch (this_action)
        {
            case ActionState.Walk or ActionState.Run:
                FollowPath();
                break;
            case ActionState.Melee or ActionState.Gun or ActionState.Trade or ActionState.ActiveObj or ActionState.DropObj:
                if (obj_target != null) GoFor(obj_target);
                // Whom or what it was about is gone. Only a bomb is laid for nobody.
                else if (!Running(nameof(BombInstall_Co))) this_action = ActionState.Idle;
                break;
        }
    }

    void GoFor(SceneObject target)
    {
        switch (this_action)
        {
            case ActionState.Melee: CloseIn(target); break;
            case ActionState.Gun: Aim(target); break;
            case ActionState.Trade: GoTrade(target); break;
            case ActionState.ActiveObj: GoWork(target); break;
            case ActionState.DropObj: GoPickUp(target); break;
        }
    }

    void Live()
    {
        int moving = MovingSpeed();
        ShowLife();
        if (ok_laser) GunLaser();
        ActivePlayerTic(Time.Delta);
        ActiveHumanTic(moving, Time.Delta);
        ActiveFootStep(moving);
        ani_this.Object.LocalPosition = Vector3.Zero;
    }
}
