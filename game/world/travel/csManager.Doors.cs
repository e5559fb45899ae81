using System.Collections;

namespace Tallowmark;

/// <summary>Through a door: into a building, from room to room, and out again.</summary>
public partial class csManager
{
    public void BuildingIn((string Id, SceneObject Door) order) => Travel(nameof(BuildingIn_Co), order);

    IEnumerator BuildingIn_Co((string Id, SceneObject Door) order)
    {
        string building = Use.GIDD(order.Id).building_conect, from = buildinginfo.num_building;
        if (Use.GetBuildingInfo(building) is not { } record) yield break;
        bool fromStreet = from == "", isNew = !Use.isMBOpen(building);
        record.code = fromStreet ? LeaveStreet(building, record, order.Door) : Use.GetBuildingInfo(from)!.code;
        Use.MBOpen(building);
        EndStreetMusic(record);
        yield return Start(PassDoor_Co());

        if (!Enter(building, from)) yield break;
        RoomMusic(record);
        welcome = () => Welcome(record, isNew, fromStreet);
    }

    /// <summary>Remembers where in the city the player has gone in, and answers the position code of the door.</summary>
    static string LeaveStreet(string building, GameData.BuildingInfo record, SceneObject door)
    {
        var cell = door.Parent!.Parent!;
        var (x, z) = CellPlace(record.type == BuildingType.Shelter ? BaseData.BuildingList[record.index].genname : cell.Get<csMap>()!.num_mymap);
        var player = Use.GetPI();
        player.SetLastDoor(building);
        player.SetMap(x, z);
        return CalBuildingCode(player.mapx, player.mapz, cell.LocalAngles.Y, door.LocalPosition.X, door.LocalPosition.Z);
    }

    public void BuildingOut(string door) => Travel(nameof(BuildingOut_Co), door);

    IEnumerator BuildingOut_Co(string door)
    {
        string from = buildinginfo.num_building, to = Use.GIDD(door).building_conect;
        if (to == "") EndRoomMusic();
        yield return Start(PassDoor_Co());

        if (to == "") StepOut(from);
        else if (Use.GetBuildingInfo(to) is { type: BuildingType.FarExit } end) yield return Start(FarExit_Co(end.lowtype));
        else
        {
            EnterFrom(from, to);
            ResumeRoomMusic();
        }
    }

    /// <summary>The door opens before the player and falls shut behind them.</summary>
    IEnumerator PassDoor_Co()
    {
        PlayAtPlayer("DoorOpen");
        yield return Wait.Game(1);
        if (Use.GetBI().tutorial != 0) MapLoadingCount(2);
        yield return Wait.Game(0.5f);
        PlayAtPlayer("DoorClose");
        LeaveInterior();
        yield return null;
    }

    /// <summary>Puts the player before the street door of a building, if it stands in a live cell.</summary>
    void StepOut(string building)
    {
        foreach (var cell in mapinfo)
        {
            if (cell.map == null || DoorTo(building, cell.map) is not { } door) continue;
            // Outdoors one belongs to the centre cell until the block moves.
            StandAt(mapinfo[1, 1].map!, door);
            StreetMusic();
            return;
        }
    }
}
