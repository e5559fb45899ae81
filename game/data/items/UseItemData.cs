namespace Master;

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
