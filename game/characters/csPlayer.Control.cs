namespace Tallowmark;

/// <summary>Who holds the reins: the game lets the player go, holds them, or ends their life.</summary>
public partial class csPlayer
{
    public void GameStart()
    {
        ani_this.SetInt("Death_i", 0);
        ok_mental = false;
        ok_active = ok_move = ok_exp = true;
    }

    public void SetMove()
    {
        // Whoever is in a panic gets control back with their nerve, whatever a pop-up or a journey's end says.
        ok_move = !ok_mental;
        ok_exp = true;
        capcol_this.Enabled = true;
        ri_this.Kinematic = false;
        FlashOnOff(NeedsLight ? 1 : 0);
    }

    public void SetStop()
    {
        ok_move = ok_exp = false;
        // A blow or a stagger still comes to its end, but no fight goes on after it.
        this_action = this_actionnext = ActionState.Idle;
        StandUnarmed();
        ani_this.SetInt("Animation_int", 0);
        ActivePointerIcon("PointerOff");
        Unmark();
        WeaponInput();
        capcol_this.Enabled = false;
        ri_this.Kinematic = true;
    }

    public void SetDead()
    {
        ok_active = ok_exp = false;
        ActivePointerIcon("PointerOff");
        Unmark();
    }

    /// <summary>The player's own bar is seen only while somebody is after them.</summary>
    public override void SetLifeStateOption()
    {
        if (timing_detection > 0) SetLifeState();
    }

    public void DeActiveTrade() => this_action = ActionState.Idle;

    /// <summary>The player's lamp is better than others.</summary>
    protected override void SetFlash()
    {
        base.SetFlash();
        (light_spot.Range, light_spot.Angle, light_spot.Intensity) = (8, 95, 3);
        (light_point.Range, light_point.Intensity, light_point.Enabled) = (4.5f, 3, true);
    }

    /// <summary>Indoors, and outdoors at night.</summary>
    static bool NeedsLight => !Use.GetPI().IsOutdoors || Use.GetEI().time_hour is < 5 or > 18;
}
