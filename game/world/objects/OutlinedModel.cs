namespace Tallowmark;

/// <summary>The parts of a model that get a line round them when the player is near.</summary>
class OutlinedModel
{
    readonly List<(Renderer Part, string Material)> parts = [];

    public void Clear() => parts.Clear();

    /// <summary>Adds what shows below an object now, but for the beam of a laser.</summary>
    public void Add(SceneObject model)
    {
        foreach (var part in model.GetAllBelow<Renderer>(inactive: false))
            if (part.Object.Name != "LaserLight") parts.Add((part, part.Material.Name));
    }

    public void Set(bool on)
    {
        foreach (var (part, name) in parts)
        {
            if (csBank.Mat_Bank.GetValueOrDefault(on ? name + "_Outline" : name) is { } material) part.Material = material;
            else Log.Once($"{part.Object}: no outline for the material {name}");
        }
    }
}
