using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>The barricade that the player stands behind in the yard, piece by piece from the ground up: sandbags first, then iron before them.</summary>
static class Rampart
{
    const int Corners = 8;
    const float Away = 3.35f;

    static readonly Mesh[] rows = [Mesh.Make(kit => Bags(kit, 0, 2), 3), Mesh.Make(kit => Bags(kit, 2, 3), 5), Mesh.Make(Iron, 7)];

    // Not one beside the other: gaps open here and there.
    public static SceneObject Make() =>
        Node("Rampart", [.. Enumerable.Range(0, rows.Length * Corners).Select(number => Piece(rows[number / Corners], number * 3 % Corners * 45))])
        .With<csRampart>();

    static SceneObject Piece(Mesh mesh, float yaw)
    {
        var (sin, cos) = MathF.SinCos(yaw * MathF.PI / 180);
        return Node("Piece").At(sin * Away, 0, cos * Away).Turned(yaw).With<Renderer>(r => r.Mesh = mesh).Hidden();
    }

    static void Bags(MeshKit kit, int from, int to)
    {
        // the player's torch shines over the wall, and its shadow would take the whole yard
        (kit.Vary, kit.Soft, kit.Flat) = (.09f, .3f, from > 0);
        for (int row = from; row < to; row++)
            for (int i = 0; i < 3 - row % 2; i++)
                using (kit.At((i - (2 - row % 2) * .5f) * .98f, row * .35f, kit.Range(-.06f, .06f), kit.Range(-8, 8)))
                    kit.Ink(kit.Pick(0xA8966C, 0xB3A27A, 0x9C8B66)).Box(0, 0, 0, 1.04f, .42f, .7f, .16f);
    }

    /// <summary>Doors of cars and sheets of a roof, held by a post.</summary>
    static void Iron(MeshKit kit)
    {
        using var leaning = kit.At(0, 0, .62f, pitch: -14);
        kit.Flat = true;
        kit.Ink(0x70787A, Surface.Smooth).Box(-.55f, 0, 0, 1.2f, 1.35f, .1f);
        kit.Ink(0x7F6A5A, Surface.Smooth).Box(.6f, 0, .06f, 1.15f, 1.2f, .1f);
        for (int i = 0; i < 4; i++) kit.Ink(0x5E6668, Surface.Smooth).Box(-1 + i * .3f, .08f, .08f, .1f, 1.22f, .06f);
        kit.Ink(0x4E4538, Surface.Smooth).Box(0, 0, -.1f, .12f, 1.5f, .12f);
    }

    /// <summary>What stands for it on the pages of the watch.</summary>
    [Template("Prefab/Other/sandbags_01")]
    static SceneObject Sandbags() => Node("sandbags_01", Node("Bags").Turned(-20, -16).With<Renderer>(bags => bags.Mesh = Mesh.Make(kit =>
    {
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 4 - row; i++)
                kit.Ink(0xA8976B).Box(-0.36f + 0.12f * row + 0.24f * i, -0.3f + 0.17f * row, 0, 0.23f, 0.16f, 0.3f, 0.05f);
    }))).OnLayer(Layer.Ui);
}
