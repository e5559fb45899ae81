using System.Buffers;

namespace Wick;

/// <summary>Large arrays for whoever makes the next mesh. The shared pool would keep some for every thread that ever made one.</summary>
static class Spare<T>
{
    public static readonly ArrayPool<T> Arrays = ArrayPool<T>.Create(maxArrayLength: 1 << 22, maxArraysPerBucket: 1);
}
