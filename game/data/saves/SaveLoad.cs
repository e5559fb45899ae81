using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Master;

/// <summary>
/// Keeps the state of the game in three encrypted files and, where there is a games service, in one saved game there.
/// A file is a graph of records as text, compressed, then encrypted. The text is the image of the state at one moment:
/// it is made between two frames, and a worker can do the rest while play goes on.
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

    /// <summary>The image of a record and of everything it holds; each character carries two bytes.</summary>
    public static string ToString<T>(T data) where T : class => new(MemoryMarshal.Cast<byte, char>(GraphWriter.Write(data)));

    /// <summary>Fails when the text is no image of such a record, or when one of its parts is missing.</summary>
    public static T FromString<T>(string input) where T : class => FromImage<T>(MemoryMarshal.AsBytes(input.AsSpan()).ToArray());

    static T FromImage<T>(byte[] image) where T : class
    {
        var data = (T)GraphReader.Read(image, typeof(T));
        foreach (var part in typeof(T).GetFields())
            if (part.GetValue(data) == null) throw new InvalidDataException($"{part.Name} is missing.");
        return data;
    }

    static byte[] Pack(string image) => Lz4Block.Compress(MemoryMarshal.AsBytes(image.AsSpan()));

    public static byte[] AESEncrypt256(byte[] clearBytes, string save_key)
    {
        using var aes = Cipher(save_key);
        return aes.EncryptCbc(clearBytes, aes.IV);
    }

    public static byte[] AESDecrypt256(byte[] cryptBytes, string save_key)
    {
        using var aes = Cipher(save_key);
        return aes.DecryptCbc(cryptBytes, aes.IV);
    }

    /// <summary>Key and initial vector both come from the key string, which is its own salt.</summary>
    static Aes Cipher(string save_key)
    {
        var text = Encoding.ASCII.GetBytes(save_key);
        var derived = Rfc2898DeriveBytes.Pbkdf2(text, text, 1023, HashAlgorithmName.SHA1, 48);
        var aes = Aes.Create();
        aes.Key = derived[..32];
        aes.IV = derived[32..];
        return aes;
    }
}
