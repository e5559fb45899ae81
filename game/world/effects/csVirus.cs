namespace Tallowmark;

/// <summary>Infected air. It infects whoever stands in it, while the player is about; in the street only on dry days.</summary>
public class csVirus : Component
{
    static readonly List<SceneObject> near = [];

    protected Particles emit_virus;
    Vector3 vec_this;
    bool ok_inout, ok_activereal, ok_active;
    float timing_player, buff_timing;

    protected override void Created() => emit_virus = Object.Need<Particles>("VirusEff");

    public void Active(bool outdoors)
    {
        Reset();
        ok_inout = outdoors;
        ok_activereal = true;
        CheckVirus();
    }

    public virtual void Reset()
    {
        vec_this = Object.Position;
        ok_activereal = false;
        timing_player = 0;
        Switch(false);
    }

    void CheckVirus() => Switch(!ok_inout || Use.GetEI().num_daynight == 1 && csManager.RainNow <= 0.1f);

    protected void Switch(bool on)
    {
        if (on) buff_timing = 0;
        ok_active = on;
        if (on) emit_virus.Play();
        else emit_virus.Stop();
    }

    protected override void Frame()
    {
        if (!ok_activereal) return;
        timing_player += Time.Delta;
        if (timing_player > 5 && csManager.tr_player != null)
        {
            timing_player = 0;
            if (Vector3.Distance(csManager.tr_player.Position, vec_this) < 40) CheckVirus();
            else Switch(false);
        }
        if (ok_active) Infect();
    }

    void Infect()
    {
        buff_timing += Time.Delta;
        if (buff_timing < 1) return;
        buff_timing = 0;
        Physics.Overlap(Object.Position, 2, Layer.Mask(Layer.Character), near);
        foreach (var person in near.ToArray())
            if (person.Tag is "PLAYER" or "OUTLAW" or "NORMAL" or "SOLDIER" or "TRADER") person.Send("VirusBuff");
    }
}

/// <summary>The infected air over a dead spitter. It thins out and is gone after a while.</summary>
public class csZombieRangeVirus : csVirus
{
    float deactive_timing;

    public override void Reset()
    {
        base.Reset();
        deactive_timing = Rand.Range(15f, 20);
    }

    protected override void Frame()
    {
        base.Frame();
        deactive_timing -= Time.Delta;
        if (deactive_timing <= 8) emit_virus.Stop();
        if (deactive_timing <= 4) Switch(false);
        if (deactive_timing <= 0) ReturnBank();
    }

    public void ReturnBank() => csBank.Give(Object.Name, Object);
}
