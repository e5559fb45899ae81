namespace Master;

/// <summary>Types of buildings, in the table and in saved games. A door has the type of what lies behind it.</summary>
public static class BuildingType
{
    /// <summary>Behind such a door is the street, or the room from which one came.</summary>
    public const int Outside = 0;
    public const int Shelter = 1;
    /// <summary>An ordinary one, drawn at random. As in a story house, people come and go there, and things decay.</summary>
    public const int House = 2;
    public const int StoryPlace = 3, StoryHouse = 4;
    public const int CartridgeShop = 5;
    /// <summary>The end of a long way, somewhere else in the city.</summary>
    public const int FarExit = 6;
    public const int WatchRoom = 9;
}
