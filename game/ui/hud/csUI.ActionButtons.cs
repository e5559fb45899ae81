using System.Collections;

namespace Tallowmark;

/// <summary>What the buttons on the HUD make the player do. Keys and gamepad press the same buttons.</summary>
public partial class csUI
{
    /// <summary>Held fire is running.</summary>
    public bool ok_attackcoutinue;

    void PlayerActiveSearch() => Act(nameof(csPlayer.ActiveSearch));

    void PlayerActiveSearchDoor() => Act(nameof(csPlayer.ActiveSearchDoor));

    void PlayerActiveAttackSearch() => Act(nameof(csPlayer.ActiveAttackSearch));

    void Act(string message)
    {
        PlayerMoveDeActiveOhter();
        csManager.obj_player.Send(message, GameData.num_contralstate);
    }

    /// <summary>Lets go of stick and keys. What follows tells the player what to do instead.</summary>
    void PlayerMoveDeActiveOhter()
    {
        ReleaseSticks();
        if (!ok_keyboard) return;
        ok_keyboard = false;
        way_left = KeyWay;
        csManager.obj_player.Send(nameof(csPlayer.PlayerStop));
    }

    /// <summary>Begins (1) or ends held fire.</summary>
    public void PlayerActiveAttack(int num_temp)
    {
        ok_attackcoutinue = num_temp == 1;
        if (ok_attackcoutinue) csManager.obj_player.Send(nameof(csPlayer.ActiveAttackContinueFirst), GameData.num_contralstate);
        else csManager.obj_player.TrySend(nameof(csPlayer.ActiveAttackContinueEnd));
    }

    void PlayerActiveAttackUpdate()
    {
        if (ok_attackcoutinue) csManager.obj_player.Send(nameof(csPlayer.ActiveAttackContinue), GameData.num_contralstate);
    }

    /// <summary>The attack button attacks once, or as long as it is held.</summary>
    void WireAttack(int mode)
    {
        var button = obj_base.Need("BottomUI/Button_WeaponQuick_0");
        while (button.Get<csButton>() is { } old) button.Remove(old);
        if (mode is >= 0 and <= 2)
        {
            Sends(csButton.Trigger.OnClick, nameof(PlayerActiveAttackSearch), csButton.Send_Num.Off, 0);
        }
        else if (mode == 3)
        {
            Sends(csButton.Trigger.OnPress, nameof(PlayerActiveAttack), csButton.Send_Num.On, 1);
            Sends(csButton.Trigger.OnRelease, nameof(PlayerActiveAttack), csButton.Send_Num.On, 2);
        }

        void Sends(csButton.Trigger trigger, string message, csButton.Send_Num send, int number) =>
            button.Add(new csButton { trigger = trigger, target_obj = Object, message_name = message, send_num = send, message_num = number });
    }

    void WalkRunSwitch()
    {
        GameData.num_contralstate = GameData.num_contralstate switch { 2 => 3, 3 => 2, var other => other };
        csManager.obj_player.Send(nameof(csPlayer.WalkRunSwitch));
    }

    void WeaponChange()
    {
        csManager.obj_player.Send(nameof(csPlayer.InputQuickWeaponChange));
        if (num_uistate == InBattle) timing_defence_autoreload = 0;
    }

    void WeaponReload() => csManager.obj_player.Send(nameof(csPlayer.InputGunReload));

    void WeaponHandOn() => csManager.obj_player.Send(nameof(csPlayer.InputWeaponHandOn));

    void ActiveFlash() => csManager.obj_player.TrySend(nameof(csPlayer.ActiveFlash));

    void PlayerSit()
    {
        PlayerMoveDeActive();
        csManager.obj_player.Send(nameof(csPlayer.InputSitDownUp));
    }

    void UseQuickItem(int num_slot)
    {
        if (Player.quickslot[num_slot] is not "" and var item) DoWithFreeHands(nameof(csPlayer.InputUse), item);
    }

    /// <summary>In the midst of a blow or a stagger nobody can do it: it waits until that is over. Of several orders the last one counts.</summary>
    void DoWithFreeHands(string order, string item)
    {
        Stop(nameof(WithFreeHands_Co));
        Start(WithFreeHands_Co(order, item), nameof(WithFreeHands_Co));
    }

    IEnumerator WithFreeHands_Co(string order, string item)
    {
        while (PlayerControl.this_action is csHuman.ActionState.Delay or csHuman.ActionState.NoAction) yield return null;
        // Meanwhile it may have been thrown away or used up, or the player has gone through a door.
        if (Listens && Player.carryitem.Contains(item)) csManager.obj_player.Send(order, item);
    }
}
