namespace Tallowmark;

/// <summary>
/// One of the dead. It rests, looks about and wanders until it sees or hears somebody; then it comes to see, attacks, loses
/// them, searches the place and goes back. Some burst, some are big and slow, some spit.
/// </summary>
public partial class csZombie : csBrain
{
    public enum AIState
    {
        /// <summary>Finds something else to do.</summary>
        Choice,
        /// <summary>Stands and sees nobody.</summary>
        Rest,
        /// <summary>Looks around in place.</summary>
        Search,
        /// <summary>Walks, and looks where it goes.</summary>
        SearchMove,
        /// <summary>Has noticed something and listens.</summary>
        Detect,
        /// <summary>Goes to what it noticed.</summary>
        DetectMove,
        /// <summary>Looks around where that was.</summary>
        DetectInPos,
        Attack,
        /// <summary>Couldn't attack for a while and tries it from another side.</summary>
        AttackDetour,
    }

    public AIState AI_state;

    /// <summary>The state as the last step found it.</summary>
    AIState AI_statecheck;

    // Seconds, and how many it takes: until the state is over, the next search for enemies, the next look around, and
    // until an enemy whom it can't reach is tried from another side.
    float timing_ai, time_ai = 5;
    float timing_searchtarget, time_searchtarget = 0.2f;
    float timing_searchrot, time_searchrot = 3;
    float timing_noattack, time_noattack;

    protected override float LookOut => 0.51f;

    public override void SetCharNum(string num_char)
    {
        base.SetCharNum(num_char);
        ok_bomber = Human.index is >= 25 and <= 30;
        ok_big = Human.IsBig;
        ok_range = Human.index is >= 36 and <= 39;
        if (ok_bomber) this_ren.Tint = new(1, 0.25f, 0.25f);
        if (ok_big) dis_attackclose = 0;
        if (ok_range)
        {
            this_ren.Tint = new(0.25f, 1, 0.25f);
            eff_zombierange = Model.Need<Particles>("Hips_jnt/Spine_jnt/Spine_jnt 1/Chest_jnt/Neck_jnt/Head_jnt/ZombieRange_Eff");
        }
        list_hit.AddRange(["PLAYER", "NORMAL", "SOLDIER", "OUTLAW", "TRADER"]);
        // A few turn on their own kind.
        if (Rand.Range(0, 100) > 80) list_hit.Add("ZOMBIE");
        Human.ArrayItem();
    }

    protected override void AIActiveUpdate()
    {
        if (AI_state is AIState.Attack or AIState.AttackDetour && IsGone(obj_target)) ForgetTarget();
        if (IsHeld) return;
        if (AI_state != AI_statecheck)
        {
            AI_statecheck = AI_state;
            timing_searchtarget = timing_ai = timing_searchrot = timing_noattack = 0;
        }
        Think();
        LiveOn();
    }

    /// <summary>Dead, or taken away.</summary>
    bool IsGone(SceneObject? target) =>
        target is not { Active: true } || list_hitall.Contains(target.Tag) && target.Get<CapsuleCollider>() is not { Awake: true };

    void ForgetTarget()
    {
        obj_target = null;
        AI_state = AIState.DetectInPos;
        if (this_action == ActionState.Delay)
        {
            this_actionnext = ActionState.Idle;
            return;
        }
        this_action = this_actionbefore = this_actionnext = ActionState.Idle;
        time_ai = Rand.Range(6f, 12);
        time_searchrot = Rand.Range(1.5f, 3);
    }
}
