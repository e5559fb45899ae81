using System.Collections;
using static Master.GameData.PlayerInfo;

namespace Tallowmark;

/// <summary>The story in words: a scene is a document whose pages are read one after another, while the world stands still.</summary>
public partial class csUI
{
    const int ScenePages = 3;

    /// <summary>A scene or a single hint covers the game.</summary>
    public bool ok_cutscene;
    SceneObject obj_cutscene, tr_cutscenesub;
    Label lab_cutscene, lab_cutscenenext;
    Sprite spr_cutscene;
    Picture tex_cutscene;
    TweenAlpha ta_cutscene;

    /// <summary>The scene, and its page from 0.</summary>
    public int num_cutscene, num_cutscenepage;

    void BindCutScene()
    {
        tr_cutscenesub = obj_cutscene.Need("Sub");
        (ta_cutscene, tex_cutscene) = (obj_cutscene.Need<TweenAlpha>("Texture"), obj_cutscene.Need<Picture>("Texture"));
        spr_cutscene = tr_cutscenesub.Need<Sprite>("Sprite");
        (lab_cutscene, lab_cutscenenext) = (tr_cutscenesub.Need<Label>("Label_Text"), tr_cutscenesub.Need<Label>("Label_In"));
        lab_cutscene.LineSpacing = 35;
    }

    /// <summary>Clears the screen and stops the world for something that the player is to read.</summary>
    void TakeScreen(int state)
    {
        num_uistate = state;
        PlayerMoveDeActive();
        csManager.obj_player.Send(nameof(csPlayer.PlayerStop));
        csManager.obj_player.Send(nameof(csPlayer.MoveStop));
        LeftClose(true);
        CloseMessages();
        EndLightning();
    }

    public void CutSceneActive(int scene)
    {
        TakeScreen(Passing);
        Stop(nameof(CutSceneActive_Co));
        ok_cutscene = true;
        BaseUIChange(0);
        (num_cutscene, num_cutscenepage) = (scene, 0);
        if (ScenePage() == "")
        {
            EndScene();
            return;
        }
        obj_cutscene.SetActive(true);
        tex_cutscene.Alpha = 0;
        spr_cutscene.Enabled = lab_cutscenenext.Enabled = false;
        lab_cutscene.Text = "";
        no_click.Enabled = true;
        Start(nameof(CutSceneActive_Co));
    }

    IEnumerator CutSceneActive_Co()
    {
        ta_cutscene.Play(0, 0.7f, 1.2f);
        yield return Wait.Real(1.2f);

        // One's own thoughts and papers stand below, the voices of others above.
        int type = num_cutscene / 1000;
        ShowScenePage(type is >= 301 and <= 308 ? -200 : type is 390 or 391 or >= 393 and <= 398 ? 200 : tr_cutscenesub.LocalPosition.Y);
        yield return Wait.Real(0.4f);

        num_uistate = OnPage;
        lab_cutscenenext.Enabled = true;
        no_click.Enabled = false;
    }

    /// <summary>The text of the present page; empty after the last one.</summary>
    string ScenePage()
    {
        if (num_cutscenepage >= ScenePages || Use.GetJournal(num_cutscene) is not { } row || !BaseData.JournalDataText.ContainsKey(row.text)) return "";
        return Use.GetJournalLocal(row.text).Split("^&^").ElementAtOrDefault(num_cutscenepage) ?? "";
    }

    void ShowScenePage(float height)
    {
        lab_cutscene.Text = InInk(ScenePage());
        spr_cutscene.Enabled = true;
        tr_cutscenesub.LocalPosition = new(0, height, 0);
    }

    /// <summary>Somebody answers: the next scene follows without a pause.</summary>
    void NextScene(int scene, float height)
    {
        (num_cutscene, num_cutscenepage) = (scene, 0);
        num_uistate = OnPage;
        ok_cutscene = true;
        obj_cutscene.SetActive(true);
        ShowScenePage(height);
    }

    /// <summary>The next page, or the end.</summary>
    void CutSceneClose()
    {
        num_cutscenepage++;
        if (ScenePage() != "") ShowScenePage(tr_cutscenesub.LocalPosition.Y);
        else EndScene();
    }

    void EndScene()
    {
        Stop(nameof(CutSceneActive_Co));
        no_click.Enabled = false;
        ok_cutscene = false;
        obj_cutscene.SetActive(false);
        num_uistate = Use.GetPI().inout == DefenceRoom ? InRoom : InField;
        GoOn(num_cutscene);
    }

    /// <summary>A talk goes on with its answer, the story with what it asks for next.</summary>
    void GoOn(int scene)
    {
        if (InTutorial)
        {
            ShowHud();
            csManager.obj_this.TrySend(nameof(csTutorial.CutSceneClose));
            return;
        }
        int type = scene / 1000;
        // Question and answer stand in turn above and below.
        if (type is 393 or 395 or 397 && Use.GetJournal(scene + 1) != null)
        {
            NextScene(scene + 1, scene % 2 == 0 ? 200 : -200);
            return;
        }
        if (type >= 393 || Tale.MovesOn(scene)) BaseUIActive();
        else ShowHud();
        Tale.GoOn(scene);
    }
}
