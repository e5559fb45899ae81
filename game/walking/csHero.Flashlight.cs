namespace Tallowmark;

/// <summary>The player's lamp: better than others', and lit by itself wherever it is dark.</summary>
public abstract partial class csHero
{
    protected override void SetFlash()
    {
        base.SetFlash();
        (light_spot.Range, light_spot.Angle, light_spot.Intensity, light_spot.First) = (8, 95, 3, true);
        (light_point.Range, light_point.Intensity, light_point.Enabled) = (4.5f, 3, true);
    }

    /// <summary>Indoors, and outdoors at night.</summary>
    protected static bool NeedsLight => !Use.GetPI().IsOutdoors || Use.GetEI().time_hour is <= GameData.EnvironmentInfo.Dawn or >= GameData.EnvironmentInfo.Dusk - 1;

    /// <summary>Looks once in a second whether the lamp should burn. Now and then it flickers.</summary>
    protected void WatchFlash()
    {
        if (ok_flash != NeedsLight) FlashOnOff(NeedsLight ? 1 : 0);
        if (ok_flash && Rand.Range(0, 1000) <= 3) FlashBlink();
    }
}
