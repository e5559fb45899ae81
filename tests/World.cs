namespace Tallowmark.Tests;

/// <summary>Short words for what the tests of the rules set up.</summary>
static class World
{
    public static readonly GameData.Vector3Save Nowhere = new();

    /// <param name="kind">1 is a weapon, 2 what gets used up, 3 clothes, 4 what stands there to be used, 5 a door, 6 a paper, 7 a station.</param>
    public static string Item(int kind, int row, int amount = 1) => GameData.NewItem(kind, Nowhere, Nowhere, row, amount);

    /// <summary>A stack of exactly this many, of a row whose stacks hold <paramref name="max"/>.</summary>
    public static string Stack(int row, int amount, int max = 10)
    {
        var id = Item(2, row, -1);
        Use.GIDU(id).amount = amount;
        Use.GIDU(id).maxcount = max;
        return id;
    }

    public static GameData.HumanData Player(int level = 1)
    {
        GameData.NewCharacter(1, Nowhere, 0);
        var player = Use.CCDH("1");
        player.survivallevel = level;
        return player;
    }

    /// <summary>A player of the real tables, with ten points on each talent.</summary>
    public static GameData.HumanData SkilledPlayer()
    {
        RealTables.Load();
        var player = Player();
        player.state_strength = player.state_fitness = player.state_dexterity = player.state_willpower = 10;
        player.StateChange(1, 0);
        return player;
    }

    public static int[] Amounts(IEnumerable<string> ids) => [.. ids.Select(id => Use.GIDU(id).amount)];
}
