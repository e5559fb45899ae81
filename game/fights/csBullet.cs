namespace Tallowmark;

/// <summary>An ejected casing: it tumbles, rings once on hard ground, and is gone after a while.</summary>
public class csBullet : Component
{
    Body rig_this;
    string name_sound = "";

    /// <summary>It hasn't been heard yet.</summary>
    bool ok_sound;

    protected override void Created() => rig_this = Object.Get<Body>()!;

    public void Active((int Kind, Vector3 Speed, string Clip) order)
    {
        rig_this.Velocity = order.Speed;
        rig_this.Spin = new Vector3(Rand.Range(0, 360), Rand.Range(0, 360), Rand.Range(0, 360)) * 0.1f;
        name_sound = order.Clip;
        ok_sound = true;
        Later(nameof(ReturnBank), Rand.Range(15f, 20f));
    }

    public void ReturnBank() => csBank.Give(Object.Name, Object);

    protected override void Struck(SceneObject other)
    {
        bool soft = other.Layer == Layer.Character || other.Tag is "GRASS" or "WATER" or "DIRTY" or "DIRT" or "CLAY" or "GLAY";
        if (!ok_sound || soft) return;
        ok_sound = false;
        new Cue(name_sound, Object).Play();
    }
}
