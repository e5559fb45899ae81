namespace Wick;

/// <summary>Work on a thread of its own. It must not touch the scene; poll <see cref="Stopped"/>, then read the results.</summary>
public sealed class Worker
{
    static int busy;

    volatile bool stopped;

    Worker() { }

    public bool Stopped => stopped;

    /// <summary>What ended the work early, or null.</summary>
    public Exception? Failure { get; private set; }

    /// <summary>How many are at work. A test that waits for none runs the same way every time.</summary>
    public static int Busy => Volatile.Read(ref busy);

    public static Worker Start(Action work)
    {
        Worker worker = new();
        Interlocked.Increment(ref busy);
        new Thread(Run) { IsBackground = true, Name = "worker" }.Start();
        return worker;

        void Run()
        {
            try { work(); }
            catch (Exception error) { worker.Failure = error; }
            worker.stopped = true;
            Interlocked.Decrement(ref busy);
        }
    }
}
