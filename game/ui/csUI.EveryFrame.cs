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
        // Whoever brings the HUD back brings back what it says.
        obj_message.SetActive(num_uistate switch { InField => obj_base.ActiveSelf, InBattle => obj_defence_main.ActiveSelf, _ => true });
        InputUpdate();
        Mouse();
        MousePoint(num_uistate);
    }

    /// <summary>Nobody acts behind the pause or the saving screen, in a panic, between two places, or asleep.</summary>
    bool Listens => !ok_pause && !ok_loading && !ok_mental && !OnTheWay;

    bool OnTheWay => csManager.Travels || Use.GetPI().inout == Nowhere || Running(nameof(Sleep_Co));

    // ---- the field

    void DrawField()
    {
        StateUpdate();
        FingersUpdate();
        BuffUpdate();
        CarryMaxUpdate();
        QuickSlotUpdate();
        CompassUpdate();
        if (ok_mapmini || ok_map) MapUpdate();
        AdCheck();
        timing_evergency -= Time.RealDelta;
        if (ok_missioncompass) MissionCompassUpdate();
        PlayerMissionSubUpdate();
        DrawPages();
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

    // ---- the defence room and the battle

    void DrawRoom()
    {
        lab_defence_coin.Text = Player.CountCal()[0].ToString();
        DrawPages();
    }

    void DrawBattle()
    {
        StateUpdateDefence();
        FingersUpdate();
        QuickSlotUpdateDefence();
        DrawPages();
    }

    void BattleInput()
    {
        ShowOrHide(obj_defence_main);
        if (ok_joy) JoysticMoveUpdateDefence();
        if (ok_attackcoutinue) PlayerActiveAttackUpdate();
        if (!ok_menuchoice) KeyboardUpateDefence();
    }
}
