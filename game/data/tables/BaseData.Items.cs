using static Master.GameData.ActiveData;

namespace Master;

/// <summary>What things are made from.</summary>
public static partial class BaseData
{
    public static Dictionary<int, WeaponDataOrigin> WeaponData;
    public static Dictionary<int, UseItemDataOrigin> UseItemData;
    public static Dictionary<int, CostumeDataOrigin> CostumeData;
    public static Dictionary<int, BuffEffectOrigin> BuffData;
    public static Dictionary<int, ActiveOrigin> ActiveData;
    public static Dictionary<int, DefenceItemInfo> DefenceItem;

    public class WeaponDataOrigin
    {
        public int index;
        public int name;
        /// <summary>1 melee weapon, 2 firearm, 3 bare hands, 4 a zombie's attack.</summary>
        public int type;
        public int lowtype;
        public int mindam;
        public int maxdam;
        public int dura;
        public int duradecre;
        /// <summary>Percent.</summary>
        public int accuracy;
        public int noise;
        /// <summary>Milliseconds between two attacks.</summary>
        public int rof;
        /// <summary>Stamina of an attack, in tenths.</summary>
        public int us;
        /// <summary>How often it turns up; 0 never.</summary>
        public int dc;
        /// <summary>Tenths of a kilogram.</summary>
        public int weight;
        /// <summary>Percent.</summary>
        public int critical;
        /// <summary>Reach in tenths.</summary>
        public int range;
        /// <summary>Milliseconds to reload.</summary>
        public int rt;
        public int mag;
        /// <summary>Sub-type of the cartridges that fit.</summary>
        public int ammo;
        /// <summary>Thousandths.</summary>
        public int recoil;
        public int price;
        public int inven;
    }

    public class UseItemDataOrigin
    {
        public int index;
        public int name;
        public int type;
        public int lowtype;
        public List<EffectInfo> effect = [];
        public int dc;
        /// <summary>Grams of one unit.</summary>
        public int weight;
        public int maxcount;
        public int price;
        public int inven;
        public int info;
        public int exp;
    }

    /// <summary>An effect by its number, and how strong it is.</summary>
    public class EffectInfo
    {
        public int type;
        public int level;
    }

    public class CostumeDataOrigin
    {
        public int index;
        public int name;
        public int type;
        public int lowtype;
        public int dura;
        public int dc;
        /// <summary>Tenths of a kilogram.</summary>
        public int weight;
        // Percent. Here blows come before shots; in the character tables it is the other way round.
        public int meleereg;
        public int gunreg;
        public int bioreg;
        public int walkspeedbonus;
        /// <summary>Inventory cells that it gives its wearer.</summary>
        public int carrymax;
        public int price;
        public int inven;
    }

    public class BuffEffectOrigin
    {
        public int index;
        public int name;
        public int type;
        public int lowtype;
        /// <summary>1 good, 2 bad.</summary>
        public int goodbad;
        public int effect;
        public int timemin;
        public int timemax;
        public int maxlevel;
    }

    /// <summary>Furniture and other things that can be used where they stand.</summary>
    public class ActiveOrigin
    {
        public int index;
        public int name;
        public int type;
        public int lowtype;
        public int size;
        public List<ActiveInfo> subinfo = [];
    }

    /// <summary>What a container tends to hold (<c>itemtype</c> and <c>type</c>) or what a machine sells (<c>index</c>).</summary>
    public class ActiveInfo
    {
        public int itemtype;
        public int type;
        public int index;
    }

    /// <summary>Barricade, guns and claymores of the defence room.</summary>
    public class DefenceItemInfo
    {
        public int index;
        public int type;
        public int lowtype;
        public int mindam;
        public int maxdam;
        public int dura;
        public int acc;
        public int rof;
        public int cri;
        public int slow;
        public int reload;
        public int magazine;
        public int recoil;
        /// <summary>For the options 1 to 5: base price (1), price step (2), gain per level (3), highest level (4, 0 = none).</summary>
        public int[,] upgrade = new int[7, 5];
    }

