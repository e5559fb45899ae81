using System.Collections;
using System.Formats.Nrbf;

namespace Master;

/// <summary>
/// Makes the game's own records from an [MS-NRBF] graph, and nothing else: the types asked for decide what may stand
/// where, and so how deep the graph can be. Anything that doesn't fit ends the reading with an exception.
/// </summary>
sealed class GraphReader(int size)
{
    readonly HashSet<SerializationRecordId> taken = [];

    /// <param name="signed">The number that the graph was signed with; 0 where there is none.</param>
    public static object Read(byte[] graph, Type type, out int signed)
    {
        using var stream = new MemoryStream(graph);
        var root = NrbfDecoder.Decode(stream, leaveOpen: true);
        signed = SaveImage.NumberOf(graph, end: (int)stream.Position);
        return new GraphReader(graph.Length).Content(type, root, null) ?? throw new InvalidDataException("The graph is empty.");
    }

    /// <param name="made">What the owner's constructor has put there: it stays where the graph has nothing.</param>
    object? Content(Type type, object? content, object? made)
    {
        if (content == null) return made;
        if (type.IsPrimitive || type == typeof(string))
            return content.GetType() == type ? content : throw Unfit(type);
        if (type.IsArray) return Items((ArrayRecord)content, type, made as Array);

        var record = (ClassRecord)content;
        if (!record.TypeNameMatches(type)) throw Unfit(type);
        Take(record);
        if (SavedType.IsList(type)) return List(record, type);
        if (SavedType.IsMap(type)) return Map(record, type);
        return Fields(record, type);
    }

    object Fields(ClassRecord record, Type type)
    {
        var value = Activator.CreateInstance(type)!;
        foreach (var field in SavedType.Of(type).Fields)
        {
            // Files of older versions may lack a member.
            if (!record.HasMember(field.Name)) continue;
            field.SetValue(value, Content(field.FieldType, record.GetRawValue(field.Name), field.GetValue(value)));
        }
        return value;
    }

    object List(ClassRecord record, Type type)
    {
        var element = type.GetGenericArguments()[0];
        var items = Items(record.GetArrayRecord("_items")!, element.MakeArrayType(), null);
        var list = (IList)Activator.CreateInstance(type)!;
        for (int i = 0, count = record.GetInt32("_size"); i < count; i++)
            list.Add(items.GetValue(i) ?? throw Unfit(type));
        return list;
    }

    object Map(ClassRecord record, Type type)
    {
        var map = (IDictionary)Activator.CreateInstance(type)!;
        if (record.GetArrayRecord("KeyValuePairs") is not { } pairs) return map;
        var content = type.GetGenericArguments()[1];
        foreach (var pair in Records(pairs))
        {
            var value = Content(content, ((ClassRecord)pair!).GetRawValue("value"), null) ?? throw Unfit(type);
            map.Add(((ClassRecord)pair!).GetString("key")!, value);
        }
        return map;
    }

    Array Items(ArrayRecord record, Type type, Array? made)
    {
        var element = type.GetElementType()!;
        Array items = element.IsPrimitive || element == typeof(string)
            ? Plain(record, type)
            : Objects(Records(record), element);
        return made == null ? items : Fitted(items, made);
    }

    Array Plain(ArrayRecord record, Type type)
    {
        CheckLength(record);
        Take(record);
        return record.GetArray(type);
    }

    Array Objects(SerializationRecord?[] records, Type element)
    {
        var items = Array.CreateInstance(element, records.Length);
        for (int i = 0; i < records.Length; i++) items.SetValue(Content(element, records[i], null), i);
        return items;
    }

    SerializationRecord?[] Records(ArrayRecord record)
    {
        CheckLength(record);
        Take(record);
        return ((SZArrayRecord<SerializationRecord>)record).GetArray();
    }

    /// <summary>
    /// The arrays of a record have a fixed size. Files of older versions can hold shorter ones, which get zeros at their end.
    /// </summary>
    static Array Fitted(Array items, Array made)
    {
        if (items.Rank > 1 && items.GetLength(1) != made.GetLength(1)) throw Unfit(made.GetType());
        if (items.Length >= made.Length) return items;
        if (items.Rank > 1) throw Unfit(made.GetType());
        var longer = Array.CreateInstance(items.GetType().GetElementType()!, made.Length);
        items.CopyTo(longer, 0);
        return longer;
    }

    /// <summary>A damaged length must not fill the memory: each item takes at least one byte of the graph.</summary>
    void CheckLength(ArrayRecord record)
    {
        long count = 1;
        foreach (int length in record.Lengths) count *= length;
        if (count > size) throw new InvalidDataException("An array is longer than the file that it stands in.");
    }

    /// <summary>Every record has one owner; a graph that says otherwise could grow without end.</summary>
    void Take(SerializationRecord record)
    {
        if (!taken.Add(record.Id)) throw new InvalidDataException("A record has two owners.");
    }

    static InvalidDataException Unfit(Type type) => new($"A {type.Name} was expected.");
}
