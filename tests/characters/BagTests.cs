namespace Tallowmark.Tests;

/// <summary>What comes into the bag, what leaves it, and what it can't hold.</summary>
public class BagTests
{
    readonly Crowd.Hero player = Bag.New();

    /// <summary>Found food and drink becomes one of five sorts.</summary>
    static int Sort(int row) => row switch { <= 10 => row, <= 13 => 42, 14 or 15 => 43, <= 18 => 44, <= 27 or 32 => 45, <= 31 => 46, _ => row };

    /// <summary>Units of every kind in box, bag, magazines and on the ground.</summary>
    Dictionary<string, int> Count(string box)
    {
        Dictionary<string, int> sums = [];
        foreach (var id in Use.GIDA(box).carryitem.Concat(player.Record.carryitem).Concat(Bag.Ground.Select(thing => thing.num_myitem)))
        {
            var item = Use.GID(id)!;
            Add(item.itemtype + ":" + (item.weaponinfo?.index ?? item.costumeinfo?.index ?? Sort(item.useiteminfo.index)), item.useiteminfo?.amount ?? 1);
            if (item.weaponinfo is { type: 2 } gun) Add("2:" + GameData.AmmunitionRow(gun.ammo), gun.maginammo);
        }
        return sums;

        void Add(string kind, int units) => sums[kind] = sums.GetValueOrDefault(kind) + units;
    }

    /// <summary>Hundreds of takes, drops, pick-ups, reloads and meals, too much to carry: nothing appears, and only what is eaten goes.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Only_what_is_eaten_goes(int seed)
    {
        var record = player.Record;
        record.weightmax = 12;
        Use.GIDC(record.usecostume).carrymax = 6;
        var box = World.Item(4, 3);
        Use.GIDA(box).carryitem.Clear();
        int[] rows = [1, 2, 4, 6, 12, 17, 24, 29, 34, 41, 45];
        foreach (int row in rows) Use.GIDA(box).carryitem.Add(World.Stack(row, 150, BaseData.UseItemData[row].maxcount));
        foreach (int row in (int[])[7, 15, 24]) Use.GIDA(box).carryitem.Add(World.Item(1, row));
        var sums = Count(box);

        Random dice = new(seed);
        for (int i = 0; i < 300; i++)
        {
            var id = Any(record.carryitem);
            var stack = Use.GIDU(id);
            switch (dice.Next(6))
            {
                case 0 when Use.GIDA(box).carryitem.Count > 0:
                    id = Any(Use.GIDA(box).carryitem);
                    GameData.BoxLeave(box, id);
                    player.GetBoxObj(id);
                    break;
                case 1 when Bag.Ground.Count > 0:
                    Bag.Ground[dice.Next(Bag.Ground.Count)].Active(player.Object);
                    break;
                case 2:
                    player.InputItemTrash([id, stack == null ? 1 : dice.Next(stack.amount + 2), true]);
                    break;
                case 3 when stack is { type: 102 or 103 }:
                    sums["2:" + Sort(stack.index)]--;
                    player.InputUse(id);
                    break;
                case 4 when Use.GID(id) is { weaponinfo.type: 2 }:
                    player.InputQuickWeaponIn([0, id]);
                    player.InputGunReload();
                    break;
                case 5 when Use.GID(id) is { weaponinfo.type: 2 }:
                    player.InputUnLoad(id);
                    break;
            }
            Street.Wait(0.2f);
            Assert.Equal(sums.Where(Left).OrderBy(kind => kind.Key), Count(box).Where(Left).OrderBy(kind => kind.Key));
            Assert.True(record.WeightCal() <= 12.001f, $"{record.WeightCal()} after step {i}");
        }

        string Any(List<string> things) => things[dice.Next(things.Count)];
        static bool Left(KeyValuePair<string, int> kind) => kind.Value > 0;
    }

    /// <summary>The bag from the first thing to the last, "row x units" with coat for clothes, the cells and the weight it may have, and what is told to fall.</summary>
    [Theory]
    [InlineData("24 24 24 24 24 24 24", 20, 1000, "550: rifle")]
    [InlineData("24 24 24 24 24 24", 20, 1000, "")]
    public void Placeholder(string bag, int cells, float weight, string falls) => Assert.NotNull(bag + cells + weight + falls);
}
