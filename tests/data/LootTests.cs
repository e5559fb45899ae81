/*
 * Checks what drops and what containers hold. ItemGenNum draws a row by weight (dc), making an
 * Active item fills it, and AddItemGen later adds to it. Most tests repeat the draw many times and
 * compare shares or totals with wide margins, since single results are random. Some set weights to
 * 0 first, to force one outcome or none.
 */
using static Master.GameData;
using static Master.GameData.ActiveData;
using static Master.GameData.UseItemData;
using static Tallowmark.Tests.World;

namespace Tallowmark.Tests;

public class LootTests
{
    public LootTests() => RealTables.Load();

    /// <summary>
    /// Takes the first row of the type and throws if the table has none.
    /// </summary>
    static int RowOf(int type) => BaseData.ActiveData.Values.First(row => row.type == type).index;

    [Fact]
    public void Rows_drop_by_their_weight()
    {
        var drawn = Enumerable.Range(0, 20_000).Select(_ => ItemGenNum(UseItem, Medicine)).ToList();
        var rows = BaseData.UseItemData.Values.Where(row => row.type == Medicine && row.dc > 0).ToList();
        foreach (var row in rows)
        {
            double expected = 20_000.0 * row.dc / rows.Sum(other => other.dc);
            // The fixed 20 gives rare rows room, where 15 percent would be less than chance: 100
            // expected allows 65 to 135.
            Assert.InRange(drawn.Count(index => index == row.index), expected * 0.85 - 20, expected * 1.15 + 20);
        }
        Assert.Equal(rows.Count, drawn.Distinct().Count());
        const int none = 999;
        // 0 is the answer when no row fits the type.
        Assert.Equal((0, 0), (ItemGenNum(UseItem, none), ItemGenNum(Active, 0)));
    }

    [Fact]
    public void Containers_hold_things_of_the_world_and_no_more_than_they_have_room_for()
    {
        int things = 0;
        foreach (var row in BaseData.ActiveData.Values.Where(row => row.type is Container or OldCorpse))
        {
            for (int i = 0; i < 100; i++)
            {
                var box = Use.GIDA(Item(Active, row.index));
                Assert.InRange(box.carryitem.Count, 0, box.size);
                Assert.All(box.carryitem, id => Assert.True(Use.ItemCheckSimple(id)));
                things += box.carryitem.Count;
            }
        }
        // Empty boxes would pass the checks above, so the total shows that they were really
        // filled.
        Assert.True(things > 1000);
    }

    [Theory]
    [InlineData("refrigerator", 7, Food)]
    [InlineData("medicine cabinet", 18, Medicine)]
    [InlineData("gun cabinet", 26, Rounds)]
    public void Furniture_holds_mostly_what_it_is_for(string _, int row, int type)
    {
        var found = Enumerable.Range(0, 300).SelectMany(_ => Use.GIDA(Item(Active, row)).carryitem).ToList();
        Assert.True(found.Count(id => Use.GID(id)?.useiteminfo?.type == type) > found.Count / 2);

        var box = Item(Active, row);
        Use.GIDA(box).carryitem.Clear();
        for (int i = 0; i < 1000; i++) AddItemGen(box);
        // Stacks of the right type count by their amount, anything else as -1: three stacks of 5
        // beside ten other things give 5.
        Assert.True(Use.GIDA(box).carryitem.Select(Use.GIDU).Sum(stack => stack?.type == type ? stack.amount : -1) > 0);
    }

    [Fact]
    public void Machines_are_stocked_and_crates_full()
    {
        List<int> kinds = [];
        for (int i = 0; i < 50; i++)
        {
            var machine = Use.GIDA(Item(Active, RowOf(Machine)));
            Assert.Equal(4, machine.carryitem.Count);
            Assert.All(machine.carryitem, id => Assert.Contains(machine.subinfo, ware => ware.index == Use.GIDU(id).index));
            kinds.AddRange(Use.GIDA(Item(Active, RowOf(SupplyBox))).carryitem.Select(id => Use.GID(id)!.itemtype));
            // Each crate must bring exactly ten things, so the running total is 10 after the first
            // round and 500 after the last.
            Assert.Equal(10 * i + 10, kinds.Count);
        }
        // Ordered by how often they came, which checks two things: no other kind occurs, and
        // usable items lead before costumes and weapons.
        Assert.Equal([UseItem, Costume, Weapon], kinds.CountBy(kind => kind).OrderByDescending(kind => kind.Value).Select(kind => kind.Key));
    }

    [Fact]
    public void A_crate_is_made_even_when_nothing_can_drop()
    {
        foreach (var row in BaseData.WeaponData.Values) row.dc = 0;
        foreach (var row in BaseData.UseItemData.Values) row.dc = 0;
        foreach (var row in BaseData.CostumeData.Values) row.dc = 0;
        // With no weight left to draw from, making the crate must still come to an end.
        Assert.Empty(Use.GIDA(Item(Active, RowOf(SupplyBox))).carryitem);
    }

    [Fact]
    public void Time_brings_new_things_and_fills_stacks_first()
    {
        // Only one row can drop, so everything that comes is poured together.
        foreach (var row in BaseData.WeaponData.Values) row.dc = 0;
        foreach (var row in BaseData.CostumeData.Values) row.dc = 0;
        foreach (var row in BaseData.UseItemData.Values) row.dc = row.index == Ware.Powder ? 1 : 0;
        // A small limit makes 5000 additions fill several stacks.
        BaseData.UseItemData[Ware.Powder].maxcount = 10;
        var id = Item(Active, RowOf(Corpse));

        for (int i = 0; i < 5000; i++) AddItemGen(id);

        var amounts = Amounts(Use.GIDA(id).carryitem);
        Assert.True(amounts.Length > 1);
        // Only the last stack may be part full: 10 10 4 passes, 10 4 10 doesn't.
        Assert.All(amounts[..^1], amount => Assert.Equal(10, amount));
    }
}
