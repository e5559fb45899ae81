namespace Tallowmark;

/// <summary>A fire place: warms who stands near. In the street, rain puts it out until the cell's lights are set anew.</summary>
public class csFire : csFlame
{
    static readonly Flicker.Range flames = new(2.5f, 3.5f, 0.25f, 0.5f);

    bool ok_inout, ok_activereal;

    /// <summary>It has caught, and burns or fades.</summary>
    bool ok_active;
    float check_timing, buff_timing, buff_timingstep;

    public void Active(bool outdoors)
    {
        Reset();
        ok_inout = outdoors;
        ok_activereal = true;
        CheckWeather();
    }

    public void Reset()
    {
        Quench();
        ok_active = ok_activereal = false;
        check_timing = 5;
    }

    protected override void Frame()
    {
        if (!ok_activereal) return;
        light_this.Shadows = Use.GetBI().quality >= 2;
        check_timing -= Time.Delta;
        if (check_timing <= 0)
        {
            check_timing = 5;
            CheckWeather();
        }
        if (ok_active) Burn();
        else if (ok_fire) Catch();
    }

    void CheckWeather()
    {
        bool rain = ok_inout && csManager.RainNow > 0.1f;
        if (rain && ok_active && ok_fire) GoOut();
        if (rain || ok_active || ok_fire) return;
        Ignite();
        (buff_timing, buff_timingstep) = (0, 1);
    }

    /// <summary>It smoulders, then flares up.</summary>
    void Catch()
    {
        float progress = Progress();
        light_this.Intensity = Blend.Lerp(0, 3, 0.3f * progress);
        if (progress < 1) return;
        ok_active = true;
        flicker = new(3, flames);
    }

    void Burn()
    {
        if (!ok_fire)
        {
            if (Faded()) Reset();
            return;
        }
        light_this.Intensity = flicker.Next(flames);
        buff_timing += Time.Delta;
        if (buff_timing < buff_timingstep) return;
        buff_timing = 0;
        var player = PeopleWithin(6).Find(person => person.Name == "Player");
        player?.Send("FireBuff");
        buff_timingstep = player == null ? 1 : 5;
    }
}
