namespace Master;

public static partial class GameData
{
    /// <summary>An effect at work on a character.</summary>
    public class HumanBuff
    {
        public int name;
        public int type;
        /// <summary>What it acts on: 1 life, 2 wounds, 3 stamina, 4 satiety, 5 mental value, 6 and 7 speed, 8 and 9 harm to the body.</summary>
        public int lowtype;
        /// <summary>1 good, 2 bad.</summary>
        public int goodbad;
        /// <summary>Strength of one level.</summary>
        public float effect;
        /// <summary>Tenths of a second that it still lasts.</summary>
        public float effecttime;
        public int level;
    }
}
