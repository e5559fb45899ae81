using static Master.GameData.UseItemData;
using static Master.GameData.WeaponData;

namespace Master;

/// <summary>What people and zombies have on them when they come into the world.</summary>
public static partial class GameData
{
    /// <summary>Rows of the weapon table: what everybody has who has nothing else.</summary>
    const int BareHands = 28, ZombieAttack = 29;

    static void GiveBareHands(HumanData human, int row)
    {
        var hands = NewItem(Weapon, row, 1);
        human.GetItem(hands);
        human.weaponslot = [hands, hands];
    }

    /// <summary>The weapons of the character's table row, each with a chance that grows with the level.</summary>
    static void GiveWeapons(HumanData human, int kind, int level, int[] rows, Random dice)
    {
        foreach (int row in rows)
        {
            if (row == 0 || !HasWeapon(BaseData.WeaponData[row].type, level, dice)) continue;

            var weapon = NewItem(Weapon, row, 1);
            human.GetItem(weapon);
            if (BaseData.WeaponData[row].type == Gun) GiveAmmunition(human, kind, BaseData.WeaponData[row].ammo, dice);
        }
    }

    static bool HasWeapon(int type, int level, Random dice) => type switch
    {
        Melee => Chance(dice, 69) && dice.Next(0, level + 25) >= 26,
        Gun => Chance(dice, 49) && dice.Next(0, level + 50) >= 61,
        Claws => dice.Next(0, level + 50) >= 36,
        _ => false,
    };

    static void GiveAmmunition(HumanData human, int kind, int ammo, Random dice)
    {
        int row = AmmunitionRow(ammo);
        if (row == 0 || kind is Zombie or Trader) return;

        int amount = kind switch { Survivor => dice.Next(0, 10), Outlaw => dice.Next(0, 5), _ => dice.Next(5, 20) };
        human.carryitem.Add(NewItem(UseItem, row, amount));
    }

    /// <summary>The best firearm goes into the hand and the best blade beside it, or the two best blades.</summary>
    static void HoldWeapons(HumanData human)
    {
        var slot = human.weaponslot;
        foreach (var gun in Carried(human, Gun))
            if (Held(slot[0]) is not { type: Gun } || Beats(gun, slot[0])) slot[0] = gun;

        foreach (var blade in Carried(human, Melee))
        {
            switch (Held(slot[0])?.type)
            {
                case null or Hands:
                    slot[0] = blade;
                    break;
                case Melee when Beats(blade, slot[0]):
                    (slot[0], slot[1]) = (blade, slot[0]);
                    break;
                case Gun when Held(slot[1]) is not { type: Melee } || Beats(blade, slot[1]):
                    slot[1] = blade;
                    break;
            }
        }
    }

    static void HoldClaws(HumanData human)
    {
        var slot = human.weaponslot;
        foreach (var claws in Carried(human, Claws))
            if (Beats(claws, slot[0])) (slot[0], slot[1]) = (claws, slot[0]);
    }

    static List<string> Carried(HumanData human, int weapontype) =>
        [.. human.carryitem.Where(id => ItemDic[id].weaponinfo?.type == weapontype)];

    static WeaponData? Held(string id) => id == "" ? null : ItemDic[id].weaponinfo;

    static bool Beats(string weapon, string other) => Use.GIDW(weapon).dammin > Use.GIDW(other).dammin;

    /// <summary>What is found on a dead body later.</summary>
    static void FillPockets(HumanData human, int kind, int level, Random dice)
    {
        int tries = human.IsBig ? 200 : Tries(kind, level, dice);
        for (int i = 0; i < tries; i++)
        {
            var find = DrawAny(dice.Next(1, 4), LootOdds.Pocket, dice);
            if (find.Row == 0) continue;
            Give(human, find.Kind, find.Row, find.Amount);
            // A giant carries as much as a corpse can hold.
            if (human.IsBig && Bulk(human) > 19) break;
        }

        Give(human, UseItem, Ware.Coin, kind == Trader ? dice.Next(7, level / 5 + 14) : dice.Next(0, 3));
        if (dice.Next(0, level + 50) >= 31)
        {
            int food = ItemGenNum(UseItem, Food);
            if (food != 0) Give(human, UseItem, food, dice.Next(1, 3));
        }
    }

    static int Tries(int kind, int level, Random dice)
    {
        int tries = level switch
        {
            < 3 => 20,
            <= 8 => 21 + dice.Next(0, level / 2),
            <= 16 => 22 + dice.Next(1, level / 3),
            _ => 23 + dice.Next(2, level / 4),
        };
        return kind switch
        {
            Zombie => tries + 2 + dice.Next(0, level / 4),
            Trader => tries + 5 + dice.Next(0, level / 3),
            _ => tries,
        };
    }

    static void Give(HumanData human, int kind, int row, int amount) => human.GetItem(NewItem(kind, row, amount));

    /// <summary>Cells that the things would fill in a corpse's container.</summary>
    static int Bulk(HumanData human) => human.carryitem.Sum(id => ItemDic[id].weaponinfo?.inven ?? 1);
}
