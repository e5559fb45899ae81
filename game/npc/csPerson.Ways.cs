namespace Tallowmark;

/// <summary>Where people go: when nothing is about, when they have seen something, and when it was nothing; and how they run from it.</summary>
public abstract partial class csPerson
{
    /// <summary>Looks about in this place.</summary>
    /// <param name="turn">Seconds until it turns for the first time.</param>
    protected void StayAbout((float, float) seconds, (float, float) turn)
    {
        AI_state = AIState.Search;
        time_ai = Rand.Range(seconds);
        time_searchrot = Rand.Range(turn);
        this_action = ActionState.Walk;
    }

    /// <summary>Goes to another place nearby.</summary>
    protected void MoveOn((float, float) seconds)
    {
        AI_state = AIState.SearchMove;
        GotoMove(Stroll);
        this_action = Hurry(15);
        time_ai = Rand.Range(seconds);
    }

    protected override bool GoesHome()
    {
        if (Vector3.Distance(Object.Position, vec_first) < Rand.Range(Temper.Astray)) return false;
        GotoMove(Home);
        this_action = Hurry(9);
        return true;
    }

    protected override void GoAndSee()
    {
        this_action = Hurry(Temper.NoticeWalk);
        if (!ok_weapon && Happens(Temper.Draws)) WeaponOutput();
    }

    protected override void CalmDown()
    {
        bool home = Happens(Temper.GoesHome);
        GotoMove(home ? Home : Back);
        this_action = Hurry(home ? Temper.HomeWalk : Temper.BackWalk);
        RestWeapon();
    }

    protected override void GiveUp()
    {
        GotoMove(Home);
        Lose(ActionState.Run);
    }

    // ---- noises, lures and bombs

    protected override float Ears => Temper.Ears;

    protected override void Hear(Vector3 place)
    {
        if (Happens(Temper.FearsNoise))
        {
            AIRunAway();
            return;
        }
        base.Hear(place);
        time_ai = Rand.Range(Temper.Listen);
        Follow(place, Hurry(Temper.NoiseWalk));
    }

    void FindSignal(SceneObject lure)
    {
        if (IsNew(lure)) BeLured(lure);
    }

    protected virtual void BeLured(SceneObject lure)
    {
        if (Happens(Temper.FearsLure)) Avoid(lure);
        else Approach(lure, AIState.SearchMove, Hurry(13));
    }

    /// <summary>A bomb ticks. Most people run, farther each time they notice it.</summary>
    protected virtual void FindBomb(SceneObject bomb) => Avoid(bomb);

    /// <summary>Each is thought about once, however often it calls.</summary>
    protected bool IsNew(SceneObject device)
    {
        if (device == obj_signal) return false;
        obj_signal = device;
        return true;
    }

    protected void Approach(SceneObject device, AIState state, ActionState gait)
    {
        SetOut(state);
        obj_target = device;
        Follow(device.Position, gait);
    }

    protected void Avoid(SceneObject device)
    {
        SetOut(AIState.SearchMove);
        vec_next = device.Position;
        GotoMove(Away);
        Go(ActionState.Run);
    }

    void SetOut(AIState state)
    {
        AI_state = state;
        time_ai = Rand.Range(10f, 15);
        obj_target = null;
    }

    // ---- flight

    protected void AIRunAway()
    {
        GotoMove(Flight);
        DropGuard();
        obj_target = null;
        AI_state = AIState.RunAway;
        time_ai = 60;
        Go(ActionState.Run);
    }

    /// <summary>With the weapon away one runs better.</summary>
    protected virtual void DropGuard() => WeaponInput();

    void RunAway()
    {
        if (!HasArrived && !IsOver(ref timing_ai, time_ai))
        {
            // Something is in the way: anywhere else, then.
            if (this_action == ActionState.Idle) GotoMove(Happens(50) ? Flight : Stroll);
            this_action = ActionState.Run;
            return;
        }
        AI_state = AIState.Fear;
        time_ai = Rand.Range(Temper.Crouch);
        FearDownUp();
    }

    void Fear()
    {
        if (IsOver(ref timing_ai, time_ai)) Recover(Temper.Recover);
    }

    void Recover((float, float) time)
    {
        AI_state = AIState.DetectInPos;
        time_ai = Rand.Range(time);
        time_searchrot = Rand.Range(1.5f, 3);
    }
}
