namespace Tallowmark;

/// <summary>The living who aren't the player. Their brains work alike; what differs stands in the <see cref="Temper"/> of each kind.</summary>
public abstract partial class csPerson : csBrain
{
    /// <summary>Day (1) or night, as it last took notice of it.</summary>
    int num_daynight;

    /// <summary>The lure or bomb that it has noticed and that still calls.</summary>
    SceneObject? obj_signal;

    public override void SetActive()
    {
        base.SetActive();
        AIActiveFlash();
    }

    protected override void Frame()
    {
        // The next one may be the same object again.
        if (obj_signal is { Active: false }) obj_signal = null;
        base.Frame();
        if (ok_move) AIActiveFlash();
    }

    protected override void Think()
    {
        switch (AI_state)
        {
            case AIState.RunAway: RunAway(); break;
            case AIState.Fear: Fear(); break;
            default: base.Think(); break;
        }
    }

    /// <summary>Dusk and dawn make people think of their lamps, outdoors.</summary>
    void AIActiveFlash()
    {
        int now = Use.GetEI().num_daynight;
        if (now == num_daynight || this_action == ActionState.Dead) return;
        num_daynight = now;
        if (ok_inout) return;
        if (now == 1) FlashOnOff(0);
        else if (Happens(ok_flash ? Temper.LampOff : Temper.LampOn)) FlashOnOff();
    }
}
