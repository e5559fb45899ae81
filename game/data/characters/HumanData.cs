namespace Master;

public static partial class GameData
{
    /// <summary>The state of one character: level, stats, vitals, what it wears, holds and carries.</summary>
    public partial class HumanData
    {
        /// <summary>Number of the model: the row of the character table, or the player's worn costume.</summary>
        public int index;
        /// <summary>First name x 1000 + last name, both rows of the name table. 0 for the player.</summary>
        public int name;
        /// <summary>That of the table row; of the player, the worn costume's.</summary>
        public int type;
        public int lowtype;

        /// <summary>What the dead have there: some burst, some are big and slow, some spit. The common ones have 1.</summary>
        public const int Bomber = 2, Giant = 3, Spitter = 4;

        public bool IsBig => type == Zombie && BaseData.CharData[Zombie][index].lowtype == Giant;

        /// <summary>Row of the giant that keeps the city hall, and comes only there.</summary>
        public const int Guardian = 31;

        public int survivallevel;
        public int survivalexp;
        /// <summary>What leaving the present level costs.</summary>
        public int survivalexpnext;
        /// <summary>Stat points that the player can still spend.</summary>
        public int state_add;
        public int state_strength;
        public int state_fitness;
        public int state_dexterity;
        public int state_willpower;

        public float lifemax;
        /// <summary>Life recovers up to here; wounds lower it.</summary>
        public float lifewound;
        public float life;
        public float lifeinc;
        public float steminamax;
        /// <summary>Satiety: stamina recovers up to here.</summary>
        public float steminahungry;
        public float stemina;
        public float steminainc;
        public float steminahungrydec;
        public float mentalmax;
        /// <summary>Hope: the mental value recovers up to here.</summary>
        public float mentalhope;
        public float mental;
        public float mentalinc;

        public float walkspeed;
        public float runspeed;
        public float weightmax;
        public float weight;
        // Resistances, 1 = immune.
        public float meleereg;
        public float gunreg;
        public float bioreg;

        /// <summary>Id of the worn costume. Only the player wears one.</summary>
        public string usecostume;
        /// <summary>1 when the worn costume keeps warm.</summary>
        public int heatcostume;
        /// <summary>The weapon in the hand, then the second weapon.</summary>
        public string[] weaponslot = new string[2];
        public string[] quickslot = new string[2];
        public List<string> carryitem = [];
        public List<HumanBuff> buff = [];

        /// <summary>The kind of goods that a trader is after, 1 to 7.</summary>
        public int tradestate;
        /// <summary>Offers that a trader still listens to; -1 once a deal is closed.</summary>
        public int tradeproposal;

        /// <summary>The player's permanent bonuses; nobody else has any.</summary>
        public PlayerHumanData AHD;
    }
}
