namespace Master;

/// <summary>What a workbench does to one weapon or costume. The panels have taken the material before.</summary>
public static partial class GameData
{
    /// <summary>The durability that a piece of work restores, a little more with skill.</summary>
    public static float Mends(ItemInfo item, float dex) => (item.weaponinfo != null ? 600 : 1500) * (1 + dex * 0.005f);

    /// <summary>How likely the thing falls apart instead, from 0 to 1.</summary>
    public static float RepairRisk(ItemInfo item, int dex)
    {
        var (count, left, whole) = item.weaponinfo is { } weapon
            ? (weapon.count, weapon.durathis, weapon.dura)
            : (item.costumeinfo!.count, item.costumeinfo.durathis, item.costumeinfo.dura);
        return MathF.Max(0, count * 0.02f + 0.1f - dex * 0.001f - left / whole * 0.05f);
    }

    public static void RepairItem(string num_item, float dex)
    {
        var item = ItemDic[num_item];
        float mended = Mends(item, dex) + RandomGenerator.New().NextSingle() * 0.5f;
        if (item.weaponinfo is { } weapon) weapon.durathis = Math.Min(weapon.durathis + mended, weapon.dura);
        if (item.costumeinfo is { } costume) costume.durathis = Math.Min(costume.durathis + mended, costume.dura);
    }

    /// <summary>Makes the item anew from its table row: other values, another grade, the same modifications.</summary>
    public static void RemodelItem(string num_item, int dex)
    {
        var item = ItemDic[num_item];
        var dice = RandomGenerator.New();
        if (item.weaponinfo is { } weapon) item.weaponinfo = weapon.Remodelled(dex, dice);
        if (item.costumeinfo is { } costume) item.costumeinfo = costume.Remodelled(dex, dice);
    }

    /// <summary>Takes the modifications off and tries for others. Only firearms and costumes have any.</summary>
    public static void ImproveItem(string num_item, int dex)
    {
        var item = ItemDic[num_item];
        var dice = RandomGenerator.New();
        item.weaponinfo?.Improve(dex, dice);
        item.costumeinfo?.Improve(dex, dice);
    }

    /// <summary>A roll for the grade, which skill moves up.</summary>
    static int GradeRoll(int dex, Random dice) => dice.Next(Math.Min(5 * dex, 100), 100);

    /// <summary>
    /// Each try proposes a modification by a roll of 100; from the fourth try on fewer and fewer of them count.
    /// </summary>
    static SortedSet<int> Propose(int tries, Random dice, Func<int, int> modificationOf)
    {
        var proposed = new SortedSet<int>();
        for (int n = 1; n <= tries; n++)
        {
            int modification = modificationOf(dice.Next(100));
            if (dice.Next(n) <= 2 && modification != 0 && PlayerExists) proposed.Add(modification);
        }
        return proposed;
    }
}
