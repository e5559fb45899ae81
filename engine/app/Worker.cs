namespace Wick;

/// <summary>Work on a thread of its own. It must not touch the scene; poll <see cref="Stopped"/>, then read the results.</summary>
public sealed class Worker
{
    volatile bool stopped;

    Worker() { }

    public bool Stopped => stopped;

    /// <summary>What ended the work early, or null.</summary>
    public Exception? Failure { get; private set; }

    public static Worker Start(Action work)
    {
        Worker worker = new();
        Thread thread = new(() =>
        {
            try { work(); }
            catch (Exception error) { worker.Failure = error; }
            worker.stopped = true;
        }) { IsBackground = true, Name = "worker" };
        thread.Start();
        return worker;
    }
}
