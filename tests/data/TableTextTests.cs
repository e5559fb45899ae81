namespace Tallowmark.Tests;

/// <summary>How the text of a table becomes rows.</summary>
public sealed class TableTextTests : IDisposable
{
    public TableTextTests() => BaseData.Clear();

    public void Dispose() => BaseData.Clear();

    static Dictionary<string, string> Tables(string name, string text) => new() { [name] = text };

    /// <summary>Lines under the headings that the table has in the game.</summary>
    static Dictionary<string, string> Rows(string name, string lines) => Tables(name, string.Join(',', new Table(name).Header) + "\n" + lines);

    [Fact]
    public void Texts_know_commas_and_line_breaks()
    {
        var tables = Rows("LocalData", "7,0,one&&two\\n,한,ё\n8,2,tip,팁,совет\nlost,0,a,b,c");
        tables["JournalDataText"] = "head\n";
        BaseData.LocalInit(tables);
        Assert.Equal(["one,two\n", "한", "ё"], BaseData.LocalData[7].text);
        Assert.Equal(8, BaseData.LoadingTipDataText.Single().index);
        Assert.Equal(2, BaseData.LocalData.Count);
    }

    [Fact]
    public void The_northern_row_of_a_map_comes_first()
    {
        var lines = Enumerable.Range(0, 30).Select(line => "row" + string.Concat(Enumerable.Range(0, 30).Select(x => line + x == 0 || line + x == 58 ? $",{line + 12}_3" : ",")));
        BaseData.MapInit(new()
        {
            ["BigMapListData"] = "index,name\n1,5_5\n",
            ["MapData_5_5"] = string.Concat(Enumerable.Range(150, 30).Select(x => $",x {x}")) + "\n" + string.Join('\n', lines) + "\n",
            ["SmallMapListData"] = "index,map,color,load\n1,12,x0123401234012340123401234,1\n",
        });
        Assert.Equal(["000150000179", "000179000150"], BaseData.MapList.Keys.Order());
        Assert.Equal((12, 3), (BaseData.MapList["000150000179"].mapnum, BaseData.MapList["000150000179"].rot_y));
        Assert.Equal([3, 4, 0], BaseData.SmallMapName[12].color[3..6]);
        Assert.Equal([50005], BaseData.BigMapName);
    }

    [Fact]
    public void Dropped_rows_are_not_counted()
    {
        BaseData.Journalnit(Rows("JournalData", "1,301,1,2,3,4,1,x150026150026,1,1,1,1\n2,301,2,2,3,4,1,Null,1,1,1,1\n"));
        BaseData.MissionInit(Rows("MissionData", "1,501,1,2,3,0,1,12.4:12.7,0\n2,null,2\n"));
        Assert.Equal("150026150026", BaseData.JournalList[301001].genname);
        Assert.Equal((1, 1), (BaseData.JournalListCount[301], BaseData.MissionList.Count));
    }

    [Fact]
    public void Upgrades_and_places_on_the_plan_are_read_in_their_order()
    {
        BaseData.DefenceItemInfoInit(Rows("DefenceData", $"{string.Join(',', Enumerable.Range(0, 33))}\n"));
        var upgrade = BaseData.DefenceItem[0].upgrade;
        Assert.Equal((0, 13, 22, 32), (upgrade[0, 0], upgrade[1, 1], upgrade[3, 2], upgrade[5, 4]));

        BaseData.Subwaylnit(Rows("SubwayData", "1,2,3,4,5,x150024150025,x0.04:0.5,x0:-1\n"));
        Assert.Equal([0.04f, 0.5f, 0, -1], BaseData.SubwayList[1].map_offset.Concat(BaseData.SubwayList[1].map_marker));
    }

    [Theory]
    [InlineData("1,2,3\n", "BuffData, line 2, column lowtype")]
    [InlineData("1,2,3,4,5,6,7,8,9\n1,2,3,4,5,6,7,8,9\n", "BuffData, line 3, column index")]
    [InlineData("1,2,3,4,,6,7,8,9\n", "BuffData, line 2, column goodbad")]
    public void A_row_that_does_not_fit_is_named(string text, string where)
    {
        var error = Assert.Throws<FormatException>(() => BaseData.BuffInit(Rows("BuffData", text)));
        Assert.StartsWith(where, error.Message);
    }

    [Fact]
    public void A_bundle_opens_with_its_key_only()
    {
        var bundle = TableBundle.Pack(Tables("LocalData", "한 \"ё\"\n"), "the right key");
        Assert.Equal("한 \"ё\"\n", TableBundle.Unpack(bundle, "the right key")["LocalData"]);
        Assert.ThrowsAny<Exception>(() => TableBundle.Unpack(bundle, "another key"));
    }
}
