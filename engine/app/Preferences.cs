using System.Text.Json;

namespace Wick;

/// <summary>Whole numbers by name, kept between runs. A damaged file counts as empty.</summary>
public static class Preferences
{
    static Dictionary<string, int>? values;

    static string FilePath => Path.Combine(App.DataFolder, "preferences.json");

    public static int Get(string name) => Values.GetValueOrDefault(name);

    public static void Set(string name, int value) => Values[name] = value;

    public static void Save()
    {
        var beside = FilePath + ".new";
        try
        {
            Files.Write(beside, JsonSerializer.SerializeToUtf8Bytes(Values));
            Files.Replace(beside, FilePath);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"preferences not saved: {error.Message}");
        }
    }

    /// <summary>Reads the file anew at the next request; for tests that change the data folder.</summary>
    public static void Forget() => values = null;

    static Dictionary<string, int> Values => values ??= Read();

    static Dictionary<string, int> Read()
    {
        try { return JsonSerializer.Deserialize<Dictionary<string, int>>(Files.Read(FilePath)) ?? []; }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or JsonException) { return []; }
    }
}
