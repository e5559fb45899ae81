using System.Collections;

namespace Tallowmark;

/// <summary>What a lit lamp does, each kind in its own way.</summary>
public partial class csLight
{
    const int Red = 2, Green = 3;

    void TurnOn()
    {
        ok_active = true;
        light_this.Enabled = true;
        flicker = obj switch
        {
            Obj.Candle => new(1, candle),
            Obj.Lamp => new(1.5f, lamp),
            _ => new(2, fire),
        };
        light_timing = NextChange();
        if (obj == Obj.SignalLamp) ShowColor(Rand.Range(Red, Green + 1));
        FollowStory();
    }

    float NextChange() => obj switch
    {
        Obj.StreetLamp => Rand.Range(10f, 25f),
        Obj.SignalLamp => 6,
        Obj.Vehicle => 1,
        _ => 0.1f,
    };

    void Shine()
    {
        switch (obj)
        {
            case Obj.Candle: light_this.Intensity = flicker.Next(candle); return;
            case Obj.Lamp: light_this.Intensity = flicker.Next(lamp); return;
            case Obj.Fire: light_this.Intensity = flicker.Next(fire); return;
        }
        light_timing -= Time.Delta;
        if (light_timing > 0) return;
        light_timing = NextChange();
        if (obj == Obj.StreetLamp) Start(nameof(StreetLamp_Co));
        if (obj == Obj.SignalLamp) Start(nameof(Signal_Co));
        if (obj == Obj.Vehicle) light_this.Enabled = !light_this.Enabled;
        FollowStory();
    }

    /// <summary>Lamps at two doors of the story turn green, and one lights up, once the player has a certain document.</summary>
    void FollowStory()
    {
        if (obj is not (Obj.Event_0 or Obj.Event_2_1 or Obj.Event_2_2)) return;
        bool known = Use.Knows(obj == Obj.Event_0 ? Story.LongSwitch : Story.TenThousandLamps);
        if (obj == Obj.Event_2_2)
        {
            light_this.Enabled = known;
            return;
        }
        ShowColor(known ? Green : Red);
        if (!known) audio_loop?.Stop();
        else if (audio_loop is { Playing: false }) audio_loop.Play();
    }

    void ShowColor(int color)
    {
        num_color = color;
        light_this.Color = color == Red ? new(1, 0, 0) : new(0, 1, 0);
    }

    void StopFlickers()
    {
        Stop(nameof(StreetLamp_Co));
        Stop(nameof(Signal_Co));
    }

    /// <summary>A loose contact: the lamp goes off once or a few times, and now and then for good.</summary>
    IEnumerator StreetLamp_Co()
    {
        if (Chance(54)) Spark();
        if (Chance(61)) yield break;
        yield return Dark(0.05f, 0.15f);
        yield return Lit(0.05f, 0.3f);
        if (Chance(76)) yield break;
        yield return Dark(0.2f, 0.4f);
        yield return Lit(0.2f, 0.5f);
        if (Chance(86)) yield break;
        yield return Dark(0.05f, 0.15f);
        if (Chance(49))
        {
            yield return Lit(0.05f, 0.5f);
            yield break;
        }
        if (Chance(74)) Spark();
        Reset();
    }

    /// <summary>The signal changes, or fails.</summary>
    IEnumerator Signal_Co()
    {
        if (Chance(54)) Spark();
        yield return Dark(0.3f, 1);
        if (Chance(36))
        {
            Reset();
            yield break;
        }
        int color = Rand.Range(Red, Green + 1);
        if (color == num_color) color = Rand.Range(Red, Green + 1);
        ShowColor(color);
        light_this.Enabled = true;
    }

    static bool Chance(int percent) => Rand.Range(0, 100) < percent;

    Wait Dark(float least, float most) => Switch(false, least, most);

    Wait Lit(float least, float most) => Switch(true, least, most);

    Wait Switch(bool on, float least, float most)
    {
        light_this.Enabled = on;
        return Wait.Game(Rand.Range(least, most));
    }

    void Spark()
    {
        new Cue("Spark", Object).Play();
        csBank.ShowEffect("Spark_0", Object.Position);
    }
}
