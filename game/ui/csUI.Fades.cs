using System.Collections;

namespace Tallowmark;

/// <summary>The black cover behind which places change.</summary>
public partial class csUI
{
    const float FadeTime = 0.6f;

    TouchBox col_pade;
    TweenAlpha ta_pade;
    Picture tex_pade;

    /// <summary>Fades to black, or back. Taps are blocked meanwhile, and as long as it is black.</summary>
    public void PadeOnOff(bool ok_onoff)
    {
        Stop(nameof(PadeOnOff_Co));
        Start(nameof(PadeOnOff_Co), ok_onoff);
    }

    IEnumerator PadeOnOff_Co(bool ok_onoff)
    {
        col_pade.Enabled = true;
        ta_pade.Play(ok_onoff ? 0 : 1, ok_onoff ? 1 : 0);
        yield return Wait.Real(FadeTime);
        if (!ok_onoff) col_pade.Enabled = false;
    }

    /// <summary>The same at once.</summary>
    public void PadeAlpha(bool ok_onoff)
    {
        Stop(nameof(PadeOnOff_Co));
        ta_pade.Enabled = false;
        tex_pade.Alpha = ok_onoff ? 1 : 0;
        col_pade.Enabled = ok_onoff;
    }
}
