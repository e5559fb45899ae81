namespace Tallowmark;

/// <summary>What it does in each state, and what ends it.</summary>
public partial class csZombie
{
    protected override void Think()
    {
        switch (AI_state)
        {
            case AIState.Choice: Choose(); break;
            case AIState.Rest: Rest(); break;
            case AIState.Search: Search(); break;
            case AIState.SearchMove: SearchMove(); break;
            case AIState.Detect: Detect(); break;
            case AIState.DetectMove: DetectMove(); break;
            case AIState.DetectInPos: DetectInPos(); break;
            case AIState.Attack: Attack(); break;
            case AIState.AttackDetour: AttackDetour(); break;
        }
    }

    /// <summary>What bursts is always in a hurry, what is big never; the others run by luck.</summary>
    protected virtual ActionState Hurry(int luck) =>
        ok_bomber || !ok_big && Rand.Range(0, 20) >= luck ? ActionState.Run : ActionState.Walk;

    /// <summary>The special ones don't run without an enemy before them.</summary>
    ActionState Trot => ok_bomber || ok_big ? ActionState.Walk : ActionState.Run;

    // ---- nobody about

    void Choose()
    {
        int luck = Rand.Range(0, 100);
        if (luck >= 85 && ok_big) return;
        time_ai = Rand.Range(15f, 30);
        bool rests = luck < 40 && !ok_bomber;
        ani_this.SetInt("Animation_int", rests ? 1 : 0);
        if (rests)
        {
            AI_state = AIState.Rest;
            this_action = ActionState.Idle;
        }
        else if (luck < 85)
        {
            AI_state = AIState.Search;
            this_action = ActionState.Walk;
            time_searchrot = Rand.Range(8f, 15);
        }
        else
        {
            AI_state = AIState.SearchMove;
            GotoMove(Stroll);
            this_action = ok_bomber ? ActionState.Walk : Hurry(17);
        }
    }

    void Rest()
    {
        if (!IsOver(ref timing_ai, time_ai)) return;
        ani_this.SetInt("Animation_int", 0);
        AI_state = AIState.Choice;
    }

    void Search()
    {
        LookAround(5, 8);
        if (Tick(ref timing_searchtarget, time_searchtarget)) ActiveSearch();
        if (AI_state == AIState.Search && IsOver(ref timing_ai, time_ai)) AI_state = AIState.Choice;
    }

    void SearchMove()
    {
        if (Tick(ref timing_searchtarget, time_searchtarget)) ActiveSearch();
        if (AI_state != AIState.SearchMove) return;
        if (HasArrived)
        {
            AI_state = AIState.Search;
            time_ai = Rand.Range(10f, 15);
            time_searchrot = Rand.Range(3f, 5);
        }
        if (IsOver(ref timing_ai, time_ai)) AI_state = AIState.Choice;
    }

    // ---- somebody about

    /// <summary>Seconds for which it goes after what it noticed, before it stops to listen again.</summary>
    protected virtual float Patience => Rand.Range(10f, 15);

    void Detect()
    {
        if (Tick(ref timing_searchtarget, time_searchtarget)) ActiveSearchDetect();
        if (AI_state != AIState.Detect || !IsOver(ref timing_ai, time_ai)) return;
        AI_state = AIState.DetectMove;
        time_ai = Patience;
        GotoMove(Next);
        this_action = Hurry(17);
    }

    void DetectMove()
    {
        SearchArmed();
        if (AI_state != AIState.DetectMove) return;
        if (HasArrived)
        {
            AI_state = AIState.DetectInPos;
            time_ai = Rand.Range(6f, 12);
            time_searchrot = Rand.Range(1.5f, 3);
        }
        if (IsOver(ref timing_ai, time_ai)) AI_state = AIState.Detect;
    }

    void DetectInPos()
    {
        LookAround(1.5f, 3);
        SearchArmed();
        if (AI_state != AIState.DetectInPos || !IsOver(ref timing_ai, time_ai)) return;
        AI_state = AIState.SearchMove;
        GotoMove(Back);
        this_action = ActionState.Walk;
        WeaponInput();
    }
}
