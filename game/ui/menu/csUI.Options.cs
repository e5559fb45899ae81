namespace Tallowmark;

/// <summary>The options page. Every change is applied and written at once.</summary>
public partial class csUI
{
    public bool ok_system => obj_system.ActiveSelf;
    SceneObject obj_system;

    /// <summary>Small panels that share a place beside the page: quality, window, help, and whether to quit.</summary>
    SceneObject obj_graphicsub, obj_displaysub, obj_helpoption, obj_quitpop;

    void BindSystem()
    {
        obj_system = AddPage("System", number: Menu.Options, open: OpenSystem);
        (obj_graphicsub, obj_displaysub) = (obj_system.Need("GraphicSub"), obj_system.Need("DisplaySub"));
        (obj_helpoption, obj_quitpop) = (obj_system.Need("HelpSub"), obj_system.Need("QuitSub/QuitPop"));
    }

    // ---- the buttons

    void SwitchLevel() => Change(Use.GetBI().SwitchLevel);

    void SwitchSafe()
    {
        Change(Use.GetBI().SwitchSafe);
        csManager.obj_player.Send(nameof(csPlayer.SetTarget));
    }

    void SwitchSound()
    {
        Change(Use.GetBI().SwitchSound);
        csManager.obj_this.Send(nameof(csManager.SetSoundOnOff));
    }

    void SwitchMusic()
    {
        Change(Use.GetBI().SwitchMusic);
        csManager.obj_this.Send(nameof(csManager.SetMusicOnOff));
    }

    void SwitchLife()
    {
        Change(Use.GetBI().SwitchLife);
        csManager.obj_this.Send(nameof(csManager.SetLife));
    }

    void SwitchName()
    {
        Change(Use.GetBI().SwitchName);
        bool on = Use.GetBI().name == 1;
        foreach (var item in Near(7, Layer.Item)) item.TrySend(on ? nameof(csDropObj.ActiveText) : nameof(csDropObj.DeActiveText));
        foreach (var usable in Near(4, Layer.Usable)) usable.TrySend(nameof(csActveObj.SetOutline), on);
    }

    void SwitchMenuStyle()
    {
        Change(Use.GetBI().SwitchMenu);
        TotalMenuOpen(num_menuchoice);
        TotalMenuButton();
    }

    void SwitchCamera() => Change(Use.GetBI().SwitchCamera);
    void SwitchInvenStyie() => Change(Use.GetBI().SwitchInven);
    void SwitchJoystick() => Change(Use.GetBI().SwitchJoystick);
    void SwitchAttack() => Change(Use.GetBI().SwitchAttackAuto);
    void SwitchMouse() => Change(Use.GetBI().SwitchMouse);
    void SwitchHotkeyHelp() => Change(Use.GetBI().SwitchHotkeyHelp);
    void SwitchFlash() => Change(Use.GetBI().SwitchFlash);
    void SwitchSearch() => Change(Use.GetBI().SwitchSearch);

    void Change(Action setting)
    {
        setting();
        SaveLoad.SaveBi();
        SetOption();
    }

    static List<SceneObject> Near(float distance, int layer)
    {
        List<SceneObject> found = [];
        Physics.Overlap(csManager.tr_player.Position, distance, Layer.Mask(layer), found);
        return found;
    }

    // ---- language

    void OptionLanguageNext() => SetLanguage((BaseData.language + 1) % (BaseData.language_count + 1));

    void OptionLanguageBefore() => SetLanguage((BaseData.language + BaseData.language_count) % (BaseData.language_count + 1));

    void SetLanguage(int language)
    {
        BaseData.language = language;
        Use.GetBI().SetLanguage(language);
        SaveLoad.SaveBi();

        // What is hidden now takes its text when it shows.
        Object.Broadcast(nameof(csLocal.LocalActive));
        com_pos_x = com_pos_z = -1000;
        CompassUpdate();
        PlayerInventoryInfoReset();
        PlayerMissionSubUpdate();
        ShowWatch();
        // Names show from 8 units away.
        foreach (var item in Near(9, Layer.Item)) item.TrySend(nameof(csDropObj.SetText));
        SetOption();
    }

    // ---- help and quitting

