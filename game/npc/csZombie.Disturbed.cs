namespace Tallowmark;

/// <summary>What turns it away from what it does: a hit, a noise, a light, a ticking bomb.</summary>
public partial class csZombie
{
    protected override void WoundAndAgrre(Blow blow)
    {
        if (blow.Weapon == "") return;
        bool provoked = Reel(blow);
        if (AI_state is AIState.Attack or AIState.AttackDetour)
        {
            if (provoked && blow.Attacker.Tag != Object.Tag) obj_target = blow.Attacker;
            return;
        }
        ActiveSearchDetect();
        if (AI_state == AIState.Attack) return;
        AI_state = AIState.DetectMove;
        time_ai = Rand.Range(10f, 15);
        Follow(blow.Attacker.Position, ok_big ? ActionState.Walk : ActionState.Run);
        obj_target = null;
    }

    /// <summary>Only who has nothing better to do listens.</summary>
    void SendNoise(Noise noise)
    {
        if (IsHeld || AI_state is not (AIState.Rest or AIState.Search or AIState.SearchMove)) return;
        if (Vector3.Distance(Object.Position, noise.Place) < noise.Reach && list_hit.Contains(noise.Source)) Heed(noise.Place);
    }

    /// <summary>Listens for a moment, and then goes to see.</summary>
    protected void Heed(Vector3 place)
    {
        Notice(place);
        time_ai = Rand.Range(0.5f, 1);
        // From now on it looks less often.
        time_searchtarget = Rand.Range(0.2f, 0.5f);
        Go(ActionState.Idle);
    }

    void FindSignal(SceneObject lure)
    {
        if (this_action is ActionState.NoAction or ActionState.Dead) return;
        AI_state = AIState.SearchMove;
        obj_target = lure;
        Follow(lure.Position, Trot);
    }

    void FindBomb(SceneObject bomb) => FindSignal(bomb);

    // The dead feel neither fire nor bad air.
    void FireBuff() { }
    void FireDeBuff() { }
    void VirusBuff() { }
}
