using static Master.GameData;

namespace Tallowmark;

/// <summary>Doors that must be here by now: what the story has brought, shops, and a station.</summary>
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
        const int cityHall = 27;
        if (!Has(item => item.subwayinfo?.index == cityHall)) InstanceGen(new(Item, Subway, cityHall, 1, new(-3.01f, 0, 8.48f), 180));
    }
}
