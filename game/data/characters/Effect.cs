namespace Master;

/// <summary>Rows of the table of effects that the rules themselves ask for.</summary>
public static class Effect
{
    public const int Healing = 2, Calm = 5, Bleeding = 8, Shock = 11, Pain = 12, UpsetStomach = 13, TreatsBleeding = 14, SettlesStomach = 15, Warmth = 16, Dimming = 17, Burns = 18;
}
