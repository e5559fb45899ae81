using System.Collections;

namespace Tallowmark;

/// <summary>The banner that announces a mission.</summary>
public partial class csUI
{
    SceneObject obj_missiontitle;

    /// <summary>A mission and whether it is new: then it is heard. Whatever it opens in the city is open at once.</summary>
    public void MissionTitle((int Mission, bool New) task)
    {
        num_missionlistpos = 1;
        MissionListReset();
        PlayerMissionSubUpdate();
        csManager.obj_this.Send(nameof(csManager.UseProReset));
        if (Use.GetMission(task.Mission) == null) return;
        MissionTitleStop();
        Start(nameof(MissionTitle_Co), task);
    }

    public void MissionTitleStop()
    {
        Stop(nameof(MissionTitle_Co));
        obj_missiontitle.SetActive(false);
    }

    IEnumerator MissionTitle_Co((int Mission, bool New) task)
    {
        var mission = Use.GetMission(task.Mission)!;
        // Nobody would see it behind a scene, and a page is read in peace.
        while (ok_cutscene || ok_menuchoice) yield return null;

        if (task.New && mission.sound >= 0) Play("Event_" + mission.sound);
        obj_missiontitle.SetActive(true);
        var title = obj_missiontitle.Need<Label>("Label_Title");
        title.Text = Use.GetLocal(mission.title);
        title.Object.Get<TweenAlpha>()!.Play(0, 1, 2.5f);
        yield return Wait.Real(4);

        title.Object.Get<TweenAlpha>()!.Play(1, 0, 2.5f);
        yield return Wait.Real(2.5f);
        obj_missiontitle.SetActive(false);
    }
}
