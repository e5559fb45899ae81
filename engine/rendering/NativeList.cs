using System.Runtime.InteropServices;

namespace Wick;

/// <summary>
/// A list outside the heap, gone as soon as it is disposed of. What a cell takes while it is made, 20 MB, would stay on the
/// heap until a collection that stops the game.
/// </summary>
sealed unsafe class NativeList<T> : IDisposable where T : unmanaged
{
    int room;

    public T* Items { get; private set; }

    public int Count { get; private set; }

    /// <param name="count">Items to begin with, all zero.</param>
    public NativeList(int count = 0)
    {
        if (count == 0) return;
        Items = (T*)NativeMemory.AllocZeroed((nuint)count, (nuint)sizeof(T));
        room = Count = count;
    }

    public ref T this[int i] => ref Items[i];

    /// <summary>Valid until the next <see cref="Add(T)"/>.</summary>
    public Span<T> Span => new(Items, Count);

    public void Add(T item)
    {
        if (Count == room) Grow(Count + 1);
        Items[Count++] = item;
    }

    public void Add(ReadOnlySpan<T> items)
    {
        if (Count + items.Length > room) Grow(Count + items.Length);
        items.CopyTo(new(Items + Count, items.Length));
        Count += items.Length;
    }

    void Grow(int least)
    {
        room = Math.Max(Math.Max(least, 32), room * 2);
        Items = (T*)NativeMemory.Realloc(Items, (nuint)room * (nuint)sizeof(T));
    }

    public void Dispose()
    {
        NativeMemory.Free(Items);
        Items = null;
        room = Count = 0;
    }
}
