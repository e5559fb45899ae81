using System.Collections;
using static Master.GameData.PlayerInfo;

namespace Tallowmark;

/// <summary>From the title into the street: a saved run goes on, a new life begins, or the very first one.</summary>
public partial class csUI
{
    /// <summary>Somebody who has never played begins without a button, and chooses language and display first.</summary>
    static bool FirstRun => Use.GetBI() is var settings && (settings.tutorial == 0 || !settings.languagefirst || !settings.qualityfirst);

    public void GameStart() => Start(nameof(GameStart_Co));

    IEnumerator GameStart_Co()
    {
        num_uistate = Passing;
        obj_title.Need("Button_Start").SetActive(false);
        if (ok_first) obj_title.Need<TweenAlpha>("Label_Title").Play(1, 0, delay: FirstRun ? 2 : 0);
        ok_first = false;
        yield return Start(FirstRun ? nameof(FirstRun_Co) : nameof(Run_Co));

        csManager.obj_player.Send(nameof(csPlayer.SetMove));
        obj_title.SetActive(false);
        PlayerMissionSubUpdate();
    }

    /// <summary>Into the street. A new life takes its time, and the very first one begins with the help pages and the story.</summary>
    IEnumerator Run_Co()
    {
        yield return Wait.Game(0.5f);
        bool newLife = Use.GetPI().newgame == 0;
        csManager.obj_player.Send(nameof(csPlayer.GameStart));
        if (newLife) yield return Wait.Game(3.5f);

        if (Use.GetBI().firstgame == 0)
        {
            yield return Wait.Game(1);
            HelpOpen();
            num_uistate = OnPage;
        }
        else
        {
            if (newLife) yield return Wait.Game(1);
            if (Tale.Latest == 0) csManager.obj_this.Send(nameof(csManager.CutSceneActive), Story.SmellOfSoap);
            else ShowPlay();
        }
        // Longer while the time stands still.
        yield return Wait.Game(1);
    }

    void ShowPlay()
    {
        BaseUIActive();
        if (Use.GetPI().inout == DefenceRoom)
        {
            DefenceInit();
            return;
        }
        num_uistate = InField;
        Tale.CatchUp();
        if (Tale.Latest != Mission.LastStation) MissionTitle(((int)Tale.Latest, false));
    }

    IEnumerator FirstRun_Co()
    {
        yield return Wait.Game(3);
        csManager.obj_player.Send(nameof(csPlayer.GameStart));
        yield return Wait.Game(4.5f);
        if (!Use.GetBI().languagefirst) ActiveLanguage();
        else if (!Use.GetBI().qualityfirst) ActivePicture();
        else if (TutorialStep < 1) EndChoices();
        else
        {
            BaseUIActive();
            num_uistate = InField;
        }
    }

    /// <summary>The player has died before they were up: nothing of the title may come over the end.</summary>
    void EndTitle()
    {
        foreach (var step in (string[])[nameof(Opening_Co), nameof(GameStart_Co), nameof(Run_Co), nameof(FirstRun_Co)]) Stop(step);
        obj_title.SetActive(false);
        no_click.Enabled = false;
    }
}
