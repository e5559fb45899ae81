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

/// <summary>Types of buildings, in the table and in saved games. A door has the type of what lies behind it.</summary>
public static class BuildingType
{
    /// <summary>Behind such a door is the street, or the room from which one came.</summary>
    public const int Outside = 0;
    public const int Shelter = 1;
    /// <summary>An ordinary one, drawn at random. As in a story house, people come and go there, and things decay.</summary>
    public const int House = 2;
    public const int StoryPlace = 3, StoryHouse = 4;
    public const int CartridgeShop = 5;
    /// <summary>The end of a long way, somewhere else in the city.</summary>
    public const int FarExit = 6;
    public const int WatchRoom = 9;
}
