namespace Tallowmark.Content;

/// <summary>Models that always stand on a panel, and aren't taken from the pool.</summary>
static class Models
{
    /// <summary>A thing to use, by its row in the table.</summary>
    public static SceneObject Thing(int row, (float X, float Y) at, float size) => Menu($"Prefab/UseItem/Menu/Menu_UseItem_{row}", at, size);

    /// <summary>The barricade of the night watch.</summary>
    [Template("Prefab/Other/sandbags_01")]
    static SceneObject Sandbags() => Kit.Node("sandbags_01", Kit.Node("Bags").Turned(-20, -16).With<Renderer>(bags => bags.Mesh = Mesh.Make(kit =>
    {
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 4 - row; i++)
                kit.Ink(0xA8976B).Box(-0.36f + 0.12f * row + 0.24f * i, -0.3f + 0.17f * row, 0, 0.23f, 0.16f, 0.3f, 0.05f);
    }))).OnLayer(5);

    /// <param name="size">On the canvas, of a model that fits a box of 1 × 1 × 1.</param>
    public static SceneObject Menu(string path, (float X, float Y) at, float size)
    {
        var model = Templates.Load(path)?.Copy() ?? new SceneObject(path[(path.LastIndexOf('/') + 1)..]);
        model.SetActive(true);
        return model.At(at.X, at.Y).Sized(size).With<Preview>();
    }
}