    public static void WeaponInit(Dictionary<string, string> info_ori)
    {
        foreach (var row in TableRow.Of(info_ori, "WeaponData"))
        {
            row.Add(WeaponData, row.Int(0), new WeaponDataOrigin
            {
                index = row.Int(0),
                name = row.Int(1),
                type = row.Int(2),
                lowtype = row.Int(3),
                mindam = row.Int(4),
                maxdam = row.Int(5),
                dura = row.Int(6),
                duradecre = row.Int(7),
                accuracy = row.Int(8),
                noise = row.Int(9),
                rof = row.Int(10),
                us = row.Int(11),
                dc = row.Int(12),
                weight = row.Int(13),
                critical = row.Int(14),
                range = row.Int(15),
                rt = row.Int(16),
                mag = row.Int(17),
                ammo = row.Int(18),
                recoil = row.Int(19),
                price = row.Int(20),
                inven = row.Int(21),
            });
        }
    }

    public static void UseItemInit(Dictionary<string, string> info_ori)
    {
        foreach (var row in TableRow.Of(info_ori, "UseItemData"))
        {
            row.Add(UseItemData, row.Int(0), new UseItemDataOrigin
            {
                index = row.Int(0),
                name = row.Int(1),
                type = row.Int(2),
                lowtype = row.Int(3),
                effect = row.Pairs(4, 5, (type, level) => new EffectInfo { type = type, level = level }),
                dc = row.Int(6),
                weight = row.Int(7),
                maxcount = row.Int(8),
                price = row.Int(9),
                inven = row.Int(10),
                info = row.Int(11),
                exp = row.Int(12),
            });
        }
    }

    public static void CostumeInit(Dictionary<string, string> info_ori)
    {
        foreach (var row in TableRow.Of(info_ori, "CostumeData"))
        {
            row.Add(CostumeData, row.Int(0), new CostumeDataOrigin
            {
                index = row.Int(0),
                name = row.Int(1),
                type = row.Int(2),
                lowtype = row.Int(3),
                dura = row.Int(4),
                dc = row.Int(5),
                weight = row.Int(6),
                meleereg = row.Int(7),
                gunreg = row.Int(8),
                bioreg = row.Int(9),
                walkspeedbonus = row.Int(10),
                carrymax = row.Int(11),
                price = row.Int(12),
                inven = row.Int(13),
            });
        }
    }

    public static void BuffInit(Dictionary<string, string> info_ori)
    {
        foreach (var row in TableRow.Of(info_ori, "BuffData"))
        {
            row.Add(BuffData, row.Int(0), new BuffEffectOrigin
            {
                index = row.Int(0),
                name = row.Int(1),
                type = row.Int(2),
                lowtype = row.Int(3),
                goodbad = row.Int(4),
                effect = row.Int(5),
                timemin = row.Int(6),
                timemax = row.Int(7),
                maxlevel = row.Int(8),
            });
        }
    }

    public static void BoxInit(Dictionary<string, string> info_ori)
    {
        foreach (var row in TableRow.Of(info_ori, "ActiveObjData"))
        {
            row.Add(ActiveData, row.Int(0), new ActiveOrigin
            {
                index = row.Int(0),
                name = row.Int(1),
                type = row.Int(2),
                lowtype = row.Int(3),
                size = row.Int(4),
                subinfo = Contents(row),
            });
        }
    }

    static List<ActiveInfo> Contents(TableRow row) => row.Int(2) switch
    {
        Container or Bed or OldCorpse => row.Pairs(5, 6, (kind, type) => new ActiveInfo { itemtype = kind, type = type }),
        Machine => [.. row.Ints(7).Select(ware => new ActiveInfo { index = ware })],
        _ => [],
    };

    public static void DefenceItemInfoInit(Dictionary<string, string> info_ori)
    {
        foreach (var row in TableRow.Of(info_ori, "DefenceData"))
        {
            var item = new DefenceItemInfo
            {
                index = row.Int(0),
                type = row.Int(1),
                lowtype = row.Int(2),
                mindam = row.Int(3),
                maxdam = row.Int(4),
                dura = row.Int(5),
                acc = row.Int(6),
                rof = row.Int(7),
                cri = row.Int(8),
                slow = row.Int(9),
                reload = row.Int(10),
                magazine = row.Int(11),
                recoil = row.Int(12),
            };
            for (int option = 1; option <= 5; option++)
                for (int value = 1; value <= 4; value++)
                    item.upgrade[option, value] = row.Int(8 + 4 * option + value);
            DefenceItem[item.index] = item;
        }
    }
}
