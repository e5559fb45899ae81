using static Tallowmark.Tests.World;

namespace Tallowmark.Tests;

public class UseTests
{
    public UseTests() => RealTables.Load();

    [Fact]
    public void Missing_records_are_nothing_where_that_is_ordinary()
    {
        Assert.Null(Use.CCD("5"));
        Assert.Null(Use.GID("5"));
        Assert.False(Use.GIDR("5"));
        Assert.Null(Use.GetJournal(5));
        Assert.Equal(new int[25], Use.GetMapColor(-1));
        Assert.Throws<KeyNotFoundException>(() => Use.CCDH("5"));
        Assert.Throws<KeyNotFoundException>(() => Use.GIDW("5"));
        Assert.Null(Use.GIDW(Item(2, 1)));
    }

    [Fact]
    public void Models_have_the_names_of_the_pool()
    {
        var zombie = GameData.NewCharacter(5, Nowhere, 7);
        Player();
        (string, string)[] names =
        [
            ("Hand_Weapon_24", Use.ItemBankName(2, Item(1, 24), 3)),
            ("Menu_UseItem_6", Use.ItemBankName(2, Item(2, 6), 2)),
            ("Drop_Costume_4", Use.ItemBankName(2, Item(3, 4), 1)),
            ("InGame_ActiveObj_37", Use.ItemBankName(2, Item(4, 37), 4)),
            ("DoorObj", Use.ItemBankName(2, Item(5, 0), 5)),
            ("Menu_Journal_4", Use.ItemBankName(2, Item(6, 304, 2), 2)),
            ("SubwayObj", Use.ItemBankName(2, Item(7, 1), 5)),
            ("Drop_", Use.ItemBankName(2, "5", 1)),
            ("Zombie_7", Use.ItemBankName(1, zombie, 0)),
            ("Player_11", Use.ItemBankName(1, "1", 0)),
            ("", Use.ItemBankName(1, "5", 0)),
        ];
        Assert.All(names, name => Assert.Equal(name.Item1, name.Item2));
    }

    [Fact]
    public void No_second_of_play_is_lost()
    {
        Use.TotalTimeCheck = 0;
        Assert.Equal([false, false, true], new[] { 0.4f, 0.4f, 0.4f }.Select(Use.GetTotalTime));
        Assert.Equal([true, true, false], new[] { 2.5f, 0, 0 }.Select(Use.GetTotalTime));
    }

    [Fact]
    public void The_tutorial_counts_no_achievements()
    {
        Assert.False(Use.SetAchievement(401, 1, 0));
        Assert.Empty(Use.GAI());
        GameData.BI.TutorialClear();
        Use.SetAchievement(401, 1, 0);
        Assert.Single(Use.GAI());
    }

    [Fact]
    public void Texts_come_in_the_players_language()
    {
        int tip = Use.GetLocals(2)[0];
        BaseData.language = 1;
        Assert.Equal(BaseData.LocalData[tip].text[1], Use.GetLocal(tip));
        string drawn = Use.GetLoadingTip();
        Assert.Contains(BaseData.LoadingTipDataText, row => row.text[1] == drawn);
        Assert.Empty(Use.GetLocals(99));
        BaseData.language = 0;
    }

    [Fact]
    public void A_place_that_is_known_stays_as_it_is()
    {
        GameData.MBOpen["BIN0242"] = 1;
        Use.MBOpen("BIN0242");
        Use.MBOpen("CityHallOpen");
        Assert.Equal(1, GameData.MBOpen["BIN0242"]);
        Assert.True(Use.isMBOpen("CityHallOpen"));
    }
}
