using System.Collections.Concurrent;
using System.Reflection;

namespace Wick;

[Flags]
enum Phase : byte { Start = 1, Frame = 2, Animate = 4, LateFrame = 8 }

/// <summary>The components that take part in one phase of the frame: only those whose class overrides it, only while awake.</summary>
sealed class StepList(Phase phase, Action<Component> call, bool once = false)
{
    static readonly ConcurrentDictionary<Type, Phase> known = new();

    readonly List<Component> members = [];

    public static Phase PhasesOf(Type type) => known.GetOrAdd(type, static t =>
        (Overrides(t, nameof(Component.Started)) ? Phase.Start : 0) |
        (Overrides(t, nameof(Component.Frame)) ? Phase.Frame : 0) |
        (Overrides(t, nameof(Component.Animate)) ? Phase.Animate : 0) |
        (Overrides(t, nameof(Component.LateFrame)) ? Phase.LateFrame : 0));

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
            if (!component.Awake)
            {
                component.Listed &= ~phase;
                // Put to sleep before its first frame: it starts when it wakes again.
                if (once) component.StartLater();
                continue;
            }
            if (once) component.Listed &= ~phase;
            else members[kept++] = component;
            try { call(component); }
            catch (Exception error) { Engine.Fault(component, phase.ToString(), error); }
        }
        members.RemoveRange(kept, count - kept);
    }

    static bool Overrides(Type type, string method) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, [])!.DeclaringType != typeof(Component);
}
