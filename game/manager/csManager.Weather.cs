using System.Collections;
using static Master.GameData.PlayerInfo;

namespace Tallowmark;

/// <summary>Turns the clock and the weather record into light, rain, mist, wind and thunder.</summary>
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

    SceneObject tr_sun, tr_envirsoundsys, tr_rainsys, tr_mistsys;
    Light light_sun;
    AudioSource audio_rainlight, audio_rainmedium, audio_rainheavy, audio_rainwind, audio_lightning;
    AudioSource[] rain_sounds;
    Particles par_rain, par_mist;
    Renderer ren_rain, ren_rainexp;
    WindZone windzone;

    /// <summary>How far sounds and wind move on in a step of the weather, however many frames lie between two.</summary>
    const float Moment = 1 / 60f;

    float bright_intenthis, rain_brightintenthis, mist_brightintenthis;
    float rain_inten, mist_inten;

    // How the rain sounds where the player is.
    float rain_audiosound, rain_audiodis, rain_inout;
    float windchage_timing, windchage_time, wind_volume;

    /// <summary>Charge in the clouds; a strike comes when it is high enough.</summary>
    float inten_lightning;
    Routine? lightning_co;

    void BindWeather()
    {
        tr_sun = Object.Need("Game/LightSys/Light_Sun");
        light_sun = Object.Need<Light>("Game/LightSys/Light_Sun");
        tr_envirsoundsys = Object.Need("Game/EnvirSoundSys");
        audio_rainlight = tr_envirsoundsys.Need<AudioSource>("RainLight");
        audio_rainmedium = tr_envirsoundsys.Need<AudioSource>("RainMedium");
        audio_rainheavy = tr_envirsoundsys.Need<AudioSource>("RainHeavy");
        audio_rainwind = tr_envirsoundsys.Need<AudioSource>("RainWind");
        rain_sounds = [audio_rainlight, audio_rainmedium, audio_rainheavy, audio_rainwind];
        audio_lightning = tr_envirsoundsys.Need<AudioSource>("Lightning");
        tr_rainsys = Object.Need("Game/RainSys");
        par_rain = tr_rainsys.Need<Particles>("RainEff");
        ren_rain = tr_rainsys.Need<Renderer>("RainEff");
        ren_rainexp = tr_rainsys.Need<Renderer>("RainExpEff");
        windzone = tr_rainsys.Need<WindZone>("RainWindZone");
        tr_mistsys = Object.Need("Game/MistSys");
        par_mist = tr_mistsys.Need<Particles>("Mist/MistEff");
        par_rain.Emission = par_mist.Emission = false;
        ren_rain.Enabled = false;
        inten_lightning = 0;
    }

    /// <summary>The sky over the player: that of the city, or of the yard in a battle, where time stands still.</summary>
    static GameData.EnvironmentInfo Sky => Use.GetPI().inout == DefenceBattle ? Use.GetEID() : Use.GetEI();

    void TimeUpdate()
    {
        if (Use.GetPI().inout == DefenceBattle) YardWeatherTic();
        if (Use.GetPI().inout is not (Outdoors or Rooms or InnerRooms)) return;
        Use.GetEI().TimeTic(Time.Delta);
        Use.GetEI().TimeHourActive();
        if (Use.GetEI().TimeTicActive()) EnvironTic();
    }

    void EnvironTic()
    {
        RainTic();
        LightningTic();
        MistTic();
        LightTic();
    }

    /// <summary>Takes the present weather at once, after every break in time.</summary>
    void SetEnviron() => SetEnviron(Use.GetEI());

    void SetEnviron(GameData.EnvironmentInfo now)
    {
        bright_intenthis = now.BrightInten(now.brightstate);
        rain_brightintenthis = now.RainBrightInten(now.rainstate);
        rain_inten = Math.Max(now.RainInten(now.rainstate), 0);
        ren_rain.Tint = ren_rainexp.Tint = Color.White.Fade(0.15f);
        mist_brightintenthis = now.MistBrightInten(now.miststate);
        mist_inten = Math.Max(now.MistInten(now.miststate), 0);
    }

    /// <summary>How far this hour has taken over from the last: all of it after 55 minutes.</summary>
    static float HourPart => (Sky.time_day - Sky.time_hour * 3600) * 0.0003f;

    /// <summary>How hard it rains at this minute, 0 to about 1.</summary>
    public static float RainNow => Blend.Lerp(Use.GetEI().RainInten(Use.GetEI().rainstatebefore), Use.GetEI().RainInten(Use.GetEI().rainstate), HourPart);

    // ---- rain

    void RainTic()
    {
        var now = Sky;
        int place = Use.GetPI().inout;
        rain_audiodis = place == Rooms ? Math.Max(1 - Vector3.Distance(tr_player.Position, tr_envirsoundsys.Position) / 15, 0) : 1;
        if (rain_inten > 0) Rain(place, now.time_hour);
        else EndRain();
        if (place != DefenceBattle && (now.rainstate != now.rainstatebefore || now.rainstate == 1))
        {
            rain_brightintenthis = Blend.Lerp(now.RainBrightInten(now.rainstatebefore), now.RainBrightInten(now.rainstate), HourPart);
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
        // Drops catch the light: they are plainest at noon.
        ren_rain.Tint = ren_rainexp.Tint = Color.White.Fade((12 - Math.Abs(hour - 12)) * 0.15f / 12 + 0.15f);

        Keep(audio_rainwind).Volume = wind_volume;
        EaseRain(audio_rainlight, rain_inten < 0.33f ? 3 * rain_inten : 2 - 3 * rain_inten);
        EaseRain(audio_rainmedium, rain_inten < 0.66f ? 3 * rain_inten - 1 : 3 - 3 * rain_inten);
        EaseRain(audio_rainheavy, rain_inten < 1 ? 3 * rain_inten - 2 : 1);
        foreach (var sound in rain_sounds) sound.Pitch = pitch;
    }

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

    // ---- thunder

    void LightningTic()
    {
        var now = Sky;
        int rain = now.rainstate;
        if (rain_inten > 0)
        {
            if (Rand.Range(0, 100) < rain * rain)
            {
                inten_lightning += rain_inten * 0.003f;
                if (inten_lightning > rain * 0.1f + 0.2f) Strike(0);
            }
            else if (Rand.Range(0, 300) < 2 * rain * rain)
            {
                inten_lightning -= rain_inten * 0.002f;
                if (inten_lightning < -0.2f) inten_lightning = 0;
            }
            return;
        }
        if (Use.GetPI().inout == DefenceBattle) return;

        int next = now.RainStateNext();
        if (next < 4)
        {
            inten_lightning += bright_intenthis * (now.brightstate >= 5 ? 0.0001f : -0.0001f);
            if (inten_lightning > 1.5f) Strike(0);
        }
        else if (Rand.Range(0, 350) < next)
        {
            if (inten_lightning > 1) Strike(0);
            else if (inten_lightning < -0.2f) inten_lightning = 0;
        }
    }

    public void LightningInstan(float num_temp) => Strike(num_temp);

    void Strike(float strength)
    {
        Stop(lightning_co);
        lightning_co = Start(nameof(Lightning_Co), strength);
    }

    /// <summary>A flash, and the thunder after it: the stronger, the louder and the sooner.</summary>
    IEnumerator Lightning_Co(float num_temp)
    {
        inten_lightning = Rand.Range(0, rain_inten * rain_inten) + Rand.Range(0.1f, 0.2f);
        float strength = num_temp < 0.001f ? Rand.Range(0.35f, 2) : num_temp;
        int place = Use.GetPI().inout;
        bool outside = place is Outdoors or DefenceBattle;
        if (outside) obj_uiboss.Send(nameof(csUI.ActiveLightning), strength);
        yield return Wait.Game(outside ? (2 - strength) * 0.6f : place == Rooms ? (2 - strength) * 0.3f : 0);

        place = Use.GetPI().inout;
        outside = place is Outdoors or DefenceBattle;
        audio_lightning.Volume = outside || place == Rooms ? strength * 0.5f : 0;
        audio_lightning.Pitch = outside ? strength * 0.3f + 0.4f : place == Rooms ? strength * 0.3f + 0.1f : 0;
        audio_lightning.Stop();
        audio_lightning.Play();
    }

    // ---- mist

    void MistTic()
    {
        var now = Sky;
        par_mist.Emission = mist_inten > 0;
        if (mist_inten > 0)
        {
            if (!par_mist.Playing) par_mist.Play();
            par_mist.Rate = par_mist.Maximum * mist_inten;
            par_mist.Radius = 12 - 5 * mist_inten;
        }
        else par_mist.Stop();
        if (Use.GetPI().inout == DefenceBattle) return;
        if (now.miststate != now.miststatebefore || now.miststate == 1)
        {
            mist_brightintenthis = Blend.Lerp(now.MistBrightInten(now.miststatebefore), now.MistBrightInten(now.miststate), HourPart);
            mist_inten = Blend.Lerp(now.MistInten(now.miststatebefore), now.MistInten(now.miststate), HourPart);
        }
        if (mist_inten < 0.01f) mist_inten = 0;
    }

    // ---- light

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
        float angle = (now.time_day - 14400) / 57600 * 180;
        light_sun.Enabled = true;
        tr_sun.LocalAngles = new(angle, -30, 0);
        if (now.brightstatebefore != now.brightstate)
            bright_intenthis = Blend.Lerp(now.BrightInten(now.brightstatebefore), now.BrightInten(now.brightstate), HourPart);

        // Full strength once it stands 20 degrees high.
        float intensity = Math.Clamp((angle <= 90 ? angle : 180 - angle) / 20, 0, 1) * bright_intenthis * rain_brightintenthis * mist_brightintenthis;
        light_sun.Intensity = intensity;
        light_sun.Color = now.time_hour switch
        {
            4 => Color.Lerp(color_day[0], color_day[1], HourPart),
            5 => Color.Lerp(color_day[1], color_day[2], HourPart),
            18 => Color.Lerp(color_day[2], color_day[3], HourPart),
            19 => Color.Lerp(color_day[3], color_day[4], HourPart),
            _ => color_day[2],
        };
        SetAmbient(0, intensity * 0.2f + 0.8f);
    }

    void NightLight(int hour)
    {
        light_sun.Enabled = false;
        SetAmbient(hour switch { 20 => HourPart, 3 => 1 - HourPart, _ => 1 }, 0.8f);
    }

    static void SetAmbient(float night, float strength)
    {
        Color Mix(int day) => Color.Lerp(color_ambient[day], color_ambient[day + 1], night) * new Color(strength, strength, strength);
        (Display.Sky, Display.Equator, Display.Ground) = (Mix(0), Mix(2), Mix(4));
    }
}
