namespace Tallowmark;

/// <summary>The terminal's number game.</summary>
public partial class csUI
{
    public bool ok_hacking, ok_hackingstart, ok_hackingbest, ok_hackstartreal;
    SceneObject obj_hacking;
    public int num_hacking, num_hackingthis;
    public float timer_hacking, timing_hacking;
    Label lab_hackingtimer;
    readonly SceneObject[] obj_hackingbutton = new SceneObject[17];
    public readonly int[] num_hackingbutton = new int[17];
    public readonly List<int> list_hackingnum = [];

    void BindHacking()
    {
        for (int i = 1; i <= 16; i++) obj_hackingbutton[i] = obj_hacking.Need("HackingSub/Hacking_" + i);
        lab_hackingtimer = obj_hacking.Need<Label>("Label_Time");
    }
}
