using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>How each sort of weapon lies in the hand, with its fire, its trail and its laser.</summary>
static class WeaponHolders
{
    /// <summary>
    /// Weapon models have their grip at the origin; blades point along +y with the edge to +x, barrels along +z.
    /// Each holder turns its kind so that it lies in the hand, which points down along -y.
    /// </summary>
    [Template("Prefab/Other/WeaponHand")]
    static SceneObject WeaponHand() => Node("WeaponHand",
        Blade("ShortMelee", from: .15f, to: .75f),
        Blade("MediumMelee", from: .3f, to: 1.15f),
        Blade("LongMelee", from: .9f, to: 1.6f),
        Gun("Pistol", muzzle: .52f),
        Gun("SMG", muzzle: .74f),
        Gun("Shotgun", muzzle: 1.15f),
        Gun("Rifle", muzzle: 1.15f),
        Gun("SniperRifle", muzzle: 1.52f),
        Gun("MiniGun", muzzle: 1.34f));

    static SceneObject Blade(string name, float from, float to) =>
        InHand(name, Node("Trail").At(0, (from + to) / 2).With<Trail>(t => t.Width = to - from).Hidden()).Turned(yaw: 90, pitch: 180);

    static SceneObject Gun(string name, float muzzle) =>
        InHand(name, Node("Fire").At(0, .14f, muzzle)).Turned(yaw: 0, pitch: 90);

    static SceneObject InHand(string name, SceneObject part) => Node(name, part).At(0, -.12f, .05f).AllOnLayer(Layer.Character);

    [Template("Prefab/Effect/LaserTrail")]
    static SceneObject LaserTrail() => Node("LaserTrail").With<LineStrip>(l =>
        (l.Color, l.EndColor, l.Width, l.Enabled) = (Color.Hex("FF3B30", .75f), Color.Hex("FF3B30", .25f), .05f, false));
}
