namespace Tallowmark;

/// <summary>Looking for enemies, before a fight and in it.</summary>
public abstract partial class csBrain
{
    /// <summary>How far it sees. Somebody who fights only has eyes for who is right before them.</summary>
    float dis_search => 1 + Sight(AI_state switch
    {
        AIState.Rest => 4,
        AIState.Search or AIState.DetectInPos => 12,
        AIState.SearchMove or AIState.Detect or AIState.DetectMove or AIState.TradeWait => 9,
        _ => 0,
    });

    /// <summary>What light, weather and its own eyes leave of a distance.</summary>
    protected virtual float Sight(float distance) => distance;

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
        else TurnOn(enemy);
    }

    protected void TurnOn(SceneObject enemy)
    {
        AI_state = AIState.Attack;
        vec_next = enemy.Position;
        vec_before = Object.Position;
        time_searchrot = Rand.Range(0.5f, 1);
        time_noattack = Rand.Range(8f, 12);
        WeaponReady(enemy);
    }

    /// <summary>Searches with the weapon out.</summary>
    protected void SearchArmed()
    {
        if (!Tick(ref timing_searchtarget, time_searchtarget)) return;
        ActiveSearchDetect();
        timing_input = 0;
    }

    /// <summary>Turns another way now and then.</summary>
    protected void LookAround(float least, float most)
    {
        if (!Tick(ref timing_searchrot, time_searchrot)) return;
        time_searchrot = Rand.Range(least, most);
        GotoMove(Turn);
        this_action = ActionState.Walk;
    }
}
