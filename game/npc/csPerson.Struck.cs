namespace Tallowmark;

/// <summary>What people do when they are hit: look for who it was, hit back, call their friends.</summary>
public abstract partial class csPerson
{
    static readonly List<SceneObject> friends = [];

    /// <summary>Who hit it last, by tag, and how often in a row before.</summary>
    string name_before = "";
    int num_allyhit;

    public override void AttackHit(Blow blow)
    {
        if (this_action == ActionState.Dead) return;
        num_allyhit = blow.Attacker.Tag == name_before ? num_allyhit + 1 : 0;
        name_before = blow.Attacker.Tag;
        base.AttackHit(blow);
        if (!blow.Missed && Happens(Temper.Calls)) AttackHelp(blow.Attacker);
    }

    protected override void WoundAndAgrre(Blow blow)
    {
        if (AI_state == AIState.Sit) Retaliate(blow.Attacker);
        else if (AI_state != AIState.Fear) base.WoundAndAgrre(blow);
        else
        {
            GetUp();
            Recover(Temper.Startled);
        }
    }

    /// <summary>Goes to see who that was; the second time it knows.</summary>
    protected override void Answer(SceneObject attacker)
    {
        bool again = num_allyhit > 0;
        if (Shrinks(again)) return;
        if (again)
        {
            Retaliate(attacker);
            return;
        }
        Investigate(attacker.Position, Hurry(Temper.HitWalk));
        if (!ok_weapon && Happens(70)) WeaponOutput();
    }

    /// <summary>Whether it does something else than look for who hit it, or hit back.</summary>
    protected virtual bool Shrinks(bool again) => false;

    /// <summary>Turns on somebody, and on their kind from now on. Nobody does so on themselves, whose bullet it ever was.</summary>
    void Retaliate(SceneObject attacker)
    {
        if (attacker == Object) return;
        if (attacker.Tag != Object.Tag && !list_hit.Contains(attacker.Tag)) list_hit.Add(attacker.Tag);
        GetUp();
        TurnOn(attacker, (7, 10));
    }

    // ---- friends

    void AttackHelp(SceneObject attacker)
    {
        Physics.Overlap(Object.Position + Shoulder, Temper.Call, Layer.Mask(Layer.Character), friends);
        foreach (var friend in friends)
            if (friend.Tag == Object.Tag) friend.TrySend(nameof(AttackHelpGo), attacker);
    }

    /// <summary>One of its own kind is attacked.</summary>
    void AttackHelpGo(SceneObject attacker)
    {
        if (AI_state != AIState.Attack) Retaliate(attacker);
    }
}