    void OpenSystem()
    {
        obj_system.SetActive(true);
        ShowSide(null);
        SetOption();
    }

    void ShowSide(SceneObject? panel)
    {
        foreach (var side in (ReadOnlySpan<SceneObject>)[obj_graphicsub, obj_displaysub, obj_helpoption, obj_quitpop]) side.SetActive(side == panel);
    }

    void SystemHelpOpen() => ShowSide(obj_helpoption);
    void SystemHelpClose() => ShowSide(null);
    void OpenQuit() => ShowSide(obj_quitpop);
    void QuitClose() => ShowSide(null);
    void QuitActive() => App.Quit();

    // ---- drawing the page

    /// <summary>Draws the page from the settings, and with it what they change on the HUD.</summary>
    void SetOption()
    {
        var settings = Use.GetBI();
        Draw("Button_Safe", settings.safeNPC != 0 ? "Icon_28" : "Icon_30", settings.safeNPC != 0 ? Red : Light);
        Draw("Button_Sound", settings.soundonoff != 0 ? "Icon_26" : "Icon_27");
        Draw("Button_Camera", settings.camera != 0 ? "Icon_74" : "Icon_75");
        Draw("Button_Name", color: settings.name != 0 ? Light : Grey);
        Draw("Button_Life", color: settings.lifeonoff != 0 ? Light : Grey);
        Draw("Button_Music", color: settings.music != 0 ? Light : Grey);
        Draw("Button_Attack", settings.attackauto switch { 0 => "Icon_87", 1 => "Icon_86", 2 => "Icon_85", 3 => "Icon_96", _ => "" });
        Write("Button_Safe", Use.GetLocal(settings.safeNPC != 0 ? Text.StrikesEverybody : Text.StrikesFoes), settings.safeNPC != 0 ? Red : Green);
        Write("Button_Attack", Use.GetLocal(Text.AimsAhead + Math.Clamp(settings.attackauto, 0, 3)), Green);
        Write("Button_MenuStyle", (settings.menutype + 1).ToString());
        Write("Button_InvenStyle", (settings.inventype + 1).ToString());
        int level = settings.difficulty switch { 1 => Text.Gentle, 2 => Text.Hard, 3 => Text.Bitter, 4 => Text.Glass, _ => Text.Normal };
        Write("Button_Level", Use.GetLocal(level), level == Text.Glass ? Red : Light);
        obj_system.Need<Sprite>("Button_Joystic/Sprite_Front_0").Enabled = settings.joystick != 0;

        Draw("Button_Quality", settings.quality < 2 ? "Icon_64" : "Icon_65", settings.quality == 3 ? Red : Light);
        obj_system.Need<Sprite>("Button_Quality/Sprite_Front").Size = settings.quality == 0 ? new(20, 20) : new(45, 45);

        int last = BaseData.language_count, language = BaseData.language;
        obj_system.Need<Label>("LanguageSub/Label").Text = Use.GetLocal(Text.Language);
        obj_system.Need<Label>("LanguageSub/Label_Next").Text = Use.GetLocalOri(Text.Language, language == last ? 0 : language + 1);
        obj_system.Need<Label>("LanguageSub/Label_Before").Text = Use.GetLocalOri(Text.Language, language == 0 ? last : language - 1);

        obj_system.Need("Button_Mouse").SetActive(false);
        obj_system.Need("Button_Display").SetActive(Desktop);
        obj_system.Need("Button_HotkeyHelp").SetActive(Desktop);
        Draw("Button_HotkeyHelp", settings.hotkeyhelp == 1 ? "icon_gamepad" : "icon_keyboard", settings.hotkeyhelp == 2 ? Grey : Light);

        ShowKeyHints(settings.hotkeyhelp);
        SizeHud();
        WireAttack(settings.attackauto);
    }

    void Draw(string button, string icon = "", int color = Light)
    {
        var front = obj_system.Need<Sprite>(button + "/Sprite_Front");
        if (icon != "") front.Name = icon;
        front.Color = color_set[color];
    }

    void Write(string button, string text, int color = Light)
    {
        var label = obj_system.Need<Label>(button + "/Label_Text");
        (label.Text, label.Color) = (text, color_set[color]);
    }
}
