using static Master.GameData.PlayerInfo;

namespace Tallowmark.Tests;

public class SkyTests
{
    static SceneObject Sky => csManager.obj_this.Need("Game");

    [Fact]
    public void The_sky_follows_the_clock_and_the_weather()
    {
        SmallCity.Enter();
        Assert.Equal("sun", Look(hour: 12, rain: 1, mist: 1));
        float noon = Display.Sky.R;
        Assert.Equal("", Look(hour: 23, rain: 1, mist: 1));
        Assert.True(Display.Sky.R < 0.7f * noon);
        Assert.Equal("sun rain", Look(hour: 12, rain: 7, mist: 1));
        Assert.Equal("sun mist", Look(hour: 12, rain: 1, mist: 6));
        Use.GetPI().SetInOut(InnerRooms);
        Assert.Equal("", Look(hour: 12, rain: 1, mist: 1));
    }

    /// <summary>What there is to see and to hear half an hour after such weather has begun.</summary>
    static string Look(int hour, int rain, int mist)
    {
        var now = Use.GetEI();
        (now.time_day, now.time_daysave, now.time_hour, now.num_daynight) = ((hour + 0.5f) * 3600, 0, hour, hour == 12 ? 1 : 0);
        (now.rainstatebefore, now.rainstate, now.miststatebefore, now.miststate) = (1, rain, 1, mist);
        TestGame.Run(5);
        List<string> seen = [];
        if (Sky.Need<Light>("LightSys/Light_Sun") is { Enabled: true, Intensity: > 0.5f }) seen.Add("sun");
        if (Sky.Need<Particles>("RainSys/RainEff").Emission && Sky.Need<AudioSource>("EnvirSoundSys/RainMedium").Volume > 0.1f) seen.Add("rain");
        if (Sky.Need<Particles>("MistSys/Mist/MistEff").Emission) seen.Add("mist");
        return string.Join(' ', seen);
    }

    /// <summary>An hour of the city takes two minutes of play.</summary>
    [Fact]
    public void Time_goes_by()
    {
        SmallCity.Enter();
        var (clock, played) = (Use.GetEI().time_day, Use.GetBI().totaltime);
        TestGame.Run(20);
        Assert.Equal(600, Use.GetEI().time_day - clock, 2f);
        Assert.InRange(Use.GetBI().totaltime - played, 19, 21);
    }
}
