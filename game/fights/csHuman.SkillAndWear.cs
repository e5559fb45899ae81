namespace Tallowmark;

/// <summary>How skilled somebody is with weapons, and what each use takes off them.</summary>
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
}
