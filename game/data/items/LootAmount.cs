namespace Master;

/// <summary>How many of a use item turn up, by its type and by where it is found.</summary>
class LootAmount
{
    /// <summary>With <paramref name="Percent"/> in a hundred the first range, else the second; both ends count.</summary>
    record struct Odds(int Percent, int Min, int Max, int OtherMin, int OtherMax);

    readonly Dictionary<int, Odds> odds = [];

    /// <summary>In a new container, of the kind that it tends to hold.</summary>
    public static readonly LootAmount Expected = new()
    {
        odds =
        {
            [101] = new(61, 3, 7, 1, 4),
            [102] = new(51, 1, 2, 0, 1),
            [103] = new(51, 1, 2, 1, 1),
            [104] = new(41, 3, 6, 2, 3),
            [105] = new(21, 1, 2, 1, 1),
            [106] = new(51, 2, 4, 1, 2),
        },
    };

    /// <summary>In a new container, of any kind.</summary>
    public static readonly LootAmount Stray = new()
    {
        odds =
        {
            [101] = new(66, 2, 5, 0, 3),
            [102] = new(26, 1, 2, 0, 1),
            [103] = new(61, 1, 2, 0, 0),
            [104] = new(61, 1, 3, 0, 1),
            [105] = new(51, 0, 2, 0, 0),
            [106] = new(61, 1, 3, 0, 1),
            [108] = new(61, 1, 2, 0, 1),
        },
    };

    public static readonly LootAmount Crate = new()
    {
        odds =
        {
            [101] = new(66, 2, 5, 1, 3),
            [102] = new(26, 1, 2, 0, 1),
            [103] = new(61, 1, 2, 1, 1),
            [104] = new(61, 1, 3, 0, 1),
            [105] = new(51, 0, 2, 0, 0),
            [106] = new(61, 1, 3, 0, 1),
            [108] = new(61, 1, 2, 0, 1),
        },
    };

    /// <summary>Added to a container as time passes, of any kind.</summary>
    public static readonly LootAmount Restock = new()
    {
        odds =
        {
            [101] = new(51, 2, 5, 0, 3),
            [102] = new(26, 1, 2, 0, 1),
            [103] = new(61, 1, 2, 0, 0),
            [104] = new(61, 1, 3, 0, 1),
            [105] = new(36, 0, 2, 0, 0),
            [106] = new(26, 1, 3, 0, 1),
            [108] = new(26, 1, 2, 0, 1),
        },
    };

    /// <summary>Added to a container as time passes, of the kind that it tends to hold.</summary>
    public static readonly LootAmount RestockExpected = new()
    {
        odds =
        {
            [101] = new(31, 2, 5, 1, 4),
            [102] = new(51, 1, 2, 0, 1),
            [103] = new(41, 1, 2, 1, 1),
            [104] = new(41, 2, 4, 1, 2),
            [105] = new(36, 1, 2, 1, 1),
            [106] = new(31, 2, 4, 1, 2),
        },
    };

    /// <summary>In somebody's pockets.</summary>
    public static readonly LootAmount Pocket = new()
    {
        odds =
        {
            [101] = new(61, 2, 5, 0, 3),
            [102] = new(51, 0, 2, 0, 1),
            [103] = new(66, 1, 2, 0, 0),
            [104] = new(71, 1, 3, 0, 1),
            [105] = new(51, 0, 2, 0, 0),
            [106] = new(76, 1, 3, 0, 1),
            [108] = new(76, 1, 2, 0, 1),
        },
    };

    /// <summary>0 for a type that isn't found there.</summary>
    public int Draw(int type, Random dice)
    {
        if (!odds.TryGetValue(type, out var chance)) return 0;
        return dice.Next(0, 100) < chance.Percent
            ? dice.Next(chance.Min, chance.Max + 1)
            : dice.Next(chance.OtherMin, chance.OtherMax + 1);
    }
}
