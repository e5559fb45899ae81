using System.Collections;

namespace Tallowmark;

/// <summary>Journeys to another part of the city: everything live is given back, and the block is built anew there.</summary>
public partial class csManager
{
    const string StartCell = "150026150026";

    public static readonly (string Cell, bool Anywhere) ToStartCell = (StartCell, false);

    /// <summary>Where the tunnels end: cell, place in it, direction.</summary>
    static readonly Dictionary<int, (string Cell, Vector3 Spot, float Yaw)> farExits = new()
    {
        [1001] = ("150037150036", new(11.4f, 0, -28.9f), 90),
        [1002] = ("150036150032", new(22.88f, -0.2f, 3.97f), -45),
    };

    // ---- the journeys

    /// <summary>To any spot of a cell, or as near to its middle as there is room.</summary>
    public void GoMapChange((string Cell, bool Anywhere) order) => Travel(nameof(GoMapChange_Co), order);

    IEnumerator GoMapChange_Co((string Cell, bool Anywhere) order)
    {
        var (cell, anywhere) = order;
        if (Use.GetMapList(cell) == null) yield break;
        yield return Wait.Game(1.5f);
        yield return Start(GoTo_Co(cell));
        yield return Start(FindGround_Co(anywhere ? 40 : 0, 40));
        StandInCell(spot, tr_player.Angles.Y);
        ok_lost |= !anywhere;
    }

    IEnumerator FarExit_Co(int exit)
    {
        if (!farExits.TryGetValue(exit, out var end)) yield break;
        yield return Start(ShowLoading_Co());
        ActiveMusic(new("MusicOff"));
        yield return Start(GoTo_Co(end.Cell));
        StandInCell(end.Spot, mapinfo[1, 1].map!.Angles.Y + end.Yaw);
        welcome = () =>
        {
            ActiveMusic(new("Event", 4));
            if (exit == 1001 && Use.Knows(Story.TrackLayersDiary) && !Tale.Has(Mission.Uncle)) CutSceneActive(Story.UnderRingWall);
        };
    }

    // ---- their common steps

    IEnumerator ShowLoading_Co()
    {
        yield return Wait.Game(0.7f);
        obj_uiboss.Send(nameof(csUI.PadeOnOff), false);
        obj_uiboss.Send(nameof(csUI.LoadingOnOffInstance), true);
        yield return Wait.Game(0.8f);
    }

    IEnumerator GoTo_Co(string cell)
    {
        yield return Start(LeaveWorld_Co());
        var (x, z) = CellPlace(cell);
        mapinfo[1, 1].SetPosition(x, z);
        yield return Start(BuildWorld_Co());
    }

    /// <summary>Gives back the interior and then the block, a cell in each frame.</summary>
    IEnumerator LeaveWorld_Co()
    {
        LeaveInterior();
        QuietWeather();
        // Out of everybody's sight.
        tr_player.Position = new(0, 300, 0);
        foreach (var record in mapinfo)
        {
            var cell = record.map;
            record.Reset();
            if (cell == null) continue;
            cell.Send(nameof(csMap.ReturnBank));
            yield return null;
        }
        tr_camerasys.Position = Vector3.Zero;
    }

    /// <summary>Builds the block round the centre's coordinates, and waits until there is everything in it.</summary>
    IEnumerator BuildWorld_Co()
    {
        yield return Start(nameof(MapLoadingCenterPos_Co));
        yield return Start(nameof(StartMapGen_Co));
        yield return Wait.Until(CellsReady);
    }

    /// <summary>Puts the player at a place of the centre cell, which is also where the run would go on.</summary>
    void StandInCell(Vector3 place, float yaw)
    {
        var centre = mapinfo[1, 1].map!;
        Use.CCD("1")!.pos.SetVector3(place.X, place.Y, place.Z);
        Stand(centre, centre.ToWorld(place), yaw);
        Use.TimeCheck = 0;
    }
}
