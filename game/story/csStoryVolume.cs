using System.Collections;

namespace Tallowmark;

/// <summary>A volume in which the story waits for the player. Who wakes or arrives in it has come in when they see where they are.</summary>
public abstract class csStoryVolume : Component
{
    protected abstract void PlayerCame();

    protected override void Entered(SceneObject other)
    {
        if (other.Tag == "PLAYER" && !Running(nameof(Come_Co))) Start(nameof(Come_Co));
    }

    IEnumerator Come_Co()
    {
        // A scene stops the time in which a start or a journey waits.
        while (csManager.Travels || csManager.obj_uiboss.Get<csUI>() is { num_uistate: not csUI.InField }) yield return null;
        PlayerCame();
    }

    protected static void Scene(int number) => csManager.obj_this.Send(nameof(csManager.CutSceneActive), number);
}
