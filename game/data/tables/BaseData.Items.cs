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
        /// <summary>Reach in tenths; of a firearm, how far its bullets fly.</summary>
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
        /// <summary>Percent of their pace that a hit takes from its victims, and for how many tenths of a second.</summary>
        public int slow;
        public int slowtime;
        /// <summary>Numbers of the clips of a blow that meets somebody.</summary>
        public int[] hit;
        /// <summary>Kits that a workbench takes to make it anew, and to try other improvements.</summary>
        public int remodel, improve;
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
        /// <summary>What the player's achievements count: 1 medicine, 2 drinks, 3 spirits, 4 snacks, 5 meals, 6 tins; 0 nothing.</summary>
        public int sort;
        public bool IsDrunk => sort is 2 or 3;
        /// <summary>Found food and drink is of many sorts, carried food of five: the row that takes its place; 0 none.</summary>
        public int carriedas;
        /// <summary>How many of a thousand make sick.</summary>
        public int spoilt;
        /// <summary>Text number of what the player is told who uses it.</summary>
        public int told;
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
        /// <summary>Kits that a workbench takes to make it anew, and to try other improvements.</summary>
        public int remodel, improve;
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
        /// <summary>Number of the clip for opening it; less than 0 is silent.</summary>
        public int sound;
        /// <summary>1 when it is worked at with a tool.</summary>
        public int tool;
        public List<ActiveInfo> subinfo = [];
    }

    /// <summary>What a container tends to hold (<c>itemtype</c> and <c>type</c>) or what a machine sells (<c>index</c>).</summary>
    public class ActiveInfo
    {
        public int itemtype;
        public int type;
        public int index;
    }

    public static void WeaponInit(Dictionary<string, string> info_ori) => Load(info_ori, "WeaponData", WeaponData, (row, weapon) =>
        weapon.hit = row.Ints("hit"));

    public static void UseItemInit(Dictionary<string, string> info_ori) => Load(info_ori, "UseItemData", UseItemData, (row, item) =>
        item.effect = row.Pairs("effects", "levels", (type, level) => new EffectInfo { type = type, level = level }));

    public static void CostumeInit(Dictionary<string, string> info_ori) => Load(info_ori, "CostumeData", CostumeData);

    public static void BuffInit(Dictionary<string, string> info_ori) => Load(info_ori, "BuffData", BuffData);

    public static void BoxInit(Dictionary<string, string> info_ori) => Load(info_ori, "ActiveObjData", ActiveData, (row, thing) => thing.subinfo = thing.type switch
    {
        Container or Bed or OldCorpse => row.Pairs("rule kinds", "rule types", (kind, type) => new ActiveInfo { itemtype = kind, type = type }),
        Machine => [.. row.Ints("stock").Select(ware => new ActiveInfo { index = ware })],
        _ => [],
    });
}
