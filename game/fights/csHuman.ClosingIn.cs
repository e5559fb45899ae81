namespace Tallowmark;

/// <summary>Running after somebody until they are near enough for a blow, and one is due.</summary>
public partial class csHuman
{
    void CloseIn(SceneObject target)
    {
        var way = target.Position - Object.Position;
        if (this_actionsub == ActionStateSub.ReadyWeapon) Chase(target, way);
        else if (this_actionsub == ActionStateSub.AttackWeapon) StrikeWhenDue(way);
    }

    void Chase(SceneObject target, Vector3 way)
    {
        bool ready = IsRaised();
        if (DropsBrokenWeapon() || KeepsBack(target)) return;
        bool level = way.Y is >= -0.5f and <= 1.5f;
        // Somebody who stands a little higher is farther away than it seems from above.
        if (FlatDistance(target.Position) < Weapon.range - dis_attackclose && (!level || way.Length() < Weapon.range))
        {
            if (ready && level && Faces(target.Position, 0.05f)) this_actionsub = ActionStateSub.AttackWeapon;
            TurnToward(way);
            timing_targetcheck = 0;
            return;
        }
        timing_targetcheck += Time.Delta;
        if (timing_targetcheck > 0.2f)
        {
            timing_targetcheck = 0;
            Target = target.Position;
            SearchPath();
        }
        StepOn();
    }

    /// <summary>Leaves the first blow to others for now, and moves as it likes.</summary>
    protected virtual bool KeepsBack(SceneObject target) => false;

    void StrikeWhenDue(Vector3 way)
    {
        TurnToward(way);
        dis_target = way.Length();
        if (dis_target >= Weapon.range)
        {
            timing_targetcheck = 0;
            this_actionsub = ActionStateSub.ReadyWeapon;
        }
        else if (timing_rof >= Weapon.rof) BeginBlow();
    }

    protected virtual void BeginBlow() => StartCoroutineD(nameof(MeleeAttack_Co));
}
