namespace Master;

public static partial class Use
{
    /// <summary>The template and rotation of a map cell, or null outside the city.</summary>
    public static BaseData.MapInfo? GetMapList(string num_mapindex) => BaseData.MapList.GetValueOrDefault(num_mapindex);

    /// <summary>What a map cell holds, or null when it has never been visited.</summary>
    public static GameData.MapInfo? GetMapInfo(string num_mapindex) => GameData.MapDic.GetValueOrDefault(num_mapindex);

    public static GameData.BuildingInfo? GetBuildingInfo(string num_buildingindex) =>
        GameData.BuildingDic.GetValueOrDefault(num_buildingindex);

    public static BaseData.SubwayInfo? GetSubway(int num_temp) => BaseData.SubwayList.GetValueOrDefault(num_temp);

    /// <summary>Notes that a place is discovered or a deed done. Only the presence of the name counts.</summary>
    public static void MBOpen(string name_map) => GameData.MBOpen.TryAdd(name_map, 0);

    public static bool isMBOpen(string name_map) => GameData.MBOpen.ContainsKey(name_map);

    /// <summary>The 5 x 5 colour codes that stand for a map cell on the map page.</summary>
    public static int[] GetMapColor(int num_map) =>
        BaseData.SmallMapName.TryGetValue(num_map, out var map) ? map.color : new int[25];
}
