using static Tallowmark.Tests.World;

namespace Tallowmark.Tests;

public class LootTests
{
    const int SupplyBox = 46;

    public LootTests() => RealTables.Load();

    static int RowOf(int type) => BaseData.ActiveData.Values.First(row => row.type == type).index;

    [Fact]
    public void Rows_drop_by_their_weight()
    {
        var drawn = Enumerable.Range(0, 20_000).Select(_ => GameData.ItemGenNum(2, 102)).ToList();
        var rows = BaseData.UseItemData.Values.Where(row => row.type == 102 && row.dc > 0).ToList();
        foreach (var row in rows)
        {
            double expected = 20_000.0 * row.dc / rows.Sum(other => other.dc);
            Assert.InRange(drawn.Count(index => index == row.index), expected * 0.85 - 20, expected * 1.15 + 20);
        }
        Assert.Equal(rows.Count, drawn.Distinct().Count());
        Assert.Equal((0, 0), (GameData.ItemGenNum(2, 999), GameData.ItemGenNum(4, 0)));
    }

    [Fact]
    public void Containers_hold_things_of_the_world_and_no_more_than_they_have_room_for()
    {
        int things = 0;
        foreach (var row in BaseData.ActiveData.Values.Where(row => row.type is 150 or 156))
        {
            for (int i = 0; i < 100; i++)
            {
                var box = Use.GIDA(Item(4, row.index));
                Assert.InRange(box.carryitem.Count, 0, box.size);
                Assert.All(box.carryitem, id => Assert.True(Use.ItemCheckSimple(id)));
                things += box.carryitem.Count;
            }
        }
        Assert.True(things > 1000);
    }

    [Theory]
    [InlineData(7, 103)]
    [InlineData(18, 102)]
    [InlineData(26, 101)]
    public void Furniture_holds_mostly_what_it_is_for(int row, int type)
    {
        var found = Enumerable.Range(0, 300).SelectMany(_ => Use.GIDA(Item(4, row)).carryitem).ToList();
        Assert.True(found.Count(id => Use.GID(id)?.useiteminfo?.type == type) > found.Count / 2);

        var box = Item(4, row);
        Use.GIDA(box).carryitem.Clear();
        for (int i = 0; i < 1000; i++) GameData.AddItemGen(box);
        Assert.True(Use.GIDA(box).carryitem.Select(Use.GIDU).Sum(stack => stack?.type == type ? stack.amount : -1) > 0);
    }

    [Fact]
    public void Machines_are_stocked_and_crates_full()
    {
        List<int> kinds = [];
        for (int i = 0; i < 50; i++)
        {
            var machine = Use.GIDA(Item(4, RowOf(151)));
            Assert.Equal(4, machine.carryitem.Count);
            Assert.All(machine.carryitem, id => Assert.Contains(machine.subinfo, ware => ware.index == Use.GIDU(id).index));
            kinds.AddRange(Use.GIDA(Item(4, SupplyBox)).carryitem.Select(id => Use.GID(id)!.itemtype));
            Assert.Equal(10 * i + 10, kinds.Count);
        }
        // Mostly things to use up, some clothes, now and then a weapon.
        Assert.Equal([2, 3, 1], kinds.CountBy(kind => kind).OrderByDescending(kind => kind.Value).Select(kind => kind.Key));
    }

    [Fact]
    public void A_crate_is_made_even_when_nothing_can_drop()
    {
        foreach (var row in BaseData.WeaponData.Values) row.dc = 0;
        foreach (var row in BaseData.UseItemData.Values) row.dc = 0;
        foreach (var row in BaseData.CostumeData.Values) row.dc = 0;
        Assert.Empty(Use.GIDA(Item(4, SupplyBox)).carryitem);
    }

    [Fact]
    public void Time_brings_new_things_and_fills_stacks_first()
    {
        // Only one row can drop, so everything that comes is poured together.
        foreach (var row in BaseData.WeaponData.Values) row.dc = 0;
        foreach (var row in BaseData.CostumeData.Values) row.dc = 0;
        foreach (var row in BaseData.UseItemData.Values) row.dc = row.index == 39 ? 1 : 0;
        BaseData.UseItemData[39].maxcount = 10;
        var id = Item(4, RowOf(153));

        for (int i = 0; i < 5000; i++) GameData.AddItemGen(id);

        var amounts = Amounts(Use.GIDA(id).carryitem);
        Assert.True(amounts.Length > 1);
        Assert.All(amounts[..^1], amount => Assert.Equal(10, amount));
    }
}
