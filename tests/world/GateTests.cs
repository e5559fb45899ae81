using static Tallowmark.csGenGizmo;
using static Tallowmark.Tests.SmallCity;
using static Wick.Kit;

namespace Tallowmark.Tests;

/// <summary>What closes the ways of the city, and what opens them.</summary>
public class GateTests
{
    readonly SceneObject player;

    public GateTests()
    {
        Bare();
        foreach (var name in (string[])["UsePro", "DestoryObj", "Defence_Object", "SimpleBomb"]) csBank.BankObjGet("Other", name, 0);
        foreach (var name in (string[])["Bomb_0", "Bomb_1", "Bomb_2", "Bomb_3"]) csBank.Eff_Bank[name] = Templates.Load("Prefab/Effect/" + name)!;
        csManager.obj_pathsys = Node("Paths");
        player = csManager.obj_player = csManager.tr_player = Street.Person("Player", new(0, 0, 30)).Tagged("PLAYER");
    }

    static csMap Cell(string id, string group, Choice choice, params int[] numbers)
    {
        BaseData.MapList[id] = new() { mapnum = 990 };
        var markers = numbers.Select(number => Marker(0, 0, marker => (marker.choice, marker.item_index) = (choice, number)));
        var place = Place().Holding(Node(group, [.. markers]));
        place.Parent = Engine.Root;
        var cell = place.Add<csMap>();
        bool known = Use.GetMapInfo(id) != null;
        if (!known) GameData.MapDic[id] = new();
        csManager.mapinfo[1, 1].SetPosition(int.Parse(id[..6]), int.Parse(id[6..]));
        csManager.mapinfo[1, 1].SetMapObj(place);
        place.Send(known ? nameof(csMap.OldGen) : nameof(csMap.NewGen), id);
        return cell;
    }

    static IEnumerable<SceneObject> Live(string name) => csBank.tr_bank.Children.Where(wall => wall.Active && wall.Name == name);

    static string Looks(SceneObject wall) => string.Join(' ', wall.Need("Obj").Children.Where(part => part.Active).Select(part => part.Name));

    /// <summary>The wall of a cell: how it looks before its mission and after, and what the player is told in front of it.</summary>
    [Theory]
    [InlineData("150028150028", 1, "BridgeWall_0", "501003", "", 670)]
    [InlineData("150038150029", 2, "Wall_Close", "501031", "Wall_Open", 1057)]
    [InlineData("150032150035", 11, "MazeCityWall_0", "501012", "", 680)]
    [InlineData("150037150039", 15, "MazeCityWall_2", "501022", "", 315)]
    [InlineData("150040150040", 16, "CityHallWall_0", "501027", "", 0)]
    [InlineData("150042150030", 21, "LaboratoryWall_1", "501034", "", 671)]
    public void The_story_opens_walls(string id, int number, string closed, string mission, string open, int told)
    {
        // Markers of other walls are in the template, too.
        var cell = Cell(id, "Pro", Choice.UsePro, 99, number, 4);
        var wall = Assert.Single(Live("UsePro"));
        Assert.Equal(closed, Looks(wall));

        Meet();
        Assert.Equal(told == 0 ? [] : [Use.GetLocal(Text.WayBlocked), Use.GetLocal(told)], Texts());
        Use.GMI()[mission] = 1;
        cell.Object.Send("UseProReset");
        Assert.Equal(open, Looks(wall));
        Street.Told.Clear();
        Meet();
        Assert.Empty(Texts());

        cell.ReturnBank();
        Assert.False(wall.Active);
    }

    /// <summary>Comes up to the wall from afar.</summary>
    void Meet()
    {
        foreach (float z in (float[])[30, 2.5f])
        {
            player.Position = new(0, 0, z);
            Street.Wait(0.1f);
        }
    }

    static string[] Texts() => [.. Street.Told.Where(told => told.StartsWith("text ")).Select(told => told[5..])];

    /// <summary>A bomb beside a heap opens what lies behind it, once and for good. The one at the city hall waits for the story.</summary>
    [Theory]
    [InlineData("150037150038", 139, "BunkerOpen", true)]
    [InlineData("150040150040", 145, "CityHallOpen", false)]
    [InlineData("150045150035", 265, "Tunnel", true)]
    public void Heaps_burst(string id, int building, string flag, bool byBomb)
    {
        var cell = Cell(id, "DestoryObj", Choice.DestoryObj, 1, 2, 3);
        var heap = Assert.Single(Live("DestoryObj"));
        var before = heap.Need("Obj_1").Children.Select(piece => piece.Position).ToList();
        var bomb = csBank.Take("SimpleBomb");
        bomb.Position = new(4, 0, 0);
        bomb.SetActive(true);
        bomb.Send("Active", player);
        Street.Wait(6);
        Assert.Equal(byBomb, Use.isMBOpen(flag));
        if (!byBomb)
        {
            Assert.Equal(before, heap.Need("Obj_1").Children.Select(piece => piece.Position));
            cell.Object.Send("DestoryObj");
            Assert.Single(cell.Object.Need("Char").Children);
        }
        var door = Things(cell).Select(Use.GID).Single(thing => thing!.doorinfo != null)!;
        Assert.Equal(building, Use.GetBuildingInfo(door.doorinfo!.building_conect)!.index);

        Street.Wait(12);
        Assert.False(heap.Active);
        cell.ReturnBank();
        Cell(id, "DestoryObj", Choice.DestoryObj, 1, 2, 3);
        Assert.Empty(Live("DestoryObj"));
        Assert.Single(Use.GetMapInfo(id)!.itemlist, thing => Use.GID(thing)!.doorinfo != null);
    }

    [Fact]
    public void Obstacles_stand_apart_and_are_cleared_away()
    {
        var cell = Cell(Here, "Pro", Choice.UsePro);
        Use.GetDI().upgrade[1, 3] = 5;
        cell.Object.Send("DefenceObjectGen");
        var obstacles = cell.Object.Need("Eff").Children.ToList();
        Assert.Equal(5, obstacles.Count);
        Assert.All(obstacles, one => Assert.All(obstacles, other => Assert.True(one == other || Vector3.Distance(one.Position, other.Position) > 3.5f)));
        // Nobody comes from the north.
        Assert.All(obstacles, one => Assert.InRange(one.Position.Z, -28, 10));

        player.SetParent(cell.Object.Need("Char"));
        player.Add<csPlayer>();
        cell.Object.Send("ReturnBankDefence");
        Assert.Empty(cell.Object.Need("Eff").Children);
        Assert.Single(cell.Object.Need("Char").Children);
    }
}
