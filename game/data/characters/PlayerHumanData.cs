namespace Master;

public static partial class GameData
{
    /// <summary>What achievements have given the player for good, and the stat points planned but not yet spent.</summary>
    public class PlayerHumanData
    {
        public int achi_strength;
        public int achi_fitness;
        public int achi_dexterity;
        public int achi_willpower;
        public float achi_life;
        public float achi_stemina;
        public float achi_mental;
        public float achi_walkspeed;
        public float achi_weightmax;
        public float achi_meleereg;
        public float achi_gunreg;
        public float achi_bioreg;
        /// <summary>Good effects are this much stronger, 0.1 = a tenth.</summary>
        public float achi_buff;
        /// <summary>Bad effects are this much weaker.</summary>
        public float achi_debuff;
        public int achi_battery;

        public int state_strengthadd;
        public int state_fitnessadd;
        public int state_dexterityadd;
        public int state_willpoweradd;
    }
}
