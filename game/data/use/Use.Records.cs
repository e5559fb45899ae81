namespace Master;

public static partial class Use
{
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
}
