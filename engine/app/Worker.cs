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
        // Without a window no picture is late: the work is done at once, and how busy the machine is changes nothing in the game.
        if (Display.HasWindow) new Thread(Run) { IsBackground = true, Name = "worker" }.Start();
        else Run();
        return worker;

        void Run()
        {
            try { work(); }
            catch (Exception error) { worker.Failure = error; }
            worker.stopped = true;
        }
    }
}
