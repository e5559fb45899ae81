namespace Master;

public static partial class GameData
{
    /// <summary>One building that a door leads to, and what its rooms hold.</summary>
    public class BuildingInfo
    {
        /// <summary>0 until the rooms have been filled on the first visit.</summary>
        public int firstin;
        public int index;
        public int type;
        public int lowtype;
        /// <summary>Position of the door through which it was first entered.</summary>
        public string code = "";
        /// <summary>Quarter turns, 0 to 3.</summary>
        public int rot;
        public List<string> charlist = [];
        public List<string> itemlist = [];
        public int time;
    }
}
