namespace Master;

/// <summary>
/// The accessors through which every component reads the state of the game. Components keep ids and ask here
/// each time, so nobody holds a record that has been replaced or deleted.
/// </summary>
public static partial class Use
{
    public static GameData.PlayerInfo GetPI() => GameData.PI;
    public static GameData.BaseInfo GetBI() => GameData.BI;
    public static GameData.EnvironmentInfo GetEI() => GameData.EI;
    public static GameData.EnvironmentInfo GetEID() => GameData.EID;
    public static GameData.DefenceInfo GetDI() => GameData.DI;
    public static GameData.DefenceInfoGame GetDIG() => GameData.DIG;
    public static GameData.AdInfo GetAd() => GameData.AI;
    public static Dictionary<string, int> GJI() => GameData.JournalList;
    public static Dictionary<string, GameData.AchievementInfo> GAI() => GameData.AchievementList;
    public static Dictionary<string, int> GMI() => GameData.MissionList;
    public static List<GameData.SupplyInfo> GetSI() => GameData.SupplyList;

    /// <summary>The player has found this paper, or lived through this scene.</summary>
    public static bool Knows(int paper) => GameData.JournalList.ContainsKey(paper.ToString());

    /// <summary>The player bears the name of a test build; without one nobody does.</summary>
    public static bool IsTestName => BaseData.TestName is { } name && GameData.PI.name == name;

    /// <summary>Counts one event. True when it completed a level of the achievement; the tutorial counts nothing.</summary>
    public static bool SetAchievement(int num_type, int num_lowtype, int num_targetindex) =>
        GameData.BI.tutorial == 1 && GameData.AddAchievement(num_type, num_lowtype, num_targetindex);

    public static void SetRepairItem(string num_item, int num_dex) => GameData.RepairItem(num_item, num_dex);
    public static void SetRemodelItem(string num_item, int num_dex) => GameData.RemodelItem(num_item, num_dex);
    public static void SetImproveItem(string num_item, int num_dex) => GameData.ImproveItem(num_item, num_dex);

    // ---- characters and items

    /// <summary>The character of this id, or null.</summary>
    public static GameData.CharacterInfo? CCD(string num) => GameData.CharDic.GetValueOrDefault(num);

    /// <summary>The state of a character that is known to exist.</summary>
    public static GameData.HumanData CCDH(string num) => GameData.CharDic[num].humaninfo;

    /// <summary>Removes the character; true when it was there.</summary>
    public static bool CCDD(string num) => GameData.CharDic.Remove(num);

    /// <summary>The item of this id, or null.</summary>
    public static GameData.ItemInfo? GID(string num) => GameData.ItemDic.GetValueOrDefault(num);

    public static bool ItemCheckSimple(string num_item) => GameData.ItemDic.ContainsKey(num_item);

    /// <summary>Removes the item; true when it was there. Lists that hold the id are the caller's business.</summary>
    public static bool GIDR(string num) => GameData.ItemDic.Remove(num);

    // For an item that is known to be there and of that kind. Who doesn't know asks GID(num)?.weaponinfo and the like.
    public static GameData.WeaponData GIDW(string num) => GameData.ItemDic[num].weaponinfo!;
    public static GameData.UseItemData GIDU(string num) => GameData.ItemDic[num].useiteminfo!;
    public static GameData.CostumeData GIDC(string num) => GameData.ItemDic[num].costumeinfo!;
    public static GameData.ActiveData GIDA(string num) => GameData.ItemDic[num].activeinfo!;
    public static GameData.DoorData GIDD(string num) => GameData.ItemDic[num].doorinfo!;
    public static GameData.JournalData GIDJ(string num) => GameData.ItemDic[num].journalinfo!;
    public static GameData.SubwayData GIDS(string num) => GameData.ItemDic[num].subwayinfo!;

    /// <summary>Cells that the item takes in an inventory.</summary>
    public static int GetInvenSlot(string num) => GameData.ItemDic[num] switch
    {
        { weaponinfo: { } weapon } => weapon.inven,
        { useiteminfo: { } stack } => stack.inven,
        { costumeinfo: { } costume } => costume.inven,
        _ => 1,
    };

    // ---- places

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
