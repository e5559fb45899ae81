namespace Tallowmark;

/// <summary>The screens of defence mode: entry page, room, shop, battle and result.</summary>
public partial class csUI
{
    public bool ok_godefense => obj_godefense.ActiveSelf;
    SceneObject obj_godefense;

    void BindGoDefense() => obj_godefense = AddPage("GoDefense", number: 13, open: GoDefenseOpen, ok: GoDefenseIfAllowed);

    void GoDefenseIfAllowed()
    {
        if (IsOn(obj_godefense)) GoDefense();
    }

    // ---- the room

    SceneObject obj_defence_menu, tr_defence_coinsub;
    Panel panel_defence_menu;
    Label lab_defence_coin, lab_defence_bomb, lab_defence_stage;

    // ---- the shop: groups 1 to 4 (barricade, rapid-fire gun, sniper rifle, claymores) of up to five rows

    static readonly int[] shopRows = [0, 3, 5, 5, 3];
    static readonly int[] shopLines = [0, 3, 6, 6, 3];

    public bool ok_d_upgrade => obj_defence_upgrade[0].ActiveSelf;
    public int num_d_upgradeitem, num_d_upgradechoice;

    /// <summary>The shop, then its four pages.</summary>
    readonly SceneObject[] obj_defence_upgrade = new SceneObject[5];
    readonly SceneObject[,] obj_defence_up = new SceneObject[5, 6], obj_defence_max = new SceneObject[5, 6];
    public readonly int[,] num_defencelocal = new int[5, 6];
    readonly Label[,] lab_defence_name = new Label[5, 6], lab_defene_upstate = new Label[5, 6], lab_defence_price = new Label[5, 6];
    readonly Sprite[,] spr_defence_upbutton = new Sprite[5, 6];
    readonly Label[,] lab_defence_info = new Label[5, 7];

    // ---- the battle

    SceneObject obj_defence_main;
    SceneObject tr_joysub_d, tr_joy_d, tr_joyback_d, tr_joyarrow_d;
    TouchBox box_col_d;
    Sprite spr_joyarrow_d;

    readonly SceneObject[] obj_weaponquick_d = new SceneObject[2], obj_useitemquick_d = new SceneObject[2];
    public readonly string[] num_weaponquick_d = ["", ""], name_weaponquick_d = ["", ""], num_useitemquick_d = ["", ""], name_useitemquick_d = ["", ""];

    Sprite spr_life_defence, spr_attack_defence, spr_reload_defence, spr_claymore_defence;
    Label lab_getcoin_defence, lab_kill_defence;
    public float timing_claymoredefence, timing_defence_autoreload;

    /// <summary>The coins won float up on these in turn.</summary>
    readonly Label[] lab_defence_getcoin = new Label[10];
    readonly TweenAlpha[] ta_defence_getcoin = new TweenAlpha[10];
    readonly TweenPosition[] tp_defence_getcoin = new TweenPosition[10];
    public int num_defence_getcoin_label;

    // ---- the result: coins, then three rewards

    public bool ok_result => obj_defence_result.ActiveSelf;
    SceneObject obj_defence_result;
    readonly SceneObject[] obj_defence_result_obj = new SceneObject[4];
    readonly Label[] lab_defence_result = new Label[4];
    public readonly string[] num_defence_result = ["", "", "", ""];

    void DefenceIn()
    {
        var root = Object.Need("Root");
        obj_defence_menu = root.Need("DefenceUI_Menu");
        panel_defence_menu = root.Need<Panel>("DefenceUI_Menu");
        tr_defence_coinsub = obj_defence_menu.Need("CoinSub");
        (lab_defence_coin, lab_defence_bomb) = (tr_defence_coinsub.Need<Label>("Label"), obj_defence_menu.Need<Label>("Button_Bomb/Label"));
        lab_defence_stage = obj_defence_menu.Need<Label>("Label_Stage");
        BindShop(root.Need("Defence_Upgrade"));
        BindBattle(root.Need("DefenceUI_Main"));

        obj_defence_result = root.Need("Defence_Result");
        for (int i = 0; i < 4; i++)
        {
            obj_defence_result_obj[i] = obj_defence_result.Need("Result_" + i);
            lab_defence_result[i] = obj_defence_result_obj[i].Need<Label>("Label_Text");
        }
    }

    void BindShop(SceneObject shop)
    {
        obj_defence_upgrade[0] = shop;
        for (int group = 1; group <= 4; group++)
        {
            var page = obj_defence_upgrade[group] = shop.Need("Item_" + group);
            for (int row = 1; row <= shopRows[group]; row++)
            {
                var up = obj_defence_up[group, row] = page.Need("Upgrade_" + row);
                obj_defence_max[group, row] = page.Need("UpgradeMax_" + row);
                num_defencelocal[group, row] = up.Need<csLocal>("Label_Text").num_local;
                (lab_defence_name[group, row], lab_defene_upstate[group, row]) = (up.Need<Label>("Label_Text"), up.Need<Label>("Label_Count"));
                (lab_defence_price[group, row], spr_defence_upbutton[group, row]) = (up.Need<Label>("Button_Ok/Label"), up.Need<Sprite>("Button_Ok/Sprite"));
            }
            for (int line = 1; line <= shopLines[group]; line++) lab_defence_info[group, line] = page.Need<Label>("Info/Label_Text_" + line);
        }
    }

    void BindBattle(SceneObject hud)
    {
        obj_defence_main = hud;
        tr_joysub_d = hud.Need("BottomUI/JoystickSub");
        (tr_joy_d, tr_joyback_d, tr_joyarrow_d) = (tr_joysub_d.Need("JoystickImage"), tr_joysub_d.Need("JoystickBack"), tr_joysub_d.Need("JoystickArrow"));
        (box_col_d, spr_joyarrow_d) = (tr_joysub_d.Need<TouchBox>("JoystickMove"), tr_joyarrow_d.Need<Sprite>("Sprite_Front"));
        tr_joysub_d.SetActive(true);
        for (int i = 0; i < 2; i++)
        {
            obj_weaponquick_d[i] = hud.Need("BottomUI/Button_WeaponQuick_" + i);
            obj_useitemquick_d[i] = hud.Need("BottomUI/Button_Quick_" + i);
        }
        spr_life_defence = hud.Need<Sprite>("TopLeftUI/StateBoss/LifeSub/Life");
        spr_attack_defence = obj_weaponquick_d[0].Need<Sprite>("Sprite_Back_Front");
        spr_reload_defence = obj_weaponquick_d[1].Need<Sprite>("Sprite_Back_Front");
        spr_claymore_defence = obj_useitemquick_d[0].Need<Sprite>("Sprite_Back_Front");
        (lab_getcoin_defence, lab_kill_defence) = (hud.Need<Label>("TopLeftUI/CoinSub/Label"), hud.Need<Label>("Label_Kill"));
        var coins = hud.Need("TopLeftUI/CoinSub/GetCoin");
        for (int i = 0; i < 10; i++)
        {
            string name = "Label_" + i;
            (lab_defence_getcoin[i], ta_defence_getcoin[i], tp_defence_getcoin[i]) = (coins.Need<Label>(name), coins.Need<TweenAlpha>(name), coins.Need<TweenPosition>(name));
        }
    }
}
