using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>What shines. The game switches lights, fires and bad air on and off; by their names it knows how often.</summary>
sealed partial class Cell
{
    public const string Always = "Light", Sometimes = "Lamp", BadAirAlways = "Virus_F", BadAirSometimes = "Virus_N";

    public void Light(string name, csLight.Obj kind, float height, float range, float intensity, string color, bool halo = true)
    {
        using (At(0, 0, 0, height)) lights.Add(Posed(name)
            .With<Light>(light => (light.Range, light.Intensity, light.Color, light.Halo, light.Enabled) = (range, intensity, Color.Hex(color), halo, false))
            .With<csLight>(light => light.obj = kind));
    }

    public void StreetLamp(bool works)
    {
        if (!IsFree(.6f, .6f)) return;
        var lamp = District.Lamp;
        Stand(Layer.Prop, .35f, .35f, 8, kit => lamp.Shape(kit, works ? lamp.Color : StreetLight.Dead));
        if (works) LampHead(lamp.Head, csLight.Obj.StreetLamp, StreetLight.Range, StreetLight.Intensity, lamp.Color.ToString("X6"));
    }

    /// <summary>For the battle in the yard: its clock is its own.</summary>
    public void Floodlight()
    {
        Stand(Layer.Prop, kit => kit.StreetLamp(works: true));
        LampHead(Props.StreetLampHead, csLight.Obj.Event_1, 23, 1.15f, "FFF0CC");
    }

    void LampHead(Vector3 head, csLight.Obj kind, float range, float intensity, string color)
    {
        using (At(head.X, head.Z)) Light(Always, kind, head.Y, range, intensity, color);
    }

    void TrafficLight(bool fallen)
    {
        if (fallen)
        {
            TryStand(Layer.Prop, kit => kit.TrafficLight(fallen: true));
            return;
        }
        if (!TryStand(Layer.Prop, kit => kit.TrafficLight(fallen: false))) return;
        using (At(0, -.8f)) Light(Sometimes, csLight.Obj.SignalLamp, 4.8f, 5, .7f, "FF5040");
    }
}
