namespace Tallowmark.Tests;

/// <summary>The order of things in a grid of five columns, where some take two cells.</summary>
public class GridOrderTests
{
    readonly string[] small, large;

    public GridOrderTests()
    {
        RealTables.Load(1);
        small = [.. Enumerable.Range(0, 20).Select(_ => World.Item(1, 1))];
        large = [.. Enumerable.Range(0, 10).Select(_ => World.Item(1, 24))];
    }

    /// <summary>1 a small thing, 2 a large one, 0 a cell that stays free.</summary>
    [Theory]
    [InlineData("11112", "11121")]
    [InlineData("1122221", "11212202")]
    [InlineData("22112", "22112")]
    [InlineData("222", "2202")]
    [InlineData("1111122222", "2111122122")]
    public void Large_things_make_room(string before, string after) =>
        Assert.Equal(after, Sizes(csUI.ItemArray(Things(before))));

    [Fact]
    public void Nothing_is_ever_split_nor_lost()
    {
        var dice = new Random(5);
        for (int load = 0; load < 10_000; load++)
        {
            var things = small.Take(dice.Next(21)).Concat(large.Take(dice.Next(7))).ToArray();
            dice.Shuffle(things);
            var before = things.TakeWhile((_, i) => things.Take(i + 1).Sum(Use.GetInvenSlot) <= 20).ToList();
            var after = csUI.ItemArray([.. before]);

            Assert.Equal(before.Order(), after.Where(thing => thing != "").Order());
            int cell = 1;
            foreach (var thing in after)
            {
                int cells = thing == "" ? 1 : Use.GetInvenSlot(thing);
                Assert.False(cells == 2 && cell % 5 == 0, $"{Sizes(before)} became {Sizes(after)}");
                cell += cells;
            }
            Assert.True(cell <= 21, $"{Sizes(before)} became {Sizes(after)}, which doesn't fit");
        }
    }

    List<string> Things(string sizes)
    {
        int ones = 0, twos = 0;
        return [.. sizes.Select(size => size == '1' ? small[ones++] : large[twos++])];
    }

    static string Sizes(IEnumerable<string> things) => string.Concat(things.Select(thing => thing == "" ? 0 : Use.GetInvenSlot(thing)));
}
