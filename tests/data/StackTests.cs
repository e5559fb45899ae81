using static Tallowmark.Tests.World;

namespace Tallowmark.Tests;

/// <summary>How stacks join, split and vanish in containers and in pockets.</summary>
public class StackTests
{
    const int Gunpowder = 39;
    const int Cartridges = 1;

    public StackTests() => RealTables.Load();

    static string Box(int size, params string[] held)
    {
        var id = Item(4, 42);
        Use.GIDA(id).size = size;
        Use.GIDA(id).carryitem.AddRange(held);
        return id;
    }

    [Theory]
    [InlineData(new[] { 9, 4 }, 7, new[] { 10, 10 })]
    [InlineData(new[] { 9, 4 }, 9, new[] { 10, 10, 2 })]
    [InlineData(new[] { 10 }, 3, new[] { 10, 3 })]
    [InlineData(new int[0], 25, new[] { 10, 10, 5 })]
    [InlineData(new int[0], 20, new[] { 10, 10 })]
    public void Putting_in(int[] held, int put, int[] after)
    {
        var box = Box(20, [.. held.Select(amount => Stack(Gunpowder, amount))]);
        GameData.BoxIn(box, Stack(Gunpowder, put));

        var inside = Use.GIDA(box).carryitem;
        Assert.Equal(after, Amounts(inside));
        Assert.Equal(inside.Count + 1, GameData.ItemDic.Count);
    }

    [Fact]
    public void A_full_container_takes_the_whole_stack_and_mixes_nothing()
    {
        const int weaponParts = 37;
        var box = Box(1, Stack(Cartridges, 4), Stack(Gunpowder, 4));
        GameData.BoxIn(box, Stack(weaponParts, 25));
        Assert.Equal([4, 4, 25], Amounts(Use.GIDA(box).carryitem));
    }

    [Theory]
    [InlineData(new[] { 5, 3, 2 }, new[] { 10 })]
    [InlineData(new[] { 9, 5, 4 }, new[] { 10, 8 })]
    [InlineData(new[] { 0, 10, 0 }, new[] { 10 })]
    public void Tidying(int[] held, int[] after)
    {
        var box = Box(20, [.. held.Select(amount => Stack(Gunpowder, amount))]);
        GameData.BoxArrayItem(box);
        Assert.Equal(after, Amounts(Use.GIDA(box).carryitem));
        Assert.Equal(after.Length + 1, GameData.ItemDic.Count);

        var player = Player();
        player.carryitem = [.. held.Select(amount => Stack(Gunpowder, amount))];
        player.ArrayItem();
        Assert.Equal(after, Amounts(player.carryitem));
        Assert.Equal(2 * after.Length + 3, GameData.ItemDic.Count);
    }

    [Theory]
    [InlineData(Gunpowder, new[] { 5 }, 7, 10, new[] { 2, 10 })]
    [InlineData(Gunpowder, new[] { 5 }, 5, 10, new[] { 10 })]
    [InlineData(Gunpowder, new int[0], 20, 10, new[] { 10, 10 })]
    [InlineData(Gunpowder, new int[0], 25, 1, new[] { 10, 15 })]
    [InlineData(Gunpowder, new int[0], 25, 0, new[] { 25 })]
    [InlineData(Cartridges, new int[0], 20, 10, new[] { 10, 10, 0 })]
    public void Picking_up(int row, int[] carried, int found, int room, int[] after)
    {
        var player = Player();
        player.carryitem = [player.usecostume, Item(1, 24), .. carried.Select(amount => Stack(row, amount))];
        Use.GIDC(player.usecostume).carrymax = player.CarryCount() + room;
        BaseData.UseItemData[row].maxcount = 10;

        player.GetItem(Stack(row, found));

        Assert.Equal(after, Amounts(player.carryitem.Skip(2)));
        // All there is, with the hands.
        Assert.Equal(player.carryitem.Count + 1, GameData.ItemDic.Count);
    }

    [Fact]
    public void Found_food_becomes_a_sort_that_is_carried()
    {
        var player = Player();
        var beer = Stack(15, 3);
        player.GetItem(beer);
        var carried = Use.GIDU(player.carryitem[^1]);
        Assert.Equal((43, 3), (carried.index, carried.amount));
        Assert.False(Use.ItemCheckSimple(beer));
    }

    [Fact]
    public void The_player_keeps_a_place_for_each_calibre()
    {
        var player = Player();
        player.GetItem(Stack(2, 4, 60));
        player.GetAmmoZero();
        player.ArrayItem();

        var stacks = player.carryitem.Select(Use.GIDU).Where(stack => stack != null).ToDictionary(stack => stack.index, stack => stack.amount);
        Assert.Equal(new Dictionary<int, int> { [1] = 0, [2] = 4, [3] = 0, [4] = 0, [5] = 0 }, stacks);
    }

    [Fact]
    public void Pockets_count_cells_weight_and_money()
    {
        var player = Player();
        Assert.Equal(0, player.CarryCount());

        var gun = Item(1, 24);
        Use.GIDW(gun).maginammo = 20;
        foreach (var id in new[] { gun, Item(3, 3), Stack(Cartridges, 9), Stack(Gunpowder, 4), Stack(34, 7, 999), Stack(41, 2, 99) })
            player.GetItem(id);
        Assert.Equal(2 + 1 + 1, player.CarryCount());
        Assert.Equal([7, 2], player.CountCal());

        float clothes = Use.GIDC(player.usecostume).weight + Use.GIDC(player.carryitem[3]).weight;
        float weapons = Use.GIDW(player.weaponslot[0]).weight + Use.GIDW(gun).weight + 20 * 0.0012f;
        Assert.Equal(clothes + weapons + 9 * 0.010f + 4 * 0.010f, player.WeightCal(), 3);

        player.weaponslot[0] = gun;
        player.LeaveItem(gun);
        Assert.Equal("", player.weaponslot[0]);
        Assert.True(Use.ItemCheckSimple(gun));
        Assert.DoesNotContain(gun, player.carryitem);
    }
}
