namespace Tallowmark;

/// <summary>The pages of the menu by their numbers. What each does stands in the file of <c>csUI</c> that has its name.</summary>
public static class Menu
{
    public const int
        PlayerInfo = 1, Inventory = 2, Map = 3, Save = 4, Travel = 5, Mission = 6, Journal = 7, Achievement = 8, Options = 9, Help = 11, QuickMenu = 12,
        WatchRoom = 13;

    /// <summary>These only say which panel is open.</summary>
    public const int Hacking = 22, SecretKey = 23, SupplyLock = 24, Subway = 25;
}
