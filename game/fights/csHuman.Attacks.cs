namespace Tallowmark;

/// <summary>What every attack takes, and how skilled somebody is.</summary>
public partial class csHuman
{
    // Only players have gained something for good.
    int Dexterity => Human.state_dexterity + (Human.AHD?.achi_dexterity ?? 0);

    int Willpower => Human.state_willpower + (Human.AHD?.achi_willpower ?? 0);

    /// <summary>How quickly the next attack follows.</summary>
    protected virtual int Quickness => Dexterity;

    /// <summary>Spends the breath for an attack, if there is enough.</summary>
    bool Exert(GameData.WeaponData weapon)
    {
        if (!HasBreath(weapon)) return false;
        var human = Human;
        human.stemina -= weapon.us;
        human.steminahungry -= 0.1f * weapon.us;
        timing_restore = 5;
        ok_restore = false;
        return true;
    }

    /// <summary>Only the player can be short of breath: all others get what an attack takes.</summary>
    protected virtual bool HasBreath(GameData.WeaponData weapon)
    {
        Human.stemina += weapon.us;
        Human.steminahungry = Human.steminamax;
        return true;
    }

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
