namespace Tallowmark;

/// <summary>Aiming, until a shot is due.</summary>
public partial class csHuman
{
    /// <summary>What nobody sees through, what spit doesn't pass, and what stops a bullet.</summary>
    protected static readonly int
        Sights = Layer.Mask(Layer.Wall, Layer.Building), SpitLine = Sights | Layer.Mask(Layer.Usable), FireLine = SpitLine | Layer.Mask(Layer.Character);

    protected static readonly Vector3 Shoulder = new(0, 2, 0);

    /// <summary>Seconds in which a weapon comes up before the first attack.</summary>
    const float Raising = 0.3f;

    void Aim(SceneObject target)
    {
        var way = target.Position - Object.Position;
        TurnToward(way);
        FlatDistance(target.Position);
        if (this_actionsub == ActionStateSub.ReadyWeapon) TakeAim(way, IsRaised() && Faces(target.Position, 0.05f));
        else if (this_actionsub == ActionStateSub.AttackWeapon) ShootWhenDue();
    }

    protected virtual void TakeAim(Vector3 way, bool ready)
    {
        if (DropsBrokenWeapon() || ok_reload) return;
        if (Weapon.maginammo <= 0) GunReload();
        // Whoever steps into the line is shot at as well.
        else if (!ready) return;
        else if (FirstInLine(way)?.Object is { } first && list_hitall.Contains(first.Tag)) this_actionsub = ActionStateSub.AttackWeapon;
        else ShotBarred();
    }

    protected virtual void ShotBarred() { }

    protected virtual void ShootWhenDue()
    {
        if (timing_rof < Weapon.rof) return;
        num_fastshot = 0;
        GunFire();
    }

    bool IsRaised()
    {
        if (timing_output >= Raising) return true;
        timing_output += Time.Delta;
        return false;
    }
}
