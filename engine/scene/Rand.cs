namespace Wick;

/// <summary>The scene's shared source of chance. The same seed repeats the same draws.</summary>
public static class Rand
{
    static Random source = new();

    /// <summary>For splinters, drops and smoke, whose many draws leave those of the game undisturbed.</summary>
    public static Random Looks { get; private set; } = new();

    public static void Seed(int seed) => (source, Looks) = (new(seed), new(seed));

    /// <summary>Both ends included.</summary>
    public static float Range(float from, float to) =>
        to <= from ? from : from + (to - from) * (source.Next(int.MaxValue) / (float)(int.MaxValue - 1));

    public static float Range((float From, float To) range) => Range(range.From, range.To);

    /// <summary>The upper end is left out.</summary>
    public static int Range(int from, int to) => to <= from ? from : source.Next(from, to);
}
