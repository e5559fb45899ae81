namespace Tallowmark;

/// <summary>Leaving off, standing still, and letting go of whom or what it was about.</summary>
public abstract partial class csHero
{
    /// <summary>A journey, a scene or a panic takes the character out of the player's hands.</summary>
    public virtual void SetStop()
    {
        ok_move = false;
        // A blow or a stagger still comes to its end, but no fight goes on after it.
        this_action = this_actionnext = ActionState.Idle;
        // Else a bomb would be laid, or clothes changed, in a panic or on a journey.
        StopWork();
        StandUnarmed();
        ani_this.SetInt("Animation_int", 0);
        ActivePointerIcon("PointerOff");
        Unmark();
        WeaponInput();
        capcol_this.Enabled = false;
        ri_this.Kinematic = true;
    }

    /// <summary>Leaves off what the player was doing. A blow or a stagger comes to its end first.</summary>
    protected void BreakOff()
    {
        if (this_action == ActionState.Trade && this_actionsub == ActionStateSub.TradeWait) obj_target?.TrySend(nameof(csPlayer.DeActiveTrade));
        switch (this_action)
        {
            case ActionState.Melee or ActionState.Gun:
                this_actionsub = ActionStateSub.ReadyWeapon;
                this_action = this_actionbefore;
                break;
            case ActionState.Trade or ActionState.Dress or ActionState.ActiveObj or ActionState.DropObj:
                StopWork();
                this_actionsub = ActionStateSub.NoWeapon;
                this_action = this_actionbefore;
                break;
            // Who was stopped by a finger on the stick, or by a scene, is still at work.
            case ActionState.Idle:
                StopWork();
                break;
            case ActionState.Delay:
                this_actionsub = ActionStateSub.ReadyWeapon;
                this_actionnext = this_actionbefore;
                break;
        }
    }

    /// <summary>Stops and lets go of the target.</summary>
    public void MoveStop()
    {
        this_action = ActionState.Idle;
        ani_this.SetInt("MovingState", 0);
        ani_this.SetInt("Animation_int", 0);
        ActivePointerIcon("PointerOff");
        obj_target = null;
    }

    /// <summary>The stick is let go.</summary>
    public void PlayerStop()
    {
        this_action = this_actionnext = ActionState.Idle;
        vec_movedir = Vector3.Zero;
        Target = Object.Position;
    }

    // ---- the target

    /// <summary>Whom the player was after in the last frame.</summary>
    SceneObject? marked;

    /// <summary>Takes the red line off whom the player is after.</summary>
    protected void Unmark() => obj_target?.TrySend(nameof(csBrain.DeActiveTarget));

    /// <summary>Lets go of who has died and of what has gone. Whoever isn't meant any more loses the red line.</summary>
    protected void WatchTarget()
    {
        if (marked != obj_target) marked?.TrySend(nameof(csBrain.DeActiveTarget));
        marked = obj_target;
        if (obj_target is not { } target) return;
        if (target.Layer != Layer.Character)
        {
            if (!target.Active) MoveStop();
            return;
        }
        // A trader may have been hit or called away meanwhile.
        bool trades = this_action == ActionState.Trade && this_actionsub == ActionStateSub.TradeWait;
        if (trades ? target.Get<csHuman>()?.TradesWith(Object) == true : target.Get<Collider>() is { Awake: true }) return;
        if (this_action == ActionState.Delay) this_actionnext = ActionState.Idle;
        else this_action = ActionState.Idle;
        obj_target = null;
    }
}
