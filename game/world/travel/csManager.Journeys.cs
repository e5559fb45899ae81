using System.Collections;
using static Master.GameData.PlayerInfo;

namespace Tallowmark;

/// <summary>
/// Journeys take the player from one place to another: through doors, home, by train, and back to the ground when they have
/// fallen out of the world. There is one at a time, behind a dark screen. Meanwhile nobody can act, and nothing happens to the
/// player. Each ends with the player standing somewhere, free to go: who can't get where they wanted is taken home.
/// </summary>
public partial class csManager
{
    /// <summary>A journey is under way.</summary>
    public static bool Travels;

    /// <summary>The cell or interior in which the journey has put the player down; null until then.</summary>
    SceneObject? arrived;

    /// <summary>What follows when the player sees where they are.</summary>
    Action? welcome;

    /// <summary>The way was closed: the player is told why they are somewhere else.</summary>
    bool ok_lost;

    /// <summary>Starts the routine of that name as a journey. Nobody goes on two at once, and the dead on none.</summary>
    void Travel(string journey, object? order = null)
    {
        if (!Travels && Use.CCDH("1").life > 0) Start(Travel_Co(journey, order));
    }

    IEnumerator Travel_Co(string journey, object? order)
    {
        Travels = true;
        try
        {
            SetOff();
            // A block that is moving takes the player along: that must be over.
            while (ok_mapchange) yield return null;

            (arrived, welcome, ok_lost) = (null, null, false);
            yield return Start(journey, order);
            if (arrived == null)
            {
                ok_lost = true;
                yield return Start(nameof(GoShelter_Co));
            }
            if (arrived == null) yield return Start(nameof(GoMapChange_Co), ToStartCell);

            yield return Start(nameof(Arrive_Co));
            if (ok_lost) obj_uiboss.Send(nameof(csUI.MessageOpen), Popup.SafePlace);
            welcome?.Invoke();
        }
        finally
        {
            Travels = false;
        }
    }

    /// <summary>It gets dark, and the player is held where they are.</summary>
    void SetOff()
    {
        ok_game = false;
        // Whoever opens a page in the very moment of a fall: it would stop the time in which the journey waits.
        obj_uiboss.Send(nameof(csUI.LeftClose), true);
        obj_uiboss.Send(nameof(csUI.PadeOnOff), true);
        obj_uiboss.Send(nameof(csUI.PlayerActiveAttack), 2);
        obj_pathsys.Send(nameof(csGraphUpdater.StopScan));
        Stop(nameof(BuildingSound_Co));
        obj_player.Send(nameof(csPlayer.CloseActiveObj));
        obj_player.Send(nameof(csPlayer.SetStop));
        // Nobody bleeds to death between two places.
        obj_player.Get<csHuman>()!.Enabled = false;
    }

    /// <summary>Puts the player down at a point of the world, in a live cell or in the interior.</summary>
    void Stand(SceneObject place, Vector3 spot, float yaw)
    {
        arrived = place;
        tr_player.SetParent(place.Need("Char"), keepPose: false);
        (tr_player.Position, tr_player.Angles) = (spot, new(0, yaw, 0));
        tr_camerasys.Position = spot;

        // Rain is heard from the street door.
        var exit = place == buildinginfo.building ? ExitDoor(place) : null;
        tr_envirsoundsys.Position = exit?.Position ?? spot;
        Use.GetPI().SetInOut(KindOf(place, exit));
        Use.GetPI().SetBuilding(buildinginfo.num_building);
    }

    static int KindOf(SceneObject place, SceneObject? exit)
    {
        if (place.Get<csMap>() is { } cell) return cell.ok_defence ? DefenceBattle : Outdoors;
        if (Use.GetBuildingInfo(buildinginfo.num_building) is { index: Site.WatchRoom }) return DefenceRoom;
        return exit != null && LeadsOut(exit) ? Rooms : InnerRooms;
    }

    /// <summary>Once the place round the player is ready, the screen clears.</summary>
    IEnumerator Arrive_Co()
    {
        bool indoors = arrived == buildinginfo.building;
        num_trans = indoors ? 1 : 0;
        if (!indoors) MapLightChange();
        EnvironTic();
        yield return Wait.Game(0.2f);

        obj_pathsys.Send(indoors ? nameof(csGraphUpdater.ActiveBuildingScan) : nameof(csGraphUpdater.StartScan));
        if (obj_uiboss.Get<csUI>()!.ok_loading) obj_uiboss.Send(nameof(csUI.PadeOnOff), true);
        yield return Wait.Game(0.5f);

        obj_player.Get<csHuman>()!.Enabled = true;
        obj_player.Send(nameof(csPlayer.SetThis), (arrived!, indoors));
        obj_player.Send(nameof(csPlayer.SetMove));
        obj_uiboss.Send(nameof(csUI.PlayerMapTiming));
        obj_uiboss.Send(nameof(csUI.MapTextureSet));
        obj_uiboss.Send(nameof(csUI.MapMarkerSet));
        obj_uiboss.Send(nameof(csUI.MissionCompassCloseOnOff), Use.GetPI().IsOutdoors);
        GameWindow.ForgetPicture();
        obj_uiboss.Send(nameof(csUI.LoadingOnOffInstance), false);
        obj_uiboss.Send(nameof(csUI.PadeOnOff), false);
        ok_game = true;
        // The first picture in the dark takes the most memory, and is awaited anyway.
        yield return null;
        yield return null;
        App.FreeMemory();
        yield return Wait.Game(0.5f);
    }

    static void PlayAtPlayer(string sound) => new Cue(sound, tr_player, Follow: true).Play();
}
