using System.Collections;

namespace Tallowmark;

/// <summary>Finds every panel and widget and makes the rows of all lists, a few in each frame while the splash is shown.</summary>
public partial class csUI
{
    public void Init()
    {
        Object.Broadcast(nameof(csLocal.LocalActive));
        Start(nameof(Init_Co));
    }

    IEnumerator Init_Co()
    {
        Action[] stages =
        [
            BindPanels,
            () => { DefenceIn(); BindStick(); BindDoorButton(); SetOption(); BindMessages(); BindNames(); BindChoices(); BindHelp(); },
            () => { BindCutScene(); BindTicker(); },
            () => { BindHud(); BindMap(); },
            BindMapMarkers,
            () => { BindPlayerInfo(); BindUpState(); BindPlayerInfoSub(); },
            () => { BindQuickSlots(); BindInventory(); },
            BindInventoryGrid,
            BindBox,
            BindBoxGrid,
            () => { BindBuffs(); BindCount(); BindSleep(); },
            BindVending,
            BindJournalRows,
            BindAchievementChoices,
            () => { BindAchievementList(); BindDefenceItems(); BindMissions(); },
            () => { BindJournalReader(); JournalInfoTexPos(); },
            () => { BindTrade(); BindSubway(); },
            () => { BindSave(); BindEffects(); BindAd(); BindBench(); },
            () => { BindSystem(); BindAmmoBench(); BindBombBench(); BindSecretKey(); },
            () => { BindSupply(); BindHacking(); BindMenu(); UIReset(); },
        ];
        foreach (var stage in stages)
        {
            stage();
            yield return null;
        }
        csManager.obj_this.Send(nameof(csManager.LoadingEnd));
        Start(nameof(InventoryObjRot_Co));
        Start(nameof(BoxObjRot_Co));
        Start(nameof(SystemTextAuto_Co));
    }

    void BindPanels()
    {
        var root = Object.Need("Root");
        (obj_loading, obj_title) = (root.Need("Loading"), root.Need("TitleUI"));
        obj_pause = root.Need("Pause");
        (col_pade, ta_pade, tex_pade) = (root.Need<TouchBox>("PadeUI/Sprite_Back"), root.Need<TweenAlpha>("PadeUI/Sprite_Back"), root.Need<Picture>("PadeUI/Sprite_Back"));
        (obj_language, obj_graphic, obj_display, obj_hoykey) = (root.Need("Language"), root.Need("Graphic"), root.Need("Display"), root.Need("HotkeyChoice"));

        obj_base = root.Need("BaseUI");
        obj_message = root.Need("Message");
        obj_messagepop = root.Need("MessagePop");
        (obj_help, obj_helpsub) = (root.Need("Help"), root.Need("HelpSub"));
        obj_dead = root.Need("Dead");
        (obj_cutscene, obj_tutorial) = (root.Need("CutScene"), root.Need("Tutorial"));

        obj_menuchoice = root.Need("MenuChoice");
        (obj_info, obj_infosub, obj_upstate, obj_nameinput) = (root.Need("PlayerInfo"), root.Need("PlayerInfoSub"), root.Need("UpState"), root.Need("NameInput"));
        (obj_inven, obj_count) = (root.Need("Inventory"), root.Need("Count"));
        obj_map = root.Need("Map");
        obj_save = root.Need("Save");
        obj_goother = root.Need("GoOther");
        obj_mission = root.Need("Mission");
        (obj_journal, obj_journalinfo) = (root.Need("Journal"), root.Need("JournalInfo"));
        obj_achievement = root.Need("Achievement");
        obj_system = root.Need("System");
        obj_quickmenu = root.Need("QuickMenu");
        obj_godefense = root.Need("GoDefense");

        obj_box = root.Need("Box");
        obj_vending = root.Need("Vending");
        obj_trade = root.Need("Trade");
        obj_ad = root.Need("Ad");
        obj_defenceitem = root.Need("DefenceItem");
        (obj_bench, obj_ammo, obj_bomb) = (root.Need("Bench"), root.Need("AmmoBench"), root.Need("BombBench"));
        obj_sleep = root.Need("Sleep");
        (obj_subway, obj_subwaymap) = (root.Need("Subway"), root.Need("SubwayMap"));
        (obj_hacking, obj_secretkey, obj_supply) = (root.Need("Hacking"), root.Need("SecretKey"), root.Need("Supply"));
    }

    /// <summary>Adds a row, cell or mark of a list. They are all made at start-up and reused.</summary>
    static SceneObject AddRow(string template, SceneObject list, string name, float x, float y)
    {
        var row = Templates.Load("Prefab/Other/" + template) is { } pattern ? Templates.New(pattern, list) : new SceneObject { Parent = list };
        row.LocalScale = Vector3.One;
        row.LocalPosition = new(x, y, 0);
        row.LocalAngles = Vector3.Zero;
        row.Name = name;
        return row;
    }

    /// <summary>Lets a button of a row send this controller a message with the row's number.</summary>
    void Sends(SceneObject widget, string message, int number = 0)
    {
        var button = widget.Need<csButton>("");
        (button.trigger, button.target_obj, button.message_name) = (csButton.Trigger.OnClick, Object, message);
        (button.send_num, button.message_num) = (csButton.Send_Num.On, number);
    }
}
