using System.Linq.Expressions;
using System.Reflection;

namespace Master;

/// <summary>What a type is called in a saved graph, and which members its objects have there.</summary>
sealed class SavedType
{
    public const string Library = "Tallowmark.Game";
    const string Framework = "mscorlib, Version=4.0.0.0, Culture=neutral, PublicKeyToken=b77a5c561934e089";

    // The kinds of contents that a member or an array can announce, and the codes of plain ones.
    public const byte Plain = 0, Text = 1, SystemClass = 3, Class = 4, TextArray = 6, IntArray = 7;
    public const byte Bool = 1, Int = 8, Float = 11;

    static readonly Dictionary<Type, SavedType> known = [];

    /// <summary>How many types there are; their numbers begin at 0.</summary>
    public static int Count { get; private set; }

    public readonly int Number = Count++;
    public readonly string Name;
    public readonly byte Kind;
    public readonly byte Code;
    /// <summary>What an array consists of; null for everything else.</summary>
    public readonly SavedType? Element;
    public readonly int Rank;
    /// <summary>The runtime's own types belong to no library.</summary>
    public readonly bool IsSystem;
    /// <summary>Lists and maps have the members that the runtime's own serialiser gave them.</summary>
    public readonly (string name, SavedType type)[] Members = [];
    /// <summary>The fields of the game's own records.</summary>
    public readonly FieldInfo[] Fields = [];
    /// <summary>Writes all members of an object, in their order.</summary>
    public readonly Action<SaveImage, object> Write = (_, _) => { };

    SavedType(Type type)
    {
        Name = NameOf(type);
        IsSystem = AssemblyOf(type) != Library;
        Kind = KindOf(type);
        Code = type == typeof(bool) ? Bool : type == typeof(int) ? Int : Float;
        if (type.IsArray)
        {
            Element = Of(type.GetElementType()!);
            Rank = type.GetArrayRank();
        }
        else if (IsList(type))
        {
            var items = Of(type.GetGenericArguments()[0].MakeArrayType());
            Members = [("_items", items), ("_size", Of(typeof(int))), ("_version", Of(typeof(int)))];
            Write = (writer, value) => writer.List((System.Collections.IList)value, items);
        }
        else if (IsMap(type))
        {
            var pairs = Of(typeof(KeyValuePair<,>).MakeGenericType(type.GetGenericArguments()).MakeArrayType());
            Members = [("Version", Of(typeof(int))), ("Comparer", Comparer), ("HashSize", Of(typeof(int))), ("KeyValuePairs", pairs)];
            Write = (writer, value) => writer.Map((System.Collections.IDictionary)value, pairs);
        }
        else if (IsPair(type))
        {
            Members = [("key", Of(typeof(string))), ("value", Of(type.GetGenericArguments()[1]))];
        }
        else if (!IsSystem)
        {
            Fields = [.. type.GetFields(BindingFlags.Public | BindingFlags.Instance).OrderBy(field => field.MetadataToken)];
            Members = Array.ConvertAll(Fields, field => (field.Name, Of(field.FieldType)));
            Write = WriterOf(type, Fields);
        }
    }

    public static SavedType Of(Type type)
    {
        lock (known)
        {
            if (!known.TryGetValue(type, out var saved)) known[type] = saved = new SavedType(type);
            return saved;
        }
    }

    /// <summary>Tells how the keys of a map are compared; it has no members.</summary>
    public static SavedType Comparer => Of(EqualityComparer<string>.Default.GetType());

    public static bool IsList(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);
    public static bool IsMap(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(Dictionary<,>);
    static bool IsPair(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(KeyValuePair<,>);

    /// <summary>
    /// A compiled call for each field: a long run has a million of them, and they are written between two frames.
    /// </summary>
    static Action<SaveImage, object> WriterOf(Type type, FieldInfo[] fields)
    {
        var writer = Expression.Parameter(typeof(SaveImage));
        var value = Expression.Parameter(typeof(object));
        var record = Expression.Variable(type);
        var steps = new List<Expression> { Expression.Assign(record, Expression.Convert(value, type)) };
        foreach (var field in fields)
        {
            var content = Expression.Field(record, field);
            bool plain = field.FieldType.IsPrimitive || field.FieldType == typeof(string);
            steps.Add(plain
                ? Expression.Call(writer, nameof(SaveImage.Value), null, content)
                : Expression.Call(writer, nameof(SaveImage.Reference), null, content, Expression.Constant(Of(field.FieldType))));
        }
        return Expression.Lambda<Action<SaveImage, object>>(Expression.Block([record], steps), writer, value).Compile();
    }

    byte KindOf(Type type)
    {
        if (type.IsPrimitive) return Plain;
        if (type == typeof(string)) return Text;
        if (type == typeof(string[])) return TextArray;
        if (type == typeof(int[])) return IntArray;
        return IsSystem ? SystemClass : Class;
    }

    static string NameOf(Type type)
    {
        if (type.IsArray) return NameOf(type.GetElementType()!) + "[" + new string(',', type.GetArrayRank() - 1) + "]";
        if (!type.IsGenericType) return type.FullName!;
        var parts = type.GetGenericArguments().Select(part => $"[{NameOf(part)}, {AssemblyOf(part)}]");
        return $"{type.GetGenericTypeDefinition().FullName}[{string.Join(',', parts)}]";
    }

    static string AssemblyOf(Type type)
    {
        if (type.IsArray) return AssemblyOf(type.GetElementType()!);
        return type.Assembly == typeof(SavedType).Assembly ? Library : Framework;
    }
}
