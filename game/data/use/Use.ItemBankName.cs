namespace Master;

public static partial class Use
{
    /// <summary>
    /// The name under which the object pool keeps the model of an item (<paramref name="num_ori"/> 2) or of a
    /// character (1). <paramref name="num_con"/> says what for: 1 lying in the world, 2 an icon, 3 in a hand,
    /// 4 standing in the world, anything else the plain name.
    /// </summary>
    public static string ItemBankName(int num_ori, string num_item, int num_con)
    {
        var name = num_ori switch
        {
            1 => CharacterModel(CCD(num_item)),
            2 => ItemModel(GID(num_item)),
            _ => "",
        };
        return num_con switch
        {
            1 => "Drop_",
            2 => "Menu_",
            3 => "Hand_",
            4 => "InGame_",
            _ => "",
        } + name;
    }

    static string ItemModel(GameData.ItemInfo? item) => item?.itemtype switch
    {
        GameData.Weapon => "Weapon_" + item.weaponinfo!.index,
        GameData.UseItem => "UseItem_" + item.useiteminfo!.index,
        GameData.Costume => "Costume_" + item.costumeinfo!.index,
        GameData.Active => "ActiveObj_" + item.activeinfo!.index,
        GameData.Door => "DoorObj",
        GameData.Journal => "Journal_" + (item.journalinfo!.num / 1000 - 300),
        GameData.Subway => "SubwayObj",
        _ => "",
    };

    static string CharacterModel(GameData.CharacterInfo? character) => character?.chartype switch
    {
        GameData.Player => "Player_" + character.humaninfo.index,
        GameData.Survivor => "Normal_" + character.humaninfo.index,
        GameData.Outlaw => "Outlaw_" + character.humaninfo.index,
        GameData.Soldier => "Soldier_" + character.humaninfo.index,
        GameData.Zombie => "Zombie_" + character.humaninfo.index,
        GameData.Trader => "Trader_" + character.humaninfo.index,
        _ => "",
    };
}
