namespace Tallowmark;

/// <summary>What people run away from, where to, and how they recover.</summary>
public abstract partial class csPerson
{
    protected override bool IsDaunted()
    {
        if (this_action != ActionState.Delay && AI_state != AIState.RunAway) AIRunAwayCheck();
        return AI_state is AIState.RunAway or AIState.Fear;
    }

    /// <summary>Whoever is badly hurt or has lost heart may run, and treats themselves.</summary>
    protected void AIRunAwayCheck()
    {
        var human = Human;
        if (!Fails(human.life / human.lifemax, Temper.Weak) && !Fails(human.mental / human.mentalmax, Temper.Shaken)) return;
        AIRunAway();
        if (human.carryitem.Find(static id => Use.GID(id) is { useiteminfo.type: GameData.UseItemData.Medicine }) is { } medicine) ActiveUse(medicine);

        static bool Fails(float left, (float Part, int Chance) fear) => left <= fear.Part && Happens(fear.Chance);
    }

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
