using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>How rain and mist look. The camera looks down on a disc of some 25 units; all of it hangs over the middle of that.</summary>
public static class RainAndMist
{
    public static SceneObject Rain()
    {
        var splashes = Node("RainExpEff").With<Renderer>().With<Particles>(Splash);
        var rain = Node("RainEff").With<Renderer>().With<Particles>(Fall).With<csRainCollision>(collision =>
        {
            collision.RainExplosion = splashes.Get<Particles>();
            collision.RainParticleSystem = collision.Object.Get<Particles>();
        });
        return Node("RainSys", rain, splashes, Node("RainWindZone").With<WindZone>());
    }

    public static SceneObject Mist() => Node("MistSys", Node("Mist", Node("MistEff").With<Particles>(Hang)));

    static void Fall(Particles rain)
    {
        rain.Object.LocalPosition = new(0, 20, 0);
        rain.Object.LocalAngles = new(90, 0, 0);
        rain.AtOnce = false;
        rain.Look = ParticleLook.Streak;
        (rain.Radius, rain.Spread, rain.Maximum) = (26, 2, 600);
        (rain.Speed, rain.Life, rain.Size) = ((34, 42), (0.5f, 0.6f), (0.03f, 0.05f));
        rain.Wind = 0.02f;
        rain.Wets = true;
        rain.Collides = true;
    }

    static void Splash(Particles splashes)
    {
        splashes.AtOnce = false;
        splashes.Look = ParticleLook.Cloud;
        (splashes.Rate, splashes.Maximum) = (0, 200);
    }

    static void Hang(Particles mist)
    {
        mist.AtOnce = false;
        mist.Look = ParticleLook.Cloud;
        (mist.Radius, mist.Round, mist.Maximum, mist.Spread) = (12, true, 120, 180);
        (mist.Speed, mist.Life, mist.Size) = ((0.1f, 0.5f), (4, 8), (4, 9));
        mist.Color = new(0.7f, 0.76f, 0.8f, 0.12f);
        mist.Wind = 0.004f;
        mist.Mists = true;
    }
}
