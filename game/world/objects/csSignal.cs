using System.Collections;

namespace Tallowmark;

/// <summary>A lure: for ten seconds it draws the dead and scares others off. Outlaws know how to silence it.</summary>
public class csSignal : csDevice
{
    protected override (string, string) Names => ("Signal", "FindSignal");

    protected override float Reach => 20;

    /// <summary>Whoever laid it doesn't matter.</summary>
    public void Active(SceneObject installer) => Start(nameof(SignalActive_Co));

    public void DestoryItem() => ReturnBank();

    IEnumerator SignalActive_Co()
    {
        for (int beep = 0; beep < 10; beep++)
        {
            this_light.Enabled = false;
            SilencedBy("OUTLAW");
            yield return Wait.Game(0.5f);
            this_light.Enabled = true;
            Sound("Bomb_0");
            Notify();
            yield return Wait.Game(0.5f);
        }
        ReturnBank();
    }
}
