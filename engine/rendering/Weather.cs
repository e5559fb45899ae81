namespace Wick;

/// <summary>What the scene holds of sun, rain and mist.</summary>
/// <param name="Floor">Of the place that is shown.</param>
/// <param name="Rain">How much falls of what wets the ground, 0 to 1.</param>
/// <param name="Leap">The place or the hour jumped: nothing eases.</param>
public readonly record struct Weather(float Floor, Light? Sun, float Rain, float Mist, bool Leap)
{
    /// <summary>As it is in the scene, found before each picture to choose its light.</summary>
    internal static Weather Now(float floor, bool leap)
    {
        float raining = 0, misty = 0;
        foreach (var particles in Particles.All)
        {
            if (particles is not { Playing: true, Emission: true }) continue;
            float part = Math.Clamp(particles.Rate / particles.Maximum, 0, 1);
            if (particles.Wets) raining = MathF.Max(raining, part);
            if (particles.Mists) misty = MathF.Max(misty, part);
        }
        return new(floor, FindSun(), raining, misty, leap);
    }

    static Light? FindSun()
    {
        foreach (var light in Light.All)
            if (light.Kind == LightKind.Sun && light.Object.Layer != Layer.Ui) return light;
        return null;
    }
}
