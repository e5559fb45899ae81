namespace Tallowmark;

/// <summary>
/// Goes for what a tap or a search has chosen. What the player was at is broken off; a blow or a stagger comes to its end
/// first, and the choice waits for it.
/// </summary>
public abstract partial class csHero
{
    /// <summary>What the player is at, or will be after the present reaction.</summary>
    protected ActionState Errand
    {
        get => this_action == ActionState.Delay ? this_actionnext : this_action;
        set
        {
            if (this_action == ActionState.Delay) this_actionnext = value;
            else this_action = value;
        }
    }

    bool IsDoubleTap => timing_doubleclick < 0.3f;

    /// <summary>As the control says, but nobody runs out of breath.</summary>
    ActionState Gait => GameData.num_contralstate == 3 && ok_run ? ActionState.Run : ActionState.Walk;

    protected void SetGait(int state)
    {
        if (state == 2) this_actionbefore = ActionState.Walk;
        else if (state == 3 && ok_run) this_actionbefore = ActionState.Run;
    }

    protected void MoveActive()
    {
        if (this_action is not (ActionState.Sit or ActionState.NoAction or ActionState.Dead))
        {
            if (obj_hitsave == null) GoToPlace();
            else GoForThing(obj_hitsave);
        }
        timing_doubleclick = 0;
    }

    void GoToPlace()
    {
        bool waits = this_action == ActionState.Delay, walked = this_action == ActionState.Walk;
        var gait = Errand is ActionState.Idle or ActionState.Walk or ActionState.Run ? Errand : this_actionbefore;
        BreakOff();
        obj_target = null;
        num_shoot = 0;
        if (gait != ActionState.Run) gait = IsDoubleTap && (waits || walked) ? ActionState.Run : Gait;
        Errand = this_actionbefore = gait;
        // The second tap of two only makes the player run.
        if (walked && IsDoubleTap) return;
        ok_goal = true;
        GoBy(vec_movepos);
        ActivePointerIcon("Locator");
        PutMarker(vec_movepos);
    }

    protected void GoForThing(SceneObject thing)
    {
        var errand = ErrandWith(thing);
        if (errand == ActionState.Idle) return;
        if (thing == obj_target)
        {
            if (IsDoubleTap) this_actionbefore = ActionState.Run;
            return;
        }
        BreakOff();
        if (this_actionbefore != ActionState.Run) this_actionbefore = Gait;
        obj_target = thing;
        Errand = errand;
        if (MarkerOf(thing, errand) is { Length: > 0 } marker) ActivePointerIcon(marker);
        switch (errand)
        {
            case ActionState.Trade:
                Begin(ActionStateSub.TradeMove, "ActiveTargetTrade");
                break;
            case ActionState.ActiveObj:
                num_shoot = 0;
                Begin(ActionStateSub.ActiveObjMove, "ChoiceActive");
                break;
            case ActionState.DropObj:
                num_shoot = 0;
                Begin(ActionStateSub.DropObjMove);
                break;
            default:
                Begin(ActionStateSub.ReadyWeapon, nameof(csBrain.ActiveTarget));
                ReadyWeapon();
                break;
        }
        PutMarker(thing.Position + new Vector3(0, 5, 0));
        // Furniture is used from its front.
        GoBy((errand == ActionState.ActiveObj ? thing.Find("Front") ?? thing : thing).Position);
    }

    /// <summary>What there is to be done with somebody or something; Idle is nothing.</summary>
    protected ActionState ErrandWith(SceneObject thing) => thing.Layer switch
    {
        Layer.Character when IsEnemy(thing) => Weapon.type == GameData.WeaponData.Gun ? ActionState.Gun : ActionState.Melee,
        Layer.Character when WaitsForTrade(thing) => ActionState.Trade,
        // A wreck blocks the way like a cupboard, but it doesn't open.
        Layer.Usable when thing.Get<csActveObj>() != null => ActionState.ActiveObj,
        Layer.Item => ActionState.DropObj,
        _ => ActionState.Idle,
    };

    protected static bool WaitsForTrade(SceneObject trader) => trader.Get<csTrader>()?.AI_state == csTrader.AIState.TradeWait;

    void Begin(ActionStateSub phase, string notice = "")
    {
        this_actionsub = phase;
        if (notice != "") obj_target!.TrySend(notice);
    }

    void ReadyWeapon()
    {
        timing_input = 0;
        if (ok_weapon) return;
        num_shoot = 0;
        timing_output = 0;
        // After a reaction it is drawn anyway.
        if (this_action != ActionState.Delay) WeaponOutput();
    }

    protected void GoBy(Vector3 place)
    {
        timing_nowmoving = timing_targetcheck = 0;
        Target = place;
        SearchPath();
    }
}
