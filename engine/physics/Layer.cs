namespace Wick;

/// <summary>The layers that physics treats apart, and masks for queries.</summary>
public static class Layer
{
    /// <summary>Casings and whatever else flies about and matters little.</summary>
    public const int Debris = 0;
    /// <summary>Volumes that notice characters. No query ever asks for this layer.</summary>
    public const int Volume = 2;
    public const int Ui = 5;
    public const int Ground = 8;
    public const int Wall = 9;
    public const int Building = 10;
    public const int Character = 11;
    public const int Usable = 12;
    public const int Item = 13;
    /// <summary>Thin things that catch a bullet now and then.</summary>
    public const int Prop = 16;
    /// <summary>Heavy pieces in flight.</summary>
    public const int Piece = 19;
    /// <summary>A trigger that notices doors on behalf of the object above it.</summary>
    public const int Sensor = 20;
    public const int Door = 22;

    /// <summary>Every layer that queries may find.</summary>
    public const int All = ~(1 << Volume);

    public static int Mask(int layer) => 1 << layer;

    public static int Mask(params ReadOnlySpan<int> layers)
    {
        int mask = 0;
        foreach (int layer in layers) mask |= 1 << layer;
        return mask;
    }
}
