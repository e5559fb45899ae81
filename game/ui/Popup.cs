namespace Tallowmark;

/// <summary>Pop-ups by their numbers. What each says stands 1520 rows further on in <c>LocalData.csv</c>.</summary>
public static class Popup
{
    /// <summary>Why a door stays shut.</summary>
    public const int
        OwnDoor = 1, AsksForWord = 2, PinnedNote = 4, SisterHasKey = 5, ChurchHasKey = 6, SteelDoor = 7, CityHallKey = 8, OrdersOnly = 9, NeedsMap = 15,
        BlueCard = 18, ReaderDark = 19, NoPower = 20, NoHandle = 21, RedCard = 22, WordOfTheNight = 23;

    /// <summary>Hints, questions, and what went wrong.</summary>
    public const int
        EmptyHands = 3, GreenArrows = 10, NotSaved = 11, SafePlace = 12, CopyFailed = 13, SignInFailed = 14, LeaveWatch = 16, Jammed = 17,
        CallBack = 24, BoxEmpty = 25, NothingToTrade = 26;
}
