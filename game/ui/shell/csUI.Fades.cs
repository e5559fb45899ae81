namespace Tallowmark;

/// <summary>The black cover, and the pause.</summary>
public partial class csUI
{
    TouchBox col_pade;
    TweenAlpha ta_pade;
    Picture tex_pade;

    public bool ok_pause, ok_pausebefore;
    SceneObject obj_pause;
}
