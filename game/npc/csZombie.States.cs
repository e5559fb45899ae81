namespace Tallowmark;

/// <summary>What the dead do in their own way. Some of them are always in a hurry, some never.</summary>
public partial class csZombie
{
    /// <summary>Most run by luck.</summary>
    protected override ActionState Hurry(int walk) => kind.Gait ?? base.Hurry(walk);

    /// <summary>The special ones don't run without an enemy before them.</summary>
    ActionState Trot => kind.Gait == null ? ActionState.Run : ActionState.Walk;

    protected override void Choose()
    {
        int luck = Rand.Range(0, 100);
        if (luck >= 85 && kind.Gait == ActionState.Walk) return;
        time_ai = Rand.Range(15f, 30);
        bool rests = luck < 40 && kind.Gait != ActionState.Run;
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
            this_action = kind.Gait == null ? Hurry(17) : ActionState.Walk;
        }
    }

    protected override void Rest()
    {
        if (!IsOver(ref timing_ai, time_ai)) return;
        ani_this.SetInt("Animation_int", 0);
        AI_state = AIState.Choice;
    }

    protected override void GoAndSee() => this_action = Hurry(17);

    protected override void CalmDown()
    {
        GotoMove(Back);
        this_action = ActionState.Walk;
        RestWeapon();
    }

    protected override void GiveUp() => Lose(Trot);

    protected override bool Rushes(float distance) =>
        kind.Gait == ActionState.Run || kind.Gait == null && (distance < 5 && Rand.Range(0, 20) >= 15 || distance >= 10 && Rand.Range(0, 20) >= 17);
}
