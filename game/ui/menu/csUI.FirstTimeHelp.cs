using System.Collections;

namespace Tallowmark;

/// <summary>The small page that explains a panel at its first opening, and never again.</summary>
public partial class csUI
{
    public bool ok_helpsub => obj_helpsub.ActiveSelf;
    SceneObject obj_helpsub;

    /// <summary>The page that is shown or about to be, 0 for none.</summary>
    public int num_helpsub;

    /// <summary>The UI state to go back to.</summary>
    public int num_uistatebefore;

    /// <summary>Asked for by every panel that opens. One page at a time: another panel's shows at its next opening.</summary>
    IEnumerator HelpSubOpen_Co(int num_temp)
    {
        if (num_helpsub != 0 || Use.GetBI().helpsub[num_temp] != 0) yield break;
        num_helpsub = num_temp;
        yield return Wait.Real(0.01f);
        if (num_helpsub != num_temp) yield break;
        if (ok_cutscene)
        {
            // The panel lies behind a scene: it is explained another time.
            num_helpsub = 0;
            yield break;
        }
        Use.GetBI().HelpSubSet(num_temp);
        HelpSubOpen(num_temp);
    }

    public void HelpSubOpen(int num_temp)
    {
        if (ok_helpsub) HelpSubClose();
        num_uistatebefore = num_uistate;
        num_uistate = OnPage;
        num_helpsub = num_temp;
        obj_helpsub.SetActive(true);
        HelpSubOnOff(true);
    }

    public void HelpSubClose()
    {
        num_uistate = num_uistatebefore;
        obj_helpsub.SetActive(false);
        HelpSubOnOff(false);
        num_helpsub = 0;
    }

    void HelpSubOnOff(bool on)
    {
        if (!FirstHelp.Objects.TryGetValue(num_helpsub, out var notes)) return;
        var group = obj_helpsub.Need(notes.Group);
        group.SetActive(on);
        group.Need(notes.Name).SetActive(on);
    }
}
