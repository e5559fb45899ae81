namespace Tallowmark.Content;

/// <summary>Models that always stand on a panel, and aren't taken from the pool.</summary>
static class PanelModels
{
    /// <summary>A thing to use, by its row in the table.</summary>
    public static SceneObject Thing(int row, (float X, float Y) at, float size) => Menu($"Prefab/UseItem/Menu/Menu_UseItem_{row}", at, size);

    /// <param name="size">On the canvas, of a model that fits a box of 1 × 1 × 1.</param>
    public static SceneObject Menu(string path, (float X, float Y) at, float size)
    {
        var model = Templates.Load(path)?.Copy() ?? new SceneObject(path[(path.LastIndexOf('/') + 1)..]);
        model.SetActive(true);
        return model.At(at.X, at.Y).Sized(size).With<Preview>();
    }
}
