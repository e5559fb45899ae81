namespace Tallowmark;

/// <summary>The line of the HUD that says what to do next, and how much of it is done.</summary>
public partial class csUI
{
    /// <summary>What the line was written for: the mission, the papers found by then, the language.</summary>
    (int, int, int)? mission_shown;

    public void PlayerMissionSubUpdate()
    {
        int mission = InTutorial ? -1 : LastMission();
        var now = (mission, Use.GJI().Count, BaseData.language);
        if (now == mission_shown) return;
        mission_shown = now;
        lab_mission.Text = mission < 0 ? Use.GetLocal(438) : MissionText(mission);
    }

    static string MissionText(int mission)
    {
        if (mission == 0) return Use.GetLocal(894);
        var text = Use.GetLocal(Use.GetMission(mission)!.text);
        return mission switch
        {
            501003 => text + Share(Found(308003, 308004, 308014, 301009), 4),
            501018 => ThreePapers(text),
            501024 => text + Share(Found(308051, 308052), 2),
            501037 => text + (Use.Knows(308072) ? Hint(1323) : ""),
            501038 => text + Share(2 + Found(308063, 308068), 4),
            501041 => text + (Use.Knows(308062) ? Hint(221) : ""),
            _ => text,
        };
    }

    /// <summary>Two of the papers say where the first one is.</summary>
    static string ThreePapers(string text)
    {
        int found = Found(308039, 308044, 308045);
        if (found == 3) return Use.GetLocal(691);
        var share = text + Share(found, 3);
        if (Use.Knows(308039)) return share;
        return share + (Use.Knows(303017) ? Hint(1322) : Use.Knows(308038) ? Hint(1321) : "");
    }

    static string Share(int done, int all) => $"\n[9e0d0d]({done}/{all})[-]";

    static string Hint(int text) => "(" + Use.GetLocal(text) + ")";

    static int Found(params ReadOnlySpan<int> papers)
    {
        int found = 0;
        foreach (int paper in papers)
            if (Use.Knows(paper)) found++;
        return found;
    }
}
