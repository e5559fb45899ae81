using System.Collections;

namespace Tallowmark;

/// <summary>Lightning over the whole picture, in game time.</summary>
public partial class csUI
{
    SceneObject tr_lightning;
    Sprite spr_lightning, spr_lightningflash;

    void BindLightning(SceneObject effect)
    {
        (spr_lightningflash, spr_lightning) = (effect.Need<Sprite>("Sprite"), effect.Need<Sprite>("Sprite_Thunder"));
        tr_lightning = spr_lightning.Object;
    }

    /// <summary>A flash; strong ones show a bolt.</summary>
    public void ActiveLightning(float timing)
    {
        Flash(timing);
        Stop(nameof(ActiveLightningThunder_Co));
        spr_lightning.Enabled = false;
        if (timing > 1) Start(nameof(ActiveLightningThunder_Co), timing);
    }

    /// <summary>Nobody reads in a flash that stands still.</summary>
    void EndLightning()
    {
        Stop(nameof(ActiveLightning));
        Stop(nameof(ActiveLightningThunder_Co));
        spr_lightningflash.Enabled = spr_lightning.Enabled = false;
    }

    void Flash(float strength)
    {
        Stop(nameof(ActiveLightning));
        float light = SkyLight();
        spr_lightningflash.Color = new(light, light, light);
        Start(Veil_Co(spr_lightningflash, Math.Min(strength, 1), strength > 1 ? strength * 0.3f : 0), nameof(ActiveLightning));
    }

    /// <summary>A flash by day is brighter than one at night; dawn and dusk lie between.</summary>
    static float SkyLight()
    {
        float hour = Use.GetEI().time_day / 3600f;
        float light = hour < 12 ? 0.5f + 0.3f * (hour - GameData.EnvironmentInfo.Dawn) : 0.8f - 0.3f * (hour - GameData.EnvironmentInfo.Dusk + 1);
        return Math.Clamp(light, 0.5f, 0.8f);
    }

    IEnumerator ActiveLightningThunder_Co(float strength)
    {
        spr_lightning.Name = "Thunder_" + Rand.Range(0, 2);
        spr_lightning.Color = Color.White;
        spr_lightning.Enabled = true;
        tr_lightning.LocalPosition = new(Rand.Range(-400f, 400f), Rand.Range(-200f, 200f), 0);
        tr_lightning.LocalAngles = new(0, 0, Rand.Range(-115f, -65f));
        yield return Wait.Game(strength * 0.6f);

        for (float light = 1; light > 0; light -= Time.Delta)
        {
            spr_lightning.Color = new(light, light, light);
            yield return null;
        }
        yield return Wait.Game(strength * 0.4f);

        for (float alpha = 1; alpha > 0; alpha -= Time.Delta)
        {
            spr_lightning.Alpha = alpha;
            yield return null;
        }
        spr_lightning.Enabled = false;
    }
}
