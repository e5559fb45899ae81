namespace Tallowmark.Tests;

public class MapTests
{
    readonly csUI ui;

    public MapTests()
    {
        SmallCity.Play();
        ui = TestGame.Ui;
    }

    [Theory]
    [InlineData("15002.665:15002.659", "12.665:12.659")]
    [InlineData("14991.500:14988.500", "01.500:-01.500")]
    [InlineData("no code", "")]
    public void A_stored_place_is_shown_short(string stored, string shown)
    {
        var label = ui.Object.Need<Label>("Root/BaseUI/TopRightUI/Label_Code");
        label.Text = "";
        ui.Object.Send("SetCompassUpdate", stored);
        Assert.Equal(shown, label.Text);
        // Whoever dies in there is looked for there.
        if (shown != "") Assert.Equal(shown, ui.this_code);
    }

    /// <summary>The cells round the player are turned all ways: a mark must lie where the thing stands.</summary>
    [Fact]
    public void Marks_lie_where_things_stand()
    {
        ui.Object.Send("PlayerMapDir", 0);
        var before = Marks();
        foreach (var cell in csManager.mapinfo)
        {
            var id = csManager.CellId(cell.map_x, cell.map_z);
            Use.MBOpen(id);
            var place = cell.map!.ToWorld(new(10, 0, 20));
            var building = "house" + id;
            GameData.BuildingDic[building] = new() { type = 1 };
            Use.MBOpen(building);
            var door = "door" + id;
            GameData.ItemDic[door] = new() { itemtype = 5, pos = new(new Vector3(10, 0, 20)), rot = new(), doorinfo = new() { type = 1, building_conect = building } };
            Use.GetMapInfo(id)!.itemlist.Add(door);

            ui.Object.Send("PlayerMapDir", 0);
            var mark = Assert.Single(Marks().Except(before));
            var away = (place - csManager.tr_player.Position) * 0.64f;
            Assert.Equal((away.X, away.Z), (mark.X, mark.Y), (a, b) => Vector2.Distance(new(a.Item1, a.Item2), new(b.Item1, b.Item2)) < 0.1f);
            before = Marks();
        }
    }

    /// <summary>Whoever walks up the screen is an arrow that points up on the small map.</summary>
    [Fact]
    public void The_small_map_is_turned_like_the_view()
    {
        Input.Press(Key.W);
        TestGame.Run(1);
        Input.Release(Key.W);
        var map = ui.Object.Need("Root/Map");
        Assert.Equal(map.Need("Camera").LocalAngles.Z, map.Need("MarkerSubPanel/MarkerSub/Sprite_Player").LocalAngles.Z, 3f);
    }

    /// <summary>Also when the door stands over the border of the middle cell.</summary>
    [Fact]
    public void Indoors_the_map_shows_the_place_of_the_door()
    {
        var cell = csManager.mapinfo[2, 1].map!;
        Use.MBOpen(cell.Get<csMap>()!.num_mymap);
        int homes = BaseData.BuildingList.Values.First(building => building.type == 2).lowtype;
        Traveller.Go(Traveller.AddDoor(cell, 2, homes, cell.ToLocal(Traveller.Centre.Position + new Vector3(54, 0, 10))));
        Assert.InRange(Assert.Single(Marks("Icon_91")).Length(), 0, 0.7f);
    }

    [Fact]
    public void The_place_of_the_last_death_is_marked()
    {
        Use.GetPI().SetDeadPos(ui.this_code);
        csManager.tr_player.Position += new Vector3(20, 0, 0);
        ui.Object.Send("PlayerMapDir", 0);
        var mark = Assert.Single(Marks("Icon_118"));
        Assert.InRange(Vector3.Distance(mark, new(-12.8f, 0, 0)), 0, 0.7f);
        // A cell to the east comes into view, and everything moves to the west.
        ui.Object.Send("PlayerMapDir", 3);
        Assert.Equal(mark.X - 64, Assert.Single(Marks("Icon_118")).X, 0.1f);
    }

    HashSet<Vector3> Marks(string icon = "Icon_90") => [.. ui.Object.Need("Root/Map/MarkerSubPanel/MarkerSub").GetAllBelow<Sprite>()
        .Where(sprite => sprite.Enabled && sprite.Name == icon).Select(sprite => sprite.Object.Parent!.LocalPosition)];
}
