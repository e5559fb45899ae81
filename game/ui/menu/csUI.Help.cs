namespace Tallowmark;

/// <summary>The paged help over the HUD.</summary>
public partial class csUI
{
    public bool ok_help => obj_help.ActiveSelf;
    SceneObject obj_help;

    /// <summary>The page that is shown. The first explains the HUD below it.</summary>
    public int num_helppage;
    readonly SceneObject[] obj_helpinfo = new SceneObject[8];

    void BindHelp()
    {
        for (int i = 0; i < obj_helpinfo.Length; i++) obj_helpinfo[i] = obj_help.Need("Help_" + i);
        foreach (var chart in (string[])["Help_0_HotKey_Keyboard", "Help_0_HotKey_Pad", "Help_0_HotKey_PadHotKey"]) obj_help.Need(chart).SetActive(false);
    }

    public void HelpOpen()
    {
        num_uistate = OnPage;
        LeftClose(true);
        obj_help.SetActive(true);
        ShowHelpPage(0);
        ShowWholeHud();
    }

    void PlayerHelpOpen() => HelpOpen();

    void ShowHelpPage(int page)
    {
        num_helppage = page;
        for (int i = 0; i < obj_helpinfo.Length; i++) obj_helpinfo[i].SetActive(i == page);
        obj_help.Need<Label>("Label_In").Text = $"({page + 1}/{obj_helpinfo.Length})";
        bool last = page == obj_helpinfo.Length - 1;
        obj_help.Need<Label>("Button_Next/Label").Text = Use.GetLocal(last ? Text.Close : Text.Next);
        // There the other button closes, alone in the middle.
        obj_help.Need("Button_Close").SetActive(!last);
        obj_help.Need("Button_Next").LocalPosition = obj_help.Need("Button_Close").LocalPosition * (last ? new Vector3(0, 1, 1) : new Vector3(-1, 1, 1));
    }

    /// <summary>Everything that the HUD can show, for the page that explains it.</summary>
    void ShowWholeHud()
    {
        QuickSlotUpdate();
        CompassUpdate();
        PlayerMissionSubUpdate();
        SizeHud();
        panel_base.Alpha = 1;
        FadeFingers(1);
        obj_base.SetActive(true);
        DoorButtonOnOff(true);
        ReloadButtonOnOff(true);
        obj_stateup.SetActive(true);
        ShowMinimap(true);
        MapUpdate();
    }

    /// <summary>The next page, or the end.</summary>
    public void HelpClose()
    {
        if (num_helppage == 0)
        {
            obj_base.SetActive(false);
            DoorButtonOnOff(false);
        }
        if (num_helppage == obj_helpinfo.Length - 1)
        {
            HelpCloseActive();
            return;
        }
        ShowHelpPage(num_helppage + 1);
    }

    public void HelpCloseActive()
    {
        num_uistate = InField;
        obj_help.SetActive(false);
        SizeHud();
        obj_stateup.SetActive(Use.CCDH("1").state_add != 0);
        DoorButtonOnOff(false);
        ShowMinimap(ok_mapmini);

        if (Tale.Latest != 0) ShowHud();
        else csManager.obj_this.Send(nameof(csManager.CutSceneActive), Story.SmellOfSoap);
    }
}
