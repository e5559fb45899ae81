namespace Tallowmark;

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
