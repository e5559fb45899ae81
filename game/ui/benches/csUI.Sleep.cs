namespace Tallowmark;

/// <summary>A bed: for how many hours, and how one will feel then.</summary>
public partial class csUI
{
    public bool ok_sleep;
    SceneObject obj_sleep;
    public int num_sleepmax, num_countsleep;

    /// <summary>The caption of the Ok button, then units and tens of the hours.</summary>
    readonly Label[] lab_countsleep = new Label[3];
    Label lab_timesleep, lab_lifesleepnext, lab_steminasleepnext, lab_mentalsleepnext;
    Sprite spr_lifesleepnext, spr_woundsleepnext, spr_steminasleepnext, spr_hungrysleepnext, spr_mentalsleepnext;

    void BindSleep()
    {
        lab_countsleep[0] = obj_sleep.Need<Label>("Button_Ok/Label");
        for (int i = 1; i <= 2; i++) lab_countsleep[i] = obj_sleep.Need<Label>("Timer/Counter/Label_" + i);
        lab_timesleep = obj_sleep.Need<Label>("Label_Time");
        var next = obj_sleep.Need("InfoNext");
        (spr_lifesleepnext, spr_woundsleepnext, lab_lifesleepnext) = (next.Need<Sprite>("LifeSub/Life"), next.Need<Sprite>("LifeSub/Wound"), next.Need<Label>("LifeSub/Label"));
        (spr_steminasleepnext, spr_hungrysleepnext, lab_steminasleepnext) = (next.Need<Sprite>("SteminaSub/Stemina"), next.Need<Sprite>("SteminaSub/Hungry"), next.Need<Label>("SteminaSub/Label"));
        (spr_mentalsleepnext, lab_mentalsleepnext) = (next.Need<Sprite>("MentalSub/Mental"), next.Need<Label>("MentalSub/Label"));
    }
}
