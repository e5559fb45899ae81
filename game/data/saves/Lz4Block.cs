using System.Buffers.Binary;
using K4os.Compression.LZ4;

namespace Master;

/// <summary>One compressed block followed by four bytes that tell its length before compression.</summary>
public static class Lz4Block
{
    const int Footer = 4;
    const int Largest = 512 << 20;

    public static byte[] Compress(ReadOnlySpan<byte> bytes)
    {
        var block = new byte[LZ4Codec.MaximumOutputSize(bytes.Length) + Footer];
        int length = LZ4Codec.Encode(bytes, block, LZ4Level.L09_HC);
        BinaryPrimitives.WriteInt32LittleEndian(block.AsSpan(length), bytes.Length);
        return block[..(length + Footer)];
    }

    /// <summary>Fails with <see cref="InvalidDataException"/> when the bytes are no such block.</summary>
    public static byte[] Decompress(ReadOnlySpan<byte> block)
    {
        if (block.Length <= Footer) throw new InvalidDataException("There is no compressed block.");
        var packed = block[..^Footer];
        int length = BinaryPrimitives.ReadInt32LittleEndian(block[^Footer..]);
        // No block can hold more than 255 times its own length: a damaged footer must not fill the memory.
        if (length < 0 || length > Math.Min(255L * packed.Length, Largest)) throw new InvalidDataException("The length of a compressed block is wrong.");

        var bytes = new byte[length];
        if (LZ4Codec.Decode(packed, bytes) != length) throw new InvalidDataException("A compressed block is damaged.");
        return bytes;
    }
}
