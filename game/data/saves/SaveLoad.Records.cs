namespace Master;

/// <summary>What the files hold: the roots of the state, by their names in the files.</summary>
public static partial class SaveLoad
{
    /// <summary>The player file.</summary>
    public class SavePITemp
    {
        public GameData.PlayerInfo GDPI;
        public Dictionary<string, int> GDJL;
        public Dictionary<string, GameData.AchievementInfo> GDAV;
        public Dictionary<string, int> GDML;
        // The oldest files know neither the watch in the yard nor supply boxes.
        public GameData.DefenceInfo GDDI = new();
        public List<GameData.SupplyInfo> GDSI = [];
    }

    /// <summary>The game file.</summary>
    public class SaveGameTemp
    {
        public GameData.EnvironmentInfo GDEI;
        public GameData.AdInfo GDAI;
        public Dictionary<string, GameData.MapInfo> GDMI;
        public Dictionary<string, GameData.BuildingInfo> GDBI;
        public Dictionary<string, GameData.CharacterInfo> GDCI;
        public Dictionary<string, GameData.ItemInfo> GDII;
        public Dictionary<string, int> GDMB;
    }

    /// <summary>The saved game of the games service: everything at once.</summary>
    public class SaveDataTemp
    {
        public GameData.BaseInfo GDBIO;
        public GameData.PlayerInfo GDPI;
        public Dictionary<string, int> GDJL;
        public Dictionary<string, GameData.AchievementInfo> GDAV;
        public Dictionary<string, int> GDML;
        public GameData.EnvironmentInfo GDEI;
        public GameData.AdInfo GDAI;
        public Dictionary<string, GameData.MapInfo> GDMI;
        public Dictionary<string, GameData.BuildingInfo> GDBI;
        public Dictionary<string, GameData.CharacterInfo> GDCI;
        public Dictionary<string, GameData.ItemInfo> GDII;
        public Dictionary<string, int> GDMB;
        public GameData.DefenceInfo GDDI = new();
        public List<GameData.SupplyInfo> GDSI = [];
    }
}
