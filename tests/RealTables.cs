namespace Tallowmark.Tests;

/// <summary>The game's own tables in English, and an empty world in which luck is the same every time.</summary>
static class RealTables
{
    public static void Load(int seed = 1)
    {
        BaseData.Clear();
        BaseData.language = 0;
        foreach (var load in BaseData.Loaders) load(Table.Texts);
        GameData.Clear();
        var seeds = new Random(seed);
        RandomGenerator.New = () => new Random(seeds.Next());
    }
}
