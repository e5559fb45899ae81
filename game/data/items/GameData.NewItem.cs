using static Master.GameData.ActiveData;
using static Master.GameData.UseItemData;

namespace Master;

public static partial class GameData
{
    /// <summary>
    /// Brings an item into existence and returns its id, or the empty text when nothing was made. The caller decides
    /// where the id goes. What <paramref name="input_index"/> and <paramref name="input_amount"/> mean depends on the kind.
    /// </summary>
    public static string NewItem(int input_gentype, Vector3Save input_pos, Vector3Save input_rot, int input_index, int input_amount)
    {
        if (input_gentype is < Weapon or > Subway) return "";
        // This row stands for nothing at all.
        if (input_gentype == UseItem && input_index == Ware.PocketLint) return "";

        var dice = RandomGenerator.New();
        var item = new ItemInfo { itemtype = input_gentype, pos = Copy(input_pos), rot = Copy(input_rot) };
        switch (input_gentype)
        {
            case Weapon: item.weaponinfo = MakeWeapon(BaseData.WeaponData[input_index], dice); break;
            case UseItem: item.useiteminfo = MakeStack(BaseData.UseItemData[input_index], input_amount, dice); break;
            case Costume: item.costumeinfo = MakeCostume(BaseData.CostumeData[input_index], dice); break;
            case Active: item.activeinfo = MakeActive(BaseData.ActiveData[input_index]); break;
            case Door: item.doorinfo = MakeDoor(input_index, input_amount); break;
            case Journal: item.journalinfo = new JournalData { num = input_amount + input_index * 1000 }; break;
            case Subway: item.subwayinfo = new SubwayData { index = input_index, openclose = input_amount }; break;
        }

        var id = FreeId(ItemDic);
        ItemDic.Add(id, item);
        if (item.activeinfo is { } box) FirstContents(box);
        return id;
    }

    /// <summary>Nine digits that the store doesn't hold yet.</summary>
    static string FreeId<T>(Dictionary<string, T> store)
    {
        string id;
        do id = RandomGenerator.New().Next(100_000_000, 1_000_000_000).ToString();
        while (store.ContainsKey(id));
        return id;
    }

    static Vector3Save Copy(Vector3Save place) => new() { x = place.x, y = place.y, z = place.z };

    /// <summary>Makes an item whose place doesn't matter: it is carried, or lies in something.</summary>
    public static string NewItem(int kind, int row, int amount) => NewItem(kind, new(), new(), row, amount);

    /// <summary>Makes a stack of exactly so many.</summary>
    public static string NewStack(int row, int amount)
    {
        var id = NewItem(UseItem, row, amount);
        Use.GIDU(id).amount = amount;
        return id;
    }

    /// <summary>Without one a workbench brings no good grades and no modifications.</summary>
    static bool PlayerExists => CharDic.ContainsKey("1");

    /// <summary>The player's level, which decides about quality; 0 while there is no player.</summary>
    static int PlayerLevel => CharDic.TryGetValue("1", out var player) ? player.humaninfo.survivallevel : 0;

    static WeaponData MakeWeapon(BaseData.WeaponDataOrigin row, Random dice)
    {
        var weapon = WeaponData.Roll(row, dice);
        weapon.DrawQuality(row, dice);
        return weapon;
    }

    static CostumeData MakeCostume(BaseData.CostumeDataOrigin row, Random dice)
    {
        var costume = CostumeData.Roll(row, dice);
        costume.DrawQuality(row, dice);
        return costume;
    }

    /// <summary>A stack of <paramref name="amount"/>; 0 lets chance decide, less than 0 makes an empty one.</summary>
    static UseItemData MakeStack(BaseData.UseItemDataOrigin row, int amount, Random dice) => new()
    {
        index = row.index,
        name = row.name,
        type = row.type,
        lowtype = row.lowtype,
        effect = [.. row.effect.Select(effect => new EffectInfo { type = effect.type, level = effect.level })],
        weight = row.weight * 0.001f,
        amount = amount == 0 ? UsualAmount(row.type, dice) : Math.Max(amount, 0),
        maxcount = row.maxcount,
        price = row.price,
        inven = row.inven,
        info = row.info,
        exp = row.exp,
        time = BI.totaltime,
    };

    static int UsualAmount(int type, Random dice) => type switch
    {
        Rounds => dice.Next(3, 8),
        Food or Materials => dice.Next(1, 3),
        Coins => dice.Next(1, 5),
        _ => 1,
    };

    /// <summary>A piece of furniture as its table row describes it, still empty.</summary>
    static ActiveData MakeActive(BaseData.ActiveOrigin row)
    {
        var active = new ActiveData
        {
            index = row.index,
            name = row.name,
            type = row.type,
            lowtype = row.lowtype,
            size = row.size,
            time = BI.totaltime,
        };
        // Containers remember what they tend to hold, vending machines what they sell.
        if (row.type is Container or OldCorpse)
            active.subinfo = [.. row.subinfo.Select(rule => new ActiveInfo { itemtype = rule.itemtype, type = rule.type })];
        if (row.type == Machine)
            active.subinfo = [.. row.subinfo.Select(ware => new ActiveInfo { index = ware.index })];
        return active;
    }

    /// <summary>The row of the cartridges of a calibre, or 0 when there are none.</summary>
    public static int AmmunitionRow(int ammo)
    {
        for (int row = 1; row <= BaseData.UseItemData.Count; row++)
            if (BaseData.UseItemData[row].type == Rounds && BaseData.UseItemData[row].lowtype == ammo) return row;
        return 0;
    }
}
