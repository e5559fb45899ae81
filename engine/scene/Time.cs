namespace Wick;

/// <summary>Seconds. Game time stands still at scale 0, real time never does.</summary>
public static class Time
{
    public static float Scale => Keeper?.Invoke() ?? 1;

    /// <summary>Says how fast game time goes. Without one it goes like real time.</summary>
    public static Func<float>? Keeper { get; set; }

    /// <summary>Game seconds since the last frame.</summary>
    public static float Delta { get; private set; }

    public static float RealDelta { get; private set; }
    public static double Game { get; private set; }
    public static double Real { get; private set; }
    public static long Frame { get; private set; }

    // After a stall no countdown may be over at once.
    const float Longest = 0.1f;

    internal static void Advance(float seconds)
    {
        RealDelta = Math.Min(seconds, Longest);
        Delta = RealDelta * Scale;
        Real += RealDelta;
        Game += Delta;
        Frame++;
    }

    internal static void Reset()
    {
        Keeper = null;
        Delta = RealDelta = 0;
        Game = Real = Frame = 0;
    }
}
