using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Wick;

/// <summary>
/// Deep copies of a template. Components keep their authored fields: references into the template point into the copy,
/// collections are copied, everything else (meshes, clips, texts) is shared.
/// </summary>
static class Clone
{
    static readonly ConcurrentDictionary<Type, FieldInfo[]> known = new();

    public static SceneObject Of(SceneObject original)
    {
        Dictionary<object, object> twins = new(ReferenceEqualityComparer.Instance);
        var twin = original.CopyNodes(twins);
        foreach (var (old, made) in twins)
            if (made is Component component) FollowReferences(component, (Component)old, twins);
        return twin;
    }

    static void FollowReferences(Component component, Component original, Dictionary<object, object> twins)
    {
        foreach (var field in known.GetOrAdd(component.GetType(), FieldsToFollow))
        {
            var value = field.GetValue(original);
            if (value == null) continue;
            var mine = Follow(value, twins);
            if (!ReferenceEquals(mine, value)) field.SetValue(component, mine);
        }
    }

    static object Follow(object value, Dictionary<object, object> twins)
    {
        if (twins.TryGetValue(value, out var twin)) return twin;
        if (value is string or not IEnumerable) return value;
        if (value is not IList list) throw new NotSupportedException($"a template can't hold a {value.GetType()}: only arrays and lists are copied");

        var type = list.GetType();
        var mine = list is Array array ? (IList)array.Clone() : (IList)Activator.CreateInstance(type, list)!;
        if ((type.GetElementType() ?? type.GetGenericArguments()[0]).IsValueType) return mine;
        for (int i = 0; i < mine.Count; i++)
            if (mine[i] is { } item && twins.TryGetValue(item, out var itsTwin)) mine[i] = itsTwin;
        return mine;
    }

    static FieldInfo[] FieldsToFollow(Type type)
    {
        List<FieldInfo> fields = [];
        for (var at = type; at != null && at != typeof(Component); at = at.BaseType)
            foreach (var field in at.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (MayChange(field.FieldType)) fields.Add(field);
        return fields.ToArray();
    }

    static bool MayChange(Type type) =>
        type == typeof(SceneObject) || typeof(Component).IsAssignableFrom(type) || type.IsInterface || type == typeof(object) ||
        type != typeof(string) && typeof(IEnumerable).IsAssignableFrom(type);
}

public sealed partial class SceneObject
{
    /// <summary>A deep copy of a template, outside the scene and with the same name.</summary>
    public SceneObject Copy() => Clone.Of(this);

    internal SceneObject CopyNodes(Dictionary<object, object> twins)
    {
        SceneObject twin = new(Name)
        {
            Tag = Tag, layer = layer, ActiveSelf = ActiveSelf,
            localPosition = localPosition, localAngles = localAngles, localScale = localScale,
            localRotation = localRotation, anglesStale = anglesStale,
        };
        twins[this] = twin;
        twin.components = new Component[components.Length];
        for (int i = 0; i < components.Length; i++)
        {
            twins[components[i]] = twin.components[i] = components[i].CopyFor(twin);
        }
        if (children.Count > 0) twin.children = new(children.Count);
        foreach (var child in children)
        {
            var childTwin = child.CopyNodes(twins);
            childTwin.parent = twin;
            twin.children.Add(childTwin);
        }
        return twin;
    }
}
