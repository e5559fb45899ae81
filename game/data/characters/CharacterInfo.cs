namespace Master;

public static partial class GameData
{
    /// <summary>Kinds of characters; the last storms the yard, and is a zombie once it is made.</summary>
    public const int Player = 1, Survivor = 2, Outlaw = 3, Soldier = 4, Zombie = 5, Trader = 6, ZombieDefence = 7;

    /// <summary>One person or zombie. "1" is the player, "2" the player in the yard.</summary>
    public class CharacterInfo
    {
        /// <summary>One of the kinds above.</summary>
        public int chartype;
        public Vector3Save pos;
        public HumanData humaninfo;
    }
}
