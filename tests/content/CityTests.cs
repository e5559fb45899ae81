using System.Collections.Concurrent;
using Tallowmark.Content;

namespace Tallowmark.Tests;

/// <summary>Every cell of the maps can be walked, and holds what tables and story expect in it.</summary>
public class CityTests
{
    /// <summary>Doors that scenes and explosions make: no marker asks for them.</summary>
    static readonly int[] madeLater = [101, 115, 134, 139, 145, 149, 265];

    static readonly (string Cell, int[] Walls)[] walls =
    [
        ("150028150028", [1]), ("150038150029", [2]), ("150032150035", [11]), ("150037150037", [12]), ("150037150039", [14, 15]),
        ("150036150039", [13]), ("150033150039", [4]), ("150040150045", [3]), ("150044150041", [19]), ("150040150040", [16]),
        ("150042150026", [18]), ("150042150030", [21]), ("150043150029", [20]),
    ];

    static readonly (string Cell, int Barricade)[] barricades = [("150037150038", 1), ("150040150040", 2), ("150045150035", 3)];

    /// <summary>Spots that the game fills by itself, or sets the player down on.</summary>
    static readonly (string Cell, float X, float Z)[] spots =
    [
        ("150026150026", 0, 0), ("150027150038", 6.8f, 41.3f), ("150036150038", -29.92f, 41.38f), ("150032150038", 38.42f, 20.4f), ("150042150037", 39.66f, 28.98f),
        ("150036150028", -23.9f, -37.15f), ("150036150032", 28.42f, 42.4f), ("150036150032", 22.88f, 3.97f), ("150037150036", 11.4f, -28.9f),
        ("150037150038", -29.8f, 29.8f), ("150040150040", -25.15f, -27.22f), ("150040150040", -25.15f, -25.32f), ("150042150026", 8.13f, 30.23f), ("150045150035", 1.6f, 33.77f),
        ("030010030015", -14, 0), ("030010030015", 18, 2), ("030011030015", -42.5f, 0), ("030011030015", -19.25f, 8.25f), ("030011030015", 36, -12), ("030011030015", 12, 9), ("030011030015", 39, 0),
        ("030010030026", 0, -38), ("030010030026", 38, 6), ("030010030026", -38, -6),
    ];

    static readonly ConcurrentDictionary<int, Ground> grounds = [];

    readonly ConcurrentBag<string> faults = [];
    readonly City city = new();

    public CityTests()
    {
        RealTables.Load();
        City.OpenAll();
        Templates.AddAll(typeof(PersonAnimator).Assembly);
    }

    void Expect(bool right, string fault)
    {
        if (!right) faults.Add(fault);
    }

    void AssertNone() => Assert.True(faults.IsEmpty, $"{faults.Count} faults\n" + string.Join('\n', faults.Order().Take(30)));

    static SceneObject Template(int number) => Templates.Load("Prefab/Map/Map_" + number)!;

    static Ground GroundOf(int number) => grounds.GetOrAdd(number, n => new Ground(Template(n)));

    [Fact]
    public void Cells_are_built_as_the_game_reads_them()
    {
        var kinds = BaseData.BuildingList.Values.Where(row => row.type == BuildingType.House).Select(row => row.lowtype).ToHashSet();
        Parallel.ForEach(BaseData.SmallMapNameList, number =>
        {
            var cell = Template(number);
            foreach (var group in new[] { "Char", "Obj", "Eff", "New", "Light", "Event" })
                Expect(cell.Find(group) is { } found && found.LocalPosition == default, $"{number}: group {group}");
            var volume = cell.Get<BoxCollider>()!;
            Expect(cell.Tag == "MAP" && cell.Layer == Layer.Volume && volume.Trigger && volume.Size.X <= 100 && volume.Center.Y - volume.Size.Y / 2 > -400, $"{number}: volume");
            foreach (var collider in cell.GetAllBelow<Collider>())
            {
                if (collider.Object.Layer == Layer.Building)
                    Expect(collider.Object.Parent!.Parent!.Find("BuildingObj") is { } shell && shell.GetAllBelow<Collider>().Count == 0, $"{number}: a building that can't turn to glass");
                if (collider.Trigger) Expect(collider.Object.Layer == Layer.Volume, $"{number}: a volume that is in the way");
            }
            foreach (var door in cell.Need("New").GetAllBelow<csGenGizmo>().Where(marker => marker is { itemtype: csGenGizmo.ItemType.Door, item_index: BuildingType.House }))
                for (int classes = door.item_amout; classes > 0; classes /= 100) Expect(kinds.Contains(classes % 100), $"{number}: a door to houses of class {classes % 100}");
            if (number < 1000) Expect(GroundOf(number).Discs(2.5f, within: 25) >= 3, $"{number}: no room for people round the middle");
        });
        AssertNone();
    }

    /// <summary>Where one stands to search what a marker may put there.</summary>
    static Vector3 FrontOf(csGenGizmo marker) =>
        marker.Object.ToWorld(Templates.Load("Prefab/ActiveObj/InGame/InGame_ActiveObj_" + marker.item_index)!.Need("Front").LocalPosition);

    [Fact]
    public void Everything_can_be_reached_on_foot()
    {
        Parallel.ForEach(BaseData.SmallMapNameList.Where(number => number is < 1000 or > 2000), number =>
        {
            var cell = Template(number);
            var ground = GroundOf(number);
            foreach (var marker in cell.Need("New").GetAllBelow<csGenGizmo>())
            {
                var at = marker.Object.LocalPosition;
                bool toSearch = marker is { choice: csGenGizmo.Choice.Item, itemtype: csGenGizmo.ItemType.Active };
                Expect(toSearch ? ground.IsReached(FrontOf(marker), .65f) : ground.IsReached(at, 1), $"{number}: marker at {at}");
                if (marker is { choice: csGenGizmo.Choice.Item, itemtype: csGenGizmo.ItemType.Door }) Expect(ground.ToHouse(at) < 2, $"{number}: a door without a house at {at}");
            }
            foreach (var scene in cell.Need("Event").Children)
                Expect(ground.IsReached(scene.LocalPosition, 3), $"{number}: scene at {scene.LocalPosition}");
        });
        foreach (var (id, x, z) in spots)
            Expect(GroundOf(city[id]).IsReached(new(x, 0, z), .3f), $"{id}: spot {x}, {z}");
        AssertNone();
    }

