using System.Collections;

namespace Tallowmark;

/// <summary>What the player is told, gets, and hears, when they have come into a building.</summary>
public partial class csManager
{
    /// <summary>Documents without which the player doesn't know what the place is.</summary>
    static readonly Dictionary<int, int> knownFrom = new()
    {
        [Site.LampLine] = Story.NightLog,
        [Site.DresslersHouse] = Story.FourAddresses,
        [Site.FreysHouse] = Story.FourAddresses,
        [Site.PietsHouse] = Story.FourAddresses,
        [Site.OsksHouse] = Story.OsksSlip,
    };

    /// <summary>Number of the text that names a place; 0 for one without a name.</summary>
    public static int PlaceName(int building) => BaseData.BuildingList.GetValueOrDefault(building)?.name ?? 0;

    static void TellPlace(int building)
    {
        if (PlaceName(building) is not 0 and var name && (!knownFrom.TryGetValue(building, out var paper) || Use.Knows(paper)))
            obj_uiboss.Send(nameof(csUI.ActiveSystemText), Use.GetLocal(name));
    }

    void Welcome(GameData.BuildingInfo building, bool isNew, bool fromStreet)
    {
        if (building.type == BuildingType.Shelter) PlayAtPlayer("DoorLock");
        if (isNew && fromStreet)
        {
            csHuman.Count(Deed.HouseFound);
            if (building.type == BuildingType.Shelter) csHuman.Count(Deed.ShelterFound);
            RewardDiscovery(Text.NewBuilding);
        }
        TellPlace(building.index);

        if (building.index == Site.ColdStore) ActiveMusic(new("MusicOff"));
        // A giant waits in the test hall.
        if (building.index == Site.TestHall && isNew)
            buildinginfo.building!.Send(nameof(csBuilding.InstanceGen), new Arrival(csPlace.Character, GameData.Zombie, 35, 1, new(-6.08f, 0, 6.25f)));

        bool lived = building.type is BuildingType.House or BuildingType.StoryHouse && building.index != Site.WorksTunnel;
        if (lived && Rand.Range(0, 100) > 85) Start(nameof(BuildingSound_Co), ExitDoor(buildinginfo.building!));
    }

    /// <summary>Some time after the player has come in, something is heard in the house, if anything.</summary>
    IEnumerator BuildingSound_Co(SceneObject door)
    {
        yield return Wait.Game(Rand.Range(5f, 10));
        int sound = Rand.Range(0, 5);
        if (sound < 2) PlayAtPlayer("House_" + sound);
        else if (sound < 4) new Cue("House_" + sound, door).Play();
    }
}
