using static Tallowmark.csGenGizmo;
using static Tallowmark.Tests.SmallCity;

namespace Tallowmark.Tests;

public class InteriorTests
{
    const string Rooms = "123456789";

    [Fact]
    public void A_shelter_is_complete_and_stays_so()
    {
        Bare();
        SceneObject[] Markers() => [Thing(ItemType.Door, 0), .. Enumerable.Range(0, 20).Select(i => Thing((ItemType)(i % 4 + 1), 1, 2, i - 10, 5))];
        var rooms = Enter(Rooms, 111, Markers());
        var before = Things(rooms).Order().ToList();
        Assert.Equal(21, before.Count);
        rooms.Object.Send("ReturnBank");

        Use.GetBI().totaltime = 100000;
        rooms = Enter(Rooms, 111, Markers());
        Assert.Equal(before, Things(rooms).Order());
        Assert.All(before.Where(id => Use.GID(id)!.itemtype == 4), id => Assert.Equal(0, Use.GIDA(id).time));
    }

    /// <summary>A machine gets new goods once an hour, and the radio remembers the last drop, however often somebody goes in and out.</summary>
    [Theory]
    [InlineData(14)]
    [InlineData(45)]
    public void What_counts_the_hours_of_a_shelter_goes_on_counting(int row)
    {
        Bare();
        Use.GetBI().totaltime = 10000;
        var rooms = Enter(Rooms, 120, Thing(ItemType.Active, row));
        var thing = Use.GIDA(Assert.Single(Things(rooms)));
        thing.time = 9000;
        rooms.Object.Send("ReturnBank");
        Enter(Rooms, 120);
        Assert.Equal(9000, thing.time);
    }

    /// <summary>People who came in from the street stand about, near the door but not in it.</summary>
    [Fact]
    public void Whoever_went_in_is_there()
    {
        Bare();
        GameData.BuildingDic[Rooms] = new() { index = 1, type = 2 };
        var door = Thing(ItemType.Door, 0, 1, 30, 30);
        for (int visit = 0; visit < 2; visit++)
        {
            List<string> guests = [.. Enumerable.Range(0, 12).Select(_ => GameData.NewCharacter(5, World.Nowhere, 31))];
            Use.GetBuildingInfo(Rooms)!.charlist.AddRange(guests);
            var rooms = Enter(Rooms, 1, door.Copy());
            var people = rooms.Object.Need("Char").Children;
            Assert.Subset(people.Select(person => person.Get<csHuman>()!.num_mychar).ToHashSet(), guests.ToHashSet());
            Assert.All(people, person => Assert.True(Vector3.Distance(person.Position, new(30, 0, 30)) > 2));
            // Who comes in has a moment before anybody sees them.
            Assert.All(people, person => Assert.True(Vector3.Dot(person.Forward, person.Position - new Vector3(30, 0, 30)) > 0));
            foreach (var person in people) person.Send("ReturnBank");
            rooms.Object.Send("ReturnBank");
            Assert.Empty(Use.GetBuildingInfo(Rooms)!.charlist);
        }
    }

    /// <summary>Whoever looks round the hospital before the story leads there doesn't get ahead of it.</summary>
    [Fact]
    public void The_patients_card_waits_until_the_player_asks_for_him()
    {
        Bare();
        var card = Thing(ItemType.Journal, 302, 22, 5, 5);
        for (int visit = 0; visit < 4; visit++)
        {
            if (visit == 1) GameData.JournalInit(Story.TelephonePad);
            if (visit == 3) GameData.JournalInit(Story.PatientsCard);
            var rooms = Enter(Rooms, Site.Hospital, card.Copy());
            Assert.Equal(visit is 1 or 2 ? 1 : 0, Things(rooms).Count());
            rooms.Object.Send("ReturnBank");
        }
    }

    [Fact]
    public void The_story_puts_a_paper_down_once()
    {
        Bare();
        Use.GMI()["501035"] = 1;
        var rooms = Enter(Rooms, 263);
        for (int visit = 0; visit < 2; visit++)
        {
            var paper = Assert.Single(Things(rooms));
            Assert.Equal(Story.ElevenMinutes, Use.GIDJ(paper).num);
            rooms.Object.Send("ReturnBank");
            rooms = Enter(Rooms, 263);
        }
        rooms.Object.Send("ReturnBank");
        Use.GJI()["302062"] = 1;
        Assert.Empty(Things(Enter(Rooms, 263)));
        Assert.DoesNotContain(GameData.ItemDic.Values, item => item.journalinfo != null);
    }
}
