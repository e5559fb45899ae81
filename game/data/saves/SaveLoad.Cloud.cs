namespace Master;

/// <summary>The whole state as one saved game of a games service; <see cref="csSave"/> carries it there and back.</summary>
public static partial class SaveLoad
{
    /// <summary>The packed saved game, on its way up or down.</summary>
    public static byte[] save_data = [];
    /// <summary>The unpacked saved game that came down.</summary>
    public static SaveDataTemp LoadData = new();
    /// <summary>The games service: 0 is busy, 1 is done, 2 has failed.</summary>
    public static int state_save;

    public static int SetCloudData() => SetCloudData(CloudImage());

    /// <summary>Everything as it is now, for a worker that packs it with <see cref="SetCloudData(SaveImage)"/>.</summary>
    public static SaveImage CloudImage() => SaveImage.Of(new SaveDataTemp
    {
        GDBIO = GameData.BI,
        GDPI = GameData.PI,
        GDJL = GameData.JournalList,
        GDAV = GameData.AchievementList,
        GDML = GameData.MissionList,
        GDEI = GameData.EI,
        GDAI = GameData.AI,
        GDMI = GameData.MapDic,
        GDBI = GameData.BuildingDic,
        GDCI = GameData.CharDic,
        GDII = GameData.ItemDic,
        GDMB = GameData.MBOpen,
        GDDI = GameData.DI,
        GDSI = GameData.SupplyList,
    });

    /// <summary>1, or 0 when it couldn't be packed.</summary>
    public static int SetCloudData(SaveImage image)
    {
        try
        {
            using (image) save_data = Lz4Block.Compress(image.Bytes);
            return 1;
        }
        catch (Exception error)
        {
            Log.Error($"The saved game can't be packed: {error.Message}");
            return 0;
        }
    }

    /// <summary>Unpacks what came down. A damaged saved game counts as none: one without a second of play.</summary>
    public static void SetCloudDataLoad()
    {
        try
        {
            save_data = Lz4Block.Decompress(save_data);
            LoadData = FromBytes<SaveDataTemp>(save_data);
        }
        catch (Exception error)
        {
            Log.Error($"The saved game of the games service is damaged: {error.Message}");
            save_data = [];
            LoadData = new SaveDataTemp { GDBIO = new GameData.BaseInfo() };
        }
    }

    /// <summary>Goes on with the saved game that came down, and writes it into the files.</summary>
    public static void SetCloudDataLoadInit()
    {
        GameData.BI = LoadData.GDBIO;
        GameData.PI = LoadData.GDPI;
        GameData.JournalList = LoadData.GDJL;
        GameData.AchievementList = LoadData.GDAV;
        GameData.MissionList = LoadData.GDML;
        GameData.EI = LoadData.GDEI;
        GameData.AI = LoadData.GDAI;
        GameData.MapDic = LoadData.GDMI;
        GameData.BuildingDic = LoadData.GDBI;
        GameData.CharDic = LoadData.GDCI;
        GameData.ItemDic = LoadData.GDII;
        GameData.MBOpen = LoadData.GDMB;
        GameData.DI = LoadData.GDDI;
        GameData.SupplyList = LoadData.GDSI;
        SaveRun(RunImage());
    }
}