    [Fact]
    public void Streets_join_where_the_map_says_so()
    {
        Parallel.ForEach(BaseData.SmallMapNameList, number => GroundOf(number));
        foreach (var id in city.Cells.Where(id => city[id] < 1000))
            for (int side = 0; side < 4; side++)
            {
                var ground = GroundOf(city[id]);
                if (CityWays.IsWay(id, side)) Expect(ground.IsReached(Ground.Exit(side), 1), $"{id}, side {side}: no way out of {city[id]}");
                else Expect(ground.IsClosed(side) || GroundOf(city[CityWays.Beyond(id, side)]).IsClosed((side + 2) % 4) || IsGate(id, side), $"{id}, side {side}: open where the city is closed");
            }
        AssertNone();

        // a gate fills the gap in its wall
        static bool IsGate(string id, int side) => (id, side) is ("150040150045", 0);
    }

    /// <summary>Ten units before a gate and behind it the road is free.</summary>
    [Fact]
    public void Nothing_narrows_a_gate()
    {
        foreach (var (id, side) in CityWays.Gates.Keys.Where(gate => city[gate.Cell] < 1000))
            for (float away = .5f; away < 10; away++)
                Expect(GroundOf(city[id]).Room(Ground.Exit(side) * ((50 - away) / 48.5f)) >= 3.5f, $"{id}, side {side}: something stands {away} before the gate");
        AssertNone();
    }

    [Fact]
    public void The_story_finds_its_places()
    {
        foreach (var (row, building) in BaseData.BuildingList)
            if (building.genname.Length == 12)
                Expect(Markers(building.genname).Count(m => m.itemtype == csGenGizmo.ItemType.Door && m.item_index == building.type && m.item_amout == row)
                    == (madeLater.Contains(row) ? 0 : 1), $"door of {row}");
        foreach (var (row, station) in BaseData.SubwayList)
            Expect(Markers(station.genname).Count(m => m.itemtype == csGenGizmo.ItemType.Subway && m.item_index == row) == 1, $"station {row}");
        foreach (var (id, expected) in walls) Expect(Numbers(id, "Pro").SequenceEqual(expected), $"walls of {id}");
        foreach (var (id, number) in barricades) Expect(Numbers(id, "DestoryObj").SequenceEqual([number]), $"barricade of {id}");

        // scenes have a volume where their row says, and every volume has a row; documents are put down by scenes or people
        var scenes = new Table("JournalData").Rows.Where(row => row["gentype"] == "1" && row["note"].Split(' ')[0] is not ("placed" or "dropped"))
            .ToDictionary(row => row.StoryKey, row => row.Marked("genname"));
        foreach (var (scene, id) in scenes)
            Expect(Template(city[id]).Need("Event").GetAllBelow<csEvent>().Count(e => e.num_myevent == scene) == 1, $"scene {scene} in {id}");
        foreach (int number in BaseData.SmallMapNameList)
        {
            var cell = Template(number);
            foreach (var scene in cell.Need("Event").GetAllBelow<csEvent>()) Expect(scenes.ContainsKey(scene.num_myevent), $"{number}: no row for scene {scene.num_myevent}");
            Expect(cell.Need("New").GetAllBelow<csGenGizmo>().All(m => m.itemtype != csGenGizmo.ItemType.Journal), $"{number}: a document without a row");
        }
        AssertNone();

        IEnumerable<csGenGizmo> Markers(string id) => Template(city[id]).Need("New").GetAllBelow<csGenGizmo>().Where(m => m.choice == csGenGizmo.Choice.Item);
        IEnumerable<int> Numbers(string id, string group) => Template(city[id]).Find(group)?.GetAllBelow<csGenGizmo>().Select(m => m.item_index) ?? [];
    }

    [Fact]
    public void Nobody_with_a_weapon_waits_where_a_first_life_begins()
    {
        const string firstTask = "150024150027";
        var around = from x in Enumerable.Range(150025, 3) from z in Enumerable.Range(150025, 3) select csManager.CellId(x, z);
        foreach (var id in around.Append(firstTask))
            foreach (var marker in Template(city[id]).Need("New").GetAllBelow<csGenGizmo>().Where(m => m.choice == csGenGizmo.Choice.Char))
                Expect(marker.charchoice is csGenGizmo.CharType.Normal or csGenGizmo.CharType.Zombie && (id != City.Start || marker.charchoice == csGenGizmo.CharType.Normal),
                    $"{id}: {marker.charchoice}");
        AssertNone();
    }

    [Fact]
    public void The_same_number_always_gives_the_same_cell()
    {
        foreach (int number in new[] { 106, 905 })
        {
            var before = Describe(Template(number));
            Templates.Forget("Prefab/Map/Map_" + number);
            Assert.Equal(before, Describe(Template(number)));
        }

        static string Describe(SceneObject cell) => string.Join('\n', cell.GetAllBelow<Component>().Select(c =>
            $"{c.Object.Name} {c.Object.Position} {c.Object.LocalAngles} {(c as Renderer)?.Mesh.Whole.Vertices.Aggregate(0, (sum, v) => sum * 31 + v.GetHashCode())}"));
    }
}
