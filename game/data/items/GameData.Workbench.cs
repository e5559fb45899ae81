namespace Master;

/// <summary>What a workbench does to one weapon or costume. The panels have taken the material before.</summary>
public static partial class GameData
{
    /// <summary>Points of dexterity that make somebody one step better at remodelling and improving.</summary>
    public const int SkillStep = 30;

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

    public partial class WeaponData
    {
        /// <summary>A new weapon of the same row with the modifications and the loaded cartridges of this one.</summary>
        public WeaponData Remodelled(int dex, Random dice)
        {
            var row = BaseData.WeaponData[index];
            var weapon = Roll(row, dice);
            weapon.SetGrade(type is Melee or Gun ? RemodelGrade(dex, dice) : 1, row);
            weapon.Modify(gm.Order());
            weapon.maginammo = maginammo;
            return weapon;
        }

        static int RemodelGrade(int dex, Random dice)
        {
            int grade = GradeRoll(dex, dice) switch { < 60 => 1, < 75 => 2, < 80 => 3, < 85 => 4, < 90 => 5, < 95 => 6, _ => 7 };
            return grade <= 2 || PlayerExists ? grade : 1;
        }

        public void Improve(int dex, Random dice)
        {
            if (type != Gun) return;
            Strip();
            Modify(Propose(tries: 6 + dex, dice, roll => roll switch
            {
                < 76 => 0,
                < 82 => RedDot,
                < 87 => Silencer,
                < 91 => BigMagazine,
                < 95 => LaserSight,
                < 98 => LightFrame,
                _ => HotLoad,
            }));
        }
    }

    public partial class CostumeData
    {
        /// <summary>A new costume of the same row with the modifications of this one. It is never a wreck.</summary>
        public CostumeData Remodelled(int dex, Random dice)
        {
            var row = BaseData.CostumeData[index];
            var costume = Roll(row, dice);
            costume.SetGrade(RemodelGrade(dex, dice), row, dice);
            costume.Modify(gm.Order());
            costume.CapResistances();
            costume.time = time;
            return costume;
        }

        static int RemodelGrade(int dex, Random dice)
        {
            int grade = GradeRoll(dex, dice) switch { < 60 => 1, < 80 => 0, < 90 => 2, < 95 => 3, _ => 5 };
            return PlayerExists ? grade : 1;
        }

        public void Improve(int dex, Random dice)
        {
            if (hm != Rags)
            {
                Strip();
                Modify(Propose(tries: 4 + dex, dice, roll => roll switch
                {
                    < 81 => 0,
                    < 88 => Rainproof,
                    < 92 => carrymax == MostCells ? 0 : Pockets,
                    < 96 => Padding,
                    _ => Plates,
                }));
            }
            CapResistances();
        }
    }
}
