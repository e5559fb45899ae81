namespace Tallowmark.Bench;

/// <summary>Sun, sky and weather of four hours, as the game's clock sets them.</summary>
static class Daylight
{
    public static SceneObject Of(string hour)
    {
        bool night = hour == "night";
        Display.Sky = night ? new(.4f, .4f, .52f) : new(.925f, .925f, .925f);
        var sun = Kit.Node("Light_Sun").With<Light>(light =>
        {
            (light.Kind, light.Shadows) = (LightKind.Sun, true);
            if (hour == "dusk") light.Color = new(1, .8f, .65f);
            if (hour == "rain") light.Intensity = .35f;
        });
        sun.LocalAngles = new(hour == "dusk" ? 158 : 105, -30, 0);
        if (night) sun.SetActive(false);
        return Kit.Node("Daylight", Kit.Node("LightSys", sun).Turned(-170, 10, -35), hour == "rain" ? Rain() : null);
    }

    static SceneObject Rain() => Kit.Node("Rain").At(0, 22).Turned(0, 90).With<Particles>(rain =>
    {
        (rain.Look, rain.Wets, rain.Rate, rain.Maximum) = (ParticleLook.Streak, true, 600, 600);
        (rain.Radius, rain.Spread, rain.Speed, rain.Life, rain.Size) = (24, 2, (24, 28), (.9f, 1), (.06f, .07f));
        rain.Color = new(.5f, .56f, .6f);
    });
}
