namespace Tallowmark;

/// <summary>Who holds the reins: the game lets the player go, holds them, or ends their life.</summary>
public partial class csPlayer
{
    public override void GameStart()
    {
        base.GameStart();
        ok_exp = true;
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

    public override void SetStop()
    {
        base.SetStop();
        ok_exp = false;
    }

    public void SetDead()
    {
        ok_active = ok_exp = false;
        ActivePointerIcon("PointerOff");
        Unmark();
    }

    public void DeActiveTrade()
    {
        this_action = ActionState.Idle;
        obj_target = null;
    }
}
