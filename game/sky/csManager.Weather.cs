using static Master.GameData.PlayerInfo;

namespace Tallowmark;

/// <summary>The sky goes by the clock and the weather record: rain, lightning, mist and light.</summary>
public partial class csManager
{
    SceneObject tr_envirsoundsys, tr_rainsys, tr_mistsys;
    AudioSource audio_rainlight, audio_rainmedium, audio_rainheavy, audio_rainwind, audio_lightning;
    AudioSource[] rain_sounds;
    Particles par_rain, par_mist;
    Renderer ren_rain, ren_rainexp;
    WindZone windzone;

    float bright_intenthis, rain_brightintenthis, mist_brightintenthis;
    float rain_inten, mist_inten;

    void BindWeather()
    {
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

    /// <summary>Nothing of it is seen or heard on the way to another part of the city.</summary>
    void QuietWeather()
    {
        foreach (var sound in rain_sounds) sound.Volume = 0;
        audio_lightning.Volume = 0;
        foreach (var weather in (Particles[])[par_rain, par_mist])
        {
            weather.Emission = false;
            weather.Stop();
        }
    }
}
