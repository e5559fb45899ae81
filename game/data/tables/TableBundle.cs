using System.Text.Json;

namespace Master;

/// <summary>All tables in one file: an object of table names and texts, compressed and encrypted.</summary>
public static class TableBundle
{
    public static byte[] Pack(Dictionary<string, string> tables, string key) =>
        SaveLoad.AESEncrypt256(Lz4Block.Compress(JsonSerializer.SerializeToUtf8Bytes(tables)), key);

    public static Dictionary<string, string> Unpack(byte[] bundle, string key) =>
        JsonSerializer.Deserialize<Dictionary<string, string>>(Lz4Block.Decompress(SaveLoad.AESDecrypt256(bundle, key)))
            ?? throw new InvalidDataException("The bundle is empty.");
}
