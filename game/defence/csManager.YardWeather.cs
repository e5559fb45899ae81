using static Master.GameData.EnvironmentInfo;

namespace Tallowmark;

/// <summary>Each watch in the yard has an hour and a weather of its own. They come round again after nine.</summary>
public partial class csManager
{
    /// <summary>Hour of the day, brightness, rain and mist, as the city's weather counts them.</summary>
    static readonly (float Hour, int Bright, int Rain, int Mist)[] skies =
    [
        (2, 3, 5, 1), (10, 6, 1, 1), (10, 3, 4, 1), (7, 5, 1, 1), (17, 3, 1, 1), (0.2f, 6, 1, 1), (14, 2, 7, 1), (12, 5, 1, 3), (17, 3, 1, 1),
    ];

    float time_environdefence;

    void SetEnvironDefence()
    {
        var now = Use.GetEID();
        var (hour, bright, rain, mist) = skies[Use.GetDI().stage % skies.Length];
        (now.time_day, now.time_hour, now.num_daynight) = (hour * Hour, (int)hour, hour is >= Dawn and < Dusk ? 1 : 0);
        (now.brightstate, now.rainstate, now.miststate) = (bright, rain, mist);
        SetEnviron(now);
        time_environdefence = 0;
    }

    /// <summary>Once a second: the weather stays as it is, and only rain, wind and thunder are kept going.</summary>
    void YardWeatherTic()
    {
        time_environdefence += Time.Delta;
        if (time_environdefence < 1) return;
        time_environdefence = 0;
        RainTic();
        LightningTic();
        MistTic();
    }
}
