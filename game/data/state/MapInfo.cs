namespace Master;

public static partial class GameData
{
    /// <summary>What a cell of the city held when the player last left it.</summary>
    public class MapInfo
    {
        public List<string> charlist = [];
        public List<string> itemlist = [];
        /// <summary>Second of play in which the lists were written; what has changed since follows from it.</summary>
        public int time;
    }
}
