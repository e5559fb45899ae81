namespace Tallowmark;

/// <summary>A wall or gate that closes a part of the city until the story opens it.</summary>
/// <param name="Place">The cell that it stands in, or the row of the building.</param>
/// <param name="Side">The side of the cell that it closes; -1 if it stands round something.</param>
/// <param name="Opener">The mission that opens it, or what else must have happened. One without is always open.</param>
/// <param name="Look">What stands there until then. Only a gate leaves something behind.</param>
/// <param name="Length">Along this length the player is told about it.</param>
/// <param name="Why">Text that says what is missing.</param>
/// <param name="Way">Text that says where one gets through, once it is open.</param>
public sealed record StoryWall(string Place, int Side, string Opener, string Look, float Length = 0, int Why = 0, int Way = 0)
{
    public const string Gate = "Wall_Close";
    public const int Warehouse = 17, Laboratory = 18;

    const int North = CityWays.North, East = CityWays.East, South = CityWays.South, Inside = -1;

    /// <summary>By the number of their marker.</summary>
    public static readonly IReadOnlyDictionary<int, StoryWall> All = new Dictionary<int, StoryWall>
    {
        [1] = new("150028150028", East, "501003", "BridgeWall_0", 20, 670, 1241),
        [2] = new("150038150029", East, "501031", Gate, 20, 1057, 1242),
        [3] = new("150040150045", North, "501080", Gate, 20, 414),
        [4] = new("150033150039", North, "", Gate, Way: 1243),
        [11] = new("150032150035", North, "501012", "MazeCityWall_0", 205, 680, 1244),
        [12] = new("150037150037", East, "501022", "MazeCityWall_0", 205, 315, 1245),
        [13] = new("150036150039", North, "501022", "MazeCityWall_0", 205, 315, 1246),
        [14] = new("150037150039", East, "501022", "MazeCityWall_1", 150, 315, 1245),
        [15] = new("150037150039", North, "501022", "MazeCityWall_2", 50, 315, 1246),
        [16] = new("150040150040", Inside, "501027", "CityHallWall_0"),
        [Warehouse] = new("120", Inside, "", "Warehouse_0"),
        [Laboratory] = new("150042150026", North, "LabolatoryOpen", Gate, 16, Way: 1248),
        [19] = new("150044150041", East, "501060", Gate, 20),
        [20] = new("150043150029", North, "501034", "LaboratoryWall_0", 50, 671, 1247),
        [21] = new("150042150030", South, "501034", "LaboratoryWall_1", 230, 671, 1247),
    };

    public bool IsOpen => Opener == "" || Use.GMI().ContainsKey(Opener) || Use.isMBOpen(Opener);

    /// <summary>The one that closes a side of a cell.</summary>
    public static StoryWall? At(string cell, int side) => All.Values.FirstOrDefault(wall => wall.Place == cell && wall.Side == side);
}
