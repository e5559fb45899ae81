using static Tallowmark.csGenGizmo;

namespace Tallowmark.Tests;

/// <summary>Goes into every building of the table, as if luck had put everything there that may be there, and looks for what the game needs.</summary>
public class RoomsTests
{
    const float Floor = -500;
    static readonly int Solid = Layer.Mask(Layer.Wall, Layer.Building, Layer.Usable, Layer.Prop);

    readonly GridGraph paths = new(104, 104, new(0, Floor, 0));
    readonly List<string> faults = [];
    SceneObject interior;
    string name;

    public RoomsTests()
    {
        RealTables.Load();
        Templates.AddAll(typeof(Content.MainScene).Assembly);
    }

    [Fact]
    public void Every_interior_is_whole()
    {
        foreach (var (row, building) in BaseData.BuildingList)
            for (int turns = 0; turns < (building.type == 2 ? 4 : 1); turns++)
            {
                Enter(row, turns);
                CheckDoors(row);
                CheckWays();
                CheckSearch();
                CheckMeeting();
                CheckWalls();
                CheckStory(row);
                CheckSale(row);
            }
        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    void Enter(int row, int turns)
    {
        Engine.Reset();
        name = $"{row} turned {turns}";
        interior = Furnished(row, turns);
        paths.Scan();
    }

    /// <summary>An interior with everything in it that one can search.</summary>
    public static SceneObject Furnished(int row, int turns)
    {
        // other tests may have asked for it with other tables
        Templates.Forget("Prefab/Building/Building_" + row);
        var house = Templates.Load("Prefab/Building/Building_" + row)!.Copy().At(0, Floor).Turned(turns * 90);
        house.SetParent(Engine.Root);
        foreach (var marker in house.Need("New").GetAllBelow<csGenGizmo>())
        {
            if (marker.choice != Choice.Item || marker.itemtype != ItemType.Active) continue;
            var thing = Templates.Load("Prefab/ActiveObj/InGame/InGame_ActiveObj_" + marker.item_index)!.Copy();
            (thing.LocalPosition, thing.LocalAngles) = (marker.Object.LocalPosition, marker.Object.LocalAngles);
            thing.SetParent(house.Find("Obj"), keepPose: false);
        }
        return house;
    }

    void Expect(bool good, string fault)
    {
        if (!good) faults.Add($"{name}: {fault}");
    }

    List<csGenGizmo> Markers(ItemType? kind = null) =>
        interior.Need("New").GetAllBelow<csGenGizmo>().FindAll(marker => kind == null || marker.choice == Choice.Item && marker.itemtype == kind);

    /// <summary>The way out comes first; each inner door leads where the table says; whoever comes through has room and looks into the room.</summary>
    void CheckDoors(int row)
    {
        var doors = Markers(ItemType.Door);
        Expect(doors.Count > 0 && doors[0].item_index == 0 && doors.Count(door => door.item_index == 0) == 1, "the way out isn't the first door");
        Expect(row != 101 || doors[0].Object.Position.Z > 5, "the first house needs a way through it before one hides");
        var behind = BaseData.BuildingList.Where(other => other.Value.genname == row.ToString()).Select(other => (other.Value.type, other.Key));
        var inner = doors.Where(door => door.item_index is not (0 or 6)).Select(door => (door.item_index, door.item_amout));
        Expect(behind.Order().SequenceEqual(inner.Order()), "inner doors don't lead where the table says");
        foreach (var door in doors)
        {
            var at = door.Object.Position;
            Expect(Physics.IsFree(at + new Vector3(0, 1.4f, 0), .6f, Solid), $"no room at the door to {door.item_amout}");
            Expect(!Physics.Ray(at + new Vector3(0, 1.4f, 0), door.Object.Forward, 2, Solid, out _), $"the door to {door.item_amout} faces something");
            Expect(Physics.Ray(at + new Vector3(0, 3, 0), -door.Object.Forward, 2.2f, Layer.Mask(Layer.Building), out _), $"no wall behind the door to {door.item_amout}");
        }
    }

    /// <summary>People find a way from the door to each other door, to documents, to everybody, and to the front of what can be searched.</summary>
    void CheckWays()
    {
        int area = NodeNear(Markers(ItemType.Door)[0].Object.Position, 1.2f)?.Area ?? -1;
        foreach (var marker in Markers())
            if (marker.choice == Choice.Char || marker.itemtype != ItemType.Active)
                Expect(NodeNear(marker.Object.Position, 1.2f, area) != null, $"no way to {marker.choice} {marker.itemtype} at {marker.Object.LocalPosition}");
        foreach (var thing in interior.Need("Obj").Children)
            Expect(NodeNear(thing.Need("Front").Position, 1.8f, area) != null, $"no way to {thing.Name} at {thing.LocalPosition}");
    }

    /// <summary>Whoever stands before a thing and presses search means that one, not its neighbour.</summary>
    void CheckSearch()
    {
        List<SceneObject> near = [];
        foreach (var thing in interior.Need("Obj").Children)
        {
            var at = thing.Need("Front").Position with { Y = Floor };
            Physics.Overlap(at + Vector3.UnitY, 2.8f, Layer.Mask(Layer.Usable), near);
            var eye = at + new Vector3(0, 3, 0);
            var found = near.Find(other => !Physics.Ray(eye, other.Position - eye, Vector3.Distance(eye, other.Position) - .5f, Layer.Mask(Layer.Wall, Layer.Building), out _));
            Expect(found == thing, $"before {thing.Name} one searches {found?.Name}");
        }
    }

    GridNode? NodeNear(Vector3 place, float within, int area = 0)
    {
        float Away(GridNode node) => Vector2.Distance(new(node.Position.X, node.Position.Z), new(place.X, place.Z));
        return paths.Nodes.Where(node => node.Walkable && (area == 0 || node.Area == area) && Away(node) < within).MinBy(Away);
    }

    /// <summary>Whoever comes in from the street gets a place near the door, but not in it.</summary>
    void CheckMeeting()
    {
        var door = Markers(ItemType.Door)[0].Object.Position;
        bool found = false;
        for (float x = -20; x <= 20 && !found; x += .25f)
            for (float z = -20; z <= 20 && !found; z += .25f)
            {
                var from = door + new Vector3(x, 50, z);
                found = new Vector2(x, z).Length() is > 2 and < 20 && Physics.Ray(from, -Vector3.UnitY, 52, Layer.All, out var hit)
                    && hit.Object.Layer == Layer.Ground && Physics.IsFree(hit.Point, 2.5f, Solid);
            }
        Expect(found, "no room for people who come in");
    }

    /// <summary>Houses to which the story leads and where coins buy something: medicine, or rounds.</summary>
    void CheckSale(int row)
    {
        int machine = row switch { 135 or 136 or 145 or 238 => 15, 131 or 137 or 140 or 142 or 143 or 147 or 149 or 153 or 237 or 245 or 246 => 16, _ => 0 };
        Expect(machine == 0 || Markers(ItemType.Active).Exists(marker => marker.item_index == machine), "nothing is for sale");
    }

    void CheckWalls()
    {
        foreach (var box in interior.GetAllBelow<BoxCollider>())
        {
            var place = box.Object.Position;
            Expect(MathF.Max(MathF.Abs(place.X), MathF.Abs(place.Z)) < 50, "reaches too far from the middle");
            if (box.Object.Layer == Layer.Building) Expect(box.Object.Parent!.Parent!.Find("BuildingObj") != null, "a wall belongs to no shell");
        }
    }

    /// <summary>All documents and scenes that the journal puts here are here, and nothing else (a scene may begin at two places); no two scenes share an opening.</summary>
    void CheckStory(int row)
    {
        var papers = Markers(ItemType.Journal).Select(marker => marker.item_index * 1000 + marker.item_amout);
        var scenes = interior.Need("Event").GetAllBelow<csEvent>();
        // what has 2 under "pro" and is no scene comes with the story
        var here = BaseData.JournalList.Where(journal => journal.Value.gentype == 2 && journal.Value.genname == row.ToString()
            && journal.Value is not ({ pro: 2, type: 302 or 303 } or { pro: 2, texttype: not 1 }));
        Expect(here.Select(journal => journal.Key).Order().SequenceEqual(papers.Concat(scenes.Select(scene => scene.num_myevent).Distinct()).Order()), "other documents and scenes than the journal's");
        foreach (var scene in scenes)
            Expect(!scenes.Exists(other => other != scene && Vector3.Distance(other.Object.Position, scene.Object.Position) < 2), $"scene {scene.num_myevent} isn't alone at its opening");
    }

    /// <summary>
    /// Where a scene that carries the story on is, a wall stands: then nobody who comes in gets to what it speaks of, and nobody who
    /// has found what it waits for gets out. Inner doors and back doors lead on, never in.
    /// </summary>
    [Fact]
    public void Nobody_gets_past_a_scene_that_carries_the_story_on()
    {
        int met = 0;
        foreach (var (number, row) in BaseData.JournalList)
        {
            if (row.gentype != 2 || !Tale.CarriesOn(number)) continue;
            Enter(int.Parse(row.genname), 0);
            var scenes = interior.Need("Event").GetAllBelow<csEvent>();
            if (scenes.Find(scene => scene.num_myevent == number) is not { } here) continue;
            met++;
            var door = Markers(ItemType.Door)[0].Object.Position;
            var cause = Markers(ItemType.Journal).Find(paper => paper.item_index * 1000 + paper.item_amout == Tale.WaitsFor(number))?.Object
                ?? scenes.Find(scene => scene.num_myevent == Tale.WaitsFor(number))?.Object;
            var aim = number switch
            {
                // the end of the rails, the mayor's map, the hatch
                Story.FreshMortar => new(-14, Floor, -1),
                Story.GreatMap => new(2.5f, Floor, 4),
                Story.ChalkOnTiles => new(-9, Floor, -6),
                _ => cause?.Position ?? door,
            };
            if (number is Story.FreshMortar or Story.GreatMap or Story.ChalkOnTiles) Expect(RoomsWhereFelt(here.Object) == 1, $"{number} begins before one is in its room");
            (here.Object.Layer, here.Object.Get<BoxCollider>()!.Trigger) = (Layer.Wall, false);
            paths.Scan();
            Expect(NodeNear(door, .8f) is not { } start || NodeNear(aim, 1.5f, start.Area) == null, $"one gets past {number}");
        }
        Assert.True(faults.Count == 0 && met > 20, $"{met} scenes\n{string.Join("\n", faults)}");
    }

    int RoomsWhereFelt(SceneObject scene)
    {
        const float sensor = .75f;
        var felt = scene.Get<BoxCollider>()!.Size / 2 + new Vector3(sensor);
        return interior.Need("Rooms/House/Floors").Children.Count(floor =>
            Vector3.Abs(floor.Position - scene.Position) is var away && floor.Get<BoxCollider>()!.Size / 2 + felt is var reach && away.X < reach.X && away.Z < reach.Z);
    }

    /// <summary>Where scenes put something, or somebody appears: free floor, or a table of that height.</summary>
    [Theory]
    [InlineData(101, 1.31f, -2.69f, 1.75f)]
    [InlineData(120, -7.56f, -.29f, 0)]
    [InlineData(120, -7.65f, -2.6f, 0)]
    [InlineData(122, 2.44f, 2.81f, 0)]
    [InlineData(131, -24.3f, 15.5f, 0)]
    [InlineData(131, -24.44f, 8.82f, 0)]
    [InlineData(135, -7, 4.8f, 0)]
    [InlineData(138, 5.35f, -6.21f, 0)]
    [InlineData(140, 11.63f, 5, 1.21f)]
    [InlineData(141, -13.32f, 7.2f, 0)]
    [InlineData(143, 6.14f, -6.71f, 0)]
    [InlineData(143, 6.56f, -2.17f, 0)]
    [InlineData(143, 8.21f, 4.04f, 0)]
    [InlineData(143, 5.57f, -1.11f, 0)]
    [InlineData(143, 11.98f, -7.76f, 0)]
    [InlineData(143, 5.45f, 5.07f, 0)]
    [InlineData(145, -8.37f, 10.13f, 1.6f)]
    [InlineData(147, 2.84f, -12.51f, 0)]
    [InlineData(159, -6.08f, 6.25f, 0)]
    [InlineData(236, 1.46f, 14.98f, 0)]
    [InlineData(236, 13.71f, 24.37f, 0)]
    [InlineData(249, -10.17f, -7.31f, 1.2f)]
    [InlineData(263, 6.32f, -7.44f, 0)]
    [InlineData(264, -2.2f, -1.43f, 0)]
    [InlineData(299, -1.5f, -1.5f, 0)]
    public void Spots_of_the_story_are_as_it_expects_them(int row, float x, float z, float height)
    {
        Enter(row, 0);
        Assert.True(Physics.Ray(new(x, Floor + 50, z), -Vector3.UnitY, 52, Layer.All, out var hit));
        Assert.InRange(hit.Point.Y - Floor, height - .15f, height + .15f);
        if (height > 0) return;
        Assert.True(Physics.IsFree(new(x, Floor + 1.4f, z), .6f, Solid));
    }

    /// <summary>A shelter is one by what stands in it.</summary>
    [Fact]
    public void Shelters_can_be_lived_in()
    {
        foreach (var (row, building) in BaseData.BuildingList)
        {
            if (building.type != 1) continue;
            Enter(row, 0);
            var things = Markers(ItemType.Active).ConvertAll(marker => marker.item_index);
            foreach (int need in (int[])[37, 40, 41, 49, .. row == 118 ? new[] { 43, 44 } : []])
                Assert.True(things.Count(thing => thing == need) == 1, $"{row} should have one {need}");
        }
    }

    /// <summary>Only one terminal opens the lower bunker, and no house has a radio or a supply box by itself.</summary>
    [Fact]
    public void Devices_of_the_story_stand_where_it_wants_them()
    {
        foreach (var (row, _) in BaseData.BuildingList)
        {
            Enter(row, 0);
            Assert.Equal(row == 160 ? 1 : 0, Markers(ItemType.Active).Count(marker => marker.item_index is 45 or 46 or 47 or 48));
        }
    }

    /// <summary>An ordinary house turned back has the rooms that it had: what was written down there still fits.</summary>
    [Fact]
    public void Turned_houses_keep_their_rooms()
    {
        Enter(3, 1);
        var before = Places();
        interior.SetActive(false);
        interior.LocalAngles = new(0, 180, 0);
        interior.SetActive(true);
        Assert.NotEqual(before, Places());
        interior.SetActive(false);
        interior.LocalAngles = new(0, 90, 0);
        interior.SetActive(true);
        Assert.Equal(before, Places());

        List<(int, Vector3)> Places() => Markers().ConvertAll(marker => (marker.item_index, marker.Object.LocalPosition));
    }
}
