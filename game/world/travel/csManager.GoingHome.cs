using System.Collections;

namespace Tallowmark;

/// <summary>The way home: steps, a door that falls shut, a lock, and the player stands in their shelter.</summary>
public partial class csManager
{
    public void GoShelter() => Travel(nameof(GoShelter_Co));

    IEnumerator GoShelter_Co()
    {
        var player = Use.GetPI();
        return GoHome_Co(player.shelter_building, player.shelter_mapx, player.shelter_mapz, "Run_1");
    }

    /// <summary>Into a shelter, in a cell of the city. It isn't heard how one gets there when it is right above.</summary>
    IEnumerator GoHome_Co(string shelter, int mapx, int mapz, string steps)
    {
        var player = Use.GetPI();
        string cell = CellId(mapx, mapz);
        if (Use.GetBuildingInfo(shelter) is not { } building || Use.GetMapList(cell) == null) yield break;

        ActiveMusic(new("MusicOff"));
        if (steps != "") PlayAtPlayer(steps);
        yield return Start(ShowLoading_Co());
        yield return Start(GoTo_Co(cell));
        player.SetLastDoor(shelter);
        player.SetMap(mapx, mapz);
        PlayAtPlayer("DoorClose");
        if (!Enter(shelter, from: "")) yield break;
        welcome = () =>
        {
            if (building.type == BuildingType.Shelter) PlayAtPlayer("DoorLock");
            if (building.index is >= Site.CandleLane and <= Site.QuarryHut) TellPlace(building.index);
        };
    }
}
