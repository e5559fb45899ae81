namespace Tallowmark.Content;

/// <summary>Chance for planners: the same words that the mesh kit has.</summary>
static class Luck
{
    public static float Range(this Random random, float from, float to) => from + (to - from) * random.NextSingle();

    public static T Pick<T>(this Random random, params ReadOnlySpan<T> choices) => choices[random.Next(choices.Length)];

    /// <summary>True in this part of all cases.</summary>
    public static bool Chance(this Random random, float part) => random.NextSingle() < part;
}
