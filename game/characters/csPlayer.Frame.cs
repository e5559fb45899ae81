namespace Tallowmark;

public partial class csPlayer
{
    protected override void Frame()
    {
        // The night watch is prepared in peace: meanwhile the body rests.
        if (!ok_active || Use.GetPI().inout == GameData.PlayerInfo.DefenceRoom) return;
        WatchTarget();
        base.Frame();
        // That was the last one of this life.
        if (!ok_active) return;
        MoveMarker();
        if (ok_exp && Use.GetTimeExp(Time.Delta)) SurviveSecond();
        ForgetDetection();
        MentalBreak();
        LookForDoors();
    }

    void SurviveSecond()
    {
        GetExp(1);
        Count(Deed.SecondSurvived);
        Count(Deed.SecondPlayed);
        if (this_action == ActionState.Sit) Count(Deed.SecondSeated);
        if (ok_flash != NeedsLight) FlashOnOff(NeedsLight ? 1 : 0);
        if (ok_flash && Rand.Range(0, 1000) <= 3) FlashBlink();
        WearClothes();
    }

    void ForgetDetection()
    {
        if (timing_detection > 0)
        {
            timing_detection -= Time.Delta;
            return;
        }
        timing_detection = 0;
        obj_lifesub.SetActive(false);
    }

    /// <summary>Thick mist wears on the player outdoors, the more the thicker it is.</summary>
    protected override void ActivePlayerTic(float time)
    {
        int mist = Use.GetEI().miststate;
        if (Use.GetPI().IsOutdoors && mist > 4) GetMental(-0.015f * time * Mist(mist - 3));
    }
}
