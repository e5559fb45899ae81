namespace Tallowmark;

/// <summary>What the player is told, and gets, when they have come into a building.</summary>
public partial class csManager
{
    /// <summary>Texts that name a place, for buildings from a row on.</summary>
    static readonly (int First, int[] Texts)[] placeNames =
    [
        (111, [968, 969, 983, 995, 996, 992, 696, 697, 158, 161, 726, 1046, 1047, 1049, 1048]),
        (131, [970, 974, 975, 980, 981, 982, 991]),
        (139, [688, 685, 686, 687, 684, 683, 163, 169]),
        (149, [1050, 1051, 1052, 1186]),
        (154, [1187, 1188, 1189, 1190, 1191, 1192, 1193, 1194]),
        (202, [976, 977, 971, 972, 973, 978, 979]),
        (236, [694, 695, 693]),
        (247, [159, 160, 162]),
        (262, [1053, 1054, 1055, 1056]),
    ];

    /// <summary>Documents without which the player doesn't know what the place is.</summary>
    static readonly Dictionary<int, int> knownFrom = new() { [131] = 302001, [204] = 302008, [205] = 302008, [206] = 302008, [249] = 308053 };

    /// <summary>Number of the text that names a place; 0 for one without a name.</summary>
    public static int PlaceName(int building)
    {
        foreach (var (first, texts) in placeNames)
            if (building >= first && building < first + texts.Length) return texts[building - first];
        return 0;
    }

    static void TellPlace(int building)
    {
        if (PlaceName(building) is not 0 and var name && (!knownFrom.TryGetValue(building, out var paper) || Use.Knows(paper)))
            obj_uiboss.Send(nameof(csUI.ActiveSystemText), Use.GetLocal(name));
    }

    void Welcome(GameData.BuildingInfo building, bool isNew, bool fromStreet)
    {
        if (building.type == BuildingType.Shelter) PlayAtPlayer("DoorLock");
        if (isNew && fromStreet)
        {
            csHuman.Count(Deed.HouseFound);
            if (building.type == BuildingType.Shelter) csHuman.Count(Deed.ShelterFound);
            RewardDiscovery(511);
        }
        TellPlace(building.index);

        if (building.index == 158) ActiveMusic(new("MusicOff"));
        // A giant waits in the test hall.
        if (building.index == 159 && isNew) buildinginfo.building!.Send(nameof(csBuilding.InstanceGen), new Arrival(csPlace.Character, GameData.Zombie, 35, 1, new(-6.08f, 0, 6.25f)));

        bool lived = building.type is BuildingType.House or BuildingType.StoryHouse && building.index != 265;
        if (lived && Rand.Range(0, 100) > 85) Start(nameof(BuildingSound_Co), ExitDoor(buildinginfo.building!));
    }
}
