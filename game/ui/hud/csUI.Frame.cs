using static Master.GameData.PlayerInfo;

namespace Tallowmark;

/// <summary>What the interface does in every frame: draws what is open, and listens to the player.</summary>
public partial class csUI
{
    protected override void Frame()
    {
        // Whoever opens a page with the finger on the trigger lets go of it unseen.
        if (ok_attackcoutinue && !(num_uistate is InField or InBattle && Listens && !ok_menuchoice)) PlayerActiveAttack(2);
        switch (num_uistate)
        {
            case InField:
                DrawField();
                if (Listens) FieldInput();
                break;
            case ChoosingNext when ok_graphic:
                GraphicFPSUpdate();
                break;
            case InRoom:
                DrawRoom();
                if (Listens) RoomKeys();
                break;
            case InBattle:
                DrawBattle();
                if (Listens) BattleInput();
                break;
        }
        InputUpdate();
        Mouse();
        MousePoint(num_uistate);
    }

    /// <summary>Nobody acts behind the pause or the saving screen, or between two places.</summary>
    bool Listens => !ok_pause && !ok_loading && !OnTheWay;

    static bool OnTheWay => csManager.Travels || Use.GetPI().inout == Nowhere;

    // ---- the field

    void DrawField()
    {
        StateUpdate();
        BuffUpdate();
        if (ok_playrinfo) InfoUpdate();
        if (ok_upstate) UpStateUpdate();
        CarryMaxUpdate();
        if (ok_inven)
        {
            CarryUpdate();
            CarryInfoUpdate();
        }
        if (ok_sleep) SleepStateUpdate();
        QuickSlotUpdate();
        CompassUpdate();
        if (ok_mapmini || ok_map) MapUpdate();
        if (ok_subway) SubwayStateUpdate();
        if (ok_achievement) AchievementUpdate();
        DrawBenches();
        AdCheck();
        if (ok_ad) AdViewUpdate();
        if (ok_secretkey) SecretUpdate();
        if (ok_hackstartreal) HackingUpdate();
        timing_evergency -= Time.RealDelta;
        if (ok_goother) EmergencyUpdate();
        if (ok_missioncompass) MissionCompassUpdate();
        PlayerMissionSubUpdate();
        if (ok_save) ShowAccount();
        if (ok_nameinput) obj_nameinput.Need<Label>("Button_Ok/Label").Color = color_set[IsName(lab_nameinput.Text) ? 1 : 4];
    }

    void DrawBenches()
    {
        if (ok_bench) BenchInfoTextUpdate();
        if (ok_ammo)
        {
            AmmoProductionInfoText();
            AmmoDecompositionInfoText();
        }
        if (ok_bomb) BombBenchInfoText();
    }

    void FieldInput()
    {
        ShowOrHide(obj_base);
        if (ok_joy) JoysticMoveUpdate();
        if (ok_attackcoutinue)
        {
            if (HoldsFire) PlayerActiveAttackUpdate();
            else PlayerActiveAttack(2);
        }
        if (ok_menuchoice) KeyboardUpateOther();
        else KeyboardUpate();
    }

    /// <summary>Home takes the HUD away for a clear view, and brings it back.</summary>
    void ShowOrHide(SceneObject hud)
    {
        if (!Input.Down(Key.Home)) return;
        bool show = !hud.ActiveSelf;
        hud.SetActive(show);
        obj_message.SetActive(show);
    }

    // ---- the defence room and the battle

    void DrawRoom()
    {
        if (ok_playrinfo) InfoUpdate();
        if (ok_upstate) UpStateUpdate();
        tr_defence_coinsub.Need<Label>("Label").Text = Use.CCDH("1").CountCal()[0].ToString();
        if (ok_save) ShowAccount();
    }

    void DrawBattle()
    {
        StateUpdateDefence();
        if (ok_achievement) AchievementUpdate();
        QuickSlotUpdateDefence();
        if (ok_save) ShowAccount();
    }

    void BattleInput()
    {
        ShowOrHide(obj_defence_main);
        if (ok_joy) JoysticMoveUpdateDefence();
        if (ok_attackcoutinue) PlayerActiveAttackUpdate();
        if (!ok_menuchoice) KeyboardUpateDefence();
    }
}
