namespace Tallowmark;

/// <summary>Escape and Return. Escape closes what lies in front, Return presses its Ok.</summary>
public partial class csUI
{
    void InputUpdate()
    {
        bool back = Input.Down(Key.Escape), ok = !back && Input.Down(Key.Return);
        // Screens with a single answer take the attack key for it, too.
        if (num_uistate is TitleWaits or OnPage or AtDeath or ShowingHint) ok |= !back && AttackDown;
        if (back || ok) Answer(back);

        foreach (var touch in Input.Touches)
            if (touch.Phase == TouchPhase.Began) PointerActive(touch.Position);
    }

    void Answer(bool back)
    {
        if (ok_pause) PauseOff();
        else if (Object.Need("Root/LoadFail").ActiveSelf) PlayerLoadFailClose();
        else if (num_uistate == AtTitle) AnswerTitle(back);
        else if (ok_loading || num_uistate is Passing or Blocked or ShowingBanner) return;
        else if (num_uistate == TitleWaits) GameStart();
        else if (num_uistate == InField) AnswerField(back);
        else if (num_uistate == OnPage) AnswerPage(back);
        else if (num_uistate == AtDeath) PlayerReStart();
        else if (num_uistate is ChoosingFirst or ChoosingNext) ConfirmChoice();
        else if (num_uistate == ShowingHint) SpotScreenClose();
        else if (num_uistate == InRoom) AnswerRoom(back);
        else if (num_uistate == InBattle) AnswerBattle(back);
    }

    void AnswerTitle(bool back)
    {
        if (ok_name)
        {
            if (back) PlayerNameClose();
            else PlayerName();
        }
        else if (ok_cloud)
        {
            if (back) CloudSaveLoadNo();
            else CloudSaveLoadOk();
        }
    }

    void AnswerPage(bool back)
    {
        if (ok_help)
        {
            if (back) HelpCloseActive();
            else HelpClose();
        }
        else if (ok_helpsub) HelpSubClose();
        else if (ok_cutscene) CutSceneClose();
        else if (InTutorial) TutorialClose();
    }

    /// <summary>The first choices: what is marked is taken.</summary>
    void ConfirmChoice()
    {
        if (ok_language) LanguageChoice(num_languagechoice);
        else if (ok_graphic) GraphicOptionActive(Use.GetBI().quality);
        else if (ok_display) DisplayOptionActive(Use.GetBI().display);
        else if (ok_hoykey && obj_hoykey.Need("HotkeyPadSub").ActiveSelf) HotkeyOptionEnd();
        else if (ok_hoykey) HotkeyOptionActive(num_hotkeychoice);
    }

    // ---- the field

    void AnswerField(bool back)
    {
        if (OnTheWay) return;
        if (back) CloseFront();
        else PressOk();
    }

    void CloseFront()
    {
        if (Close(ref ok_count, obj_count) || CloseMenu()) return;
        if (ok_message) PlayerMessageClose();
        else TotalMenuOpen(9);
    }

    /// <summary>Closes what lies over a page, or else the menu. Says whether there was anything.</summary>
    bool CloseMenu()
    {
        if (ok_upstate || ok_nameinput || ok_playerinfosub || ok_journalinfo && !ok_journal) RightClose();
        else if (ok_menuchoice) LeftClose(true);
        else return false;
        return true;
    }

    void PressOk()
    {
        if (ok_count)
        {
            if (num_count >= 1) PlayerCountOk();
        }
        else if (ok_save) SaveIfAllowed();
        else if (ok_trade) TradeDeal();
        else if (ok_upstate) PlayerUpStateOk();
        else if (ok_nameinput) PlayerNameInput();
        else if (ok_ad) AdActive();
        else if (ok_sleep) SleepOk();
        else if (ok_subway) SubwayOk();
        else if (ok_secretkey) SecretOk();
        else if (ok_hacking) HackingStart();
        else if (ok_godefense && IsOn(obj_godefense)) GoDefense();
        else if (ok_quickmenu) QuickMenuOk();
        else if (ok_message) PlayerMessageClose();
    }

    void SaveIfAllowed()
    {
        if (IsOn(obj_savesub)) PlayerSaveOk();
    }

    /// <summary>Return presses no button that a finger couldn't.</summary>
    static bool IsOn(SceneObject panel) => panel.Need<TouchBox>("Button_Ok").Enabled;

    // ---- defence mode

    void AnswerRoom(bool back)
    {
        if (!back)
        {
            if (ok_save) SaveIfAllowed();
            else if (ok_upstate) PlayerUpStateOk();
            else if (ok_nameinput) PlayerNameInput();
        }
        else if (ok_d_upgrade) DefenceUpgradeClose();
        else if (ok_result) DefenceResultClose();
        else if (!CloseMenu()) TotalMenuOpen(9);
    }

    void AnswerBattle(bool back)
    {
        if (!ok_message)
        {
            if (back) PauseOn();
        }
        else if (back) PlayerMessageClose();
        else if (num_messagethis == 16) PlayerDefenceStopGoRoom();
        else if (num_messagethis == 24) PlayerDefenceResetOk();
    }
}
