namespace Master;

public static partial class GameData
{
    /// <summary>One person or zombie. "1" is the player, "2" the player of the defence mode.</summary>
    public class CharacterInfo
    {
        /// <summary>1 player, 2 survivor, 3 outlaw, 4 soldier, 5 zombie, 6 trader.</summary>
        public int chartype;
        public Vector3Save pos;
        public HumanData humaninfo;
    }
}
