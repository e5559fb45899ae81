namespace Master;

/// <summary>
/// The fixed tables of the game, read once at start-up and never changed afterwards.
/// Each loader reads its tables by name from the bundle (table name to text).
/// </summary>
public static partial class BaseData
{
    public enum BUILDTYPE { Android_GooglePlay, Android_OneStore, iOS, Windows_Steam, Windows_StandAlone }

    public static BUILDTYPE BuildType = BUILDTYPE.Windows_StandAlone;

    /// <summary>A player of this name can't be hurt and finds every document. Set for test builds only.</summary>
    public static string? TestName;

    /// <summary>What the loading screen shows, such as "5%".</summary>
    public static string load_state = "";

    /// <summary>Every loader, in the order in which start-up runs them: one a frame, so that the splash keeps moving.</summary>
    public static readonly Action<Dictionary<string, string>>[] Loaders =
    [
        LocalInit, WeaponInit, UseItemInit, CharacterInit, CostumeInit, BuffInit, BoxInit, MapInit, Buildinginit,
        Soundinit, Nameinit, Musicinit, Journalnit, Subwaylnit, AchievementInit, MissionInit, DefenceItemInfoInit,
    ];

    /// <summary>Reads a table that is keyed by its first column. What is no plain number is read by <paramref name="rest"/>.</summary>
    static void Load<T>(Dictionary<string, string> tables, string table, Dictionary<int, T> rows, Action<TableRow, T>? rest = null) where T : class, new()
    {
        foreach (var row in TableRow.Of(tables, table))
        {
            var record = row.Fill(new T());
            rest?.Invoke(row, record);
            row.Add(rows, row.Int("index"), record);
        }
    }

    static BaseData() => Clear();

    /// <summary>No tables, as before the first loader has run.</summary>
    public static void Clear()
    {
        Name = [];
        LocalData = [];
        LoadingTipDataText = [];
        JournalDataText = [];
        NameData = [];
        SoundList = [];
        MusicList = [];
        WeaponData = [];
        UseItemData = [];
        CostumeData = [];
        BuffData = [];
        ActiveData = [];
        DefenceItem = [];
        CharData = [];
        BigMapData = [];
        BigMapName = [];
        BigMapNameLoading = [];
        MapList = [];
        SmallMapName = [];
        SmallMapNameList = [];
        BuildingList = [];
        BuildingIndexList = [];
        SubwayList = [];
        JournalList = [];
        JournalListCount = [];
        AchievementList = [];
        AchievementListCount = [];
        MissionList = [];
    }
}
