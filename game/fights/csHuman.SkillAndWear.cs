namespace Tallowmark;

/// <summary>What blows and shots have in common: the skill, the wear of the weapon, the impact.</summary>
public partial class csHuman
{
    // Only players have gained something for good.
    int Dexterity => Human.state_dexterity + (Human.AHD?.achi_dexterity ?? 0);

    int Willpower => Human.state_willpower + (Human.AHD?.achi_willpower ?? 0);

    /// <summary>How quickly the next attack follows.</summary>
    protected virtual int Quickness => Dexterity;

    static void WearOut(GameData.WeaponData weapon, float part)
    {
        if (weapon.hm != GameData.WeaponData.Everlasting) weapon.durathis = Math.Max(weapon.durathis - part * weapon.duradecre, 0);
    }

    /// <summary>Shows an impact, turned away from the surface.</summary>
    static void ShowImpact(string effect, Vector3 place, Vector3 outward, Color? splinters = null)
    {
        var impact = csBank.ShowEffect(effect, place);
        impact.LookAt(place + outward);
        if (splinters is { } color && impact.Find("Chips")?.Get<Particles>() is { } chips) chips.Color = color;
    }
}
