namespace Master;

public static partial class GameData
{
    public partial class CostumeData
    {
        /// <summary>What can be sewn into it.</summary>
        public const int Rainproof = 1, Pockets = 2, Padding = 3, Plates = 4;

        /// <summary>The type of everything that the player can wear.</summary>
        public const int Wearable = 50;

        /// <summary>The grade of what is left of wrecked clothes.</summary>
        public const int Rags = 4;

        public int index;
        public int name;
        public int type;
        public int lowtype;
        public float dura;
        public float durathis;
        public float weight;
        // Resistances, 1 = immune.
        public float meleereg;
        public float gunreg;
        public float bioreg;
        /// <summary>Added to the walking speed, 0.1 = a tenth faster.</summary>
        public float walkspeedbonus;
        /// <summary>Inventory cells that the costume gives its wearer.</summary>
        public int carrymax;
        public int price;
        /// <summary>Cells that it takes while it is carried and not worn.</summary>
        public int inven;
        public int count;
        /// <summary>Quality grade 0 to 5, 0 being plain.</summary>
        public int hm;
        /// <summary>What is sewn into it, ascending.</summary>
        public List<int> gm = [];
        public int time;
    }
}
