namespace Tallowmark;

/// <summary>What the buttons on the HUD make the player do. Keys and gamepad press the same buttons.</summary>
public partial class csUI
{
    /// <summary>Held fire is running.</summary>
    public bool ok_attackcoutinue;

    void PlayerActiveSearch() => Act("ActiveSearch");

    void PlayerActiveSearchDoor() => Act("ActiveSearchDoor");

    void PlayerActiveAttackSearch() => Act("ActiveAttackSearch");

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

    void PlayerSit()
    {
        PlayerMoveDeActive();
        csManager.obj_player.Send(nameof(csPlayer.InputSitDownUp));
    }

    void UseQuickItem(int num_slot)
    {
        var item = Player.quickslot[num_slot];
        if (item == "") return;
        csManager.obj_player.Send(nameof(csPlayer.InputUse), item);
        // It was the last one: nothing is chosen in the inventory any more.
        if (!Use.ItemCheckSimple(item)) ChooseNothing();
    }
}
