using System.Collections;
using System.Reflection;

namespace Tallowmark.Tests;

/// <summary>Records in which every field has a value of its own, and a description that shows any difference.</summary>
static class Sample
{
    public static T Of<T>(int seed) => (T)Of(typeof(T), ref seed);

    static object Of(Type type, ref int next)
    {
        next++;
        if (type == typeof(int)) return next;
        if (type == typeof(float)) return next + 0.25f;
        if (type == typeof(bool)) return true;
        if (type == typeof(string)) return $"text {next} ё 한";
        if (type.IsArray) throw new ArgumentException("Arrays keep the size that their record gives them.");

        var value = Activator.CreateInstance(type)!;
        if (value is IDictionary map)
            for (int i = 0; i < 3; i++) map.Add($"key {next}", Of(type.GetGenericArguments()[1], ref next));
        else if (value is IList list)
            for (int i = 0; i < 2; i++) list.Add(Of(type.GetGenericArguments()[0], ref next));
        else
            foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Instance))
            {
                if (field.GetValue(value) is Array array) Fill(array, ref next);
                else field.SetValue(value, Of(field.FieldType, ref next));
            }
        return value;
    }

    static void Fill(Array array, ref int next)
    {
        var item = array.GetType().GetElementType()!;
        for (int i = 0; i < array.Length; i++)
        {
            var place = array.Rank == 1 ? new[] { i } : [i / array.GetLength(1), i % array.GetLength(1)];
            array.SetValue(Of(item, ref next), place);
        }
    }

    /// <summary>One line for each value, in order, with the way that leads to it.</summary>
    public static string Describe(object? value, string path = "")
    {
        if (value is null or string || value.GetType().IsPrimitive) return $"{path} = {value}\n";
        if (value is IDictionary map)
            return string.Concat(map.Keys.Cast<string>().Select(key => Describe(map[key], $"{path}[{key}]")));
        if (value is IEnumerable list)
            return $"{path} {value.GetType().Name}\n" + string.Concat(list.Cast<object?>().Select((item, i) => Describe(item, $"{path}[{i}]")));
        return string.Concat(value.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance).Select(field => Describe(field.GetValue(value), $"{path}.{field.Name}")));
    }
}
