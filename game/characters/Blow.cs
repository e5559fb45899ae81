namespace Tallowmark;

/// <summary>
/// A hit as its victim is told of it: the message "AttackHit" with [kind, attacker, item id of the weapon, damage, critical].
/// Kinds are "Hand", "Melee", "Gun", "NoReg" (no armour helps) and "Miss". Explosions have the weapon "Bomb", spit has none.
/// </summary>
public readonly record struct Blow(string Kind, SceneObject Attacker, string Weapon, float Damage, bool Critical)
{
    /// <summary>The message is only read: a blast sends the same one to everybody.</summary>
    public static Blow Of(object[] order) => new((string)order[0], (SceneObject)order[1], (string)order[2], (float)order[3], (bool)order[4]);

    public bool Missed => Kind == "Miss";

    public bool Explodes => Weapon == "Bomb";

    /// <summary>What was struck with, as long as it exists.</summary>
    public GameData.WeaponData? Arm => Use.GID(Weapon)?.weaponinfo;

    /// <summary>Tells a victim. Barricades and practice targets stand where people stand; they need not answer.</summary>
    public void Strike(SceneObject victim) => victim.TrySend(nameof(csHuman.AttackHit), new object[] { Kind, Attacker, Weapon, Damage, Critical });
}
