namespace Tallowmark;

/// <summary>
/// How fast time goes. It follows from what is open: nobody stops it, and nobody has to set it going again. With the pause, and the
/// question for who closes the window.
/// </summary>
public partial class csUI
{
    public bool ok_pause => obj_pause.ActiveSelf || ok_quit;
    SceneObject obj_pause;

    bool ok_quit => obj_quit.ActiveSelf;
    SceneObject obj_quit;

    /// <summary>A save that failed, the two questions in a battle, and the arrival somewhere else: who holds a key would walk off behind it.</summary>
    bool ok_messagestops => ok_message && num_messagethis is Popup.NotSaved or Popup.SafePlace or Popup.LeaveWatch or Popup.CallBack;

    /// <summary>
    /// The player reads or chooses something. Nobody is eaten meanwhile. Only behind the choice of a quality the street moves on:
    /// its frames are measured.
    /// </summary>
    bool TimeStands =>
        ok_pause || ok_cutscene || obj_tutorial.ActiveSelf || ok_menuchoice || ok_help || ok_helpsub || ok_messagestops ||
        ok_language || ok_display || ok_hoykey;

    /// <summary>Slow motion while somebody dies, or the tutorial's street fades.</summary>
    float pace = 1;

    public void SetPace(float share) => pace = share;

    // ---- the pause

    public void PauseOn()
    {
        if (num_uistate == AtTitle || ok_dead && ok_title || ok_pause) return;
        obj_pause.SetActive(true);
        obj_pause.Need<Label>("Button_Start/Label_Text").Text = Use.GetLocal(Text.Continue);
    }

    public void PauseOff() => obj_pause.SetActive(false);

    /// <summary>Whoever closes the window in play would lose what isn't saved. Closing it again is an answer, too.</summary>
    bool AskToQuit()
    {
        if (ok_quit || obj_title.ActiveSelf || num_uistate is AtTitle or AtDeath or ChoosingFirst or ChoosingNext) return false;
        obj_quit.SetActive(true);
        return true;
    }

    void QuitStay() => obj_quit.SetActive(false);

    protected override void FocusChanged(bool focused)
    {
        bool types = ok_nametypeing && (ok_name || ok_nameinput);
        if (focused && !types && !ok_adactive) PauseOn();
    }
}
