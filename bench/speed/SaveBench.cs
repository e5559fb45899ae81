using System.Diagnostics;

namespace Tallowmark.Bench;

/// <summary>Loading the tables, and saving and loading the world of a long run.</summary>
static class SaveBench
{
    const int Items = 20_000, People = 1_500;

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("tallowmark").FullName;
        SaveLoad.save_path_new = folder;
        Measure("load all tables", Tables.Load);

        Measure("start with an empty folder", Start);
        LongRun();
        Console.WriteLine($"a run with {GameData.ItemDic.Count} items and {GameData.CharDic.Count} people:");
        Measure("  main thread: the image of the run", () => Array.ForEach(SaveLoad.RunImage(), image => image.Dispose()), times: 25);
        Measure("  with a worker's part: compress, encrypt, write", () => SaveLoad.SaveRun(SaveLoad.RunImage()), times: 5);
        Console.WriteLine($"  {new FileInfo(folder + "/GameData").Length / 1024} KB on the disk");
        Measure("  load it again", Start);
        Directory.Delete(folder, recursive: true);
    }

    static void Start()
    {
        int result = SaveLoad.LoadGame();
        SaveLoad.LoadBi(result);
        SaveLoad.LoadPi(result);
    }

    /// <summary>Mostly what lies about and what containers hold, as in a city that has been walked for weeks.</summary>
    static void LongRun()
    {
        var nowhere = new GameData.Vector3Save();
        GameData.NewCharacter(1, nowhere, 0);
        for (int i = 1; i < People; i++) GameData.NewCharacter(2 + i % 5, nowhere, 0);
        for (int i = 0; GameData.ItemDic.Count < Items; i++) GameData.NewItem(4, nowhere, nowhere, 1 + i % 36, 1);
    }

    static void Measure(string what, Action work, int times = 1)
    {
        var taken = new double[times];
        for (int i = 0; i < times; i++)
        {
            long start = Stopwatch.GetTimestamp();
            work();
            taken[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Console.WriteLine(times == 1 ? $"{what}: {taken[0]:0.0} ms"
            : $"{what}: {taken.Order().ElementAt(times / 2):0.0} ms (first {taken[0]:0.0}, best {taken.Min():0.0})");
    }
}
