namespace Tallowmark.Tests;

/// <summary>The game's own tables, and an empty world in which luck is the same every time.</summary>
static class RealTables
{
    static readonly Dictionary<string, string> texts = Table.Names.ToDictionary(name => name, Table.Text);

    public static void Load(int seed = 1)
    {
        BaseData.Clear();
        foreach (var load in BaseData.Loaders) load(new(texts));
        GameData.Clear();
        var seeds = new Random(seed);
        RandomGenerator.New = () => new Random(seeds.Next());
    }
}
