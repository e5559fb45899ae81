namespace Tallowmark;

/// <summary>Splashes where the drops of the rain hit something.</summary>
public class csRainCollision : Component
{
    public Particles? RainExplosion, RainParticleSystem;

    static readonly List<Vector3> points = [];

    protected override void ParticleHit(SceneObject other)
    {
        if (RainExplosion == null || RainParticleSystem == null) return;
        RainParticleSystem.HitsOn(other, points);
        foreach (var point in points)
            for (int i = Rand.Looks.Next(2, 5); i > 0; i--)
            {
                Vector3 speed = new(Draw(-2, 2), Draw(1, 3), Draw(-2, 2));
                RainExplosion.Emit(point, speed, 0.75f, Draw(0.05f, 0.1f), Color.White);
            }
    }

    // Not the game's dice: how many drops fall must not decide what happens.
    static float Draw(float least, float most) => least + (most - least) * Rand.Looks.NextSingle();
}
