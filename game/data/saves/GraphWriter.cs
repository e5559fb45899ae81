using System.Buffers.Binary;
using System.Collections;
using System.Text;

namespace Master;

/// <summary>
/// Writes records in the [MS-NRBF] format. The state of the game is a tree: each record has one owner, so an object
/// that is met twice is written twice. Objects follow one another in the order in which they were referred to.
/// </summary>
sealed class GraphWriter
{
    // The records of the format that are written here.
    const byte ClassWithId = 1, SystemClass = 4, Class = 5, Text = 6, BinaryArray = 7, MemberReference = 9, Null = 10,
        End = 11, LibraryName = 12, PrimitiveArray = 15, TextArray = 17;

    const int LibraryId = 2;

    readonly Queue<(int id, object value, SavedType type)> waiting = [];
    /// <summary>For each class that the graph has described already, the object that did.</summary>
    readonly Dictionary<SavedType, int> described = [];
    byte[] buffer = new byte[256];
    int length;
    int lastId = LibraryId;

    /// <summary>The graph below a record, followed by zeros up to the end of the buffer.</summary>
    public static byte[] Write(object root)
    {
        var writer = new GraphWriter();
        writer.Graph(root);
        return writer.buffer;
    }

    void Graph(object root)
    {
        Byte(0);
        Value(1);
        Value(-1);
        Value(1);
        Value(0);

        Byte(LibraryName);
        Value(LibraryId);
        Characters(SavedType.Library);

        waiting.Enqueue((1, root, SavedType.Of(root.GetType())));
        while (waiting.TryDequeue(out var next))
        {
            if (next.type.Type.IsArray) Items(next.id, next.value, next.type.Type);
            else Object(next.id, next.value, next.type);
        }
        Byte(End);
    }

    void Object(int id, object value, SavedType type)
    {
        Begin(id, type);
        type.Write(this, value);
    }

    /// <summary>The head of an object; the first of its class says what the members are.</summary>
    void Begin(int id, SavedType type)
    {
        if (described.TryGetValue(type, out int before))
        {
            Byte(ClassWithId);
            Value(id);
            Value(before);
            return;
        }
        described.Add(type, id);
        Byte(type.IsSystem ? SystemClass : Class);
        Value(id);
        Characters(type.Name);
        Value(type.Members.Length);
        foreach (var member in type.Members) Characters(member.name);
        foreach (var member in type.Members) Byte(KindOf(member.type.Type));
        foreach (var member in type.Members) Detail(member.type);
        if (!type.IsSystem) Value(LibraryId);
    }

    // ---- members

    public void Value(int value) => BinaryPrimitives.WriteInt32LittleEndian(Room(4), value);
    public void Value(float value) => BinaryPrimitives.WriteSingleLittleEndian(Room(4), value);
    public void Value(bool value) => Byte(value ? (byte)1 : (byte)0);

    public void Value(string? text)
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
    public void Reference(object? value, SavedType type)
    {
        if (value == null)
        {
            Byte(Null);
            return;
        }
        Byte(MemberReference);
        Value(++lastId);
        waiting.Enqueue((lastId, value, type));
    }

    public void List(IList list, SavedType items)
    {
        Reference(list, items);
        Value(list.Count);
        Value(0);
    }

    public void Map(IDictionary map, SavedType pairs)
    {
        Value(0);
        Reference(map, SavedType.Comparer);
        Value(map.Count);
        Reference(map, pairs);
    }

    // ---- arrays, and what lists and maps consist of

    void Items(int id, object value, Type type)
    {
        var element = type.GetElementType()!;
        var items = (ICollection)value;
        if (type.GetArrayRank() == 1 && element == typeof(int))
        {
            Byte(PrimitiveArray);
            Value(id);
            Value(items.Count);
            Byte(CodeOf(element));
        }
        else if (element == typeof(string))
        {
            Byte(TextArray);
            Value(id);
            Value(items.Count);
        }
        else
        {
            Byte(BinaryArray);
            Value(id);
            Shape(items, type.GetArrayRank());
            Byte(KindOf(element));
            Detail(SavedType.Of(element));
        }

        if (items is IDictionary map) Pairs(map, SavedType.Of(element));
        else if (element == typeof(int)) foreach (int item in items) Value(item);
        else if (element == typeof(string)) foreach (string? item in items) Value(item);
        else foreach (object? item in items) Reference(item, SavedType.Of(element));
    }

    void Shape(ICollection items, int rank)
    {
        Byte(rank == 1 ? (byte)0 : (byte)2);
        Value(rank);
        if (rank == 1) Value(items.Count);
        else for (int i = 0; i < rank; i++) Value(((Array)items).GetLength(i));
    }

    void Pairs(IDictionary map, SavedType pair)
    {
        var content = pair.Members[1].type;
        foreach (DictionaryEntry entry in map)
        {
            Begin(++lastId, pair);
            Value((string)entry.Key);
            if (entry.Value is int number) Value(number);
            else Reference(entry.Value, content);
        }
    }

    // ---- types of members

    static byte KindOf(Type type)
    {
        if (type.IsPrimitive) return 0;
        if (type == typeof(string)) return 1;
        if (type == typeof(string[])) return 6;
        if (type == typeof(int[])) return 7;
        return SavedType.Of(type).IsSystem ? (byte)3 : (byte)4;
    }

    void Detail(SavedType type)
    {
        switch (KindOf(type.Type))
        {
            case 0: Byte(CodeOf(type.Type)); break;
            case 7: Byte(CodeOf(typeof(int))); break;
            case 3: Characters(type.Name); break;
            case 4: Characters(type.Name); Value(LibraryId); break;
        }
    }

    static byte CodeOf(Type type) => type == typeof(bool) ? (byte)1 : type == typeof(int) ? (byte)8 : (byte)11;

    // ---- bytes

    void Byte(byte value) => Room(1)[0] = value;

    /// <summary>A text after its length, seven bits of it in each byte.</summary>
    void Characters(string text)
    {
        int count = Encoding.UTF8.GetByteCount(text);
        int rest = count;
        for (; rest > 127; rest >>= 7) Byte((byte)(rest | 128));
        Byte((byte)rest);
        Encoding.UTF8.GetBytes(text, Room(count));
    }

    Span<byte> Room(int count)
    {
        if (length + count > buffer.Length) Array.Resize(ref buffer, Math.Max(buffer.Length * 2, length + count + 1 & ~1));
        length += count;
        return buffer.AsSpan(length - count, count);
    }
}
