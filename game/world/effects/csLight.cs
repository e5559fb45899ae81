namespace Tallowmark;

/// <summary>A light of the city or of a room, on the object of a <see cref="Light"/>.</summary>
public partial class csLight : Component
{
    public enum Obj { Candle = 1, Lamp, Fire, StreetLamp, SignalLamp, Vehicle, Event_0, Event_1, Event_2_1, Event_2_2 }

    public Obj obj = Obj.Candle;
}
