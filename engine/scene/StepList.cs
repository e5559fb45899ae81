using System.Collections.Concurrent;
using System.Reflection;

namespace Wick;

[Flags]
enum Phase : byte { Started = 1, Frame = 2, Animate = 4, LateFrame = 8 }

/// <summary>The components that take part in one phase of the frame: only those whose class overrides it, only while awake.</summary>
sealed class StepList(Phase phase, Action<Component> call)
{
    static readonly ConcurrentDictionary<Type, Phase> known = new();

    readonly string name = phase.ToString();
    readonly List<Component> members = [];

    /// <summary>What a type of component takes part in.</summary>
    public static Phase PhasesOf(Type type) => known.GetOrAdd(type, Overridden);

    public void Add(Component component)
    {
        if ((component.Listed & phase) != 0) return;
        component.Listed |= phase;
        members.Add(component);
    }

    /// <summary>Steps everyone who was a member at the beginning; who fell asleep leaves the list on the way.</summary>
    public void Run()
    {
        int count = members.Count, kept = 0;
        for (int i = 0; i < count; i++)
        {
            var component = members[i];
            if (component.Awake && phase != Phase.Started) members[kept++] = component;
            else component.Listed &= ~phase;
            // Nobody steps before the start: who woke in the middle of the frame waits for the next one.
            if (component.Awake && (component.Listed & Phase.Started) == 0) Engine.Guard(component, name, call);
        }
        members.RemoveRange(kept, count - kept);
    }

    static Phase Overridden(Type type)
    {
        Phase all = 0;
        foreach (var phase in Enum.GetValues<Phase>())
        {
            var method = type.GetMethod(phase.ToString(), BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, [])!;
            if (method.DeclaringType != typeof(Component)) all |= phase;
        }
        return all;
    }
}
