namespace Tallowmark;

/// <summary>
/// A light of the city or of a room, on the object of a <see cref="Light"/>. In the street it comes on some time after
/// its cell has appeared by night, and not every night; in rooms it is on at once.
/// </summary>
public partial class csLight : Component
{
    public enum Obj { Candle = 1, Lamp, Fire, StreetLamp, SignalLamp, Vehicle, Event_0, Event_1, Event_2_1, Event_2_2 }

    static readonly Flicker.Range candle = new(0.5f, 1.5f, 0.5f, 1), lamp = new(1.5f, 2, 4, 6), fire = new(1.5f, 2.5f, 0.25f, 0.5f);

    public Obj obj = Obj.Candle;

    Light light_this;
    AudioSource? audio_loop;

    /// <summary>In the street.</summary>
    bool ok_inout;

    /// <summary>Somebody looks after it: it is lit or may still come on.</summary>
    bool ok_activereal;
    bool ok_active;

    /// <summary>What the switch will do when its time is up, if it is set.</summary>
    bool ok_activeon, ok_activetimer;
    float light_activetime;

    float light_activechecktime;

    /// <summary>Seconds to the next change of a lit lamp.</summary>
    float light_timing;
    Flicker flicker;
    int num_color;

    protected override void Created()
    {
        light_this = Object.Get<Light>()!;
        audio_loop = Object.Get<AudioSource>();
        light_this.Enabled = false;
    }

    public void Active(bool outdoors)
    {
        Reset();
        ok_inout = outdoors;
        ok_activereal = true;
        if (!outdoors || obj == Obj.Event_1 && Use.GetEID().num_daynight == 0) TurnOn();
        else if (obj != Obj.Event_1 && Use.GetEI().num_daynight == 0) SetSwitch();
    }

    public void Reset()
    {
        StopFlickers();
        audio_loop?.Stop();
        light_this.Enabled = false;
        ok_activereal = ok_active = ok_activeon = ok_activetimer = false;
        light_activechecktime = 30;
        num_color = 0;
    }

    void SetSwitch()
    {
        ok_activeon = Rand.Range(0, 100) >= obj switch
        {
            Obj.Candle => 26,
            Obj.Lamp => 16,
            Obj.Fire => 21,
            Obj.Event_0 or Obj.Event_2_1 or Obj.Event_2_2 => 100,
            _ => 0,
        };
        ok_activetimer = true;
        light_activetime = Rand.Range(5f, 20f);
    }

    protected override void Frame()
    {
        if (!ok_activereal) return;
        light_this.Shadows = Use.GetBI().quality >= 2;
        audio_loop?.Mute = Use.GetBI().soundonoff == 0;
        if (ok_inout && obj is not (Obj.Event_0 or Obj.Event_1)) WatchNight();
        if (ok_active) Shine();
    }

    void WatchNight()
    {
        light_activechecktime -= Time.Delta;
        if (light_activechecktime <= 0)
        {
            light_activechecktime = 20;
            bool night = Use.GetEI().num_daynight == 0;
            if (night && !ok_activeon) SetSwitch();
            // In the morning it goes out and waits for the next night.
            if (!night && ok_activeon) Active(true);
        }
        if (!ok_activetimer) return;
        light_activetime -= Time.Delta;
        if (light_activetime > 0) return;
        ok_activetimer = false;
        if (ok_activeon) TurnOn();
        else Reset();
    }
}
