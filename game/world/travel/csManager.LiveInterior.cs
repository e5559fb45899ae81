using static Master.GameData.PlayerInfo;

namespace Tallowmark;

/// <summary>The interior that the player is in. Only one is live at a time.</summary>
public partial class csManager
{
    public class BuildingInfo
    {
        /// <summary>Id of the building, empty outdoors.</summary>
        public string num_building = "";
        public SceneObject? building;

        public void Reset() => (num_building, building) = ("", null);
        public void SetNum(string id) => num_building = id;
        public void SetBuildingObj(SceneObject? interior) => building = interior;
    }

    public static readonly BuildingInfo buildinginfo = new();

    /// <summary>Shows an interior; null when there is no such building.</summary>
    static SceneObject? BuildingGen(string building)
    {
        if (Use.GetBuildingInfo(building) is not { } record) return null;
        var interior = csBank.BankMapInOut("Building_" + record.index, 2, null)!;
        interior.SetParent(obj_houseboss, keepPose: false);
        interior.LocalPosition = Vector3.Zero;
        interior.LocalAngles = new(0, record.rot * 90, 0);
        interior.LocalScale = Vector3.One;
        interior.SetActive(true);
        interior.Add<csBuilding>();
        interior.Send(record.firstin == 1 ? nameof(csBuilding.OldGen) : nameof(csBuilding.NewGen), building);
        record.firstin = 1;
        return interior;
    }

    /// <summary>The player is between two places; what was round them indoors is written down and given back.</summary>
    static void LeaveInterior()
    {
        Use.GetPI().SetInOut(Nowhere);
        tr_player.Parent = obj_houseboss;
        buildinginfo.building?.Send(nameof(csBuilding.ReturnBank));
        buildinginfo.Reset();
    }

    /// <summary>Makes an interior the one that the player is in.</summary>
    static SceneObject? OpenInterior(string building)
    {
        buildinginfo.SetNum(building);
        buildinginfo.SetBuildingObj(BuildingGen(building));
        if (buildinginfo.building is not { } interior) return null;
        foreach (var door in DoorsOf(interior))
            if (RecordOf(door) is { type: not BuildingType.FarExit } record) record.building_this = building;
        return interior;
    }

    /// <summary>Brings the player in by the exit door, which from now on leads back to where they come from: a building, or "" for the street.</summary>
    bool Enter(string building, string from)
    {
        if (OpenInterior(building) is not { } interior || ExitDoor(interior) is not { } exit) return false;
        RecordOf(exit).building_conect = from;
        StandAt(interior, exit);
        return true;
    }

    /// <summary>Brings the player back from an inner room, by the door that leads there.</summary>
    void EnterFrom(string room, string building)
    {
        if (OpenInterior(building) is not { } interior) return;
        if ((DoorTo(room, interior) ?? ExitDoor(interior)) is { } door) StandAt(interior, door);
    }

    void StandAt(SceneObject place, SceneObject door)
    {
        door.Send(nameof(csDoorObj.SetMarker));
        Stand(place, door.Position, door.Angles.Y);
    }

    // ---- doors

    static IEnumerable<SceneObject> DoorsOf(SceneObject place) => place.Need("Obj").Children.Where(thing => thing.Get<csDoorObj>() != null);

    static GameData.DoorData RecordOf(SceneObject door) => Use.GIDD(door.Get<csDoorObj>()!.num_myitem);

    static SceneObject? DoorTo(string building, SceneObject place) => DoorsOf(place).FirstOrDefault(door => RecordOf(door).building_conect == building);

    /// <summary>The door of an interior that leads back to where one came from.</summary>
    static SceneObject? ExitDoor(SceneObject interior) => DoorsOf(interior).FirstOrDefault(door => RecordOf(door).type == BuildingType.Outside);

    static bool LeadsOut(SceneObject exit) => RecordOf(exit).building_conect == "";
}
