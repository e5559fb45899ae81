using static Master.GameData.PlayerInfo;
using static Tallowmark.Tests.Traveller;

namespace Tallowmark.Tests;

/// <summary>The night watch: from a shelter down to the room under Wick House, out into the yard, and back.</summary>
public class DefenceTests
{
    static csUI Ui => TestGame.Ui;

    static (int Place, int Screen) Now => (Use.GetPI().inout, Ui.num_uistate);

    /// <summary>Plays until the player stands in a shelter whose way down is open, and answers its id.</summary>
    static string ToShelter()
    {
        TestGame.New();
        TestGame.ToPlay();
        Use.GetBI().helpsub.AsSpan().Fill(1);
        Go(AddDoor(Centre, 1, 111, new(10, 0, 12)));
        Use.MBOpen("LabolatoryOpen");
        return csManager.buildinginfo.num_building;
    }

    static void ToRoom()
    {
        Ui.TotalMenuOpen(13);
        Travel(Key.Return);
    }

    /// <summary>Presses a key that sets the player off, and waits until they are there.</summary>
    static void Travel(Key key)
    {
        Typist.Hit(key);
        Assert.True(csManager.Travels);
        TestGame.RunUntil(() => !csManager.Travels, 60);
        Assert.Equal(1, Time.Scale);
    }

    [Fact]
    public void The_way_back_leads_to_the_shelter_from_which_one_came()
    {
        string home = ToShelter();
        float fed = Use.CCDH("1").steminahungry;
        ToRoom();
        Assert.Equal((DefenceRoom, csUI.InRoom), Now);
        fed = Use.CCDH("1").steminahungry;
        TestGame.Run(20);
        Assert.Equal(fed, Use.CCDH("1").steminahungry);

        // A page of the menu holds the time: the way waits for no one.
        Ui.TotalMenuOpen(4);
        Travel(Key.C);
        Assert.Equal((Rooms, csUI.InField), Now);
        Assert.Equal(home, csManager.buildinginfo.num_building);
        Near(ExitDoor());
    }
}
