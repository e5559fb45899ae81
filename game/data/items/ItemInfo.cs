namespace Master;

public static partial class GameData
{
    /// <summary>Kinds of items.</summary>
    public const int Weapon = 1, UseItem = 2, Costume = 3, Active = 4, Door = 5, Journal = 6, Subway = 7;

    /// <summary>One thing of the world that has a state of its own. Everybody else holds its id only.</summary>
    public class ItemInfo
    {
        /// <summary>One of the kinds above.</summary>
        public int itemtype;
        public Vector3Save pos;
        public Vector3Save rot;

        // Exactly one of these is there: the one of the item's kind.
        public WeaponData? weaponinfo;
        public UseItemData? useiteminfo;
        public CostumeData? costumeinfo;
        public ActiveData? activeinfo;
        public DoorData? doorinfo;
        public JournalData? journalinfo;
        public SubwayData? subwayinfo;
    }

    /// <summary>A door. Its two buildings are the empty text where there is the street instead.</summary>
    public class DoorData
    {
        public int type;
        /// <summary>Id of the building instance behind the door.</summary>
        public string building_conect = "";
        /// <summary>Id of the building instance that the door stands in.</summary>
        public string building_this = "";
    }

    /// <summary>A journal lying in the world.</summary>
    public class JournalData
    {
        public int num;
    }

    /// <summary>The entrance of a subway station; <c>openclose</c> is 1 when it is open.</summary>
    public class SubwayData
    {
        public int index;
        public int openclose;
    }
}
