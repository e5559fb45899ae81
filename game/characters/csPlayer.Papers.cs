using static Master.GameData;

namespace Tallowmark;

/// <summary>Papers that the player finds. Some of them carry the story on.</summary>
public partial class csPlayer
{
    void FindPaper(string id, int paper)
    {
        GameData.JournalInit(paper);
        TellStory(paper);
        var ui = csManager.obj_uiboss;
        ui.Send(nameof(csUI.JournalUpdate));
        ui.Send(nameof(csUI.JournalListReset));
        ui.Send(nameof(csUI.JournalList), paper);
        var row = Use.GetJournal(paper);
        TellFound($"[32ff32]{(row == null ? "" : Use.GetJournalLocal(row.titlesub))}[-]");
        Learn(100);
        Count(Deed.DocumentFound);
        if (row is { type: >= 302 and <= 307 }) Count(401, row.type - 295);
        Use.GIDR(id);
    }

    static void TellStory(int paper)
    {
        switch (paper)
        {
            case 302001: NewTask(501002, "MyCompany"); break;
            case 302007 or 302008 when Knows(302007, 302008): NewTask(501003); break;
            case 302022: NewTask(501007, "Hospitel"); break;
            case 302028: NewTask(501009, "Hermitage"); break;
            case 302034: NewTask(501014, "North"); break;
            case 302037: NewTask(501015); break;
            case 302040: NewTask(501018); break;
            case 302045: NewTask(501023); break;
            case 302056 or 302057 or 302058 when Knows(302056, 302057, 302058, 501033): Scene(308069); break;
            case 302062: NewTask(501036); break;
            case 302063: NewTask(501037); break;
            case 303004: NewTask(501008, "Refuge"); break;
            case 303014: NewTask(501012, "Motel"); break;
            case 303017: BreakIn(); break;
            case 303018: NewTask(501016, "FindBunker"); break;
            case 303020: NewTask(501021); break;
            case 303023: NewTask(501024, "Church"); break;
            case 303025 or 308062 when Knows(303025, 308062): NewTask(501031); break;
            case 308018:
                Scene(301015);
                NewTask(501005, "MyHome");
                break;
            case 308039 or 308044 or 308045: UpdateTracker(); break;
            case 308063 or 308068:
                if (Knows(501038, 308063, 308068)) NewTask(501039, "LaboEnd");
                UpdateTracker();
                break;
            case 308070: NewTask(501035); break;
            case 308074 when Knows(308063, 308068):
                GameData.MissionInit(501038);
                NewTask(501039, "LaboIn");
                break;
            case 308074: NewTask(501038); break;
        }
    }

    /// <summary>Whether the player has found all these papers and been given all these tasks.</summary>
    static bool Knows(params ReadOnlySpan<int> numbers)
    {
        foreach (int number in numbers)
            if (!Use.Knows(number) && !Use.GMI().ContainsKey(number.ToString())) return false;
        return true;
    }

    static void NewTask(int mission, string milestone = "")
    {
        GameData.MissionInit(mission);
        csManager.obj_uiboss.Send(nameof(csUI.MissionTitle), (mission, true));
        if (milestone != "") csManager.obj_this.Send(nameof(csManager.SendCustomAnalystics), milestone);
    }

    static void Scene(int number) => csManager.obj_this.Send(nameof(csManager.CutSceneActive), number);

    static void UpdateTracker() => csManager.obj_uiboss.Send(nameof(csUI.PlayerMissionSubUpdate));

    /// <summary>While the player still reads, the dead break through two walls of the house.</summary>
    static void BreakIn()
    {
        if (csManager.buildinginfo.building is not { } house) return;
        foreach (var wall in (Vector3[])[new(1.46f, 0, 14.98f), new(13.71f, 0, 24.37f)])
        {
            house.Send(nameof(csBuilding.InstanceGen), new Arrival(csPlace.Character, Zombie, 0, 1, wall));
            csBank.ShowEffect("Dust_0", house.ToWorld(wall)).SetParent(house.Need("Eff"));
        }
        new Cue("House_4", csManager.obj_player, Follow: true).Play();
    }
}
