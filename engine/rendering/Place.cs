namespace Wick;

/// <summary>
/// The world holds several places, one above the other: streets at height 0, rooms at -500. Only the place that
/// the camera looks at is drawn, and light and mist count heights from its floor.
/// </summary>
public static class Place
{
    public const float Apart = 500;

    public static float FloorOf(float height) => MathF.Round(height / Apart) * Apart;
}
