using System.Collections;

namespace Tallowmark;

/// <summary>Who falls through a gap in the ground is put back on it; who keeps falling is taken out of the place.</summary>
public partial class csManager
{
    /// <summary>Rescues in a row.</summary>
    int num_poschekc;

    void PosCheck()
    {
        bool outdoors = Use.GetPI().IsOutdoors;
        if (tr_player.Position.Y >= (outdoors ? -100 : -600)) return;
        if (num_poschekc <= 1)
        {
            Travel(nameof(PosCheck_Co));
            return;
        }
        num_poschekc = 0;
        if (!outdoors && Use.GetPI().lastdoor != "") Travel(nameof(PosCheckBuilding_Co));
        else if (Use.GetPI().shelter_building != "") GoShelter();
        else GoMapChange(ToStartCell);
    }

    /// <summary>The player says that they are stuck.</summary>
    public void PosCheckEmergency() => Travel(nameof(PosCheck_Co));

    void CountFall()
    {
        num_poschekc = poscheck_timingreal > 0 ? num_poschekc + 1 : 0;
        poscheck_timingreal = 10;
    }

    /// <summary>Back to the exit door of the interior, or to free ground in the middle of the block.</summary>
    IEnumerator PosCheck_Co()
    {
        const float step = 0.5f;
        bool learns = Use.GetBI().tutorial != 1;
        if (!learns) CountFall();
        yield return Wait.Game(1);

        if (buildinginfo.building is { } interior)
        {
            if (ExitDoor(interior) is not { } exit) yield break;
            Stand(interior, exit.Position + new Vector3(0, step, 0), exit.Angles.Y);
        }
        else if (mapinfo[1, 1].map is { } centre)
        {
            if (!learns) yield return Start(FindGround_Co(25, 50));
            var ground = learns ? centre.Position + LessonSpot : centre.ToWorld(spot);
            Stand(centre, ground + new Vector3(0, step, 0), tr_player.Angles.Y);
        }
    }

    /// <summary>Where the first steps are taught there is little room.</summary>
    static Vector3 LessonSpot => new(Use.GetMapList(CentreId)?.mapnum == 2991 ? -14 : -46, -0.2f, 0);

    /// <summary>Out into the street, by the door through which the player came in.</summary>
    IEnumerator PosCheckBuilding_Co()
    {
        CountFall();
        EndRoomMusic();
        yield return Wait.Game(0.5f);
        LeaveInterior();
        yield return null;
        StepOut(Use.GetPI().lastdoor);
    }
}
