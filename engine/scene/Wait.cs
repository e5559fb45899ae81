namespace Wick;

/// <summary>What a routine waits for; yield it at once. No wait ends in the frame in which it began.</summary>
public sealed class Wait
{
    // A routine takes the goal over as soon as it gets this object. Flickering lamps ask for another span ten times a second.
    static readonly Wait told = new();

    internal readonly record struct Aim(double End, bool ByClock = false, Func<bool>? Test = null)
    {
        // Sums of frame times differ from the written seconds in the last digits.
        public bool Reached => Test?.Invoke() ?? (ByClock ? Time.Real : Time.Game) >= End - 1e-5;
    }

    internal Aim Goal { get; private set; }

    Wait() { }

    /// <summary>Seconds of game time: halted while the time scale is 0.</summary>
    public static Wait Game(float seconds) => For(new(Time.Game + seconds));

    /// <summary>Seconds by the clock.</summary>
    public static Wait Real(float seconds) => For(new(Time.Real + seconds, ByClock: true));

    /// <summary>Until a test is true; it is asked once in every frame.</summary>
    public static Wait Until(Func<bool> test) => For(new(0, Test: test));

    static Wait For(Aim goal)
    {
        told.Goal = goal;
        return told;
    }
}
