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
        if (ok_exp && Use.GetTimeExp(Time.Delta))
        {
            SurviveSecond();
            WatchFlash();
            WearClothes();
        }
        ForgetDetection();
        MentalBreak();
        LookForDoors();
    }

    /// <summary>Thick mist wears on the player outdoors, the more the thicker it is.</summary>
    protected override void ActivePlayerTic(float time)
    {
        int mist = Use.GetEI().miststate;
        if (Use.GetPI().IsOutdoors && mist > 4) GetMental(-0.015f * time * Mist(mist - 3));
    }
}
