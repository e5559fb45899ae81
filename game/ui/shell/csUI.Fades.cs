using System.Collections;

namespace Tallowmark;

/// <summary>The black cover behind which places change, the pause, and the question of who closes the window.</summary>
public partial class csUI
{
    const float FadeTime = 0.6f;

    TouchBox col_pade;
    TweenAlpha ta_pade;
    Picture tex_pade;

    public bool ok_pause => obj_pause.ActiveSelf || ok_quit;
    SceneObject obj_pause;

    bool ok_quit => obj_quit.ActiveSelf;
    SceneObject obj_quit;

    /// <summary>Fades to black, or back. Taps are blocked meanwhile, and as long as it is black.</summary>
    public void PadeOnOff(bool ok_onoff)
    {
        Stop(nameof(PadeOnOff_Co));
        Start(nameof(PadeOnOff_Co), ok_onoff);
    }

    IEnumerator PadeOnOff_Co(bool ok_onoff)
    {
        col_pade.Enabled = true;
        ta_pade.Play(ok_onoff ? 0 : 1, ok_onoff ? 1 : 0);
        yield return Wait.Real(FadeTime);
        if (!ok_onoff) col_pade.Enabled = false;
    }

    /// <summary>The same at once.</summary>
    public void PadeAlpha(bool ok_onoff)
    {
        Stop(nameof(PadeOnOff_Co));
        ta_pade.Enabled = false;
        tex_pade.Alpha = ok_onoff ? 1 : 0;
        col_pade.Enabled = ok_onoff;
    }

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
