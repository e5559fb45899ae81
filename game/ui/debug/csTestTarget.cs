namespace Tallowmark;

/// <summary>A dummy to aim at: it takes hits and noises and does nothing.</summary>
public class csTestTarget : Component
{
    void AttackHit(Blow blow) { }
    void SendNoise(Noise noise) { }
    void ActiveTarget() { }
    void DeActiveTarget() { }
}
