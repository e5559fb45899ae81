namespace Tallowmark;

/// <summary>Logs in every frame whether the key Up is held: does the keyboard reach the game?</summary>
public class csTest : Component
{
    protected override void Frame() => Log.Info(Input.Held(Key.Up).ToString());
}

/// <summary>A dummy to aim at: it takes hits and noises and does nothing.</summary>
public class csTestTarget : Component
{
    void AttackHit(Blow blow) { }
    void SendNoise(Noise noise) { }
    void ActiveTarget() { }
    void DeActiveTarget() { }
}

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
