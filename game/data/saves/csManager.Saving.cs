using static Master.GameData.PlayerInfo;

namespace Tallowmark;

/// <summary>The shelter that the player calls theirs, and what only the scene knows: both must be in the state before it is saved.</summary>
public partial class csManager
{
    /// <summary>Makes the shelter in which the player stands their own.</summary>
    public void SaveDesk()
    {
        if (Use.GetPI().inout != Rooms || Use.GetBuildingInfo(buildinginfo.num_building) is not { } building) return;
        var row = BaseData.BuildingList[building.index];
        if (row.type != BuildingType.Shelter) return;
        var (x, z) = CellPlace(row.genname);
        Use.GetPI().SetShelter(buildinginfo.num_building, x, z);
    }

    /// <summary>Brings into the state what only the scene knows, so that a file written next is complete.</summary>
    public void SaveGame()
    {
        var place = tr_player.LocalPosition;
        Use.CCD("1")!.pos.SetVector3(place.X, place.Y, place.Z);
        CollectAll();
        if (buildinginfo.building != null) Use.GetPI().SetBuilding(buildinginfo.num_building);
    }

    void CollectAll()
    {
        foreach (var place in LivePlaces()) place.Send(nameof(csPlace.Collect));
        Use.GetPI().SetMap(mapinfo[1, 1].map_x, mapinfo[1, 1].map_z);
    }
}
