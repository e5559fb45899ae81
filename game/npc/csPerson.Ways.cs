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

    // ---- flight

    protected void AIRunAway()
    {
        Flee();
        DropGuard();
        obj_target = null;
        AI_state = AIState.RunAway;
        time_ai = 60;
        Go(ActionState.Run);
    }

    /// <summary>Sets out backwards.</summary>
    void Flee() => HeadFor(Object.Position + Turned(new(Rand.Range(-0.3f, 0.3f), 0, Rand.Range(-1, -0.7f))) * Rand.Range(Temper.Flight));

    /// <summary>With the weapon away one runs better.</summary>
    protected virtual void DropGuard() => WeaponInput();

    void RunAway()
    {
        if (!HasArrived && !IsOver(ref timing_ai, time_ai))
        {
            // Something is in the way: anywhere else, then.
            if (this_action == ActionState.Idle)
            {
                if (Happens(50)) Flee();
                else GotoMove(Stroll);
            }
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

    /// <summary>Runs away from a lure or a bomb.</summary>
    protected void Avoid(SceneObject device)
    {
        SetOut(AIState.SearchMove);
        vec_next = device.Position;
        HeadFor(Object.Position + From(vec_next) * Rand.Range(15f, 25));
        Go(ActionState.Run);
    }

    /// <summary>The direction away from a place; ahead for somebody who stands right on it.</summary>
    Vector3 From(Vector3 place)
    {
        var way = (Object.Position - place) with { Y = 0 };
        return way.LengthSquared() < 0.01f ? Object.Forward : Vector3.Normalize(way);
    }
}
