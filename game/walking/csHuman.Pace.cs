namespace Tallowmark;

/// <summary>How fast somebody goes and turns, and how fast their legs move for it.</summary>
public partial class csHuman
{
    /// <summary>Who is out of breath walks.</summary>
    void WalkAndRun()
    {
        if (ok_run) return;
        if (this_action is ActionState.Walk or ActionState.Run or ActionState.Melee or ActionState.Gun or ActionState.ActiveObj or ActionState.DropObj)
            this_actionbefore = ActionState.Walk;
        if (this_action == ActionState.Run) this_action = ActionState.Walk;
    }

    /// <summary>Sets pace and gait for what it does. Answers how that wears it out: 0 standing, 1 walking, 2 running, 3 sitting.</summary>
    int MovingSpeed()
    {
        switch (this_action, this_actionsub)
        {
            case (ActionState.Idle or ActionState.Walk or ActionState.Run, _):
                return Pace(this_action);
            case (ActionState.Melee, ActionStateSub.ReadyWeapon):
                return Pace(ok_stands ? ActionState.Idle : this_actionbefore);
            case (ActionState.Trade, ActionStateSub.TradeMove):
            case (ActionState.ActiveObj, ActionStateSub.ActiveObjMove):
            case (ActionState.DropObj, ActionStateSub.DropObjMove):
                return Pace(this_actionbefore);
            case (ActionState.Trade, ActionStateSub.TradeActive):
            case (ActionState.ActiveObj, ActionStateSub.ActiveObjActive):
            case (ActionState.DropObj, ActionStateSub.DropObjActive):
                ani_this.SetInt("MovingState", 0);
                return (int)this_actionbefore;
            case (ActionState.Melee or ActionState.Gun or ActionState.Delay, _):
                ani_this.SetInt("MovingState", 0);
                return 0;
            case (ActionState.Sit, _):
                return 3;
            default:
                return 0;
        }
    }

    int Pace(ActionState gait)
    {
        bool runs = gait == ActionState.Run;
        Speed = (runs ? Human.runspeed : Human.walkspeed) * speed_walkadd * speed_walkslow;
        TurnSpeed = TurningOf(gait);
        ani_this.SetInt("MovingState", ok_movedir ? 0 : (int)gait);
        // Steps of the walk are made for 3 units a second, those of the run for 7.
        ani_this.SetFloat("MovingSpeed", Speed / (runs ? 7 : 3));
        return (int)gait;
    }

    /// <summary>How fast it turns to where it goes, or to whom it fights.</summary>
    protected virtual float TurningOf(ActionState gait) => gait == ActionState.Run ? 12 : 7;
}
