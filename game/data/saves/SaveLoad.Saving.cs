namespace Master;

/// <summary>Writing: the new file is finished beside the old one, the old one is kept in "SaveOld", then the new one takes its place.</summary>
public static partial class SaveLoad
{
    const int Tries = 6;
    const string Settings = "BaseData", Player = "PlayerData", Game = "GameData";

    /// <summary>Writes the settings; 1, or 0 when that failed and the old file is still there.</summary>
    public static int SaveBi() => Save(Settings, SaveImage.Of(GameData.BI));

    public static int SavePi() => Save(Player, SaveImage.Of(new SavePITemp
    {
        GDPI = GameData.PI,
        GDJL = GameData.JournalList,
        GDAV = GameData.AchievementList,
        GDML = GameData.MissionList,
        GDDI = GameData.DI,
        GDSI = GameData.SupplyList,
    }));

    public static int SaveGame() => SaveGame(GameImage());

    /// <summary>The world as it is now, for a worker that writes it with <see cref="SaveGame(SaveImage)"/>.</summary>
    public static SaveImage GameImage() => SaveImage.Of(new SaveGameTemp
    {
        GDEI = GameData.EI,
        GDAI = GameData.AI,
        GDMI = GameData.MapDic,
        GDBI = GameData.BuildingDic,
        GDCI = GameData.CharDic,
        GDII = GameData.ItemDic,
        GDMB = GameData.MBOpen,
    });

    /// <summary>
    /// Begins a new number for the files that are replaced. Settings and player file follow under the same one,
    /// so that the three files of a number belong together.
    /// </summary>
    public static int SaveGame(SaveImage image)
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        save_old = NewestBackup() + 1;
        return Save(Game, image);
    }

    static int Save(string name, SaveImage image)
    {
        byte[] bytes;
        using (image) bytes = AESEncrypt256(Lz4Block.Compress(image.Bytes), save_key);
        string file = PathOf(name, 0);
        string beside = file + "_New";
        if (!Try(() => Files.Write(beside, bytes))) return 0;
        Try(() => KeepOld(name));
        return Try(() => Files.Replace(beside, file)) ? 1 : 0;
    }

    /// <summary>Copies the present file into the backups; under a number that is taken, the older one steps aside.</summary>
    static void KeepOld(string name)
    {
        string file = PathOf(name, 0);
        if (!Files.Exists(file)) return;
        var bytes = Files.Read(file);
        if (bytes.Length == 0) return;

        Files.MakeFolder(OldFolder);
        string old = PathOf(name, save_old);
        if (Files.Exists(old)) Files.Replace(old, $"{OldFolder}/{name}_OldOld_{save_old}");
        Files.Write(old, bytes);
    }

    static string OldFolder => save_path_new + "/SaveOld";

    /// <summary>Number 0 is the present file, every other a backup.</summary>
    static string PathOf(string name, int number) =>
        number == 0 ? $"{save_path_new}/{name}" : $"{OldFolder}/{name}_Old_{number}";

    static bool Try(Action work)
    {
        for (int i = 1; ; i++)
        {
            try
            {
                work();
                return true;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                if (i < Tries) continue;
                Log.Error($"A save file can't be written: {error.Message}");
                return false;
            }
        }
    }
}
