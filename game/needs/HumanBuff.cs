namespace Master;

public static partial class GameData
{
    /// <summary>An effect at work on a character.</summary>
    public class HumanBuff
    {
        public int name;
        public int type;
        /// <summary>Number of its <see cref="Kind"/>.</summary>
        public int lowtype;
        /// <summary>1 good, 2 bad.</summary>
        public int goodbad;
        /// <summary>Strength of one level.</summary>
        public float effect;
        /// <summary>Tenths of a second that it still lasts.</summary>
        public float effecttime;
        public int level;

        public EffectKind Kind => EffectKind.Of(lowtype);
    }
}
