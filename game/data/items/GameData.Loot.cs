namespace Master;

public static partial class GameData
{
    /// <summary>
    /// Draws a row of the weapon (1), use-item (2) or costume (3) table among those of a type, by their drop weights;
    /// weapons of any type for type 0. 0 when no row can drop.
    /// </summary>
    public static int ItemGenNum(int input_gentype, int input_type) => input_gentype switch
    {
        1 => Pick(BaseData.WeaponData, row => input_type == 0 || row.type == input_type ? row.dc : 0),
        2 => Pick(BaseData.UseItemData, row => row.type == input_type && row.index != NothingRow ? row.dc : 0),
        3 => Pick(BaseData.CostumeData, row => row.type == input_type ? row.dc : 0),
        _ => 0,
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

    /// <summary>101 to 108, but never the bomb: that one is built, not found.</summary>
    static int AnyUseItemType(Random dice)
    {
        int type = dice.Next(101, 108);
        return type == 107 ? 108 : type;
    }

    /// <summary>What a container holds when it comes into the world: first what it tends to hold, then anything.</summary>
    static void FillContainer(ActiveData box)
    {
        var dice = RandomGenerator.New();
        for (int slot = 0; slot < box.size; slot++)
        {
            if (slot < box.subinfo.Count) AddByRule(box, box.subinfo[slot], dice);
            else AddAnything(box, dice);
        }
    }

    static void AddByRule(ActiveData box, ActiveInfo rule, Random dice)
    {
        switch (rule.itemtype)
        {
            case 1:
                int percent = rule.type switch { 0 => 49, 1 => 29, 2 => 19, _ => 0 };
                if (Chance(dice, percent)) Put(box, 1, ItemGenNum(1, rule.type), 1);
                break;
            case 2:
                if (Chance(dice, 39)) Put(box, 2, ItemGenNum(2, rule.type), LootAmount.Expected.Draw(rule.type, dice));
                break;
            case 3:
                if (Chance(dice, 14)) Put(box, 3, ItemGenNum(3, rule.type), 1);
                break;
        }
    }

    static void AddAnything(ActiveData box, Random dice)
    {
        switch (dice.Next(1, 4))
        {
            case 1:
                if (Chance(dice, 9)) Put(box, 1, ItemGenNum(1, 0), 1);
                break;
            case 2:
                AddUseItem(box, 24, LootAmount.Stray, dice);
                break;
            case 3:
                if (Chance(dice, 6)) Put(box, 3, ItemGenNum(3, 50), 1);
                break;
        }
    }

    static void AddUseItem(ActiveData box, int percent, LootAmount amounts, Random dice)
    {
        int type = AnyUseItemType(dice);
        if (Chance(dice, percent)) Put(box, 2, ItemGenNum(2, type), amounts.Draw(type, dice));
    }

    /// <summary>Four stacks of what the machine sells; one ware may stand there twice.</summary>
    static void FillMachine(ActiveData machine)
    {
        if (machine.subinfo.Count == 0) return;

        var dice = RandomGenerator.New();
        var wares = Enumerable.Range(0, 4).Select(_ => machine.subinfo[dice.Next(0, machine.subinfo.Count)].index).ToList();
        foreach (int ware in wares)
        {
            int amount = dice.Next(0, 100) switch { < 16 => 0, < 51 => 1, < 81 => 2, < 96 => 3, _ => 4 };
            var id = NewItem(2, ware, amount);
            if (id != "") machine.carryitem.Add(id);
        }
    }

    /// <summary>A crate holds ten things, whatever they are.</summary>
    static void FillCrate(ActiveData crate)
    {
        var dice = RandomGenerator.New();
        // Some 150 draws fill it. The bound only matters when the tables have nothing to offer.
        for (int draw = 0; draw < 3000 && crate.carryitem.Count < 10; draw++) AddToCrate(crate, dice);
    }

    static void AddToCrate(ActiveData crate, Random dice)
    {
        int kind = dice.Next(1, 4);
        if (kind != 2)
        {
            kind = dice.Next(1, 4);
            if (kind == 1) kind = dice.Next(1, 4);
        }
        switch (kind)
        {
            case 1:
                if (Chance(dice, 7)) Put(crate, 1, ItemGenNum(1, 0), 1);
                break;
            case 2:
                AddUseItem(crate, 24, LootAmount.Crate, dice);
                break;
            case 3:
                if (Chance(dice, 5)) Put(crate, 3, ItemGenNum(3, 50), 1);
                break;
        }
    }

    /// <summary>Time has passed: the container may have gained something.</summary>
    public static void AddItemGen(string num_item)
    {
        var box = ItemDic[num_item].activeinfo;
        var dice = RandomGenerator.New();
        if (box.subinfo.Count == 0 || dice.Next(0, 2) != 0) RestockAnything(box, dice);
        else RestockByRules(box, dice);
    }

    static void RestockAnything(ActiveData box, Random dice)
    {
        switch (dice.Next(1, 5))
        {
            case 1:
                if (Chance(dice, 9)) Put(box, 1, ItemGenNum(1, 0), 1);
                break;
            case 2:
                AddUseItem(box, 19, LootAmount.Restock, dice);
                break;
            case 3:
                if (Chance(dice, 5)) Put(box, 3, ItemGenNum(3, 50), 1);
                break;
        }
    }

    static void RestockByRules(ActiveData box, Random dice)
    {
        // Kind and type may come from two different rules; a pair that no row fits adds nothing.
        int kind = box.subinfo[dice.Next(0, box.subinfo.Count)].itemtype;
        int type = box.subinfo[dice.Next(0, box.subinfo.Count)].type;
        switch (kind)
        {
            case 1:
                if (Chance(dice, 29)) Put(box, 1, ItemGenNum(1, 0), 1);
                break;
            case 2:
                if (Chance(dice, 49)) Put(box, 2, ItemGenNum(2, type), LootAmount.RestockExpected.Draw(type, dice));
                break;
            case 3:
                if (Chance(dice, 7)) Put(box, 3, ItemGenNum(3, type), 1);
                break;
        }
    }

    /// <summary>Makes what was drawn and lays it in; use items first fill the stacks that are there.</summary>
    static void Put(ActiveData box, int kind, int row, int amount)
    {
        if (row == 0 || amount == 0) return;
        if (kind == 2) amount = Pour(box, row, amount);
        if (amount == 0) return;

        var id = NewItem(kind, row, amount);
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
