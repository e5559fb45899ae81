using static Master.GameData;

namespace Tallowmark;

/// <summary>Makes sure that the cell shows what the state of the run expects there.</summary>
public partial class csMap
{
    // Doors that must exist from some point of the story on: building, type of door, place, yaw.
    static readonly Dictionary<string, (int Building, int Type, Vector3 Place, float Yaw)> storyDoors = new()
    {
        ["150036150028"] = (134, 3, new(-23.9f, 0, -37.15f), 180),
        ["150036150032"] = (115, 1, new(28.42f, 0, 42.4f), 270),
        ["150032150030"] = (245, 5, new(-10.14f, 0, 40.71f), 0),
        ["150038150030"] = (246, 5, new(39.24f, 0, 49.17f), 0),
    };

    void StoryChecks()
    {
        if (num_mymap == "150040150040") SubwayCheck();
        bool known = num_mymap switch
        {
            "150036150028" => Use.Knows(308022),
            "150036150032" => Use.Knows(308027),
            _ => true,
        };
        if (known) DoorCheck();
    }

    void DoorCheck()
    {
        if (!storyDoors.TryGetValue(num_mymap, out var door)) return;
        if (Has(item => item.doorinfo is { } there && Use.GetBuildingInfo(there.building_conect)?.index == door.Building)) return;
        InstanceGen(new(Item, Door, door.Type, door.Building, door.Place, door.Yaw));
    }

    void SubwayCheck()
    {
        if (Has(item => item.subwayinfo?.index == 27)) return;
        InstanceGen(new(Item, Subway, 27, 1, new(-3.01f, 0, 8.48f), 180));
    }

    /// <summary>Supply boxes that were assigned to this cell and have not come down yet.</summary>
    void SupplyActive()
    {
        foreach (var drop in Use.GetSI())
        {
            if (drop.num_map != num_mymap || drop.num_state != 0 || RePos() is not { } spot) continue;
            if (!Use.ItemCheckSimple(drop.num_box)) drop.num_box = NewItem(Active, SupplyBox, 1);
            Show(drop.num_box, Object.ToLocal(spot), new Vector3(0, Rand.Range(0f, 360f), 0));
            drop.num_state = 1;
        }
    }

    protected override void Leave(SceneObject thing)
    {
        var id = ItemOf(thing);
        if (Use.GID(id) is not { activeinfo.index: SupplyBox } || !ReplaceSupply(id)) base.Leave(thing);
    }

    /// <summary>A supply box that is locked for good, or emptied, is taken away, and another comes down somewhere in the city.</summary>
    static bool ReplaceSupply(string box)
    {
        var drop = Use.GetSI().Find(drop => drop.num_box == box);
        bool over = drop == null ? Use.GIDA(box).carryitem.Count == 0 : drop.num_state == 3;
        if (!over) return false;
        if (drop != null) Use.GetSI().Remove(drop);
        Discard(box);
        csManager.AddSupplyDrop();
        return true;
    }
}
