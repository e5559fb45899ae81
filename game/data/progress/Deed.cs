namespace Master;

/// <summary>What the player's achievements count, by the keys of their table.</summary>
public enum Deed
{
    PlaceFound = 401001, HouseFound = 401002, ShelterFound = 401003, StationFound = 401004, ChapterRead = 401005,
    DocumentFound = 401006, SecondSeated = 401013, WarmedByFire = 401014,
    SecondSurvived = 402001, SecondPlayed = 402002, LevelGained = 402003, Death = 402004, MentalBreak = 402005, Trade = 402006, StomachUpset = 402007,
    StruckByHand = 402008, StruckByBlade = 402009, Shot = 402010,
    VirusCaught = 402011, Burn = 402012, WatchHeld = 402013, WatchLost = 402014, DefenceImproved = 402015, ClaymoreFired = 402016,
    Sleep = 405001, HourSlept = 405002, SubwayRide = 405003, CostumeChange = 405004, Purchase = 405005, Repair = 405006, TakenApart = 405007,
    BombLaid = 405008, LureLaid = 405009, BoxUnlocked = 405010, TerminalBeaten = 405011,
}
