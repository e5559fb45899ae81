using static Master.GameData.UseItemData;

namespace Tallowmark;

/// <summary>The line of the HUD that says what to do next, how much of it is done, and where one gets through.</summary>
public partial class csUI
{
    /// <summary>What the line was written for: the mission, what the player knows, has met and lacks, the cell, the language.</summary>
    (int, int, int, bool, bool, int, int, int)? mission_shown;

    /// <summary>Missions that go on after their first step, and what has happened by then. From there another text says what is left.</summary>
    static readonly Dictionary<int, string> firstSteps = new()
    {
        [501008] = "308025", [501011] = "308031", [501014] = "308037", [501019] = "BunkerOpen", [501021] = "303021", [501022] = "301027",
        [501023] = "301028", [501032] = "308066", [501037] = "Tunnel", [501039] = "LabolatoryOpen", [501040] = "LaboHacking",
    };

    const int SecondStep = 50;

    public void PlayerMissionSubUpdate()
    {
        int mission = InTutorial ? -1 : LastMission();
        var player = Use.GetPI();
        var now = (mission, Use.GJI().Count, GameData.MBOpen.Count, LacksBomb(mission), LacksHome(mission), player.mapx, player.mapz, BaseData.language);
        if (now == mission_shown) return;
        mission_shown = now;
        lab_mission.Text = mission < 0 ? Use.GetLocal(438) : MissionText(mission) + Remark(mission);
    }

    static string MissionText(int mission)
    {
        if (Use.GetMission(mission) is not { } row) return Use.GetLocal(894);
        var text = Use.GetLocal(IsHalfDone(mission) ? row.text + SecondStep : row.text);
        return mission switch
        {
            501003 => text + Share(Found(308003, 308004, 308014, 301009), 4),
            501018 when Found(308039, 308044, 308045) == 3 => Use.GetLocal(691),
            501018 => text + Share(Found(308039, 308044, 308045), 3),
            501024 => text + Share(Found(308051, 308052), 2),
            501038 => text + Share(2 + Found(308063, 308068), 4),
            _ => text,
        };
    }

    static bool IsHalfDone(int mission) => firstSteps.TryGetValue(mission, out var step) && (Use.GJI().ContainsKey(step) || Use.isMBOpen(step));

    /// <summary>Death may have taken the bomb that is needed.</summary>
    static bool LacksBomb(int mission) =>
        mission == 501019 && !IsHalfDone(mission) && !Use.CCDH("1").carryitem.Exists(id => Use.GID(id)?.useiteminfo?.type == Bombs);

    static bool LacksHome(int mission) => mission == 501001 && Use.GetPI().shelter_building == "";

    /// <summary>What is missing, where one gets through if the straight way is shut, or what the player has found out about it.</summary>
    static string Remark(int mission) => mission switch
    {
        501001 when LacksHome(mission) => Hint(1324),
        501019 when LacksBomb(mission) => Hint(1249),
        501041 when Use.Knows(308062) => Hint(221),
        _ when GateOnTheWay(mission) is { } gate => Hint(gate.Way),
        501018 when Use.Knows(308039) => "",
        501018 when Use.Knows(303017) => Hint(1322),
        501018 when Use.Knows(308038) => Hint(1321),
        501024 when !Use.Knows(308048) => Hint(1250),
        501027 when Use.isMBOpen("CityHallOpen") && !Use.Knows(308057) => Hint(1251),
        501030 when !Use.Knows(308059) => Hint(1252),
        501037 when Use.Knows(308072) && !IsHalfDone(mission) => Hint(1323),
        _ => "",
    };

    static StoryWall? GateOnTheWay(int mission)
    {
        if (GoalOf(mission) is not { } goal) return null;
        var player = Use.GetPI();
        return CityWays.NextGate(csManager.CellId(player.mapx, player.mapz), csManager.CellId((MapCorner + goal.X) / 100, (MapCorner + goal.Z) / 100));
    }

    static string Share(int done, int all) => $"\n[9e0d0d]({done}/{all})[-]";

    static string Hint(int text) => "\n(" + Use.GetLocal(text) + ")";

    static int Found(params ReadOnlySpan<int> papers)
    {
        int found = 0;
        foreach (int paper in papers)
            if (Use.Knows(paper)) found++;
        return found;
    }
}
