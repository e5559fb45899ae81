using static Master.GameData.PlayerInfo;

namespace Tallowmark;

/// <summary>Rain and gusts of wind: how hard, and how they sound where the player is.</summary>
public partial class csManager
{
    /// <summary>How far sounds and wind move on in a step of the weather, however many frames lie between two.</summary>
    const float Moment = 1 / 60f;

    // How the rain sounds where the player is.
    float rain_audiosound, rain_audiodis, rain_inout;
    float windchage_timing, windchage_time, wind_volume;

    /// <summary>How hard it rains at this minute, 0 to about 1.</summary>
    public static float RainNow => Blend.Lerp(Use.GetEI().RainInten(Use.GetEI().rainstatebefore), Use.GetEI().RainInten(Use.GetEI().rainstate), Sky.HourPart);

    void RainTic()
    {
        var now = Sky;
        int place = Use.GetPI().inout;
        rain_audiodis = place == Rooms ? Math.Max(1 - Vector3.Distance(tr_player.Position, tr_envirsoundsys.Position) / 15, 0) : 1;
        if (rain_inten > 0) Rain(place, now.time_hour);
        else EndRain();
        if (place != DefenceBattle && (now.rainstate != now.rainstatebefore || now.rainstate == 1))
        {
            rain_brightintenthis = Blend.Lerp(now.RainBrightInten(now.rainstatebefore), now.RainBrightInten(now.rainstate), now.HourPart);
            rain_inten = RainNow;
        }
        if (rain_inten < 0.001f) rain_inten = 0;
    }

    void Rain(int place, int hour)
    {
        float pitch = 1;
        if (place == InnerRooms) (pitch, rain_audiosound, rain_inout) = (0, 0, 3);
        if (place == Rooms) (pitch, rain_audiosound, rain_inout) = (0.6f, 0.5f, 3);
        if (place == Outdoors) (pitch, rain_audiosound, rain_inout) = (1, 1, 1);
        // Deep below the ground, and where the weather only moves on once a second.
        if (place == DefenceRoom) (pitch, rain_audiosound, rain_inout) = (0, 0, 20);
        if (place == DefenceBattle) (pitch, rain_audiosound, rain_inout) = (1, 1, 15);

        windchage_timing += Moment * (rain_inten + 1);
        if (windchage_timing > windchage_time) ChangeWind();

        par_rain.Emission = true;
        ren_rain.Enabled = true;
        if (!par_rain.Playing) par_rain.Play();
        par_rain.Rate = par_rain.Maximum * rain_inten;
        ren_rain.Tint = ren_rainexp.Tint = RainTint(hour);

        Keep(audio_rainwind).Volume = wind_volume;
        EaseRain(audio_rainlight, rain_inten < 0.33f ? 3 * rain_inten : 2 - 3 * rain_inten);
        EaseRain(audio_rainmedium, rain_inten < 0.66f ? 3 * rain_inten - 1 : 3 - 3 * rain_inten);
        EaseRain(audio_rainheavy, rain_inten < 1 ? 3 * rain_inten - 2 : 1);
        foreach (var sound in rain_sounds) sound.Pitch = pitch;
    }

    /// <summary>Drops catch the light: they are plainest at noon.</summary>
    public static Color RainTint(int hour) => Color.White.Fade((12 - Math.Abs(hour - 12)) * 0.15f / 12 + 0.15f);

    void ChangeWind()
    {
        windzone.Strength = Rand.Range(5f, 20) * 5;
        windzone.Turbulence = Rand.Range(10f, 30) * 10;
        windzone.Object.LocalAngles = new(Rand.Range(-30f, 30), Rand.Range(0f, 360), 0);
        windchage_timing = 0;
        windchage_time = Rand.Range(15f, 30);
        float gusts = Rand.Range(0, 100) switch { < 40 => 0, < 70 => 0.2f, < 80 => 0.4f, < 90 => 0.6f, < 95 => 0.8f, _ => 1 };
        wind_volume = gusts * (windzone.Strength / 90) * rain_audiosound * rain_inten * rain_audiodis;
    }

    void EaseRain(AudioSource sound, float target) =>
        Keep(sound).Volume = Blend.Lerp(sound.Volume, Math.Clamp(target, 0, 1) * rain_audiosound * rain_audiodis, Moment * rain_inout);

    static AudioSource Keep(AudioSource sound)
    {
        if (!sound.Playing) sound.Play();
        return sound;
    }

    void EndRain()
    {
        par_rain.Emission = false;
        par_rain.Stop();
        // Its own sound is gone in two seconds; the wind outlasts it, but not through walls.
        foreach (var sound in rain_sounds)
        {
            sound.Volume *= sound == audio_rainwind ? (1 - Moment * rain_inout) * rain_audiosound * rain_audiodis : 0.8f;
            if (sound.Volume < 0.001f) sound.Stop();
        }
    }
}
