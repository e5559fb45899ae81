namespace Tallowmark;

/// <summary>Somebody is after the player: for a while they can neither save nor travel, and see how much life they have left.</summary>
public partial class csPlayer
{
    /// <summary>Seconds for which an enemy that saw the player keeps them from saving and travelling.</summary>
    public float timing_detection;

    /// <summary>Somebody has seen the player and means harm.</summary>
    public void Detection()
    {
        timing_detection = 10;
        BattleMusic();
        SetLifeState();
    }

    public void DetectionClear()
    {
        timing_detection = 0;
        obj_lifesub.SetActive(false);
    }

    void ForgetDetection()
    {
        if (timing_detection > 0) timing_detection -= Time.Delta;
        else DetectionClear();
    }

    /// <summary>The player's own bar is seen only while somebody is after them.</summary>
    public override void SetLifeStateOption()
    {
        if (timing_detection > 0) SetLifeState();
    }
}
