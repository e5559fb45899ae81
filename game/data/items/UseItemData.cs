namespace Master;

/// <summary>Rows of the table of things to use up that the rules themselves ask for.</summary>
public static class Ware
{
    public const int FirstAidKit = 7, Charcoal = 8, Stimulant = 9, Disinfectant = 10, Gauze = 33, Coin = 34, PocketLint = 35, Lure = 36,
        WeaponKit = 37, ClothesKit = 38, Powder = 39, Bomb = 40, Battery = 41, MemorySerum = 47;
}

public static partial class GameData
{
    /// <summary>One stack of things that are used up: cartridges, food, medicine, coins, material.</summary>
    public class UseItemData
    {
        /// <summary>The kinds of them.</summary>
        public const int Rounds = 101, Medicine = 102, Food = 103, Coins = 104, Batteries = 105, Materials = 106, Bombs = 107, Lures = 108;

        public int index;
        public int name;
        public int type;
        /// <summary>Sub-type; of ammunition, the calibre.</summary>
        public int lowtype;
        public List<EffectInfo> effect = [];
        /// <summary>Weight of one unit.</summary>
        public float weight;
        /// <summary>Units in the stack. The player keeps empty stacks of ammunition.</summary>
        public int amount;
        public int maxcount;
        public int price;
        public int inven;
        public int info;
        public int exp;
        public int time;
    }

    /// <summary>What using one unit does: the number of an effect and how strong it is.</summary>
    public class EffectInfo
    {
        public int type;
        public int level;
    }
}
