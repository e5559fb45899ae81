using System.Runtime.InteropServices;

namespace Wick;

/// <summary>One corner of a triangle, 20 bytes as the card reads them.</summary>
/// <param name="Position">In the units of the mesh.</param>
/// <param name="Normal">Three signed bytes, then the bone.</param>
/// <param name="Color">Red, green, blue, then the <see cref="Surface"/>.</param>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct Vertex(Vector3 Position, uint Normal, uint Color)
{
    public const int Size = 20;

    internal int Bone => (int)(Normal >> 24);

    public static uint Pack(Vector3 normal, int bone) =>
        SignedByte(normal.X) | SignedByte(normal.Y) << 8 | SignedByte(normal.Z) << 16 | (uint)bone << 24;

    /// <summary>Where a corner of a person is in a pose; its bone stays the same.</summary>
    public Vertex Posed(ReadOnlySpan<Matrix4x4> bones)
    {
        Vector3 normal = new((sbyte)Normal, (sbyte)(Normal >> 8), (sbyte)(Normal >> 16));
        return new(Vector3.Transform(Position, bones[Bone]), Pack(Vector3.TransformNormal(normal / 127, bones[Bone]), Bone), Color);
    }

    static uint SignedByte(float part) => (byte)(sbyte)MathF.Round(Math.Clamp(part, -1, 1) * 127);

    // The generated hash multiplies three fields in turn; merging a cell asks it half a million times.
    public override int GetHashCode() =>
        (int)(BitConverter.SingleToUInt32Bits(Position.X) * 0x9E3779B1u ^ BitConverter.SingleToUInt32Bits(Position.Y) * 0x85EBCA77u
        ^ BitConverter.SingleToUInt32Bits(Position.Z) * 0xC2B2AE3Du ^ Normal * 0x27D4EB2Fu ^ Color * 0x165667B1u);
}
