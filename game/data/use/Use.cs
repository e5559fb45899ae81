namespace Master;

/// <summary>
/// The accessors through which every component reads the state of the game. Components keep ids and ask here
/// each time, so nobody holds a record that has been replaced or deleted.
/// </summary>
public static partial class Use
{
    public static GameData.PlayerInfo GetPI() => GameData.PI;
    public static GameData.BaseInfo GetBI() => GameData.BI;
    public static GameData.EnvironmentInfo GetEI() => GameData.EI;
    public static GameData.EnvironmentInfo GetEID() => GameData.EID;
    public static GameData.DefenceInfo GetDI() => GameData.DI;
    public static GameData.DefenceInfoGame GetDIG() => GameData.DIG;
    public static GameData.AdInfo GetAd() => GameData.AI;
    public static Dictionary<string, int> GJI() => GameData.JournalList;
    public static Dictionary<string, GameData.AchievementInfo> GAI() => GameData.AchievementList;
    public static Dictionary<string, int> GMI() => GameData.MissionList;
    public static List<GameData.SupplyInfo> GetSI() => GameData.SupplyList;

    /// <summary>The player has found this paper, or lived through this scene.</summary>
    public static bool Knows(int paper) => GameData.JournalList.ContainsKey(paper.ToString());

    /// <summary>The player bears the name of a test build; without one nobody does.</summary>
    public static bool IsTestName => BaseData.TestName is { } name && GameData.PI.name == name;

    /// <summary>Counts one event. True when it completed a level of the achievement; the tutorial counts nothing.</summary>
    public static bool SetAchievement(int num_type, int num_lowtype, int num_targetindex) =>
        GameData.BI.tutorial == 1 && GameData.AddAchievement(num_type, num_lowtype, num_targetindex);

    public static void SetRepairItem(string num_item, int num_dex) => GameData.RepairItem(num_item, num_dex);
    public static void SetRemodelItem(string num_item, int num_dex) => GameData.RemodelItem(num_item, num_dex);
    public static void SetImproveItem(string num_item, int num_dex) => GameData.ImproveItem(num_item, num_dex);
}
