using System.Collections;

namespace Tallowmark;

// Receivers that are called already and not written yet. Whoever writes one deletes its line here; the file goes with the last.

public partial class csUI : Component
{
    // Journal, missions, map.
    public void CutSceneActive(int scene) { }
    void CutSceneClose() { }
    void TutorialClose() { }
    void SpotScreenClose() { }

    /// <summary>What closing a story scene does, as far as it exists.</summary>
    public void EndScene(int scene)
    {
        Time.Scale = 1;
        num_uistate = InField;
        BaseUIActive();
        if (scene != FirstScene) return;
        GameData.MissionInit(501001);
        MissionTitle((501001, true));
        if (Use.GetBI().firstgame != 0) return;
        MessageOpen(3);
        Use.GetBI().SetFirstGame();
        SaveLoad.SaveBi();
    }
}

/// <summary>Teaches the first steps; -1 before it has begun.</summary>
public class csTutorial : Component
{
    public int num_stat = -1;
}

public partial class csManager
{
    /// <summary>What the player has achieved. Nobody collects it yet.</summary>
    public void SendCustomAnalystics(string milestone) { }

    /// <summary>There is no tutorial yet: the game begins at once.</summary>
    public void ActiveTutoFirst()
    {
        Time.Scale = 1;
        obj_uiboss.Send(nameof(csUI.GameStart));
    }

    /// <summary>No story scene can be read yet: each is over as soon as it begins.</summary>
    public void CutSceneActive(int scene)
    {
        GameData.JournalInit(scene);
        obj_uiboss.Send(nameof(csUI.EndScene), scene);
    }
}
