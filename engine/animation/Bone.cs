namespace Wick;

/// <summary>The 16 rigid parts of a person, in the order of their matrices.</summary>
public static class Bone
{
    public const int Pelvis = 0, Chest = 1, Head = 2;
    public const int ArmL = 3, ForearmL = 4, HandL = 5;
    public const int ArmR = 6, ForearmR = 7, HandR = 8;
    public const int ThighL = 9, ShinL = 10, FootL = 11;
    public const int ThighR = 12, ShinR = 13, FootR = 14;

    /// <summary>The thing in the right hand: the grip is its origin, it points along -y.</summary>
    public const int Held = 15;

    public const int Count = 16;
}
