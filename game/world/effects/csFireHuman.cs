namespace Tallowmark;

/// <summary>The fire on a burning corpse. It burns whoever comes too near, then goes back to the pool.</summary>
public class csFireHuman : csFlame
{
    static readonly Flicker.Range first = new(2.5f, 3.5f, 0.25f, 0.5f), flames = new(3, 4.5f, 0.25f, 0.5f);

    bool ok_active;
    float check_timing, buff_timing;

    public void Active()
    {
        Quench();
        Ignite();
        ok_active = true;
        flicker = new(0, first);
        check_timing = Rand.Range(8f, 14f);
        buff_timing = 0;
    }

    protected override void Frame()
    {
        if (!ok_active) return;
        if (ok_fire) Burn();
        else if (Faded())
        {
            ok_active = false;
            Quench();
            csBank.Give(Object.Name, Object);
        }
    }

    void Burn()
    {
        light_this.Intensity = flicker.Next(flames);
        buff_timing += Time.Delta;
        if (buff_timing >= 1)
        {
            buff_timing = 0;
            foreach (var person in PeopleWithin(1).ToArray())
                if (person.Tag is "PLAYER" or "OUTLAW" or "NORMAL" or "ZOMBIE" or "SOLDIER" or "TRADER") person.Send("FireDeBuff");
        }
        check_timing -= Time.Delta;
        if (check_timing <= 0) GoOut();
    }
}
