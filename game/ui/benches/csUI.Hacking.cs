namespace Tallowmark;

/// <summary>The terminal's number game.</summary>
public partial class csUI
{
    public bool ok_hacking => obj_hacking.ActiveSelf;

    /// <summary>The clock of the game runs.</summary>
    public bool ok_hackstartreal;
    SceneObject obj_hacking;
    Label lab_hackingtimer;
    readonly SceneObject[] obj_hackingbutton = new SceneObject[17];

    void BindHacking()
    {
        obj_hacking = AddPage("Hacking", Side.Right, draw: HackingDraw, ok: HackingStart, closed: HackingLeave);
        for (int i = 1; i <= 16; i++) obj_hackingbutton[i] = obj_hacking.Need("HackingSub/Hacking_" + i);
        lab_hackingtimer = obj_hacking.Need<Label>("Label_Time");
    }

    void HackingDraw()
    {
        if (ok_hackstartreal) HackingUpdate();
    }

    void HackingLeave()
    {
        ok_hackstartreal = false;
        LeaveObject();
    }
}
