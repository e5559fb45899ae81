namespace Tallowmark;

/// <summary>Looking for enemies, before a fight and in it.</summary>
public abstract partial class csBrain
{
    /// <summary>Looks for enemies now and then.</summary>
    protected void LookOut()
    {
        if (Tick(ref timing_searchtarget, time_searchtarget)) ActiveSearch();
    }

    /// <summary>Notices an enemy, and wonders for a moment.</summary>
    protected void ActiveSearch()
    {
        if (FindEnemy(dis_search) is not { } enemy) return;
        Notice(enemy.Position);
        time_ai = Rand.Range(0.5f, 3);
        this_action = ActionState.Idle;
        ani_this.SetInt("Animation_int", 0);
    }

    protected void Notice(Vector3 place)
    {
        Target = vec_next = place;
        vec_before = Object.Position;
        AI_state = AIState.Detect;
    }

    /// <summary>Attacks the nearest enemy.</summary>
    protected virtual void ActiveSearchDetect()
    {
        if (FindEnemy(dis_search) is not { } enemy) return;
        if (enemy == obj_target) AI_state = AIState.Attack;
        else TurnOn(enemy, Temper.Patience);
    }

    protected void TurnOn(SceneObject enemy, (float, float) patience)
    {
        AI_state = AIState.Attack;
        vec_next = enemy.Position;
        vec_before = Object.Position;
        time_searchrot = Rand.Range(0.5f, 1);
        time_noattack = Rand.Range(patience);
        WeaponReady(enemy);
    }

    /// <summary>Searches with the weapon out.</summary>
    void SearchArmed()
    {
        if (!Tick(ref timing_searchtarget, time_searchtarget)) return;
        ActiveSearchDetect();
        timing_input = 0;
    }

    /// <summary>Turns another way now and then.</summary>
    protected void LookAround((float, float) wait)
    {
        if (!Tick(ref timing_searchrot, time_searchrot)) return;
        time_searchrot = Rand.Range(wait);
        GotoMove(Turn);
        this_action = ActionState.Walk;
    }
}
