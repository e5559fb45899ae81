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
        if (Use.GetMission(task.Mission) is not { } mission) return;
        if (task.New && mission.sound >= 0) Play("Event_" + mission.sound);
        MissionTitleStop();
        Start(nameof(MissionTitle_Co), mission.title);
    }

    public void MissionTitleStop()
    {
        Stop(nameof(MissionTitle_Co));
        obj_missiontitle.SetActive(false);
    }

    /// <summary>Something else is read now, and would lie over the banner or under it.</summary>
    bool Reads => ok_cutscene || ok_menuchoice || ok_message || ok_journalinfo;

    IEnumerator MissionTitle_Co(int text)
    {
        var title = obj_missiontitle.Need<Label>("Label_Title");
        var fade = title.Object.Get<TweenAlpha>()!;
        for (float shown = 0; shown < 4; shown += Time.RealDelta)
        {
            if (Reads)
            {
                // Afterwards it begins anew.
                shown = 0;
                obj_missiontitle.SetActive(false);
            }
            else if (!obj_missiontitle.ActiveSelf)
            {
                obj_missiontitle.SetActive(true);
                title.Text = Use.GetLocal(text);
                fade.Play(0, 1, 2.5f);
            }
            yield return null;
        }
        fade.Play(1, 0, 2.5f);
        for (float left = 2.5f; left > 0 && !Reads; left -= Time.RealDelta) yield return null;
        obj_missiontitle.SetActive(false);
    }
}
