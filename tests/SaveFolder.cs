namespace Tallowmark.Tests;

/// <summary>An empty folder for save files, and a world to put into them.</summary>
sealed class SaveFolder : IDisposable
{
    public static readonly string[] Names = ["BaseData", "PlayerData", "GameData"];

    public readonly string Path = Directory.CreateTempSubdirectory("tallowmark").FullName;

    public SaveFolder()
    {
        GameData.Clear();
        SaveLoad.save_path_new = Path;
        SaveLoad.save_key = "abcdefghijklmnopqrstuvwxyz";
        SaveLoad.save_old = 0;
    }

    public void Dispose() => Directory.Delete(Path, recursive: true);

    public string this[string name] => System.IO.Path.Combine(Path, name);

    public string[] Old => Files.List(this["SaveOld"]);

    /// <summary>As the game starts: an empty world first, then what the files hold. True when the player has nothing to hear.</summary>
    public static bool Start()
    {
        GameData.Clear();
        int result = SaveLoad.LoadGame();
        int settings = SaveLoad.LoadBi(result);
        int player = SaveLoad.LoadPi(result);
        return result == 0 && settings == 0 && player == 0;
    }

    /// <summary>A full save in which each of the three files bears the same mark.</summary>
    public static void Save(int mark)
    {
        GameData.BI.deadcount = GameData.PI.mapx = GameData.EI.time_hour = mark;
        Assert.Equal(1, SaveLoad.SaveRun(SaveLoad.RunImage()));
    }

    /// <summary>The mark of the world, which must be that of all three files.</summary>
    public static int Mark
    {
        get
        {
            Assert.Equal((GameData.EI.time_hour, GameData.EI.time_hour), (GameData.BI.deadcount, GameData.PI.mapx));
            return GameData.EI.time_hour;
        }
    }

    public static void Hurt(string path, string harm)
    {
        var bytes = Files.Read(path);
        if (harm == "removed") Files.Delete(path);
        if (harm == "of another day") Files.Write(path, Files.Read(System.IO.Path.Combine(SaveLoad.save_path_new, "SaveOld", System.IO.Path.GetFileName(path).Split('_')[0] + "_Old_2")));
        if (harm == "emptied") Files.Write(path, []);
        if (harm == "truncated") Files.Write(path, bytes.AsSpan(0, bytes.Length / 2));
        if (harm == "overwritten") Files.Write(path, new byte[bytes.Length]);
        if (harm == "one bit")
        {
            // At the beginning, where it always shows: the files carry no sum.
            bytes[3] ^= 4;
            Files.Write(path, bytes);
        }
    }
}
