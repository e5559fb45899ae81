namespace Master;

/// <summary>The barricade, the guns and the claymores of the night watch, and what better ones cost.</summary>
public static partial class BaseData
{
    public static Dictionary<int, DefenceItemInfo> DefenceItem;

    public class DefenceItemInfo
    {
        public int index;
        public int type;
        public int lowtype;
        public int mindam;
        public int maxdam;
        public int dura;
        public int acc;
        public int rof;
        public int cri;
        public int slow;
        public int reload;
        public int magazine;
        public int recoil;
        /// <summary>For the options 1 to 5: base price (1), price step (2), gain per level (3), highest level (4, 0 = none).</summary>
        public int[,] upgrade = new int[7, 5];
    }

    public static void DefenceItemInfoInit(Dictionary<string, string> info_ori)
    {
        foreach (var row in TableRow.Of(info_ori, "DefenceData"))
        {
            var item = row.Fill(new DefenceItemInfo());
            for (int option = 1; option <= 5; option++)
            {
                item.upgrade[option, 1] = row.Int($"price{option}");
                item.upgrade[option, 2] = row.Int($"step{option}");
                item.upgrade[option, 3] = row.Int($"gain{option}");
                item.upgrade[option, 4] = row.Int($"max{option}");
            }
            DefenceItem[item.index] = item;
        }
    }
}
