namespace Wick;

/// <summary>
/// The numbers of a pose, by their place in its array: where hips, hands and feet are, how trunk and head are turned.
/// Turns are degrees in the character's own space (x right, y up, z forward): pitch + leans forwards, yaw + turns right,
/// roll + leans left. Hands count from their shoulder and feet from the middle line as (out, up, forward), so left and
/// right read the same.
/// </summary>
public static class Channel
{
    public const int Hip = 0, Pelvis = 3, Chest = 6, Head = 9;
    public const int HandL = 12, ElbowL = 15, WristL = 16;
    public const int HandR = 19, ElbowR = 22, WristR = 23;
    public const int FootL = 26, SoleL = 29, KneeL = 31;
    public const int FootR = 32, SoleR = 35, KneeR = 37;

    /// <summary>1: the right wrist gives the direction of the held thing, not of the hand.</summary>
    public const int Hold = 38;

    /// <summary>1: the left hand lies on the held thing, <see cref="GripAt"/> in front of the right one.</summary>
    public const int Grip = 39, GripAt = 40;

    /// <summary>The length of a pose: a few spare places make it fit the vector unit.</summary>
    public const int Count = 48;

    const int ArmLength = HandR - HandL, LegLength = FootR - FootL;

    /// <summary>What the clip files call the channels.</summary>
    internal static readonly Dictionary<string, (int First, int Length)> ByName = new()
    {
        ["hip"] = (Hip, 3), ["pelvis"] = (Pelvis, 3), ["chest"] = (Chest, 3), ["head"] = (Head, 3),
        ["handL"] = (HandL, 3), ["elbowL"] = (ElbowL, 1), ["wristL"] = (WristL, 3),
        ["handR"] = (HandR, 3), ["elbowR"] = (ElbowR, 1), ["wristR"] = (WristR, 3),
        ["footL"] = (FootL, 3), ["soleL"] = (SoleL, 2), ["kneeL"] = (KneeL, 1),
        ["footR"] = (FootR, 3), ["soleR"] = (SoleR, 2), ["kneeR"] = (KneeR, 1),
        ["hold"] = (Hold, 1), ["grip"] = (Grip, 2),
    };

    public static bool IsTrunk(int channel) => channel is >= Chest and < HandL;

    /// <summary>Above the belt: what a weapon or an errand may take over while the legs walk on.</summary>
    public static bool IsUpper(int channel) => channel is >= Chest and < FootL or >= Hold;

    /// <summary>Exchanges left and right.</summary>
    public static void Mirror(ReadOnlySpan<float> from, Span<float> to)
    {
        from.CopyTo(to);
        to[Hip] = -from[Hip];
        for (int turn = Pelvis; turn <= Head; turn += 3)
        {
            to[turn + 1] = -from[turn + 1];
            to[turn + 2] = -from[turn + 2];
        }
        from.Slice(HandL, ArmLength).CopyTo(to[HandR..]);
        from.Slice(HandR, ArmLength).CopyTo(to[HandL..]);
        from.Slice(FootL, LegLength).CopyTo(to[FootR..]);
        from.Slice(FootR, LegLength).CopyTo(to[FootL..]);
    }
}
