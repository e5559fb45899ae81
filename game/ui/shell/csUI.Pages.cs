namespace Tallowmark;

/// <summary>How the pages of the menu open. What they show stands in the file of each.</summary>
public partial class csUI
{
    void OpenPage(int page)
    {
        switch (page)
        {
            case 1 when !ok_playrinfo: PlayerInfoOpen(); break;
            case 2 when !ok_inven: InventoryOpen(); break;
            case 3 when !ok_map: PlayerMapOpen(); break;
            case 4 when !ok_save: PlayerSaveOpen(); break;
            case 5 when !ok_goother: GoOtherOpen(); break;
            case 6 when !ok_mission: PlayerMissionOpen(); break;
            case 7 when !ok_journal: PlayerJournalOpen(); break;
            case 8 when !ok_achievement: PlayerAchievementOpen(); break;
            case 9 when !ok_system: OpenSystem(); break;
            case 11 when !ok_help: HelpOpen(); break;
            case 12 when !ok_quickmenu: QuickMenuOpen(); break;
            case 13 when !ok_godefense: GoDefenseOpen(); break;
        }
    }

    void PlayerInventoryOpen() => InventoryOpen();

    void PlayerMapOpen()
    {
        Close(ref ok_inven, obj_inven);
        CloseReader();
        ok_map = true;
        obj_map.LocalPosition = new(-230, 0, -300);
        map_code.Enabled = true;
        map_x_add = map_z_add = 0;
        // Outdoors the next frame draws map and position code.
        if (Use.GetPI().IsOutdoors) map_timing = com_pos_x = com_pos_z = 0;
        Start(nameof(HelpSubOpen_Co), 14);
    }

    void CloseMap()
    {
        ok_map = false;
        map_x_add = map_z_add = 0;
        PlayerMapDir(0);
        obj_map.LocalPosition = new(-230, 5000, -300);
        map_code.Enabled = false;
    }

    void PlayerMissionOpen()
    {
        OpenStoryPage(ref ok_mission, obj_mission, 18);
        // The newest mission is the last of the five that are shown.
        num_missionlistpos = Math.Max(1, LastMission() - 501004);
        MissionListReset();
    }

    void PlayerJournalOpen()
    {
        OpenStoryPage(ref ok_journal, obj_journal, 19);
        num_journalchoicepos = num_journallistpos = num_journalchoice = 1;
        num_journallist = 0;
        JournalChoiceReset();
        JournalListReset();
    }

    void PlayerAchievementOpen()
    {
        OpenStoryPage(ref ok_achievement, obj_achievement, 1);
        num_achievementchoicepos = num_achievementlistpos = num_achievementchoice = 1;
        AchievementChoiceReset();
        AchievementListReset();
    }

    void OpenStoryPage(ref bool ok, SceneObject page, int help)
    {
        ok = true;
        page.SetActive(true);
        Start(nameof(HelpSubOpen_Co), help);
        PrepareCell();
    }

    /// <summary>While time stands still there is room to prepare a cell of the neighbourhood.</summary>
    static void PrepareCell()
    {
        if (!InTutorial) csManager.obj_this.Send(nameof(csManager.MapLoadingCount), 1);
    }
}
