using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Wick;

public abstract partial class Component
{
    static readonly ConcurrentDictionary<(Type, string), MethodInfo?> iterators = new();

    List<Routine>? routines;

    /// <summary>Starts the iterator method of that name; its first step runs now. Several of one name may run side by side.</summary>
    protected Routine Start(string name, object? argument = null)
    {
        var method = iterators.GetOrAdd((GetType(), name), static key => Message.FindMethod(key.Item1, key.Item2, typeof(IEnumerator)));
        if (method != null)
            return Start((IEnumerator)method.Invoke(this, method.GetParameters().Length == 0 ? [] : [argument])!, name);
        Log.Once($"{GetType().Name} has no routine {name}");
        return Start(Enumerable.Empty<object>().GetEnumerator(), name);
    }

    protected Routine Start(IEnumerator steps, string name = "")
    {
        Routine routine = new(this, name, steps);
        if (Removed || !Object.Active)
        {
            routine.Ended = true;
            return routine;
        }
        (routines ??= []).Add(routine);
        routine.Begin();
        return routine;
    }

    /// <summary>Sends this object a message after so many game seconds, unless it goes off before.</summary>
    protected Routine Later(string message, float seconds)
    {
        return Start(Steps(), message);

        IEnumerator Steps()
        {
            yield return Wait.Game(seconds);
            Object.Send(message);
        }
    }

    protected bool Running(string name)
    {
        if (routines == null) return false;
        foreach (var routine in routines)
            if (routine.Name == name) return true;
        return false;
    }

    /// <summary>Ends all routines of that name on this component.</summary>
    protected void Stop(string name) => End(name);

    protected internal void Stop(Routine? routine)
    {
        if (routine is not { Ended: false }) return;
        routine.Ended = true;
        routines?.Remove(routine);
        routine.TellWaiters();
    }

    /// <summary>Ends the routines of a name; all of them without one.</summary>
    void End(string? name = null)
    {
        if (routines == null) return;
        List<Routine>? over = null;
        foreach (var routine in routines)
            if (name == null || routine.Name == name) (over ??= []).Add(routine);
        if (over == null) return;

        // All are over before anyone is told: none of them may go on because another has ended.
        foreach (var routine in over)
        {
            routine.Ended = true;
            routines.Remove(routine);
        }
        foreach (var routine in over) routine.TellWaiters();
    }
}
