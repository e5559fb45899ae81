using System.Buffers.Binary;
using System.Collections;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;

namespace Master;

/// <summary>
/// The state of the game at one moment, as an [MS-NRBF] graph. It is made between two frames; a worker then packs and
/// writes it while play goes on. The state is a tree: each record has one owner, so an object that is met twice is
/// written twice. What an object refers to follows it before anything else: the memory still has it at hand.
/// </summary>
public sealed class SaveImage : IDisposable
{
    // The records of the format that are written here.
    const byte ClassWithId = 1, SystemClass = 4, Class = 5, Text = 6, BinaryArray = 7, MemberReference = 9, Null = 10,
        End = 11, LibraryName = 12, PrimitiveArray = 15, TextArray = 17;

    const int LibraryId = 2;

    /// <summary>No graph has so many objects.</summary>
    const int SignedId = 1 << 30;

    /// <summary>For what every record needs: code that gets better with use would be too slow for the first save of a game.</summary>
    const MethodImplOptions Fast = MethodImplOptions.AggressiveOptimization;

    /// <summary>The image made last. A long run takes megabytes, and fresh memory costs more time than filling it.</summary>
    static SaveImage? spare;

    /// <summary>Objects that the graph has referred to and that follow later.</summary>
    readonly Stack<(int id, object value, SavedType type)> waiting = [];
    /// <summary>By the number of a class: the object that has described it to the graph, or 0.</summary>
    int[] described = [];
    byte[] buffer = new byte[256];
    int length;
    int lastId;
    /// <summary>Where the root has its id.</summary>
    int rootAt;

    SaveImage() { }

    public static SaveImage Of(object root)
    {
        var image = Interlocked.Exchange(ref spare, null) ?? new SaveImage();
        image.Graph(root);
        return image;
    }

    /// <summary>Gives the memory to the next image; nobody may read this one any more.</summary>
    public void Dispose()
    {
        if (spare is not { } other || other.buffer.Length < buffer.Length) spare = this;
    }

    /// <summary>Finds memory for so many bytes more, before they are needed.</summary>
    public void Reserve(int bytes) => Room(bytes).Clear();

    /// <summary>The graph, and zeros up to 256 bytes or a doubling of them.</summary>
    public ReadOnlySpan<byte> Bytes
    {
        get
        {
            int size = Math.Max(256, (int)BitOperations.RoundUpToPowerOf2((uint)length));
            buffer.AsSpan(length, size - length).Clear();
            return buffer.AsSpan(0, size);
        }
    }

    [MethodImpl(Fast)]
    void Graph(object root)
    {
        length = 0;
        lastId = LibraryId;

        // The head: object 1 is the root, no header object, version 1.0 of the format.
        Byte(0);
        Value(1);
        Value(-1);
        Value(1);
        Value(0);

        Byte(LibraryName);
        Value(LibraryId);
        Characters(SavedType.Library);
        rootAt = length + 1;

        var type = SavedType.Of(root.GetType());
        described = new int[SavedType.Count];
        Object(1, root, type);
        while (waiting.TryPop(out var next)) Object(next.id, next.value, next.type);
        Byte(End);
    }

    [MethodImpl(Fast)]
    void Object(int id, object value, SavedType type)
    {
        if (type.Element == null) Begin(id, type);
        else if (type.Kind == SavedType.IntArray) Ints(id, value);
        else if (type.Kind == SavedType.TextArray) Texts(id, value);
        else Items(id, (ICollection)value, type);
        type.Write(this, value);
    }

    /// <summary>The head of an object; the first of its class says what the members are.</summary>
    [MethodImpl(Fast)]
    void Begin(int id, SavedType type)
    {
        int before = described[type.Number];
        if (before > 0)
        {
            Byte(ClassWithId);
            Value(id);
            Value(before);
            return;
        }
        described[type.Number] = id;
        Byte(type.IsSystem ? SystemClass : Class);
        Value(id);
        Characters(type.Name);
        Value(type.Members.Length);
        foreach (var member in type.Members) Characters(member.name);
        foreach (var member in type.Members) Byte(member.type.Kind);
        foreach (var member in type.Members) Detail(member.type);
        if (!type.IsSystem) Value(LibraryId);
    }

    /// <summary>
    /// Hides a number in the id of the root, which may be any that no other object has: a graph has room for nothing else.
    /// </summary>
    public void Sign(int number)
    {
        int id = SignedId | number & (SignedId - 1);
        BinaryPrimitives.WriteInt32LittleEndian(buffer.AsSpan(1), id);
        BinaryPrimitives.WriteInt32LittleEndian(buffer.AsSpan(rootAt), id);
    }

