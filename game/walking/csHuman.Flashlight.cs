using System.Collections;

namespace Tallowmark;

public partial class csHuman
{
    SceneObject? obj_flash;
    protected Light light_spot, light_point;

    /// <summary>It is switched on, even while it flickers.</summary>
    protected bool ok_flash;

    int num_quality;
    float light_setttingtimer;

    /// <summary>Gets the lamp at the shoulder ready, switched off.</summary>
    protected virtual void SetFlash()
    {
        obj_flash = Object.Need("LightFlash");
        light_spot = obj_flash.Need<Light>("Spot");
        light_point = obj_flash.Need<Light>("Point");
        SetLightQuality();
        ok_flash = false;
        obj_flash.SetActive(false);
    }

    void SetLightQuality()
    {
        num_quality = Use.GetBI().quality;
        light_setttingtimer = 0;
        light_spot.Shadows = light_point.Shadows = num_quality >= 2;
    }

    void WatchLightQuality()
    {
        light_setttingtimer += Time.RealDelta;
        if (light_setttingtimer <= 0.1f) return;
        light_setttingtimer = 0;
        if (num_quality != Use.GetBI().quality && obj_flash != null) SetLightQuality();
    }

    /// <summary>Switches the lamp over.</summary>
    public void FlashOnOff()
    {
        StopCoroutineD(nameof(FlashBlink_Co));
        FlashOnOff(ok_flash ? 0 : 1);
    }

    /// <summary>Switches the lamp off (0) or on (1).</summary>
    public void FlashOnOff(int onoff)
    {
        if (onoff == (ok_flash ? 0 : 1))
        {
            ok_flash = !ok_flash;
            PlaySound(ok_flash ? "LightOn" : "LightOff");
        }
        obj_flash?.SetActive(ok_flash);
    }

    protected void FlashBlink() => StartCoroutineD(nameof(FlashBlink_Co));

    IEnumerator FlashBlink_Co()
    {
        for (int left = Rand.Range(1, 4); left > 0; left--)
        {
            obj_flash!.SetActive(false);
            yield return Wait.Game(Rand.Range(0.03f, 0.1f));
            // It may have been switched off meanwhile.
            obj_flash.SetActive(ok_flash);
        }
    }
}
