namespace Tallowmark;

/// <summary>Splashes where the drops of the rain hit something.</summary>
public partial class csRainCollision : Component
{
    public Particles? RainExplosion, RainParticleSystem;
}
