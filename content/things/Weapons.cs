using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>
/// The templates of all weapons: in the hand, on the ground, in menus. The three share their meshes. Rows 29 to 32 are the claws
/// and teeth of the dead and have no model; bare hands are seen in menus only.
/// </summary>
static class Weapons
{
    const int BareHands = 28;

    static readonly MeshStore shapes = MeshStore.Drawn(Drawing);
    static readonly Mesh barrels = Mesh.Make(Guns.MinigunBarrels);

    [Template("Prefab/Weapon/Hand/Hand_Weapon_{n}")]
    static SceneObject? Hand(int row) => row != BareHands && Model(row) is { } model ? Node("", model).AllOnLayer(Layer.Character) : null;

    [Template("Prefab/Weapon/Drop/Drop_Weapon_{n}")]
    static SceneObject? Drop(int row)
    {
        if (row == BareHands || Model(row) is not { } model) return null;
        // guns lie on their side, blades point away from whoever dropped them
        return GroundItem.Of(IsGun(row) ? model.Turned(0, roll: 90) : model.Turned(0, pitch: 90), scale: 1.25f);
    }

    [Template("Prefab/Weapon/Menu/Menu_Weapon_{n}")]
    static SceneObject? Menu(int row) => Model(row) is { } model ? MenuModel.Of(Posed(row, model, tilt: 42)) : null;

    /// <summary>For those that take two cells of a bag.</summary>
    [Template("Prefab/Weapon/Menu/Menu_Weapon_{n}_Big")]
    static SceneObject? Big(int row) => Model(row) is { } model ? MenuModel.Of(Posed(row, model, tilt: 14), wide: true) : null;

    /// <summary>In menus a weapon rises to the right and shows its edge or its top.</summary>
    static SceneObject Posed(int row, SceneObject model, float tilt)
    {
        if (row == BareHands) return model.Turned(yaw: 28);
        return IsGun(row) ? model.Turned(yaw: 90, pitch: -tilt) : model.Turned(yaw: 0, roll: tilt - 90);
    }

    static bool IsGun(int row) => row == Guns.Minigun || Guns.Pistol(row) != null || Guns.Gun(row) != null;

    /// <summary>The thing itself, with all parts that it can carry; null for a row without a model.</summary>
    static SceneObject? Model(int row)
    {
        if (shapes[row] is not { } mesh) return null;
        var material = Materials.Common(row % 2 == 0 ? "SimpleApocalypse" : "SimpleItems");
        var model = Node(row switch { Guns.SniperRifle => "SA_Wep_Rifle01", Guns.Minigun => "SA_Wep_Minigun", _ => "Model" })
            .With<Renderer>(r => (r.Mesh, r.Material) = (mesh, material));
        if (row == Guns.Minigun)
        {
            var turning = Node("Barrels").At(0, .08f).With<Renderer>(r => (r.Mesh, r.Material) = (barrels, material));
            model.Holding(turning).With<ClipPlayer>(clip =>
                (clip.Part, clip.PlaysAtOnce, clip.Motions) = (turning, false, [new("Spin", Spin: new(0, 0, 1080))]));
        }
        if (Guns.Pistol(row) is { } pistol) return model.Holding(GunParts.For(pistol.Mounts, material, scale: .72f)).Holding(Muzzle(pistol.Mounts));
        if (Guns.Gun(row) is { } gun)
            return model.Holding(GunParts.For(gun.Mounts, material, dots: !gun.Scope, silences: !gun.Scatters)).Holding(Muzzle(gun.Mounts));
        return row == Guns.Minigun ? model.Holding(GunParts.For(Guns.MinigunMounts, material, dots: false, silences: false)) : model;
    }

    /// <summary>Where the bullets come out; the hand's own muzzle moves here.</summary>
    static SceneObject Muzzle(Mounts mounts) => Node("Muzzle").At(mounts.Muzzle.X, mounts.Muzzle.Y, mounts.Muzzle.Z + .05f);

    static Action<MeshKit>? Drawing(int row) =>
        row == Guns.Minigun ? Guns.MinigunBody
        : Guns.Pistol(row) is { } pistol ? pistol.Draw
        : Guns.Gun(row) is { } gun ? gun.Draw
        : MeleeWeapons.Drawing(row);
}
