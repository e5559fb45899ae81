namespace Tallowmark;

/// <summary>
/// The one controller of the interface, on the object "UI". Every panel, widget and timer of the screen is a field of it,
/// in the file of its subject. Other components send it messages by name.
/// A panel is open while its flag <c>ok_x</c> is set; its object <c>obj_x</c> shows and hides with it.
/// </summary>
public partial class csUI : Component
{
    /// <summary>What panels tint their widgets with.</summary>
    /// <remarks>0 missing or locked, 1 chosen or usable, 2 may move, 3 normal or on, 4 not usable or off, 5 unknown, 6 elsewhere.</remarks>
    public static readonly Color[] color_set =
    [
        Color.Bytes(255, 50, 50), Color.Bytes(50, 255, 50), Color.Bytes(50, 50, 255), Color.Bytes(230, 230, 230),
        Color.Bytes(100, 100, 100), Color.Bytes(20, 20, 20), Color.Bytes(230, 230, 20),
    ];

    // What the screen is doing. Between two of these it is passing over, or blocked for all input.
    public const int AtTitle = 0, TitleWaits = 1, Passing = 2, InField = 3, OnPage = 4, AtDeath = 5, ChoosingFirst = 6, ChoosingNext = 7, Blocked = 9,
        ShowingBanner = 10, ShowingHint = 19, InRoom = 101, InBattle = 102;

    /// <summary>One of the above. Room and battle are those of the defence mode.</summary>
    public int num_uistate;

    /// <summary>Cover the whole screen while the pointer must reach nothing.</summary>
    TouchBox no_click, no_clickshift;

    /// <summary>The player is still being taught.</summary>
    static bool InTutorial => Use.GetBI().tutorial == 0;

    void ActiveUIState(int num_temp) => num_uistate = num_temp;

    /// <summary>Plays a sound at the player.</summary>
    static void Play(string clip) => new Cue(clip, csManager.tr_player, Follow: true).Play();

    protected override void Created()
    {
        no_click = Object.Need<TouchBox>("Root/NoClick");
        no_clickshift = Object.Need<TouchBox>("Root/NoClickShift");
        BindPointer();
    }

    /// <summary>Closes everything: the way back to a clean title after the start, a death, and the tutorial.</summary>
    public void UIReset()
    {
        ok_title = ok_pause = ok_dead = ok_message = ok_help = ok_helpsub = false;
        ok_language = ok_graphic = ok_display = ok_hoykey = false;
        ok_playrinfo = ok_playerinfosub = ok_upstate = ok_nameinput = false;
        ok_inven = ok_count = ok_box = ok_vending = ok_trade = ok_ad = ok_defenceitem = false;
        ok_save = ok_system = ok_map = ok_goother = ok_mission = ok_journal = ok_journalinfo = ok_achievement = ok_quickmenu = false;
        ok_sleep = ok_subway = ok_subwaymap = ok_bench = ok_ammo = ok_bomb = ok_supply = ok_secretkey = ok_hacking = false;
        ok_cutscene = ok_missioncompass = ok_godefense = ok_d_upgrade = ok_result = false;

        SceneObject[] hidden =
        [
            obj_base, obj_dead, obj_pause, obj_messagepop, obj_help, obj_helpsub,
            obj_language, obj_graphic, obj_display, obj_hoykey,
            obj_info, obj_infosub, obj_upstate, obj_nameinput,
            obj_inven, obj_invenammosub, obj_count, obj_box, obj_vending, obj_trade, obj_ad, obj_defenceitem,
            obj_save, obj_goother, obj_mission, obj_journal, obj_journalinfo, obj_achievement, obj_quickmenu,
            obj_sleep, obj_subway, obj_subwaymap, obj_bench, obj_ammo, obj_bomb, obj_supply, obj_secretkey, obj_hacking,
            obj_godefense, obj_defence_menu, obj_defence_main, obj_defence_upgrade[0], obj_defence_result,
        ];
        foreach (var panel in hidden) panel.SetActive(false);

        // The map feeds the minimap: it stays on, out of view.
        obj_map.SetActive(true);
        map_x_add = map_z_add = 0;
        obj_map.LocalPosition = new(0, 5000, -300);
        obj_message.SetActive(true);

        DoorButtonOnOff(false);
        num_uistate = num_menuchoice = num_helpsub = 0;
        ReleaseSticks();
        ok_keyboard = false;
        SetOption();
    }
}
