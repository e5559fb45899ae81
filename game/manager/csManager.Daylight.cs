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

    SceneObject tr_sun;
    Light light_sun;

    void LightTic()
    {
        var now = Sky;
        if (Use.GetPI().inout is not (Outdoors or DefenceBattle))
        {
            light_sun.Enabled = false;
            SetAmbient(1, 1);
        }
        else if (now.num_daynight == 1) DayLight(now);
        else NightLight(now.time_hour);
    }

    void DayLight(GameData.EnvironmentInfo now)
    {
        float angle = (now.time_day - Dawn * Hour) / ((Dusk - Dawn) * Hour) * 180;
        light_sun.Enabled = true;
        tr_sun.LocalAngles = new(angle, -30, 0);
        if (now.brightstatebefore != now.brightstate)
            bright_intenthis = Blend.Lerp(now.BrightInten(now.brightstatebefore), now.BrightInten(now.brightstate), HourPart);

        // Full strength once it stands 20 degrees high.
        float intensity = Math.Clamp((angle <= 90 ? angle : 180 - angle) / 20, 0, 1) * bright_intenthis * rain_brightintenthis * mist_brightintenthis;
        light_sun.Intensity = intensity;
        light_sun.Color = now.time_hour switch
        {
            Dawn => Color.Lerp(color_day[0], color_day[1], HourPart),
            Dawn + 1 => Color.Lerp(color_day[1], color_day[2], HourPart),
            Dusk - 2 => Color.Lerp(color_day[2], color_day[3], HourPart),
            Dusk - 1 => Color.Lerp(color_day[3], color_day[4], HourPart),
            _ => color_day[2],
        };
        SetAmbient(0, intensity * 0.2f + 0.8f);
    }

    void NightLight(int hour)
    {
        light_sun.Enabled = false;
        SetAmbient(hour switch { Dusk => HourPart, Dawn - 1 => 1 - HourPart, _ => 1 }, 0.8f);
    }

    static void SetAmbient(float night, float strength)
    {
        Color Mix(int day) => Color.Lerp(color_ambient[day], color_ambient[day + 1], night) * new Color(strength, strength, strength);
        (Display.Sky, Display.Equator, Display.Ground) = (Mix(0), Mix(2), Mix(4));
    }
}
