namespace Master;

/// <summary>
/// Everything that changes during a game. Nobody keeps a record of it: a load replaces them all,
/// so components hold ids and look the records up through <see cref="Use"/> each time.
/// Class and field names below are the save format, misspellings included.
/// </summary>
public static partial class GameData
{
    /// <summary>2 or 3, as the player walks or runs; never saved.</summary>
    public static int num_contralstate;

    /// <summary>Missions that the player has been given.</summary>
    public static Dictionary<string, int> MissionList;
    public static Dictionary<string, AchievementInfo> AchievementList;
    /// <summary>Documents found: 1 new, 2 read.</summary>
    public static Dictionary<string, int> JournalList;

    /// <summary>Settings and the counters of the whole run.</summary>
    public static BaseInfo BI;
    public static PlayerInfo PI;
    /// <summary>The watch that is being kept; never saved.</summary>
    public static DefenceInfoGame DIG;
    public static DefenceInfo DI;
    public static List<SupplyInfo> SupplyList;

    public static Dictionary<string, ItemInfo> ItemDic;
    public static Dictionary<string, CharacterInfo> CharDic;
    /// <summary>What stands and lives in each cell of the city that has been visited.</summary>
    public static Dictionary<string, MapInfo> MapDic;
    /// <summary>Names of places and deeds that are known. Only their presence counts.</summary>
    public static Dictionary<string, int> MBOpen;
    public static Dictionary<string, BuildingInfo> BuildingDic;

    /// <summary>Clock and weather of the world.</summary>
    public static EnvironmentInfo EI;
    /// <summary>Clock and weather of the yard; never saved.</summary>
    public static EnvironmentInfo EID;
    public static AdInfo AI;

    static GameData() => Clear();

    /// <summary>An empty world, as it is when the program starts.</summary>
    public static void Clear()
    {
        num_contralstate = 0;
        MissionList = [];
        AchievementList = [];
        JournalList = [];
        BI = new BaseInfo();
        PI = new PlayerInfo();
        DIG = new DefenceInfoGame();
        DI = new DefenceInfo();
        SupplyList = [];
        ItemDic = [];
        CharDic = [];
        MapDic = [];
        MBOpen = [];
        BuildingDic = [];
        EI = new EnvironmentInfo();
        EID = new EnvironmentInfo();
        AI = new AdInfo();
    }

    /// <summary>A document has been found; one that is already known stays as it is.</summary>
    public static void JournalInit(int num_temp) => JournalList.TryAdd(num_temp.ToString(), 1);

    /// <summary>A document has been read.</summary>
    public static void JournalOld(int num_temp) => JournalList[num_temp.ToString()] = 2;

    public static void MissionInit(int num_temp) => MissionList.TryAdd(num_temp.ToString(), 1);
}