    /// <summary>What <see cref="Sign"/> has put into a graph, or what older files have behind its end; 0 where there is none.</summary>
    public static int NumberOf(ReadOnlySpan<byte> graph, int end)
    {
        int id = BinaryPrimitives.ReadInt32LittleEndian(graph[1..]);
        if (id < SignedId) id = end + 4 <= graph.Length ? BinaryPrimitives.ReadInt32LittleEndian(graph[end..]) : 0;
        return id & (SignedId - 1);
    }

    // ---- members

    internal void Value(int value) => BinaryPrimitives.WriteInt32LittleEndian(Room(4), value);
    internal void Value(float value) => BinaryPrimitives.WriteSingleLittleEndian(Room(4), value);
    internal void Value(bool value) => Byte(value ? (byte)1 : (byte)0);

    [MethodImpl(Fast)]
    internal void Value(string? text)
    {
        if (text == null)
        {
            Byte(Null);
            return;
        }
        Byte(Text);
        Value(++lastId);
        Characters(text);
    }

    /// <summary>Refers to an object that follows later.</summary>
    [MethodImpl(Fast)]
    internal void Reference(object? value, SavedType type)
    {
        if (value == null)
        {
            Byte(Null);
            return;
        }
        Byte(MemberReference);
        Value(++lastId);
        waiting.Push((lastId, value, type));
    }

    [MethodImpl(Fast)]
    internal void List(IList list, SavedType items)
    {
        Reference(list, items);
        Value(list.Count);
        Value(0);
    }

    internal void Map(IDictionary map, SavedType pairs)
    {
        Value(0);
        Reference(map, SavedType.Comparer);
        Value(map.Count);
        Reference(map, pairs);
    }

    // ---- arrays, and what lists and maps consist of

    [MethodImpl(Fast)]
    void Ints(int id, object value)
    {
        var items = value is List<int> list ? CollectionsMarshal.AsSpan(list) : (int[])value;
        Byte(PrimitiveArray);
        Value(id);
        Value(items.Length);
        Byte(SavedType.Int);
        foreach (int item in items) Value(item);
    }

    [MethodImpl(Fast)]
    void Texts(int id, object value)
    {
        var items = value is List<string> list ? CollectionsMarshal.AsSpan(list) : (string[])value;
        Byte(TextArray);
        Value(id);
        Value(items.Length);
        foreach (string item in items) Value(item);
    }

    [MethodImpl(Fast)]
    void Items(int id, ICollection items, SavedType type)
    {
        var element = type.Element!;
        Byte(BinaryArray);
        Value(id);
        Byte(type.Rank == 1 ? (byte)0 : (byte)2);
        Value(type.Rank);
        if (type.Rank == 1) Value(items.Count);
        else for (int i = 0; i < type.Rank; i++) Value(((Array)items).GetLength(i));
        Byte(element.Kind);
        Detail(element);

        if (items is IDictionary map) Pairs(map, element);
        else if (element.Kind == SavedType.Plain) foreach (int item in items) Value(item);
        else for (int i = 0; i < items.Count; i++) Reference(((IList)items)[i], element);
    }

    [MethodImpl(Fast)]
    void Pairs(IDictionary map, SavedType pair)
    {
        var content = pair.Members[1].type;
        for (var entry = map.GetEnumerator(); entry.MoveNext();)
        {
            Begin(++lastId, pair);
            Value((string)entry.Key);
            if (content.Kind == SavedType.Plain) Value((int)entry.Value!);
            else Reference(entry.Value, content);
        }
    }

    /// <summary>What follows the kind of a type where a member or an array announces its contents.</summary>
    void Detail(SavedType type)
    {
        if (type.Kind == SavedType.Plain) Byte(type.Code);
        if (type.Kind == SavedType.IntArray) Byte(SavedType.Int);
        if (type.Kind is SavedType.SystemClass or SavedType.Class) Characters(type.Name);
        if (type.Kind == SavedType.Class) Value(LibraryId);
    }

    // ---- bytes

    void Byte(byte value) => Room(1)[0] = value;

    /// <summary>A text after its length, seven bits of it in each byte.</summary>
    [MethodImpl(Fast)]
    void Characters(string text)
    {
        int count = Encoding.UTF8.GetByteCount(text);
        int rest = count;
        for (; rest > 127; rest >>= 7) Byte((byte)(rest | 128));
        Byte((byte)rest);
        Encoding.UTF8.GetBytes(text, Room(count));
    }

    [MethodImpl(Fast)]
    Span<byte> Room(int count)
    {
        if (length + count > buffer.Length) Array.Resize(ref buffer, (int)BitOperations.RoundUpToPowerOf2((uint)(length + count)));
        length += count;
        return buffer.AsSpan(length - count, count);
    }
}
