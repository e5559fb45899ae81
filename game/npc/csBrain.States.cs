namespace Tallowmark;

/// <summary>What everybody does who has a will of their own, dead or alive: look about, notice somebody, go to see, go back.</summary>
public abstract partial class csBrain
{
    /// <summary>What it does in its present state, and what ends that.</summary>
    protected virtual void Think()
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

    // ---- nobody about

    protected abstract void Choose();

    protected virtual void Rest() { }

    void Search()
    {
        LookAround(Temper.Turn);
        LookOut();
        if (AI_state == AIState.Search && IsOver(ref timing_ai, time_ai)) AI_state = AIState.Choice;
    }

    void SearchMove()
    {
        LookOut();
        if (AI_state != AIState.SearchMove) return;
        if (HasArrived && !GoesHome())
        {
            AI_state = AIState.Search;
            time_ai = Rand.Range(Temper.Look);
            time_searchrot = Rand.Range(Temper.LookFirst);
        }
        if (IsOver(ref timing_ai, time_ai)) AI_state = AIState.Choice;
    }

    /// <summary>Whether it has strayed too far to stay, and goes home.</summary>
    protected virtual bool GoesHome() => false;

    // ---- somebody about

    void Detect()
    {
        if (Tick(ref timing_searchtarget, time_searchtarget)) ActiveSearchDetect();
        if (AI_state != AIState.Detect || !IsOver(ref timing_ai, time_ai)) return;
        AI_state = AIState.DetectMove;
        time_ai = Rand.Range(Temper.Hunt);
        GotoMove(Next);
        GoAndSee();
    }

    /// <summary>Sets out to what it noticed, in one way or another.</summary>
    protected abstract void GoAndSee();

    void DetectMove()
    {
        SearchArmed();
        if (AI_state != AIState.DetectMove) return;
        if (HasArrived)
        {
            AI_state = AIState.DetectInPos;
            time_ai = Rand.Range(Temper.Wary);
            time_searchrot = Rand.Range(Temper.WaryFirst);
        }
        if (IsOver(ref timing_ai, time_ai)) AI_state = AIState.Detect;
    }

    void DetectInPos()
    {
        LookAround(Temper.WaryTurn);
        SearchArmed();
        if (AI_state != AIState.DetectInPos || !IsOver(ref timing_ai, time_ai)) return;
        AI_state = AIState.SearchMove;
        CalmDown();
    }

    /// <summary>There was nobody: goes back to where it was.</summary>
    protected abstract void CalmDown();
}
