namespace Tallowmark;

/// <summary>A survivor: looks for something to live on, runs from most things, and slips into houses.</summary>
public class csNormal : csPerson
{
    static readonly List<SceneObject> found = [];

    /// <summary>What it went to last: it doesn't come back to that before it has seen others.</summary>
    readonly Queue<SceneObject> searched = [];

    public csNormal() => list_hit.AddRange(["ZOMBIE", "OUTLAW"]);

    protected override float Poll => 0.5f;

    protected override Temper Temper { get; } = new()
    {
        Turn = (2, 4), Look = (20, 30), LookFirst = (2, 4), Hunt = (15, 25), Wary = (10, 15), Miss = (10, 20),
        Leash = (30, 50), GivesUp = 49, Chase = 20, Sight = 18,
        Eyes = 1, Mist = 0.5f, Ears = 0.65f,
        NoiseWalk = 12, NoticeWalk = 11, HitWalk = 6, GunFrom = 15, BladeTo = 10, TakesGun = 9, TakesBlade = 7,
        FearsSight = 71, FearsNoise = 66, FearsLure = 71, Weak = (1, 100),
        Flight = (15, 25), Crouch = (10, 15), Recover = (10, 15), Startled = (2, 4),
        Call = 4, Calls = 29, LampOn = 9, LampOff = 79,
    };

    protected override void Think()
    {
        switch (AI_state)
        {
            case AIState.ObjSearch: ObjSearch(); break;
            case AIState.ObjActive: ObjActive(); break;
            case AIState.ObjWait:
                if (IsOver(ref timing_ai, time_ai)) AI_state = AIState.Choice;
                break;
            default: base.Think(); break;
        }
    }

    protected override void Choose()
    {
        AI_state = AIState.ObjSearch;
        time_ai = Rand.Range(10f, 20);
    }

    void ObjSearch()
    {
        if (IsOver(ref timing_ai, time_ai))
        {
            // Whoever has found something and sees nothing else goes on, and leaves it to others.
            if (searched.TryDequeue(out _)) MoveOn((10, 20));
            else AI_state = AIState.Choice;
            return;
        }
        LookAround(Temper.Turn);
        if (!Tick(ref timing_searchtarget, time_searchtarget)) return;
        ActiveSearch();
        if (AI_state == AIState.ObjSearch) ActiveSearchObj();
    }

    void ActiveSearchObj()
    {
        LookAhead(dis_search, Layer.Mask(Layer.Usable, Layer.Item, Layer.Door), found);
        for (int i = found.Count - 1; i >= 0; i--)
            if (!Interests(found[i])) found.RemoveAt(i);
        if (found.Count == 0) return;
        if (Happens(71))
        {
            this_action = ActionState.Idle;
            AI_state = AIState.Choice;
        }
        else GoFor(found[Rand.Range(0, found.Count)]);
    }

    bool Interests(SceneObject thing) => thing.Tag is "ACTIVEBOX" or "DROPOBJ" or "DOOR" && !searched.Contains(thing) && Sees(thing, float.MaxValue);

    void GoFor(SceneObject thing)
    {
        searched.Enqueue(thing);
        if (searched.Count > 3) searched.Dequeue();
        AI_state = AIState.ObjActive;
        time_ai = Rand.Range(15f, 20);
        vec_before = Object.Position;
        // Furniture is used from its front.
        Follow((thing.Find("Front") ?? thing).Position, ActionState.Walk);
        obj_target = thing;
        (this_action, this_actionsub) = thing.Tag switch
        {
            "ACTIVEBOX" => (ActionState.ActiveObj, ActionStateSub.ActiveObjMove),
            "DROPOBJ" => (ActionState.DropObj, ActionStateSub.DropObjMove),
            // The door sees who comes.
            _ => (ActionState.Walk, ActionStateSub.NoWeapon),
        };
    }

    void ObjActive()
    {
        if (this_actionsub is ActionStateSub.ActiveObjWait or ActionStateSub.DropObjWait)
        {
            AI_state = AIState.ObjWait;
            time_ai = Rand.Range(1.2f, 1.5f);
            return;
        }
        LookOut();
        // Idle: there was no way to it.
        if (AI_state == AIState.ObjActive && (this_action == ActionState.Idle || IsOver(ref timing_ai, time_ai))) AI_state = AIState.Choice;
    }

    protected override bool Rushes(float distance) => distance < 15 && Rand.Range(0, 20) >= 18 || distance >= 5 && Rand.Range(0, 20) >= 6;

    protected override bool Shrinks(bool again)
    {
        if (!Happens(again ? 71 : 61)) return false;
        if (again) AIRunAway();
        else time_ai = Rand.Range(2f, 4);
        return true;
    }
}
