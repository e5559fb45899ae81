namespace Tallowmark;

/// <summary>What turns anybody away from what they do: a hit, a noise, something that calls.</summary>
public abstract partial class csBrain
{
    protected override void WoundAndAgrre(Blow blow)
    {
        if (blow.Weapon == "") return;
        bool provoked = Reel(blow);
        if (IsDaunted()) return;
        if (AI_state is AIState.Attack or AIState.AttackDetour)
        {
            if (provoked && blow.Attacker.Tag != Object.Tag) obj_target = blow.Attacker;
            return;
        }
        ActiveSearchDetect();
        if (AI_state is not (AIState.Attack or AIState.RunAway)) Answer(blow.Attacker);
    }

    /// <summary>Whether it runs instead of anything else.</summary>
    protected virtual bool IsDaunted() => false;

    /// <summary>Somebody whom it doesn't see has hit it.</summary>
    protected abstract void Answer(SceneObject attacker);

    protected void Investigate(Vector3 place, ActionState gait)
    {
        AI_state = AIState.DetectMove;
        time_ai = Rand.Range(10f, 15);
        obj_target = null;
        Follow(place, gait);
    }

    /// <summary>Only who has nothing better to do listens.</summary>
    void SendNoise(Noise noise)
    {
        bool listens = AI_state is AIState.Rest or AIState.Sit or AIState.ObjSearch or AIState.ObjActive or AIState.Search or AIState.SearchMove;
        if (IsHeld || !listens || !list_hit.Contains(noise.Source)) return;
        if (Vector3.Distance(Object.Position, noise.Place) < noise.Reach * Ears) Hear(noise.Place);
    }

    /// <summary>The part of a noise's reach within which it hears it.</summary>
    protected virtual float Ears => 1;

    protected virtual void Hear(Vector3 place)
    {
        Notice(place);
        // From now on it looks less often.
        time_searchtarget = Rand.Range(0.2f, 0.5f);
    }
}
