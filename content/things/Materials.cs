namespace Tallowmark.Content;

/// <summary>
/// The materials that the game exchanges by name. How a thing looks is in its mesh: a material only says whether it is outlined
/// or seen through. Each name has its variants as materials of their own.
/// </summary>
public static class Materials
{
    static readonly Dictionary<string, Material> all = MakeAll();

    /// <summary>Makes all of them known under their load paths.</summary>
    public static void Add()
    {
        foreach (var (path, material) in all) Material.Add(path, material);
    }

    /// <summary>One of the materials that things to pick up and to search must have: only these can be outlined.</summary>
    public static Material Common(string name) => all[csBank.MaterialPath("Common", name)];

    /// <summary>One of the materials of fences and barriers, which turn to glass in front of the player.</summary>
    public static Material Object(string name) => all[csBank.MaterialPath("Object", name)];

    static Dictionary<string, Material> MakeAll() =>
        (from kind in csBank.Materials
         from name in kind.Names
         from variant in kind.Variants
         select (Path: csBank.MaterialPath(kind.Folder, name + variant), Material: Make(name + variant, variant)))
        .ToDictionary(made => made.Path, made => made.Material);

    static Material Make(string name, string variant) => variant switch
    {
        "_Tran" => new(name) { Glass = true },
        "_Outline" => new(name) { Outline = .05f, OutlineColor = Color.Hex("FFE1A0") },
        _ => new(name),
    };
}
