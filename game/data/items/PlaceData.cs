namespace Master;

public static partial class GameData
{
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
