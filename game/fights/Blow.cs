namespace Tallowmark;

/// <summary>
/// A hit as its victim is told of it by the message "AttackHit"; a weapon is named by its item.
/// Kinds are "Hand", "Melee", "Gun", "NoReg" (no armour helps) and "Miss". Explosions have the weapon "Bomb", spit has none.
/// </summary>
public readonly record struct Blow(string Kind, SceneObject Attacker, string Weapon, float Damage, bool Critical)
{
    public bool Missed => Kind == "Miss";

    public bool Explodes => Weapon == "Bomb";

    /// <summary>What was struck with, as long as it exists.</summary>
    public GameData.WeaponData? Arm => Use.GID(Weapon)?.weaponinfo;

    /// <summary>Tells a victim. Barricades and practice targets stand where people stand; they need not answer.</summary>
    public void Strike(SceneObject victim) => victim.TrySend(nameof(csHuman.AttackHit), this);
}
