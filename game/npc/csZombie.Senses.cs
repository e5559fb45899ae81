namespace Tallowmark;

/// <summary>How far the dead see, and what they do about a hit, a noise, a lure, a ticking bomb.</summary>
public partial class csZombie
{
    /// <summary>In mist the dead see farther.</summary>
    protected override float Sight(float distance) => distance * (1 + 0.7f * Mist(Use.GetEI().miststate)) * 0.65f;

    protected override void Answer(SceneObject attacker) => Investigate(attacker.Position, kind.Gait ?? ActionState.Run);

    protected override void Hear(Vector3 place)
    {
        base.Hear(place);
        time_ai = Rand.Range(0.5f, 1);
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
}
