using System.Collections;
using static Master.GameData.PlayerInfo;

namespace Tallowmark;

/// <summary>Clouds gather charge until lightning strikes.</summary>
public partial class csManager
{
    /// <summary>Charge in the clouds; a strike comes when it is high enough.</summary>
    float inten_lightning;
    Routine? lightning_co;

    void LightningTic()
    {
        var now = Sky;
        int rain = now.rainstate;
        if (rain_inten > 0)
        {
            if (Rand.Range(0, 100) < rain * rain)
            {
                inten_lightning += rain_inten * 0.003f;
                if (inten_lightning > rain * 0.1f + 0.2f) Strike(0);
            }
            else if (Rand.Range(0, 300) < 2 * rain * rain)
            {
                inten_lightning -= rain_inten * 0.002f;
                if (inten_lightning < -0.2f) inten_lightning = 0;
            }
            return;
        }
        if (Use.GetPI().inout == DefenceBattle) return;

        int next = now.RainStateNext();
        if (next < 4)
        {
            inten_lightning += bright_intenthis * (now.brightstate >= 5 ? 0.0001f : -0.0001f);
            if (inten_lightning > 1.5f) Strike(0);
        }
        else if (Rand.Range(0, 350) < next)
        {
            if (inten_lightning > 1) Strike(0);
            else if (inten_lightning < -0.2f) inten_lightning = 0;
        }
    }

    public void LightningInstan(float num_temp) => Strike(num_temp);

    void Strike(float strength)
    {
        Stop(lightning_co);
        lightning_co = Start(nameof(Lightning_Co), strength);
    }

    /// <summary>A flash, and the thunder after it: the stronger, the louder and the sooner.</summary>
    IEnumerator Lightning_Co(float num_temp)
    {
        inten_lightning = Rand.Range(0, rain_inten * rain_inten) + Rand.Range(0.1f, 0.2f);
        float strength = num_temp < 0.001f ? Rand.Range(0.35f, 2) : num_temp;
        int place = Use.GetPI().inout;
        bool outside = place is Outdoors or DefenceBattle;
        if (outside) obj_uiboss.Send(nameof(csUI.ActiveLightning), strength);
        yield return Wait.Game(outside ? (2 - strength) * 0.6f : place == Rooms ? (2 - strength) * 0.3f : 0);

        place = Use.GetPI().inout;
        outside = place is Outdoors or DefenceBattle;
        audio_lightning.Volume = outside || place == Rooms ? strength * 0.5f : 0;
        audio_lightning.Pitch = outside ? strength * 0.3f + 0.4f : place == Rooms ? strength * 0.3f + 0.1f : 0;
        audio_lightning.Stop();
        audio_lightning.Play();
    }
}
