using System.Runtime.InteropServices;

namespace Master;

/// <summary>
/// Keeps the state of the game in three encrypted files and, where there is a games service, in one saved game there.
/// A file is a graph of records, compressed, then encrypted.
/// </summary>
public static partial class SaveLoad
{
    /// <summary>The folder for what may be lost; nothing is kept there.</summary>
    public static string save_path_old = "";
    /// <summary>The folder of the save files. Start-up sets it, and the key, before any file is touched.</summary>
    public static string save_path_new = "";
    public static string save_key = "survivor0123456789abcdefghijklmnopqrstuvwxyz";
    /// <summary>The number under which replaced files are kept.</summary>
    public static int save_old;
    /// <summary>What the three files of a run have in common, and no other: each save of a run has a greater one. Older versions wrote none.</summary>
    static int save_run;

    /// <summary>The graph of a record and of everything it holds as text; each character carries two bytes.</summary>
    public static string ToString<T>(T data) where T : class
    {
        using var image = SaveImage.Of(data);
        return new string(MemoryMarshal.Cast<byte, char>(image.Bytes));
    }

    /// <summary>Fails when the text is no graph of such a record, or when one of its parts is missing.</summary>
    public static T FromString<T>(string input) where T : class => FromBytes<T>(MemoryMarshal.AsBytes(input.AsSpan()).ToArray());

    static T FromBytes<T>(byte[] graph) where T : class => FromBytes<T>(graph, out _);

    static T FromBytes<T>(byte[] graph, out int run) where T : class
    {
        var data = (T)GraphReader.Read(graph, typeof(T), out run);
        foreach (var part in typeof(T).GetFields())
            if (part.GetValue(data) == null) throw new InvalidDataException($"{part.Name} is missing.");
        return data;
    }
}
