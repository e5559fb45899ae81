using static Master.BuildingType;

namespace Master;

public static partial class GameData
{
    /// <summary>Buildings with a fixed place in the city, which no other door may lead to.</summary>
    public static readonly string[] FixedBuildings =
    [
        "BIN0242", "BIN0610", "BIN0050", "BIN0200", "BIN0350", "BIN0661", "BIN0601", "BIN0192", "BIN0502", "BIN0111",
        "BIN0093", "BIN0571", "BIN0152", "BIN0122", "BIN0670", "BIN0720", "BIN0620", "BIN0060", "BIN0171", "BIN0023",
        "BIN0330", "BIN0440", "BIN0492", "BIN0212", "BIN0163", "BIN0711", "BIN0150", "BIN0300", "BIN0730", "BIN0390",
    ];

    /// <summary>A door of a type, and the building instance behind it where there is one.</summary>
    static DoorData MakeDoor(int type, int building)
    {
        if (type == Outside) return new DoorData();

        var door = new DoorData { type = type, building_conect = FreeId(BuildingDic) };
        if (type is Shelter or StoryPlace or StoryHouse or CartridgeShop or FarExit or WatchRoom) PlaceBuilding(door.building_conect, building, 0);
        if (type == House) PlaceSomeBuilding(door.building_conect, building);
        return door;
    }

    /// <summary>Puts any building of a sort behind a door, if possible one that stands nowhere else this way round.</summary>
    static void PlaceSomeBuilding(string id, int sort)
    {
        var fitting = BaseData.BuildingIndexList
            .Where(index => BaseData.BuildingList[index] is { type: House } row && row.lowtype == sort).ToList();
        if (fitting.Count == 0) return;

        var dice = RandomGenerator.New();
        int building = 0, rotation = 0;
        for (int draw = 0; draw < 20; draw++)
        {
            building = fitting[dice.Next(0, fitting.Count)];
            rotation = dice.Next(0, 4);
            if (!MBOpen.ContainsKey(BuildingCode(building, rotation))) break;
        }
        PlaceBuilding(id, building, rotation);
    }

    /// <summary>A building to which no door of the city leads.</summary>
    public static string NewBuilding(int building)
    {
        var id = FreeId(BuildingDic);
        PlaceBuilding(id, building, 0);
        return id;
    }

    static void PlaceBuilding(string id, int building, int rotation)
    {
        if (building == 0) return;

        // The two places at the far ends of the tunnels stand in no table.
        if (building is 1001 or 1002)
        {
            BuildingDic.Add(id, new BuildingInfo { index = building, type = FarExit, lowtype = building });
            return;
        }
        var row = BaseData.BuildingList[building];
        BuildingDic.Add(id, new BuildingInfo { index = row.index, type = row.type, lowtype = row.lowtype, rot = rotation });
        MBOpen[BuildingCode(building, rotation)] = 1;
    }

    /// <summary>Marks in <c>MBOpen</c> that a building stands somewhere this way round, such as "BIN0242".</summary>
    static string BuildingCode(int building, int rotation) => $"BIN{building:000}{rotation}";
}
