namespace Tallowmark;

/// <summary>A soldier: patrols, rests, sits down, and defuses bombs. Soldiers stand together.</summary>
public class csSoldier : csPerson
{
    public csSoldier() => list_hit.AddRange(["ZOMBIE", "OUTLAW"]);

    protected override float Poll => 0.53f;

    protected override Temper Temper { get; } = new()
    {
        Turn = (0.5f, 1.5f), WaryTurn = (1, 2), LookFirst = (1, 3), WaryFirst = (1, 2), Patience = (7, 10),
        Leash = (40, 60), GivesUp = 29, LostWalk = 5,
        Mist = 0.3f, Ears = 0.9f, Listen = (1, 2),
        Astray = (20, 40), NoiseWalk = 14, NoticeWalk = 13, HitWalk = 6, HomeWalk = 11, BackWalk = 17, Draws = 70, GoesHome = 20,
        GunFrom = 7, BladeTo = 4, Chase = 25, TakesBlade = 4,
        FearsLure = 76, Weak = (0.15f, 25), Shaken = (0, 0), Flight = (10, 15),
        Call = 7, Calls = 49, LampOn = 64, LampOff = 19,
    };

    protected override void Think()
    {
        if (AI_state == AIState.Sit) Sit();
        else base.Think();
    }

    protected override void Choose()
    {
        int luck = Rand.Range(0, 100);
        if (luck < 10)
        {
            AI_state = AIState.Sit;
            time_ai = 5;
            SitDownUp();
        }
        else if (luck < 30)
        {
            AI_state = AIState.Rest;
            this_action = ActionState.Idle;
            time_ai = Rand.Range(10f, 20);
            ani_this.SetInt("Animation_int", Rand.Range(1, 4));
        }
        else if (luck < 60) StayAbout((25, 35), (2.5f, 4));
        else MoveOn((15, 25));
    }

    protected override void Rest()
    {
        LookOut();
        if (AI_state != AIState.Rest || !IsOver(ref timing_ai, time_ai)) return;
        ani_this.SetInt("Animation_int", 0);
        AI_state = GoesHome() ? AIState.SearchMove : AIState.Choice;
    }

    void Sit()
    {
        LookOut();
        if (AI_state != AIState.Sit || !IsOver(ref timing_ai, time_ai)) return;
        AI_state = AIState.Search;
        time_searchrot = Rand.Range(2f, 5);
    }

    protected override bool Rushes(float distance) => Rand.Range(0, 20) >= 6;

    /// <summary>Soldiers don't turn their back on anybody unarmed.</summary>
    protected override void DropGuard() { }

    protected override void FindBomb(SceneObject bomb)
    {
        if (!IsNew(bomb)) return;
        if (!Happens(49) && Vector3.Distance(Object.Position, bomb.Position) < 5) Approach(bomb, AIState.DetectMove, ActionState.Run);
        else Avoid(bomb);
    }
}
