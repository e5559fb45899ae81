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

    /// <summary>The claymore as its button in the yard shows it.</summary>
    [Template("Prefab/Other/Claymore")]
    static SceneObject Claymore() => Kit.Node("Claymore", Kit.Node("Mine").Turned(-24, -20).With<Renderer>(mine => mine.Mesh = Mesh.Make(kit =>
    {
        ReadOnlySpan<Vector2> bent = [new(-0.46f, 0.16f), new(-0.42f, 0), new(-0.16f, -0.14f), new(0.16f, -0.14f), new(0.42f, 0), new(0.46f, 0.16f)];
        kit.Ink(0x4C5938).Prism(-0.14f, 0.46f, bent).Ink(0x7D8C5C);
        using (kit.At(0, 0, -0.02f)) kit.Prism(-0.05f, 0.09f, bent).Prism(0.14f, 0.09f, bent);
        kit.Ink(0x3B3F42);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            kit.Bar(new(0.28f * side, -0.14f, 0), new(0.36f * side, -0.42f, -0.12f), 0.06f).Bar(new(0.28f * side, -0.14f, 0), new(0.36f * side, -0.42f, 0.16f), 0.06f);
    }))).OnLayer(5);

    /// <param name="size">On the canvas, of a model that fits a box of 1 × 1 × 1.</param>
    public static SceneObject Menu(string path, (float X, float Y) at, float size)
    {
        var model = Templates.Load(path)?.Copy() ?? new SceneObject(path[(path.LastIndexOf('/') + 1)..]);
        model.SetActive(true);
        return model.At(at.X, at.Y).Sized(size).With<Preview>();
    }
}
