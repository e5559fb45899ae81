namespace Tallowmark;

/// <summary>How the dead see, and how they keep after the one they are at.</summary>
public partial class csZombie
{
    /// <summary>In mist the dead see farther.</summary>
    protected override float Sight(float distance) => distance * (1 + 0.7f * Mist(Use.GetEI().miststate)) * 0.65f;

    protected override void ActiveSearchAttack()
    {
        var target = obj_target!;
        if (Vector3.Distance(Object.Position, vec_before) >= Rand.Range(35f, 60) && Rand.Range(0, 100) > 65)
        {
            Lose(Trot);
            return;
        }
        if (!Sees(target, 22))
        {
            vec_next = target.Position;
            GotoMove(Next);
            time_ai = Rand.Range(10f, 15);
            Lose(Hurry(11));
            return;
        }
        Press(target);
        if (ok_bomber) this_actionbefore = ActionState.Run;
    }

    /// <summary>Goes on with the attack, and now and then makes a dash.</summary>
    protected void Press(SceneObject target)
    {
        this_action = WayToFight;
        if (this_action == ActionState.Melee && !ok_big && !ok_bomber && Rushes(Vector3.Distance(Object.Position, target.Position))) this_actionbefore = ActionState.Run;
        Threaten(target);
    }

    static bool Rushes(float distance) => distance < 5 && Rand.Range(0, 20) >= 15 || distance >= 10 && Rand.Range(0, 20) >= 17;
}
