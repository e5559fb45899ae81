namespace Wick;

/// <summary>What the scene holds of sun, rain and mist.</summary>
/// <param name="Floor">Of the place that is shown.</param>
/// <param name="Rain">How much falls of what wets the ground, 0 to 1.</param>
/// <param name="Leap">The place or the hour jumped: nothing eases.</param>
public readonly record struct Weather(float Floor, Light? Sun, float Rain, float Mist, bool Leap);
