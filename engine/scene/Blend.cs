namespace Wick;

/// <summary>Steps from one value toward another. The part is clamped: 1 and more arrives.</summary>
public static class Blend
{
    public static float Lerp(float from, float to, float part) => from + (to - from) * Math.Clamp(part, 0, 1);

    public static Vector3 Lerp(Vector3 from, Vector3 to, float part) => from + (to - from) * Math.Clamp(part, 0, 1);

    /// <summary>The same part, from 0 to 1, on a way that is slow at both ends.</summary>
    public static float Ease(float part) => part * part * (3 - 2 * part);
}
