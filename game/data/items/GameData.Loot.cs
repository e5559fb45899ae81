using static Master.GameData.ActiveData;
using static Master.GameData.UseItemData;

namespace Master;

public static partial class GameData
{
    /// <summary>
    /// Draws a row of the weapon, use-item or costume table among those of a type, by their drop weights;
    /// weapons of any type for type 0. 0 when no row can drop.
    /// </summary>
    public static int ItemGenNum(int input_gentype, int input_type) => input_gentype switch
    {
        Weapon => Pick(BaseData.WeaponData, row => input_type == 0 || row.type == input_type ? row.dc : 0),
        UseItem => Pick(BaseData.UseItemData, row => row.type == input_type && row.index != Ware.PocketLint ? row.dc : 0),
        Costume => Pick(BaseData.CostumeData, row => row.type == input_type ? row.dc : 0),
        _ => 0,
    };

    /// <summary>Whether what lies in a street or a room to be used up is food, medicine or something else.</summary>
    public static int TypeLyingAbout() => Rand.Range(0, 100) switch
    {
        < 7 => Rounds,
        < 21 => Medicine,
        < 71 => Food,
        < 86 => Coins,
        < 91 => Batteries,
        < 96 => Materials,
        _ => Lures,
    };

    static int Pick<T>(Dictionary<int, T> table, Func<T, int> weight)
    {
        int left = RandomGenerator.New().Next(0, table.Values.Sum(weight)) + 1;
        for (int row = 1; row <= table.Count; row++)
        {
            left -= weight(table[row]);
            if (left <= 0) return row;
        }
        return 0;
    }

    static bool Chance(Random dice, int percent) => dice.Next(0, 100) < percent;

    /// <summary>Something that turned up; row 0 is nothing.</summary>
    record struct Find(int Kind, int Row, int Amount);

    static Find Draw(int kind, int type, int percent, LootOdds odds, Random dice)
    {
        if (!Chance(dice, percent)) return default;
        int row = ItemGenNum(kind, type);
        int amount = kind == UseItem ? odds.Amount(type, dice) : 1;
        return amount == 0 ? default : new(kind, row, amount);
    }

    /// <summary>Any weapon, use item or costume, or nothing at all.</summary>
    static Find DrawAny(int kind, LootOdds odds, Random dice) => kind switch
    {
        Weapon => Draw(kind, 0, odds.Weapon, odds, dice),
        UseItem => Draw(kind, AnyUseItemType(dice), odds.UseItem, odds, dice),
        Costume => Draw(kind, CostumeData.Wearable, odds.Costume, odds, dice),
        _ => default,
    };

    /// <summary>101 to 108, but never the bomb: that one is built, not found.</summary>
    static int AnyUseItemType(Random dice)
    {
        int type = dice.Next(Rounds, Lures);
        return type == Bombs ? Lures : type;
    }

    static void FirstContents(ActiveData active)
    {
        switch (active.type)
        {
            case Container or OldCorpse: FillContainer(active); break;
            case Machine: FillMachine(active); break;
            case SupplyBox: FillCrate(active); break;
        }
    }

    /// <summary>What a container holds when it comes into the world: first what it tends to hold, then anything.</summary>
    static void FillContainer(ActiveData box)
    {
        var dice = RandomGenerator.New();
        for (int slot = 0; slot < box.size; slot++)
            Put(box, slot < box.subinfo.Count ? DrawByRule(box.subinfo[slot], dice) : DrawAny(dice.Next(1, 4), LootOdds.Stray, dice));
    }

    static Find DrawByRule(ActiveInfo rule, Random dice)
    {
        int percent = (rule.itemtype, rule.type) switch
        {
            (Weapon, 0) => 49,
            (Weapon, WeaponData.Melee) => 29,
            (Weapon, WeaponData.Gun) => 19,
            (UseItem, _) => 39,
            (Costume, _) => 14,
            _ => 0,
        };
        return Draw(rule.itemtype, rule.type, percent, LootOdds.Expected, dice);
    }

    /// <summary>Four stacks of what the machine sells; one ware may stand there twice.</summary>
    static void FillMachine(ActiveData machine)
    {
        if (machine.subinfo.Count == 0) return;

        var dice = RandomGenerator.New();
        for (int stack = 0; stack < 4; stack++)
        {
            int ware = machine.subinfo[dice.Next(0, machine.subinfo.Count)].index;
            int amount = dice.Next(0, 100) switch { < 16 => 0, < 51 => 1, < 81 => 2, < 96 => 3, _ => 4 };
            var id = NewItem(UseItem, ware, amount);
            if (id != "") machine.carryitem.Add(id);
        }
    }

    /// <summary>A crate holds ten things, whatever they are.</summary>
    static void FillCrate(ActiveData crate)
    {
        var dice = RandomGenerator.New();
        // Some 150 draws fill it. The bound only matters when the tables have nothing to offer.
        for (int draw = 0; draw < 3000 && crate.carryitem.Count < 10; draw++)
        {
            // Weapons are rare and use items common.
            int kind = dice.Next(1, 4);
            if (kind != UseItem) kind = dice.Next(1, 4);
            if (kind == Weapon) kind = dice.Next(1, 4);
            Put(crate, DrawAny(kind, LootOdds.Crate, dice));
        }
    }

    /// <summary>Time has passed: the container may have gained something.</summary>
    public static void AddItemGen(string num_item)
    {
        var box = Use.GIDA(num_item);
        var dice = RandomGenerator.New();
        bool anything = box.subinfo.Count == 0 || dice.Next(0, 2) != 0;
        // One time in four nothing comes.
        Put(box, anything ? DrawAny(dice.Next(1, 5), LootOdds.Restock, dice) : RestockByRules(box, dice));
    }

    static Find RestockByRules(ActiveData box, Random dice)
    {
        // Kind and type may come from two different rules; a pair that no row fits adds nothing.
        int kind = box.subinfo[dice.Next(0, box.subinfo.Count)].itemtype;
        int type = box.subinfo[dice.Next(0, box.subinfo.Count)].type;
        return kind switch
        {
            Weapon => Draw(kind, 0, 29, LootOdds.RestockExpected, dice),
            UseItem => Draw(kind, type, 49, LootOdds.RestockExpected, dice),
            Costume => Draw(kind, type, 7, LootOdds.RestockExpected, dice),
            _ => default,
        };
    }

    /// <summary>Makes what was drawn and lays it in; use items first fill the stacks that are there.</summary>
    static void Put(ActiveData box, Find find)
    {
        if (find.Row == 0) return;
        int amount = find.Kind == UseItem ? Pour(box, find.Row, find.Amount) : find.Amount;
        if (amount == 0) return;

        var id = NewItem(find.Kind, find.Row, amount);
        if (id != "") box.carryitem.Add(id);
    }

    /// <summary>Fills the container's stacks of the row and returns what is left over.</summary>
    static int Pour(ActiveData box, int row, int amount)
    {
        foreach (var stack in StacksOf(box.carryitem))
        {
            if (stack.index != row) continue;
            int moved = Math.Clamp(stack.maxcount - stack.amount, 0, amount);
            stack.amount += moved;
            amount -= moved;
        }
        return amount;
    }
}
