namespace Wick;

/// <summary>
/// All light of a moment that comes from no lamp. Whoever makes the world says what it is, see <see cref="Display.Light"/>.
/// </summary>
/// <param name="SunWay">Toward the sun, the moon, or the windows.</param>
/// <param name="Sun">Light from there; it throws shadows of the scenery.</param>
/// <param name="Sky">Light from above, and what wet and shiny things mirror.</param>
/// <param name="Bounce">Light from below.</param>
/// <param name="Air">The colour of haze and mist.</param>
/// <param name="Haze">Distance up the screen where it begins and ends, strength, and the mist on the ground.</param>
/// <param name="Leak">Glow from the upper left.</param>
/// <param name="Shadows">The sun is there to throw them.</param>
/// <param name="Night">0 by day, 1 by night: then lamps shine in the air.</param>
/// <param name="Evening">How far the lamps behind the windows are lit.</param>
/// <param name="Wet">How wet the ground is.</param>
public readonly record struct Ambience(
    Vector3 SunWay, Vector3 Sun, Vector3 Sky, Vector3 Bounce, Vector3 Air, Vector4 Haze, Vector3 Leak,
    bool Shadows = true, float Night = 0, float Evening = 0, float Wet = 0)
{
    /// <summary>A clear noon.</summary>
    public static readonly Ambience Noon = new(
        Vector3.Normalize(new(-.5f, .8f, -.3f)), new(2.2f, 1.8f, 1.3f), new(.64f, .77f, .96f), new(.37f, .32f, .27f), new(.74f, .76f, .72f), new(6, 30, .3f, 0), default);

    /// <summary>People throw shadows, too, unless the sun is too low.</summary>
    internal bool LongShadows => Shadows && SunWay.Y > .2f;

    /// <summary>Moves the rings in puddles.</summary>
    internal float Seconds { get; init; }
}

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
