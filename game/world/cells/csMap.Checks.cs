using static Master.GameData;

namespace Tallowmark;

/// <summary>Makes sure that the cell shows what the state of the run expects there.</summary>
public partial class csMap
{
    /// <summary>Cells that had no shop in older runs.</summary>
    static readonly Dictionary<string, Arrival> shops = new()
    {
        ["150032150030"] = new(Item, Door, BuildingType.CartridgeShop, Site.WestCartridges, new(-10.14f, 0, 40.71f)),
        ["150038150030"] = new(Item, Door, BuildingType.CartridgeShop, Site.EastCartridges, new(39.24f, 0, 49.17f)),
    };

    void StoryChecks()
    {
        if (num_mymap == "150040150040") SubwayCheck();
        if (shops.TryGetValue(num_mymap, out var shop)) DoorCheck(shop);
        foreach (var door in Tale.DoorsIn(num_mymap)) DoorCheck(door);
    }

    void DoorCheck(Arrival door)
    {
        if (!Has(item => item.doorinfo is { } there && Use.GetBuildingInfo(there.building_conect)?.index == door.Amount)) InstanceGen(door);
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
