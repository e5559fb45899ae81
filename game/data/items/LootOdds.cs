namespace Master;

/// <summary>What turns up in a place: how often each kind of thing does, and how many of a use item there are, by its type.</summary>
class LootOdds
{
    /// <summary>With <paramref name="Percent"/> in a hundred the first range, else the second; both ends count.</summary>
    record struct Range(int Percent, int Min, int Max, int OtherMin, int OtherMax);

    /// <summary>Percent of the draws that bring something, where anything may come.</summary>
    public int Weapon, UseItem, Costume;

    readonly Dictionary<int, Range> amounts = [];

    /// <summary>In a new container, of the kind that it tends to hold.</summary>
    public static readonly LootOdds Expected = new()
    {
        amounts =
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
    public static readonly LootOdds Stray = new()
    {
        Weapon = 9,
        UseItem = 24,
        Costume = 6,
        amounts =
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

    /// <summary>In a supply crate.</summary>
    public static readonly LootOdds Crate = new()
    {
        Weapon = 7,
        UseItem = 24,
        Costume = 5,
        amounts =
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
    public static readonly LootOdds Restock = new()
    {
        Weapon = 9,
        UseItem = 19,
        Costume = 5,
        amounts =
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
    public static readonly LootOdds RestockExpected = new()
    {
        amounts =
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
    public static readonly LootOdds Pocket = new()
    {
        Weapon = 6,
        UseItem = 34,
        Costume = 5,
        amounts =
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
    public int Amount(int type, Random dice)
    {
        if (!amounts.TryGetValue(type, out var range)) return 0;
        return dice.Next(0, 100) < range.Percent
            ? dice.Next(range.Min, range.Max + 1)
            : dice.Next(range.OtherMin, range.OtherMax + 1);
    }
}
