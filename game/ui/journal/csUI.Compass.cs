namespace Tallowmark;

/// <summary>The compass: on request an arrow at the player's feet points to where the newest mission leads, and says how far it is.</summary>
public partial class csUI
{
    const float CompassFade = 0.5f;

    public bool ok_missioncompass;

    /// <summary>It fades in or shows; otherwise it fades out.</summary>
    public bool ok_missioncompassactive;

    /// <summary>Seconds since the fade began.</summary>
    public float timing_missioncompass;

    /// <summary>The place that a mission leads to, in units of the map.</summary>
    /// <param name="Exact">Otherwise it is somewhere in the cell round this middle.</param>
    readonly record struct Goal(int X, int Z, bool Exact);

    void MissionCompassActive()
    {
        if (!Use.GetPI().IsOutdoors) ActiveSystemText(Use.GetLocal(708));
        else if (ok_missioncompass || InTutorial) MissionCompassActiveOn();
        else if (WayToGoal() is var (way, goal))
        {
            int near = goal.Exact ? 15 : 50;
            if (MathF.Abs(way.X) < near && MathF.Abs(way.Z) < near) ActiveSystemText(Use.GetLocal(goal.Exact ? 705 : 706));
            else MissionCompassActiveOn();
        }
    }

    /// <summary>Switches it on, or lets it fade out.</summary>
    void MissionCompassActiveOn()
    {
        ok_missioncompassactive = !ok_missioncompass;
        // A fade that is interrupted turns back where it stands.
        if (timing_missioncompass > CompassFade) timing_missioncompass = 0;
        if (ok_missioncompass) return;
        ok_missioncompass = true;
        csManager.obj_missioncom.SetActive(true);
        FadeCompass(0);
    }

    /// <summary>It grows out of the player's feet, and back.</summary>
    static void FadeCompass(float share)
    {
        var compass = csManager.obj_missioncom;
        compass.LocalScale = new(MathF.Max(share, 0.01f));
        var text = compass.Need<TextMesh>("TextObj/Text");
        text.Color = text.Color.Fade(share);
    }

    void MissionCompassUpdate()
    {
        timing_missioncompass += Time.Delta;
        float share = timing_missioncompass / CompassFade;
        FadeCompass(Math.Clamp(ok_missioncompassactive ? share : 1 - share, 0, 1));
        if (share > 1 && !ok_missioncompassactive) MissionCompassClose();

        if (InTutorial) Point(Vector3.UnitX, (int)(100 - csManager.tr_player.Position.X));
        else if (WayToGoal() is var (way, goal))
        {
            int distance = (int)way.Length();
            Point(way, distance);
            if (distance <= (goal.Exact ? 6 : 49) && ok_missioncompassactive) MissionCompassActiveOn();
        }
    }

    static void Point(Vector3 way, int distance)
    {
        var compass = csManager.obj_missioncom;
        compass.Position = csManager.tr_player.Position;
        if (way != Vector3.Zero) compass.LookAt(compass.Position + way);
        compass.Need<TextMesh>("TextObj/Text").Text = distance + Use.GetLocal(1696);
        // The text lies as the player looks.
        compass.Need("TextObj").Angles = new(0, csManager.tr_camerasys.LocalAngles.Y + 45, 0);
    }

    /// <summary>From the player to the goal; null while no mission leads anywhere.</summary>
    (Vector3 Way, Goal Goal)? WayToGoal()
    {
        if (ReadCode(this_code) is not var (x, z) || GoalOf(Tale.Latest) is not { } goal) return null;
        return (new(goal.X - x, 0, goal.Z - z), goal);
    }

    static Goal? GoalOf(Mission mission)
    {
        if (Use.GetMission((int)mission) is not { } row) return null;
        var codes = row.code.Split('_');
        int done = row.papers.TakeWhile(Use.Knows).Count();
        return row.codetype switch
        {
            1 => Exact(0),
            2 => Cell(0),
            // One place after another. Some are a whole cell, in which the next comes to light.
            3 when done >= 2 => Cell(done),
            4 when done >= 2 && Array.FindLastIndex(row.papers, Use.Knows) + 1 is var last => last == 2 ? Cell(last) : Exact(last),
            8 when done == 0 => Cell(0),
            >= 3 and <= 8 => Exact(done),
            _ => null,
        };

        Goal? Exact(int code) => code < codes.Length && ReadCode(codes[code]) is var (x, z) ? new(x, z, true) : null;

        Goal? Cell(int code) => Exact(code) is { } place ? new(place.X / 100 * 100 + 50, place.Z / 100 * 100 + 50, false) : null;
    }

    /// <summary>There is nothing to point at indoors.</summary>
    public void MissionCompassCloseOnOff(bool on)
    {
        if (ok_missioncompass) csManager.obj_missioncom.SetActive(on);
    }

    public void MissionCompassClose()
    {
        csManager.obj_missioncom.SetActive(false);
        ok_missioncompass = false;
    }
}
