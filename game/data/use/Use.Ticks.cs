namespace Master;

public static partial class Use
{
    public static float TotalTimeCheck;
    /// <summary>Set back to 0 whenever the player arrives somewhere or starts again.</summary>
    public static float TimeCheck;

    /// <summary>True once for each second of play.</summary>
    public static bool GetTotalTime(float time_tick) => Second(ref TotalTimeCheck, time_tick);

    /// <summary>True once for each second that counts as survived.</summary>
    public static bool GetTimeExp(float time_tick) => Second(ref TimeCheck, time_tick);

    // A long frame leaves its surplus to the next calls, so that no second is lost.
    static bool Second(ref float gathered, float time_tick)
    {
        gathered += time_tick;
        if (gathered < 1) return false;
        gathered -= 1;
        return true;
    }
}
