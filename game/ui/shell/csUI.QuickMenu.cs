namespace Tallowmark;

/// <summary>The page on which the player puts menu pages on HUD buttons.</summary>
public partial class csUI
{
    public bool ok_quickmenu;
    SceneObject obj_quickmenu;
    public int[] num_quickmenu = new int[5];
    public int num_quickchoice;
}
