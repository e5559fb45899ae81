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

        /// <summary>Somebody comes in from the street, and will be met here. Only ordinary houses are open, and those that are full take in nobody more.</summary>
        public bool TakesIn(string id)
        {
            if (type is not (BuildingType.House or BuildingType.StoryHouse) || charlist.Count >= 6) return false;
            CharDic[id].pos.SetVector3(0, 0, 0);
            charlist.Add(id);
            return true;
        }
    }
}
