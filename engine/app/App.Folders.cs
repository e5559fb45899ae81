namespace Wick;

/// <summary>Where the program keeps what the player has, and where it finds its own files.</summary>
public static partial class App
{
    static string? data;

    /// <summary>What the player keeps: saves and preferences.</summary>
    public static string DataFolder
    {
        get => data ??= Made(Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), Name));
        set => data = Made(value);
    }

    /// <summary>Keeps the data folder to this program until the answer is disposed of; null when another program has it.</summary>
    public static Stream? ClaimData()
    {
        string path = Path.Combine(DataFolder, "running");
        try { return new FileStream(path, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None); }
        catch (IOException) when (File.Exists(path)) { return null; }
        // Where nothing can be written, two programs can't harm each other.
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { return Stream.Null; }
    }

    /// <summary>What came with the program.</summary>
    public static string PackageFolder { get; set; } = AppContext.BaseDirectory;

    static string Made(string folder)
    {
        try { Directory.CreateDirectory(folder); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Error($"Nothing can be kept: {error.Message}"); }
        return folder;
    }
}
