using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Wick;

/// <summary>
/// Work that spans frames: an iterator of a component. <c>yield return null</c> waits a frame; see <see cref="Wait"/>;
/// another routine is waited for until it has ended. It ends when its object goes off.
/// </summary>
public sealed class Routine
{
    static readonly List<Routine> running = [];

    readonly Component owner;
    readonly IEnumerator steps;
    Wait? wait;
    Routine? inner, waiter;
    double until;
    long began;

    internal readonly string Name;

    internal Routine(Component owner, string name, IEnumerator steps)
    {
        this.owner = owner;
        this.steps = steps;
        Name = name;
    }

    public bool Ended { get; internal set; }

    internal void End()
    {
        if (Ended) return;
        Ended = true;
        TellWaiter();
    }

    /// <summary>Whoever waits for a routine that was stopped goes on as if it had come to its end.</summary>
    internal void TellWaiter() => waiter?.Finish(this);

    internal void Begin()
    {
        running.Add(this);
        Advance();
    }

    internal static void RunAll()
    {
        int count = running.Count, kept = 0;
        for (int i = 0; i < count; i++)
        {
            var routine = running[i];
            if (!routine.Ended && routine.Ready()) routine.Advance();
            if (!routine.Ended) running[kept++] = routine;
        }
        running.RemoveRange(kept, count - kept);
    }

    internal static void EndAll()
    {
        foreach (var routine in running.ToArray()) routine.Ended = true;
        running.Clear();
    }

    bool Ready()
    {
        if (inner != null || began == Time.Frame) return false;
        return wait == null || wait.Over(until);
    }

    void Finish(Routine ended)
    {
        if (inner != ended || Ended) return;
        inner = null;
        if (began != Time.Frame) Advance();
    }

    void Advance()
    {
        bool more;
        try { more = steps.MoveNext(); }
        catch (Exception error)
        {
            Engine.Fault(owner, Name, error);
            more = false;
        }
        if (Ended) return;
        if (!more)
        {
            owner.Forget(this);
            End();
            return;
        }
        began = Time.Frame;
        wait = steps.Current as Wait;
        until = wait?.Deadline() ?? 0;
        if (steps.Current is Routine { Ended: false } other)
        {
            inner = other;
            other.waiter = this;
        }
    }
}

/// <summary>What a routine waits for. No wait ends in the frame in which it began.</summary>
public sealed class Wait
{
    static readonly ConcurrentDictionary<(float, bool), Wait> spans = new();

    readonly float seconds;
    readonly bool real;
    readonly Func<bool>? test;

    Wait(float seconds, bool real, Func<bool>? test = null) => (this.seconds, this.real, this.test) = (seconds, real, test);

    /// <summary>Seconds of game time: halted while the time scale is 0.</summary>
    public static Wait Game(float seconds) => spans.GetOrAdd((seconds, false), static key => new(key.Item1, key.Item2));

    /// <summary>Seconds by the clock.</summary>
    public static Wait Real(float seconds) => spans.GetOrAdd((seconds, true), static key => new(key.Item1, key.Item2));

    /// <summary>Until a test is true; it is asked once in every frame.</summary>
    public static Wait Until(Func<bool> test) => new(0, false, test);

    internal double Deadline() => (real ? Time.Real : Time.Game) + seconds;

    // Sums of frame times differ from the written seconds in the last digits.
    internal bool Over(double until) => test?.Invoke() ?? (real ? Time.Real : Time.Game) >= until - 1e-5;
}

public abstract partial class Component
{
    static readonly ConcurrentDictionary<(Type, string), MethodInfo?> iterators = new();

    List<Routine>? routines;

    /// <summary>Starts the iterator method of that name; its first step runs now. Several of one name may run side by side.</summary>
    protected internal Routine Start(string name, object? argument = null)
    {
        var method = iterators.GetOrAdd((GetType(), name), static key => Message.FindMethod(key.Item1, key.Item2, typeof(IEnumerator)));
        if (method != null)
            return Start((IEnumerator)method.Invoke(this, method.GetParameters().Length == 0 ? [] : [argument])!, name);
        Log.Once($"{GetType().Name} has no routine {name}");
        return Start(Enumerable.Empty<object>().GetEnumerator(), name);
    }

    protected internal Routine Start(IEnumerator steps, string name = "")
    {
        var routine = new Routine(this, name, steps);
        if (Removed || !Object.Active)
        {
            routine.End();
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

    /// <summary>Ends all routines of that name on this component.</summary>
    protected internal void Stop(string name)
    {
        if (routines == null) return;
        for (int i = routines.Count - 1; i >= 0; i--)
            if (i < routines.Count && routines[i].Name == name) Stop(routines[i]);
    }

    protected internal void Stop(Routine? routine)
    {
        if (routine == null) return;
        routines?.Remove(routine);
        routine.End();
    }

    protected internal bool Running(string name) => routines?.Exists(r => r.Name == name) ?? false;

    internal void Forget(Routine routine) => routines?.Remove(routine);

    internal void StopAll()
    {
        if (routines == null) return;
        var all = routines;
        routines = null;
        // All are over before anyone is told: none of them may go on because another has ended.
        foreach (var routine in all) routine.Ended = true;
        foreach (var routine in all) routine.TellWaiter();
    }
}
