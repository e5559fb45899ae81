using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>Clothes that nobody wears: they stand on the ground and in menus as if somebody were in them.</summary>
static class Costumes
{
    static readonly MeshStore shapes = new(row => row is >= 1 and <= 30 ? People.Clothes(row) : null), worn = new(People.Dressed);

    [Template("Prefab/Costume/Drop/Drop_Costume_{n}")]
    static SceneObject? Drop(int row) => Model(row) is { } model ? GroundItem.Of(model, scale: .46f) : null;

    /// <summary>On their own page players see themselves in their clothes.</summary>
    [Template("Prefab/Costume/Menu/Menu_Costume_{n}")]
    static SceneObject? Menu(int row) =>
        Model(row) is { } model ? Node("", Seen(model), Seen(Model(worn[row]!)).Hidden()) : null;

    static SceneObject Seen(SceneObject model) => MenuModel.Of(model.Turned(yaw: 205));

    static SceneObject? Model(int row) => shapes[row] is { } mesh ? Model(mesh) : null;

    static SceneObject Model(Mesh mesh) => Node("Model").With<Renderer>(r => (r.Mesh, r.Material) = (mesh, Materials.Common("SimpleItems")));
}
