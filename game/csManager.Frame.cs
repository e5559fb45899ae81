namespace Tallowmark;

/// <summary>What runs in every frame of play.</summary>
public partial class csManager
{
    float poscheck_timing;

    /// <summary>While above 0, another fall counts as following the last one.</summary>
    float poscheck_timingreal;

    protected override void Frame()
    {
        timing_trans += Time.Delta;
        if (!ok_game)
        {
            // On a journey music must end in time for that of the next place.
            if (!Travels && timing_trans <= 0.15f) return;
            timing_trans = 0;
            MusicTic();
            return;
        }

        if (timing_trans > time_trans)
        {
            // Indoors the check comes a little later; in the watch room and on journeys in every frame.
            if (Use.GetPI().IsOutdoors) timing_trans = 0;
            else if (Use.GetPI().IsInside) timing_trans = -0.1f;
            CameraUpdate();
        }
        TimeUpdate();
        MusicTic();
        if (!ok_mapchange) MapChange();
        if (Use.GetTotalTime(Time.Delta)) Use.GetBI().GetTotalTime();
        tr_listener.Position = tr_player.Position;

        poscheck_timing += Time.Delta;
        if (poscheck_timing > 1)
        {
            poscheck_timing = 0;
            PosCheck();
        }
        if (poscheck_timingreal > 0) poscheck_timingreal -= Time.Delta;
    }

    protected override void LateFrame() => CameraLateUpdate();
}
