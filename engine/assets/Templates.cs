using System.Collections.Concurrent;
using System.Reflection;

namespace Wick;

/// <summary>
/// Marks a static method that makes the template of a load path. <c>{n}</c> in the path makes it serve a whole family:
/// the method then takes that number, and answers null for one that doesn't exist. <c>{name}</c> does the same for a text.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TemplateAttribute(string path) : Attribute
{
    public string Path => path;
}

/// <summary>Templates by load path. Each is made once, on any thread, and kept outside the scene.</summary>
public static class Templates
{
    static readonly ConcurrentDictionary<string, Func<SceneObject?>> single = new();
    static readonly ConcurrentDictionary<(string Before, string After), Func<string, SceneObject?>> families = new();
    static readonly ConcurrentDictionary<string, Lazy<SceneObject?>> made = new();

    public static void Add(string path, Func<SceneObject?> make) => single[path] = make;

    public static void Add(string path, Func<int, SceneObject?> make) =>
        AddFamily(path, "{n}", text => int.TryParse(text, out int number) ? make(number) : null);

    public static void AddNamed(string path, Func<string, SceneObject?> make) => AddFamily(path, "{name}", make);

    static void AddFamily(string path, string mark, Func<string, SceneObject?> make)
    {
        int at = path.IndexOf(mark, StringComparison.Ordinal);
        families[(path[..at], path[(at + mark.Length)..])] = make;
    }

    /// <summary>Registers every method marked with <see cref="TemplateAttribute"/>.</summary>
    public static void AddAll(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
            foreach (var method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                foreach (var mark in method.GetCustomAttributes<TemplateAttribute>())
                {
                    if (method.GetParameters().Length == 0) Add(mark.Path, method.CreateDelegate<Func<SceneObject?>>());
                    else if (mark.Path.Contains("{n}")) Add(mark.Path, method.CreateDelegate<Func<int, SceneObject?>>());
                    else AddNamed(mark.Path, method.CreateDelegate<Func<string, SceneObject?>>());
                }
    }

    /// <summary>The template itself, inactive and outside the scene; null, named once in the log, when there is none.</summary>
    public static SceneObject? Load(string path)
    {
        var template = made.GetOrAdd(path, static p => new(() => Make(p))).Value;
        if (template == null) Log.Once($"no template {path}");
        return template;
    }

    /// <summary>Whether a template is there already, so that asking for it takes no time.</summary>
    public static bool IsMade(string path) => made.TryGetValue(path, out var template) && template.IsValueCreated;

    /// <summary>A new instance in the scene, below a parent or at the root.</summary>
    public static SceneObject New(SceneObject template, SceneObject? parent = null)
    {
        var instance = template.Copy();
        instance.SetParent(parent ?? Engine.Root, keepPose: false);
        return instance;
    }

    /// <summary>Drops a template, so that its memory can go; the next request makes it again.</summary>
    public static void Forget(string path) => made.TryRemove(path, out _);

    static SceneObject? Make(string path)
    {
        try
        {
            var template = single.TryGetValue(path, out var make) ? make() : MakeOfFamily(path);
            if (template != null) template.Name = path[(path.LastIndexOf('/') + 1)..];
            return template;
        }
        catch (Exception error)
        {
            // Whoever waits for it must not wait for ever.
            Log.Error($"template {path} failed: {error}");
            return null;
        }
    }

    static SceneObject? MakeOfFamily(string path)
    {
        foreach (var ((before, after), make) in families)
        {
            if (path.Length <= before.Length + after.Length || !path.StartsWith(before, StringComparison.Ordinal)
                || !path.EndsWith(after, StringComparison.Ordinal))
                continue;
            if (make(path[before.Length..^after.Length]) is { } made) return made;
        }
        return null;
    }
}
