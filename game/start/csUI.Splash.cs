using System.Collections;

namespace Tallowmark;

/// <summary>The first picture: the logo, while the game reads its tables and fills its pool.</summary>
public partial class csUI
{
    public void Splash() => Start(nameof(Splash_Co));

    public void SplashEnd() => Start(nameof(SplashEnd_Co));

    /// <summary>The game can't start. The reason stays on the screen; there are no tables to translate it with.</summary>
    public void SplashFailed(string text)
    {
        Stop(nameof(Splash_Co));
        var splash = Object.Need("Root/Splash");
        splash.Need<Sprite>("Sprite_Front").Enabled = false;
        splash.Need<Label>("Label_Text").Text = text;
    }

    IEnumerator Splash_Co()
    {
        yield return Wait.Game(0.5f);
        Object.Need<TweenAlpha>("Root/Splash/Sprite_Front").Play(0, 1, 1.5f);
    }

    IEnumerator SplashEnd_Co()
    {
        Object.Need<TweenAlpha>("Root/Splash/Sprite_Front").Play(1, 0, 1);
        yield return Wait.Game(1.1f);
        LoadingOnOff(true, true);
        yield return null;
        Object.Need("Root/Splash").SetActive(false);
        csManager.obj_this.Send(nameof(csManager.SecondLoad));
    }
}
