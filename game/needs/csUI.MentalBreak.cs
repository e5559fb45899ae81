using System.Collections;

namespace Tallowmark;

/// <summary>The player has lost their nerve: the HUD goes, and the picture closes in.</summary>
public partial class csUI
{
    public bool ok_mental;
    Sprite spr_mentalbreak;
    Picture tex_mentalbreak;
    SceneObject obj_mentalbreaknocol;

    void BindMentalBreak(SceneObject effect)
    {
        (spr_mentalbreak, tex_mentalbreak) = (effect.Need<Sprite>("Sprite"), effect.Need<Picture>("Texture_MentalBreak"));
        obj_mentalbreaknocol = effect.Need("NoClick");
        obj_mentalbreaknocol.SetActive(false);
    }

    public void ActiveMentalBreak()
    {
        ok_mental = true;
        LeftClose(true);
        PlayerMessageClose();
        Stop(nameof(BaseUIActive_Co));
        panel_base.Alpha = 0;
        foreach (var model in pre_fingers) model.Object.SetActive(false);
        Flash(1.5f);
        Stop(nameof(ActiveMentalBreak_Co));
        Start(nameof(ActiveMentalBreak_Co));
    }

    IEnumerator ActiveMentalBreak_Co()
    {
        tex_mentalbreak.Enabled = spr_mentalbreak.Enabled = true;
        (tex_mentalbreak.Alpha, spr_mentalbreak.Alpha) = (0.5f, 0.2f);
        obj_mentalbreaknocol.SetActive(true);
        while (ok_mental) yield return null;
        for (float part = 1; part > 0; part -= Time.Delta)
        {
            (tex_mentalbreak.Alpha, spr_mentalbreak.Alpha) = (0.5f * part, 0.2f * part);
            yield return null;
        }
        tex_mentalbreak.Enabled = spr_mentalbreak.Enabled = false;
    }

    public void StopMentalBreak()
    {
        EndMentalBreak();
        BaseUIActive();
    }

    void EndMentalBreak()
    {
        ok_mental = false;
        obj_mentalbreaknocol.SetActive(false);
    }
}
