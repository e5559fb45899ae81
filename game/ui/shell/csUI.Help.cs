namespace Tallowmark;

/// <summary>The paged help over the HUD, and the page that a panel shows at its first opening.</summary>
public partial class csUI
{
    public bool ok_help;
    SceneObject obj_help;
    public int num_helppage;
    readonly SceneObject[] obj_helpinfo = new SceneObject[8];

    public bool ok_helpsub;
    SceneObject obj_helpsub;
    public int num_helpsub, num_uistatebefore;

    void BindHelp()
    {
        for (int i = 0; i < 8; i++) obj_helpinfo[i] = obj_help.Need("Help_" + i);
    }
}
