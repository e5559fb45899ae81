namespace Tallowmark;

/// <summary>The menu bar and what it opens. Time stands still meanwhile.</summary>
public partial class csUI
{
    public bool ok_menuchoice;
    SceneObject obj_menuchoice;

    /// <summary>The page that is open, the button that stands for a right panel, -1 once closed, 0 after a reset.</summary>
    public int num_menuchoice;

    /// <summary>A page in the group of five that the bar shows.</summary>
    public int num_menuchoicelist;

    readonly SceneObject[] obj_menuchoicesub = new SceneObject[2];
    readonly SceneObject?[] obj_menuchoicebutton = new SceneObject?[31], obj_menuchoicebuttonbig = new SceneObject?[31];

    void BindMenu() => (obj_menuchoicesub[0], obj_menuchoicesub[1]) = (obj_menuchoice.Need("MenuChoiceSub_0"), obj_menuchoice.Need("MenuChoiceSub_1"));
}
