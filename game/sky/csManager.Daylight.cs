using static Master.GameData.EnvironmentInfo;
using static Master.GameData.PlayerInfo;

namespace Tallowmark;

/// <summary>The light of the day and of the night, weaker under clouds, rain and mist. Indoors it is always night.</summary>
public partial class csManager
{
    // The sun at dawn, in the morning, by day, in the evening, at dusk.
    static readonly Color[] color_day = [new(0.3f, 0.3f, 0.4f), new(0.8f, 0.8f, 1), Color.White, new(1, 0.8f, 0.65f), new(0.3f, 0.3f, 0.4f)];

    // Light from the sky, from the sides and from the ground: by day and by night in turn.
    static readonly Color[] color_ambient =
    [
        new(0.925f, 0.925f, 0.925f), new(0.5f, 0.5f, 0.65f),
        new(0.725f, 0.725f, 0.725f), new(0.35f, 0.35f, 0.35f),
        new(0.2f, 0.2f, 0.25f), new(0.15f, 0.15f, 0.15f),
    ];

    Light light_sun;

    void LightTic()
    {
        var now = Sky;
        if (Use.GetPI().inout is not (Outdoors or DefenceBattle))
        {
            light_sun.Enabled = false;
            SetAmbient(1, 1);
            return;
        }
        if (now.num_daynight == 1 && now.brightstatebefore != now.brightstate)
            bright_intenthis = Blend.Lerp(now.BrightInten(now.brightstatebefore), now.BrightInten(now.brightstate), now.HourPart);
        LightStreets(light_sun, now, bright_intenthis * rain_brightintenthis * mist_brightintenthis);
    }

    /// <summary>Sun and sky at this time of day.</summary>
    /// <param name="clear">How much of the sun clouds, rain and mist let through.</param>
    public static void LightStreets(Light sun, GameData.EnvironmentInfo now, float clear)
    {
        sun.Enabled = now.num_daynight == 1;
        if (sun.Enabled) DayLight(sun, now, clear);
        else SetAmbient(now.time_hour switch { Dusk => now.HourPart, Dawn - 1 => 1 - now.HourPart, _ => 1 }, 0.8f);
    }

    static void DayLight(Light sun, GameData.EnvironmentInfo now, float clear)
    {
        float angle = (now.time_day - Dawn * Hour) / ((Dusk - Dawn) * Hour) * 180;
        sun.Object.LocalAngles = new(angle, -30, 0);
        // Full strength once it stands 20 degrees high.
        sun.Intensity = Math.Clamp((angle <= 90 ? angle : 180 - angle) / 20, 0, 1) * clear;
        sun.Color = now.time_hour switch
        {
            Dawn => Color.Lerp(color_day[0], color_day[1], now.HourPart),
            Dawn + 1 => Color.Lerp(color_day[1], color_day[2], now.HourPart),
            Dusk - 2 => Color.Lerp(color_day[2], color_day[3], now.HourPart),
            Dusk - 1 => Color.Lerp(color_day[3], color_day[4], now.HourPart),
            _ => color_day[2],
        };
        SetAmbient(0, sun.Intensity * 0.2f + 0.8f);
    }

    static void SetAmbient(float night, float strength)
    {
        Color Mix(int day) => Color.Lerp(color_ambient[day], color_ambient[day + 1], night) * new Color(strength, strength, strength);
        (Display.Sky, Display.Equator, Display.Ground) = (Mix(0), Mix(2), Mix(4));
    }
}
