namespace Tallowmark;

/// <summary>A glob of spit in flight. It bursts on the first thing it meets and sickens the living who stand there.</summary>
public class csZombieRange : Component
{
    /// <summary>As far below its place there is nothing left to fall on.</summary>
    const float Deepest = 100;

    static readonly List<SceneObject> near = [];

    /// <summary>It flies; until then, and once it has burst, nothing touches it.</summary>
    bool ok_active;
    Vector3 vec_dir;
    SceneObject? obj_launch;
    Particles par_this;

    protected override void Created() => par_this = Object.Need<Particles>("Eff_0");

    public void Active((SceneObject Spitter, Vector3 Way) launch)
    {
        par_this.Clear();
        par_this.Play();
        obj_launch = launch.Spitter;
        vec_dir = 10 * launch.Way + new Vector3(0, 1.3f, 0);
        ok_active = true;
    }

    protected override void Frame()
    {
        if (!ok_active) return;
        Object.Position += vec_dir * Time.Delta;
        vec_dir.Y -= 2 * Time.Delta;
        if (Object.LocalPosition.Y < -Deepest) ReturnBank();
    }

    protected override void Entered(SceneObject other)
    {
        if (ok_active && other != obj_launch && BurstsOn(other)) ActiveBomb();
    }

    protected virtual bool BurstsOn(SceneObject other) => true;

    public void ActiveBomb()
    {
        ok_active = false;
        csBank.ShowEffect("ZombieRange_0", Object.Position);
        new Cue("ZombieRange_1", Object).Play();
        Physics.Overlap(Object.Position, 1, Layer.Mask(Layer.Character), near);
        foreach (var victim in near.ToArray()) Hit(victim);
        for (int i = 0; i < 5; i++)
            if (Rand.Range(0, 3) == 0) csHuman.Stain(Object.Parent!.Parent!, Object.Position + Vector3.UnitY, 10, bad: true);
        ReturnBank();
    }

    protected virtual void Hit(SceneObject victim)
    {
        if (victim.Tag is not ("PLAYER" or "OUTLAW" or "TRADER" or "NORMAL" or "SOLDIER")) return;
        victim.Send("ZombieRangeDeBuff");
        Hurt(victim);
    }

    protected void Hurt(SceneObject victim) => new Blow("Melee", obj_launch!, "", 10, true).Strike(victim);

    public void ReturnBank()
    {
        ok_active = false;
        obj_launch = null;
        csBank.Give(Object.Name, Object);
    }
}

/// <summary>Spit over a barricade: it flies through everything but the player, and only hurts.</summary>
public class csZombieRangeDefence : csZombieRange
{
    protected override bool BurstsOn(SceneObject other) => other.Tag == "PLAYER";

    protected override void Hit(SceneObject victim)
    {
        if (victim.Tag == "PLAYER") Hurt(victim);
    }
}
