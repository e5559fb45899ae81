namespace Tallowmark.Content;

/// <summary>
/// How a place indoors is lit. It sits on the interior's root; the light through the windows belongs to the room and
/// falls from the same side at every hour. Rooms without one are lit as by day.
/// </summary>
public sealed class RoomLight : Listed<RoomLight>
{
    /// <summary>Light through the windows: 0 underground and by night.</summary>
    public float Window = 1;

    /// <summary>What comes from everywhere.</summary>
    public float Sky = 1;

    public static RoomLight? In(float floor)
    {
        foreach (var light in All)
            if (Place.FloorOf(light.Object.Position.Y) == floor) return light;
        return null;
    }
}

/// <summary>Lets the day in through the windows of a house, and makes it dark at night. It sits beside the <see cref="RoomLight"/>.</summary>
sealed class WindowLight : Component
{
    const float Dawn = 4.5f, Dusk = 19.5f, Twilight = 1.5f;
    const float Sun = 1.15f, DaySky = 1.2f, NightSky = .42f, NightFill = .45f;

    /// <summary>The panes change in steps: each means drawing them anew.</summary>
    const int Steps = 4;

    static readonly Color nightPane = Color.Hex("3A4656");

    RoomLight light;
    Renderer panes;
    (Light Lamp, float Full)[] fills = [];
    int step = -1;

    protected override void Created()
    {
        light = Object.Get<RoomLight>()!;
        panes = Object.Need<Renderer>("Panes");
        fills = [.. Object.Need("Fills").GetAllBelow<Light>().Select(lamp => (lamp, lamp.Intensity))];
    }

    protected override void Activated() => Shine();

    protected override void Frame() => Shine();

    void Shine()
    {
        float hour = Use.GetEI().time_day / 3600;
        float day = Math.Clamp(MathF.Min(hour - Dawn, Dusk - hour) / Twilight, 0, 1);
        light.Window = Sun * day;
        light.Sky = Blend.Lerp(NightSky, DaySky, day);
        int now = (int)MathF.Round(day * Steps);
        if (now == step) return;
        step = now;
        panes.Tint = Color.Lerp(nightPane, Color.White, (float)now / Steps);
        foreach (var (lamp, full) in fills) lamp.Intensity = Blend.Lerp(full * NightFill, full, (float)now / Steps);
    }
}
