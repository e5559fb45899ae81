namespace Tallowmark;

/// <summary>The player's tasks, under the numbers by which the table and saved games know them.</summary>
public enum Mission
{
    LastShift = 501001, Crew, FourDoors, SpareKey, MrsAlbers, BedSeventeen, Lantern, Surveyor, BackWay, Underpass,
    TwoMoths, Northward, Checkpoint, WhiteMarks, Sidings, Bunker, Rubble, ThreeSheets, Fire, Below,
    OtherEnd, Uncle, Church, TwoWitnesses, OldMan, Errand, CityHall, Radio, Orders, NobodyHome,
    WickHouse, NoCurrent, ThreeLetters, AdelaRusk, Assistant, Engineer, WorksTunnel, Nameplate, EightLetters, Down,
    OnceMore, LastStation,
}
