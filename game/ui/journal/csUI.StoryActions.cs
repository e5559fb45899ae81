using static Master.GameData;

namespace Tallowmark;

/// <summary>How the story goes on when the player has read a scene.</summary>
public partial class csUI
{
    void GoOn(int scene)
    {
        if (InTutorial)
        {
            ShowHud();
            csManager.obj_this.TrySend(nameof(csTutorial.CutSceneClose));
            return;
        }
        switch (scene)
        {
            case FirstScene: BeginStory(); break;
            case 301009: LeaveTheDesk(); break;
            case 301021: NewTask(501011, "Tunnel"); break;
            case 301024: NewTask(501020, "BunkerIn"); break;
            case 301026:
                NewTask(501022, "UncleHouse");
                csManager.obj_pathsys.Send(nameof(csGraphUpdater.StartScanActive), false);
                break;
            case 301029: NewTask(501030); break;
            case 301031: NewTask(501040); break;
            case 301032: NewTask(501041); break;
            case 301033: HearTheStation(); break;
            case 308023: NewTask(501006); break;
            case 308027: NewTask(501010); break;
            case 308033: NewTask(501013); break;
            case 308043: NewTask(501017, "BlockBunker"); break;
            case 308051 or 308052 when Use.Knows(308051) && Use.Knows(308052): NewTask(501025); break;
            case 308003 or 308004 or 308014 or 308051 or 308052:
                PlayerMissionSubUpdate();
                BaseUIActive();
                break;
            case 308058: NewTask(501028); break;
            case 308065:
                JournalInit(308065);
                NewTask(501032, "LaboFirst");
                break;
            case 308067: LookForTheName(); break;
            case 308069:
                JournalInit(308069);
                NewTask(501034, "FineName");
                break;
            default: GoOnTalking(scene); break;
        }
    }

    /// <summary>Question and answer stand in turn above and below.</summary>
    void GoOnTalking(int scene)
    {
        switch (scene)
        {
            case 393001 or 393003 or 395001 or 397001: NextScene(scene + 1, -200); break;
            case 393002 or 393004 or 395002: NextScene(scene + 1, 200); break;
            case 393005:
                NewTask(501029, "MillitaryBase");
                Drop(UseItem, 4, 30);
                break;
            case 395003: NewTask(501027); break;
            case 397002:
                NewTask(501026, "OldMan");
                JournalInit(308053);
                Read(308053);
                break;
            case 394001 or 396001 or 398001: BaseUIActive(); break;
            default: ShowHud(); break;
        }
    }

    /// <summary>The HUD comes back, and with it the player's next task.</summary>
    /// <param name="milestone">What has been achieved with it, if it counts as a step of the story.</param>
    void NewTask(int mission, string milestone = "")
    {
        BaseUIActive();
        MissionInit(mission);
        MissionTitle((mission, true));
        if (milestone != "") csManager.obj_this.Send(nameof(csManager.SendCustomAnalystics), milestone);
    }

    void BeginStory()
    {
        NewTask(501001);
        if (Use.GetBI().firstgame != 0) return;
        MessageOpen(3);
        Use.GetBI().SetFirstGame();
        SaveLoad.SaveBi();
    }

    void LeaveTheDesk()
    {
        NewTask(501004);
        Play("GetItem");
        JournalInit(308017);
        Read(308017);
        csManager.obj_player.Send(nameof(csPlayer.GetExp), 100);
        ActiveSystemText($"{Use.GetLocal(551)}:[32ff32]{Use.GetJournalLocal(Use.GetJournal(308017)!.titlesub)}[-]");
        ActiveSystemText(Use.GetLocal(552) + "+100");
    }

    /// <summary>The letters that say who can open the gate: with all three at hand there is nothing to look for.</summary>
    void LookForTheName()
    {
        JournalInit(308067);
        if (Found(302056, 302057, 302058) < 3)
        {
            NewTask(501033);
            return;
        }
        MissionInit(501033);
        csManager.obj_this.Send(nameof(csManager.CutSceneActive), 308069);
    }

    void HearTheStation()
    {
        JournalInit(301033);
        NewTask(501042, "LastStation");
        csManager.obj_this.Send(nameof(csManager.ActiveMusic), new Tune("Event", 5));
        Read(308062);
    }

    /// <summary>Opens a document that the player has just come by.</summary>
    void Read(int paper)
    {
        JournalUpdate();
        JournalListReset();
        JournalList(paper);
    }

    void ShowHud()
    {
        panel_base.Alpha = 1;
        obj_base.SetActive(true);
    }
}
