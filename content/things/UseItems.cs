/*
 * Turns the row number of a consumable into its model, once for the ground and once for menus.
 * Drop and Menu both ask Model, which takes the mesh from shapes; that store is built on Drawing,
 * which chooses the drawing method for a row. A row without a mesh yields null from Model, and
 * both templates pass that null on instead of wrapping an empty thing.
 */
using static Tallowmark.Content.Packaging;
using static Tallowmark.Content.Colors;
using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>Everything that is used up, on the ground and in menus. One mesh serves both.</summary>
static class UseItems
{
    static readonly MeshStore shapes = MeshStore.Drawn(Drawing);

    [Template("Prefab/UseItem/Drop/Drop_UseItem_{n}")]
    static SceneObject? Drop(int row) => Model(row) is { } model ? GroundItem.Of(model) : null;

    [Template("Prefab/UseItem/Menu/Menu_UseItem_{n}")]
    static SceneObject? Menu(int row) => Model(row) is { } model ? MenuModel.Of(model.Turned(yaw: 24)) : null;

    /// <summary>
    /// Builds a new node at each call round the stored mesh, so the turn that Menu gives its model
    /// does not reach the one on the ground.
    /// </summary>
    static SceneObject? Model(int row) =>
        shapes[row] is { } mesh ? Node("Model").With<Renderer>(r => (r.Mesh, r.Material) = (mesh, Materials.Common("SimpleItems"))) : null;

    /// <summary>
    /// Returns the method that draws, without drawing. The arms are grouped by kind and not by
    /// number, so look through all groups before giving out a row: 33 and 47 are medicine, 42 to 46
    /// food. Rows 1 to 47 are all taken.
    /// </summary>
    static Action<MeshKit>? Drawing(int row) => row switch
    {
        1 => kit => Cartridges(kit, Gold, 5, .055f, .22f),
        2 => kit => Cartridges(kit, Slate, 4, .075f, .3f),
        3 => kit => Cartridges(kit, Olive, 6, .045f, .46f),
        4 => kit => Cartridges(kit, 0x3B3F42, 4, .065f, .62f, tip: 0x4C6B3A),
        5 => Supplies.Shells,

        6 => Medicine.Bandage,
        7 => Medicine.FirstAidKit,
        8 => Medicine.Charcoal,
        9 => Medicine.Stimulant,
        10 => Medicine.Disinfectant,
        33 => Medicine.Gauze,
        47 => Medicine.Serum,

        11 => Food.Cola,
        12 => Food.Juice,
        13 => Food.MineralWater,
        14 => Food.Whisky,
        15 => Food.Beer,
        16 => Food.Chocolate,
        17 => Food.Crisps,
        18 => Food.Biscuits,
        19 => Food.Apple,
        20 => Food.Bread,
        21 => Food.Cheese,
        22 => Food.Sausages,
        23 => Food.Ham,
        24 => Food.Fish,
        25 => Food.Eggs,
        26 => Food.Pizza,
        27 => Food.Noodles,
        28 => Food.Beans,
        29 => Food.TinnedFish,
        30 => Food.TinnedMeat,
        31 => Food.TinnedFruit,
        32 => Food.Soup,
        42 => Food.SoftDrinks,
        43 => Food.Spirits,
        44 => Food.Snack,
        45 => Food.Meal,
        46 => Food.OpenTin,

        34 => Supplies.Coins,
        // a row that the table must have and nobody ever gets
        35 => kit => Pack(kit, 0xB9A58C, 0x8A6B42, .6f, .6f, .6f),
        36 => Supplies.Lure,
        37 => Supplies.WeaponParts,
        38 => Supplies.ClothingParts,
        39 => Supplies.Gunpowder,
        40 => Supplies.Bomb,
        41 => Supplies.Batteries,
        _ => null,
    };
}
