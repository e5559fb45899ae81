using System.Collections;

namespace Tallowmark;

/// <summary>A ride on the underground: hours pass, and the player comes up in another part of the city.</summary>
public partial class csManager
{
    /// <param name="order">Item of the station where the player gets in, and rows of the station table to where they get out.</param>
    public void SubwayActive((string Station, int Rows) order) => Travel(nameof(SubwayActive_Co), order);

    IEnumerator SubwayActive_Co((string Station, int Rows) order)
    {
        int row = Use.GIDS(order.Station).index;
        if (Use.GetSubway(row) is not { } from || Use.GetSubway(row + order.Rows) is not { } to || Use.GetMapList(to.genname) == null) yield break;
        int hours = Math.Abs(from.time - to.time);

        ActiveMusic(new("MusicOff"));
        PlayAtPlayer("Run_0");
        yield return Start(ShowLoading_Co());
        PassHours(hours);
        yield return Start(GoTo_Co(to.genname));
        Use.GetPI().SetMap(mapinfo[1, 1].map_x, mapinfo[1, 1].map_z);

        var cell = mapinfo[1, 1].map!;
        if (StationIn(cell, to.index) is { } station) Stand(cell, station.Position, station.Angles.Y);
        else
        {
            yield return Start(FindGround_Co(0, 40));
            StandInCell(spot, 0);
        }
        welcome = () =>
        {
            if (music_state != Battle) Resume(ref nomal_musicname, ref nomal_timing, Normal, least: 5);
            obj_uiboss.Send(nameof(csUI.ActiveSystemText), $"{Use.GetLocal(to.name)}({hours}{Use.GetLocal(Text.Hours)})");
        };
    }

    static SceneObject? StationIn(SceneObject cell, int row) =>
        Array.Find(cell.Need("Obj").Children, thing => thing.Get<csSubwayObj>() is { } station && Use.GIDS(station.num_myitem).index == row);
}
