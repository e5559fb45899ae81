namespace Tallowmark.Content;

/// <summary>The light of the city's hours and weathers, and of its rooms: what the clock does to sun and sky, as the picture shows it.</summary>
public static class CityLight
{
    readonly record struct Look(Vector3 Sun, Vector3 Sky, Vector3 Bounce, Vector3 Air, Vector4 Haze, Vector3 Leak)
    {
        public static Look Lerp(in Look a, in Look b, float t) => new(
            Vector3.Lerp(a.Sun, b.Sun, t), Vector3.Lerp(a.Sky, b.Sky, t), Vector3.Lerp(a.Bounce, b.Bounce, t),
            Vector3.Lerp(a.Air, b.Air, t), Vector4.Lerp(a.Haze, b.Haze, t), Vector3.Lerp(a.Leak, b.Leak, t));

        public Ambience From(Vector3 way) => new(way, Sun, Sky, Bounce, Air, Haze, Leak);
    }

    static readonly Look noon = new(new(2.22f, 1.82f, 1.28f), new(.64f, .77f, .96f), new(.37f, .32f, .27f), new(.74f, .76f, .72f), new(6, 30, .30f, 0), new(.11f, .08f, .035f));
    static readonly Look dusk = new(new(2.60f, 2.05f, 1.40f), new(.46f, .56f, .88f), new(.33f, .28f, .29f), new(.80f, .62f, .54f), new(5, 30, .30f, 0), new(.19f, .085f, .03f));
    static readonly Look rain = new(new(.20f, .22f, .25f), new(.62f, .72f, .80f), new(.27f, .28f, .29f), new(.46f, .54f, .57f), new(3, 30, .36f, 0), new(.02f, .03f, .035f));
    static readonly Look night = new(new(.05f, .08f, .13f), new(.075f, .115f, .19f), new(.035f, .045f, .07f), new(.075f, .12f, .155f), new(2, 26, .42f, .46f), default);
    static readonly Look room = new(new(4.6f, 3.5f, 2.1f), new(.62f, .62f, .68f), new(.40f, .33f, .28f), new(.72f, .74f, .70f), new(900, 999, 0, 0), new(.05f, .035f, .015f));

    static readonly Vector3 moonWay = Vector3.Normalize(new(-.62f, .95f, .42f)), windowWay = Vector3.Normalize(new(-.34f, .50f, .80f));

    /// <summary>Thick mist, which begins below the middle of the picture and lies on the ground.</summary>
    static readonly Vector4 misty = new(-14, 26, .75f, .5f);

    // They change slowly, whatever the weather does.
    static float wet, mist;

    /// <summary>For <see cref="Display.Light"/>.</summary>
    public static Ambience In(Weather now) => now.Floor < 0 ? Room(now.Floor) : Street(now);

    static Ambience Street(in Weather now)
    {
        float raining = MathF.Min(1, now.Rain * 1.6f), inMist = MathF.Sqrt(now.Mist), seconds = Time.RealDelta;
        // the ground gets wet in half a minute and dries in two
        float toWet = raining > wet ? seconds / 30 : seconds / 120;
        wet = now.Leap ? raining : wet + Math.Clamp(raining - wet, -toWet, toWet);
        mist = now.Leap ? inMist : mist + Math.Clamp(inMist - mist, -seconds / 30, seconds / 30);
        float dark = Math.Clamp((.74f - Display.Sky.R) / .34f, 0, 1);

        var sun = now.Sun;
        float warm = sun == null ? 0 : Math.Clamp((sun.Color.R - sun.Color.B) / .35f, 0, 1);
        var day = Look.Lerp(noon, dusk, warm);
        // at the end of the evening and at dawn the sun is dark, and not warm any more
        float evening = sun == null ? 1 : Math.Clamp(warm + (1 - sun.Color.R) / .7f, 0, 1);
        var way = moonWay;
        if (sun != null)
        {
            way = -sun.Object.Forward;
            day = day with { Sun = day.Sun * sun.Color.Rgb * sun.Intensity, Sky = day.Sky * Math.Clamp(Display.Sky.R / .925f, .8f, 1) };
        }
        bool shadows = sun != null && way.Y > .02f;
        if (!shadows)
        {
            way = moonWay;
            day = day with { Sun = night.Sun * dark };
        }
        var rainy = rain with { Sun = Vector3.Min(rain.Sun, day.Sun) };
        var look = Look.Lerp(Look.Lerp(day, rainy, raining), night with { Sun = day.Sun }, dark);
        // by night the torch has to reach through it
        look = look with { Haze = Vector4.Lerp(look.Haze, misty, mist * (1 - .6f * dark)) };
        return look.From(way) with { Shadows = shadows, Night = dark, Evening = evening, Wet = wet };
    }

    static Ambience Room(float floor)
    {
        wet = 0;
        var (window, sky) = RoomLight.In(floor) is { } own ? (own.Window, own.Sky) : (1, 1);
        var look = room with { Sun = room.Sun * window, Sky = room.Sky * sky, Bounce = room.Bounce * sky, Leak = room.Leak * window };
        return look.From(windowWay) with { Shadows = window > .01f };
    }
}
