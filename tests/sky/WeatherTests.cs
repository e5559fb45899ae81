namespace Tallowmark.Tests;

public class WeatherTests
{
    readonly GameData.EnvironmentInfo sky = new();

    public WeatherTests()
    {
        var seeds = new Random(1);
        RandomGenerator.New = () => new Random(seeds.Next());
        sky.NewTime();
    }

    [Fact]
    public void A_new_game_begins_at_ten_past_nine_after_a_shower()
    {
        Assert.Equal((9, 33000, 1), (sky.time_hour, (int)sky.time_day, sky.num_daynight));
        Assert.Equal((6, 0, 0, 5), (sky.rainstatebefore, sky.rainstate, sky.miststate, sky.brightstate));
        Assert.Equal(40, sky.rainnext.Count);

        // Fifty minutes of the clock take a hundred seconds of play.
        Pass(99);
        Assert.Equal((9, 40), (sky.time_hour, sky.rainnext.Count));
        Pass(2);
        Assert.Equal((10, 39, 1), (sky.time_hour, sky.rainnext.Count, sky.rainstate));
    }

    /// <summary>Seconds of play in frames, as the manager lets them pass. How often light and weather are adjusted.</summary>
    int Pass(float seconds)
    {
        int adjusted = 0;
        for (float time = 0; time < seconds; time += 1 / 60f)
        {
            sky.TimeTic(1 / 60f);
            sky.TimeHourActive();
            if (sky.TimeTicActive()) adjusted++;
        }
        return adjusted;
    }

    [Fact]
    public void Ten_times_a_second_the_light_is_adjusted_and_at_once_after_midnight()
    {
        Assert.InRange(Pass(10), 85, 101);
        sky.time_day = sky.time_daysave = 86399.9f;
        sky.TimeTic(1 / 60f);
        Assert.InRange(sky.time_day, 0, 1);
        Assert.True(sky.TimeTicActive());
        Assert.False(sky.TimeTicActive());
    }

    [Fact]
    public void The_weather_of_a_year_stays_within_its_states()
    {
        int dark = 0;
        for (int hour = 0; hour < 24 * 365; hour++)
        {
            sky.TimeHourNext();
            sky.TimeTic(0);
            Assert.True(sky.TimeHourActive());

            Assert.InRange(sky.rainstate, 1, 8);
            Assert.InRange(sky.miststate, 1, 6);
            Assert.InRange(sky.brightstate, sky is { rainstate: 1, miststate: 1 } ? 6 : 1, 6);
            if (sky.brightstate < 6) dark++;
            Assert.InRange(sky.rainnext.Count, 5, 44);
            Assert.Equal((sky.rainnext.Count, sky.rainnext.Count), (sky.mistnext.Count, sky.brightnext.Count));
            Assert.Equal(sky.time_hour is > 3 and < 20 ? 1 : 0, sky.num_daynight);
        }
        Assert.InRange(dark, 200, 800);
    }

    [Fact]
    public void Rain_and_mist_grow_from_nothing_to_full_and_dim_the_sun()
    {
        float[] strengths = [sky.RainInten(1), sky.RainInten(8), sky.MistInten(1), sky.MistInten(6),
            sky.BrightInten(1), sky.BrightInten(6), sky.RainBrightInten(8), sky.MistBrightInten(6)];
        Assert.Equal([0, 1, 0, 1, 0.8f, 1.05f, 0.23f, 0.75f], strengths.Select(strength => MathF.Round(strength, 3)));
    }

    /// <summary>A block counts its hours from the one in which it is made.</summary>
    [Theory]
    [InlineData(0, 6)]
    [InlineData(5, 1)]
    [InlineData(20, -1)]
    public void Three_hours_of_a_block_made_at_night_are_misty(int hour, int first)
    {
        sky.time_hour = hour;
        var clear = new bool[40];
        for (int i = 0; i < 200; i++)
        {
            sky.SetRain();
            sky.SetMist();
            for (int entry = 0; entry < 40; entry++) clear[entry] |= sky.mistnext[^(40 - entry)] == 1;
        }
        Assert.Equal(Enumerable.Range(0, 40).Select(entry => first < 0 || entry < first || entry > first + 2), clear);
    }

    [Fact]
    public void After_a_death_hours_have_passed_but_the_weather_takes_one_step()
    {
        for (int i = 0; i < 200; i++)
        {
            float before = sky.time_day;
            sky.NextTime();
            Assert.InRange(sky.time_day - before, 5400, 27000);
            sky.TimeTic(0);
            int left = sky.rainnext.Count;
            sky.TimeHourActive();
            Assert.Equal(left <= 5 ? left + 39 : left - 1, sky.rainnext.Count);
        }
    }
}
