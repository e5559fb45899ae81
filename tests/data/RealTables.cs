namespace Tallowmark.Tests;

/// <summary>The game's own tables, and an empty world in which luck is the same every time.</summary>
static class RealTables
{
    static readonly Dictionary<string, string> texts = Directory.GetFiles(Folder(), "*.csv")
        .ToDictionary(file => Path.GetFileNameWithoutExtension(file), File.ReadAllText);

    public static void Load(int seed = 1)
    {
        BaseData.Clear();
        foreach (var load in BaseData.Loaders) load(new(texts));
        GameData.Clear();
        var seeds = new Random(seed);
        RandomGenerator.New = () => new Random(seeds.Next());
    }

    static string Folder()
    {
        var folder = AppContext.BaseDirectory;
        while (!Directory.Exists(Path.Combine(folder, "content/tables"))) folder = Path.GetDirectoryName(folder)!;
        return Path.Combine(folder, "content/tables");
    }
}
