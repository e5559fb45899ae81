using System.Security.Cryptography;
using System.Text;

namespace Master;

/// <summary>Nobody reads or changes saved games and tables with a text editor.</summary>
public static partial class SaveLoad
{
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
