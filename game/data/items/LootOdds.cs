using static Master.GameData.UseItemData;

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
            [Rounds] = new(61, 3, 7, 1, 4),
            [Medicine] = new(51, 1, 2, 0, 1),
            [Food] = new(51, 1, 2, 1, 1),
            [Coins] = new(41, 3, 6, 2, 3),
            [Batteries] = new(21, 1, 2, 1, 1),
            [Materials] = new(51, 2, 4, 1, 2),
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
            [Rounds] = new(66, 2, 5, 0, 3),
            [Medicine] = new(26, 1, 2, 0, 1),
            [Food] = new(61, 1, 2, 0, 0),
            [Coins] = new(61, 1, 3, 0, 1),
            [Batteries] = new(51, 0, 2, 0, 0),
            [Materials] = new(61, 1, 3, 0, 1),
            [Lures] = new(61, 1, 2, 0, 1),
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
            [Rounds] = new(66, 2, 5, 1, 3),
            [Medicine] = new(26, 1, 2, 0, 1),
            [Food] = new(61, 1, 2, 1, 1),
            [Coins] = new(61, 1, 3, 0, 1),
            [Batteries] = new(51, 0, 2, 0, 0),
            [Materials] = new(61, 1, 3, 0, 1),
            [Lures] = new(61, 1, 2, 0, 1),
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
            [Rounds] = new(51, 2, 5, 0, 3),
            [Medicine] = new(26, 1, 2, 0, 1),
            [Food] = new(61, 1, 2, 0, 0),
            [Coins] = new(61, 1, 3, 0, 1),
            [Batteries] = new(36, 0, 2, 0, 0),
            [Materials] = new(26, 1, 3, 0, 1),
            [Lures] = new(26, 1, 2, 0, 1),
        },
    };

    /// <summary>Added to a container as time passes, of the kind that it tends to hold.</summary>
    public static readonly LootOdds RestockExpected = new()
    {
        amounts =
        {
            [Rounds] = new(31, 2, 5, 1, 4),
            [Medicine] = new(51, 1, 2, 0, 1),
            [Food] = new(41, 1, 2, 1, 1),
            [Coins] = new(41, 2, 4, 1, 2),
            [Batteries] = new(36, 1, 2, 1, 1),
            [Materials] = new(31, 2, 4, 1, 2),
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
            [Rounds] = new(61, 2, 5, 0, 3),
            [Medicine] = new(51, 0, 2, 0, 1),
            [Food] = new(66, 1, 2, 0, 0),
            [Coins] = new(71, 1, 3, 0, 1),
            [Batteries] = new(51, 0, 2, 0, 0),
            [Materials] = new(76, 1, 3, 0, 1),
            [Lures] = new(76, 1, 2, 0, 1),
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
