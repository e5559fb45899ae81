namespace Tallowmark;

/// <summary>Writes the frame rate, in two digits, on a label.</summary>
public class csTemp : Component
{
    public Label lab_fps;
    readonly FrameRateMeter rate = new();

    protected override void Started() => lab_fps.Text = "00";

    protected override void Frame()
    {
        if (rate.Count(Time.RealDelta)) lab_fps.Text = Math.Min(rate.Last, 99).ToString("00");
    }
}
