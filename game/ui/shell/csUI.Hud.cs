namespace Tallowmark;

/// <summary>The field HUD: bars, effects, counts, tracker.</summary>
public partial class csUI
{
    public SceneObject obj_base;
    Panel panel_base;
    SceneObject obj_buttondoor;

    SceneObject obj_reload;
    Sprite spr_reloadammo;
    Label lab_reloadammo;

    Label lab_invencount;
    Sprite spr_weightpro;
    public float base_weightpro;

    Sprite spr_life, spr_wound, spr_stemina, spr_hungry, spr_mental, spr_exp;

    /// <summary>Real seconds since the bars were last drawn.</summary>
    public float state_timing;

    /// <summary>Ready for the next attack, on the attack button.</summary>
    Sprite spr_attack;

    /// <summary>Shown while there are stat points to spend.</summary>
    SceneObject obj_stateup;

    /// <summary>Holds the player's own menu buttons.</summary>
    SceneObject obj_buttonquickset;

    Sprite spr_runstate;
    public int num_contralstatetemp;

    Label lab_mission, lab_code;

    /// <summary>Icons of the effects on the player: kind and level shown in each slot.</summary>
    readonly SceneObject[] obj_buff = new SceneObject[10];
    public readonly int[] buff_num = new int[10], buff_level = new int[10];
    readonly Label[] lab_bufflevel = new Label[10], lab_bufftime = new Label[10];
    readonly Sprite[] spr_buff = new Sprite[10];

    void BindDoorButton() => obj_buttondoor = obj_base.Need("BottomUI/Button_Door");

    void BindHud()
    {
        panel_base = obj_base.Need<Panel>("");
        obj_reload = obj_base.Need("BottomUI/Button_Reload");
        spr_reloadammo = obj_reload.Need<Sprite>("Sprite_Front");
        lab_reloadammo = obj_reload.Need<Label>("Label_Text_1");
        spr_attack = obj_base.Need<Sprite>("BottomUI/Button_WeaponQuick_0/Sprite_Back_Front");
        spr_runstate = obj_base.Need<Sprite>("BottomUI/Button_Run/Sprite_Front");

        var corner = obj_base.Need("TopLeftUI");
        lab_invencount = corner.Need<Label>("Button_Inventory/Label_Text_1");
        spr_weightpro = corner.Need<Sprite>("Button_Inventory/Sprite_FrontPro");
        (spr_life, spr_wound) = (corner.Need<Sprite>("StateBoss/LifeSub/Life"), corner.Need<Sprite>("StateBoss/LifeSub/Wound"));
        (spr_stemina, spr_hungry) = (corner.Need<Sprite>("StateBoss/SteminaSub/Stemina"), corner.Need<Sprite>("StateBoss/SteminaSub/Hungry"));
        (spr_mental, spr_exp) = (corner.Need<Sprite>("StateBoss/MentalSub/Mental"), corner.Need<Sprite>("StateBoss/ExpSub/Exp"));
        obj_stateup = corner.Need("UpSub");
        obj_buttonquickset = corner.Need("FunctionSub");

        lab_mission = obj_base.Need<Label>("TopRightUI/MissionSub/Label");
        lab_code = obj_base.Need<Label>("TopRightUI/Label_Code");
    }

    void BindBuffs()
    {
        var list = obj_base.Need("TopLeftUI/BuffSub");
        for (int i = 0; i < 10; i++)
        {
            var icon = AddRow("BuffObj", list, "BuffObj_" + i, 425 + 75 * i, -50);
            Sends(icon, nameof(BuffInfo), i + 1);
            obj_buff[i] = icon;
            (lab_bufflevel[i], lab_bufftime[i]) = (icon.Need<Label>("Label_Text_1"), icon.Need<Label>("Label_Text_2"));
            spr_buff[i] = icon.Need<Sprite>("Sprite_Front");
            icon.SetActive(false);
        }
    }

    void DoorButtonOnOff(bool ok_onoff) => obj_buttondoor.SetActive(ok_onoff || ok_help);
}
