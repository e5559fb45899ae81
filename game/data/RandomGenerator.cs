using System.Security.Cryptography;

namespace Master;

/// <summary>Where the rules get their luck from: each operation draws from a generator of its own.</summary>
public static class RandomGenerator
{
    static readonly RandomNumberGenerator generator = RandomNumberGenerator.Create();

    /// <summary>Makes the generator of one operation. A test puts a seeded one here to know what comes.</summary>
    public static Func<Random> New { get; set; } = () => new Random(GetNext());

    /// <summary>A seed from the strong source; half of them are negative.</summary>
    public static int GetNext() => BitConverter.ToInt32(FourBytes());

    public static uint GetNextUnsigned() => BitConverter.ToUInt32(FourBytes());

    static byte[] FourBytes()
    {
        var bytes = new byte[4];
        generator.GetBytes(bytes);
        return bytes;
    }
}
