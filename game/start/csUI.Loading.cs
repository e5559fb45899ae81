using System.Collections;

namespace Tallowmark;

/// <summary>The loading screen, which also covers saving, signing in and travelling.</summary>
public partial class csUI
{
    const float SpinnerSpeed = -400;

    /// <summary>The screen should stay up.</summary>
    public bool ok_loading;
    SceneObject obj_loading;

    public void LoadingOnOff(bool on, bool tip)
    {
        ok_loading = on;
        if (!on) return;
        Stop(nameof(Loading_Co));
        Start(nameof(Loading_Co), tip);
    }

    public void LoadingOnOffInstance(bool ok_temp) => LoadingOnOff(ok_temp, true);

    // All waits are real: the game may stand still behind this screen.
    IEnumerator Loading_Co(bool tip)
    {
        var front = obj_loading.Need<Sprite>("Sprite_Front");
        var percent = obj_loading.Need<Label>("Label_Load");
        var spinner = obj_loading.Need("Sprite_Loading");
        obj_loading.SetActive(true);
        percent.Text = "";
        obj_loading.Need<Label>("Label_Text").Text = tip ? Use.GetLoadingTip() : "";
        front.Enabled = tip;
        if (tip) yield return null;
        front.Enabled = false;
        while (ok_loading)
        {
            if (BaseData.load_state != "") percent.Text = BaseData.load_state;
            spinner.LocalAngles += new Vector3(0, 0, SpinnerSpeed * Time.RealDelta);
            yield return null;
        }
        obj_loading.SetActive(false);
    }
}
