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
