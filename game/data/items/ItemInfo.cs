namespace Master;

public static partial class GameData
{
    /// <summary>One thing of the world that has a state of its own. Everybody else holds its id only.</summary>
    public class ItemInfo
    {
        /// <summary>1 weapon, 2 use item, 3 costume, 4 active object, 5 door, 6 journal, 7 subway station.</summary>
        public int itemtype;
        public Vector3Save pos;
        public Vector3Save rot;

        // Exactly one of these is set: the one of the item's kind.
        public WeaponData weaponinfo;
        public UseItemData useiteminfo;
        public CostumeData costumeinfo;
        public ActiveData activeinfo;
        public DoorData doorinfo;
        public JournalData journalinfo;
        public SubwayData subwayinfo;
    }
}
