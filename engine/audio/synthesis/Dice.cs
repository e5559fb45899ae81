namespace Wick.Synthesis;

/// <summary>Chance for the sound that is being made on this thread. Seeded by its name, so it comes out the same every time.</summary>
public static class Dice
{
    [ThreadStatic] static uint state;

    public static void Seed(string name)
    {
        uint hash = 2166136261;
        foreach (char letter in name) hash = (hash ^ letter) * 16777619;
        state = hash | 1;
    }

    /// <summary>Work with chances of its own; the sound being made doesn't notice.</summary>
    public static T Apart<T>(string name, Func<T> work)
    {
        uint kept = state;
        Seed(name);
        try { return work(); }
        finally { state = kept; }
    }

    public static uint Next()
    {
        uint x = state == 0 ? 1 : state;
        x ^= x << 13;
        x ^= x >> 17;
        x ^= x << 5;
        return state = x;
    }

    public static float Between(float least, float most) => least + (most - least) * (Next() >> 8) / 16777216f;

    /// <summary>A number up to that share more or less.</summary>
    public static float Near(float value, float share = .08f) => value * (1 + Between(-share, share));

    public static T Pick<T>(params ReadOnlySpan<T> of) => of[(int)(Next() % (uint)of.Length)];
}
