namespace Tallowmark;

/// <summary>The player's own page, with points to spend, further values and the name beside it.</summary>
public partial class csUI
{
    public bool ok_playrinfo;
    SceneObject obj_info, obj_infoup;
    Label lab_infoname, lab_infolevel, lab_infoexp, lab_infolife, lab_infostemina, lab_infomental;
    Sprite spr_infoexp, spr_infolife, spr_infowound, spr_infostemina, spr_infohungry, spr_infomental;
    Label lab_infostrength, lab_infofitness, lab_infodexterity, lab_infowillpower;

    /// <summary>The clothes shown on the page, and the pool's name of their model.</summary>
    public string num_infocostume = "", name_infocostume = "";

    public float num_infothisexp, num_infonextexp;

    public bool ok_upstate;
    SceneObject obj_upstate;
    Label lab_point;
    Label lab_strengthadd, lab_strengthtext, lab_fitnessadd, lab_fitnesstext, lab_dexterityadd, lab_dexteritytext, lab_willpoweradd, lab_willpowertext;

    public bool ok_playerinfosub;
    SceneObject obj_infosub;
    readonly Label[] lab_infosub = new Label[16];

    public bool ok_nameinput;
    SceneObject obj_nameinput;
    Label lab_nameinput;
    InputField input_nameinput;

    void BindPlayerInfo()
    {
        obj_infoup = obj_info.Need("Button_Up");
        var main = obj_info.Need("InfoMain");
        (lab_infoname, lab_infolevel) = (main.Need<Label>("Label_Name"), main.Need<Label>("Label_Level"));
        (spr_infoexp, lab_infoexp) = (main.Need<Sprite>("ExpSub/Exp"), main.Need<Label>("ExpSub/Label"));
        (spr_infolife, spr_infowound, lab_infolife) = (main.Need<Sprite>("LifeSub/Life"), main.Need<Sprite>("LifeSub/Wound"), main.Need<Label>("LifeSub/Label"));
        (spr_infostemina, spr_infohungry, lab_infostemina) = (main.Need<Sprite>("SteminaSub/Stemina"), main.Need<Sprite>("SteminaSub/Hungry"), main.Need<Label>("SteminaSub/Label"));
        (spr_infomental, lab_infomental) = (main.Need<Sprite>("MentalSub/Mental"), main.Need<Label>("MentalSub/Label"));
        var stats = obj_info.Need("InfoSub");
        (lab_infostrength, lab_infofitness) = (stats.Need<Label>("StrengthSub/Label"), stats.Need<Label>("FitnessSub/Label"));
        (lab_infodexterity, lab_infowillpower) = (stats.Need<Label>("DexteritySub/Label"), stats.Need<Label>("WillpowerSub/Label"));
    }

    void BindUpState()
    {
        lab_point = obj_upstate.Need<Label>("Label_Point");
        (lab_strengthadd, lab_strengthtext) = (obj_upstate.Need<Label>("StrengthSub/Label_Up"), obj_upstate.Need<Label>("StrengthSub/Label_Text"));
        (lab_fitnessadd, lab_fitnesstext) = (obj_upstate.Need<Label>("FitnessSub/Label_Up"), obj_upstate.Need<Label>("FitnessSub/Label_Text"));
        (lab_dexterityadd, lab_dexteritytext) = (obj_upstate.Need<Label>("DexteritySub/Label_Up"), obj_upstate.Need<Label>("DexteritySub/Label_Text"));
        (lab_willpoweradd, lab_willpowertext) = (obj_upstate.Need<Label>("WillpowerSub/Label_Up"), obj_upstate.Need<Label>("WillpowerSub/Label_Text"));
    }

    void BindPlayerInfoSub()
    {
        int next = 0, group = 0;
        foreach (int lines in (int[])[4, 4, 4, 3, 1])
        {
            for (int line = 0; line < lines; line++) lab_infosub[next++] = obj_infosub.Need<Label>($"InfoSub_{group}/Label_{line}");
            group++;
        }
    }

    void BindNames()
    {
        (lab_name, input_name) = (obj_title.Need<Label>("NameSub/Label_In"), obj_title.Need<InputField>("NameSub/Label_In"));
        (lab_nameinput, input_nameinput) = (obj_nameinput.Need<Label>("Label_In"), obj_nameinput.Need<InputField>("Label_In"));
    }
}
