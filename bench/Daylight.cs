using Tallowmark.Content;
using static Master.GameData;

namespace Tallowmark.Bench;

/// <summary>A street's light without a game that runs: the clock's own sun, sky and rain.</summary>
static class Daylight
{
    // Steps of the weather record.
    const int Dry = 1, Downpour = 7;

    /// <param name="when">noon, dusk, rain or night.</param>
    public static SceneObject Of(string when)
    {
        bool rains = when == "rain";
        var lights = MainScene.LightSystem();
        Set(lights.Need<Light>("Light_Sun"), when switch { "dusk" => 18.75f, "night" => 23, _ => 13.3f }, rains ? Downpour : Dry);
        return Kit.Node("Daylight", lights, rains ? Rain() : null);
    }

    public static void Set(Light sun, float hour, int rain = Dry)
    {
        EnvironmentInfo clock = new();
        clock.NewTime();
        clock.time_day = hour * EnvironmentInfo.Hour;
        clock.TimeHourActive();
        csManager.LightStreets(sun, clock, clock.RainBrightInten(rain));
    }

    static SceneObject Rain()
    {
        var rain = RainAndMist.Rain();
        var drops = rain.Need<Particles>("RainEff");
        drops.Rate = drops.Maximum;
        drops.AtOnce = true;
        foreach (var look in rain.GetAllBelow<Renderer>()) look.Tint = csManager.RainTint(hour: 13);
        return rain;
    }
}
