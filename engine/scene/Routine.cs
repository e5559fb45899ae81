using System.Collections;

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
    Wait.Aim goal;
    Routine? inner;
    List<Routine>? waiters;
    long stepped;

    internal readonly string Name;

    internal Routine(Component owner, string name, IEnumerator steps)
    {
        this.owner = owner;
        this.steps = steps;
        Name = name;
    }

    public bool Ended { get; internal set; }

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
            if (routine.stepped != Time.Frame) routine.Advance();
            if (!routine.Ended) running[kept++] = routine;
        }
        running.RemoveRange(kept, count - kept);
    }

    /// <summary>Whoever waits for this one goes on in the same frame, also when it was stopped before its end.</summary>
    internal void TellWaiters()
    {
        if (waiters == null) return;
        foreach (var waiter in waiters)
        {
            waiter.inner = null;
            if (waiter.stepped != Time.Frame) waiter.Advance();
        }
    }

    /// <summary>Makes the next step, if what it waits for has come.</summary>
    void Advance()
    {
        if (Ended || inner != null) return;
        bool more;
        try
        {
            if (!goal.Reached) return;
            more = !Ended && steps.MoveNext();
        }
        catch (Exception error)
        {
            Engine.Fault(owner, Name, error);
            more = false;
        }
        if (Ended) return;
        if (more) Await(steps.Current);
        else owner.Stop(this);
    }

    void Await(object? next)
    {
        stepped = Time.Frame;
        goal = next is Wait wait ? wait.Goal : default;
        if (next is not Routine { Ended: false } other) return;
        inner = other;
        (other.waiters ??= []).Add(this);
    }
}
