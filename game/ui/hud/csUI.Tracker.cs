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
        lab_mission.Text = mission < 0 ? Use.GetLocal(438) : MissionText(mission) + Remark(mission);
    }

    static string MissionText(int mission)
    {
        if (Use.GetMission(mission) is not { } row) return Use.GetLocal(894);
        var text = Use.GetLocal(row.text);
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

    /// <summary>What the player has found out about it.</summary>
    static string Remark(int mission) => mission switch
    {
        501018 when Use.Knows(308039) => "",
        501018 when Use.Knows(303017) => Hint(1322),
        501018 when Use.Knows(308038) => Hint(1321),
        501037 when Use.Knows(308072) => Hint(1323),
        501041 when Use.Knows(308062) => Hint(221),
        _ => "",
    };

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
