using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>What the journal keeps: on the ground by group, in menus as signs of the groups. Chapters never lie about.</summary>
static class Documents
{
    const int Keepsake = 8;

    static readonly MeshStore groups = MeshStore.Drawn(group => group switch
    {
        1 => Papers.Lamp,
        2 => Papers.Sheets,
        3 => Papers.Diary,
        4 => Papers.Picture,
        5 => Papers.Envelope,
        6 => Papers.Notice,
        7 => Papers.Phone,
        Keepsake => Keepsakes.Key(Colors.Brass, 0x9C4A3C),
        _ => null,
    });

    /// <summary>By the number of the game's sub-model.</summary>
    static readonly MeshStore keepsakes = MeshStore.Drawn(number => number switch
    {
        2 => Keepsakes.LunchTin,
        3 => Papers.Plan(1),
        4 => Papers.Plan(2),
        5 => Papers.Plan(3),
        6 => Keepsakes.Key(Colors.Steel, 0x3B5F8C),
        7 => Keepsakes.PocketWatch,
        8 => Keepsakes.Key(Colors.Gold, Colors.Cream),
        9 => Keepsakes.Card(Colors.Olive),
        10 => Keepsakes.Recorder,
        11 => Keepsakes.Plate,
        12 => Keepsakes.Card(0x3F6A9A),
        13 => Keepsakes.Card(0xA8402F),
        _ => null,
    });

    static readonly MeshStore deeds = MeshStore.Drawn(kind => kind switch
    {
        1 => Keepsakes.Compass,
        2 => Keepsakes.Heart,
        3 => Keepsakes.CrossedBlades,
        4 => Keepsakes.Cutlery,
        5 => Keepsakes.Gear,
        _ => null,
    });

    // Without the tag of things that survivors take.
    [Template("Prefab/UseItem/Drop/Drop_Journal_{n}")]
    static SceneObject? Drop(int group) => group switch
    {
        1 => null,
        Keepsake => GroundItem.Around(Node("Obj", [.. Enumerable.Range(2, 12).Select(Lying)]), height: .4f, tag: ""),
        _ => Model("Model", groups[group]) is { } model ? GroundItem.Of(model, tag: "") : null,
    };

    /// <summary>The game shows the one that belongs to the document.</summary>
    static SceneObject Lying(int number) => Model($"Obj_{number}", keepsakes[number])!.At(0, -.08f).Hidden();

    [Template("Prefab/UseItem/Menu/Menu_Journal_{n}")]
    static SceneObject? Group(int group) =>
        Model("Model", groups[group]) is { } model ? MenuModel.Of(group == 1 ? model.Turned(yaw: 20) : model.Turned(yaw: 16, pitch: -62)) : null;

    [Template("Prefab/UseItem/Menu/Menu_Achievement_{n}")]
    static SceneObject? Deed(int kind) => Model("Model", deeds[kind]) is { } model ? MenuModel.Of(model.Turned(yaw: 16)) : null;

    static SceneObject? Model(string name, Mesh? mesh) =>
        mesh == null ? null : Node(name).With<Renderer>(r => (r.Mesh, r.Material) = (mesh, Materials.Common("SimpleItems")));
}
