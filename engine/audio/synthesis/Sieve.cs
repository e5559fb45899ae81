namespace Wick.Synthesis;

/// <summary>
/// A state-variable filter: two memories, and what comes out is a mix of them and of what goes in. Written as one small
/// matrix, which runs in short chains of multiply-adds, twice as fast as step by step.
/// </summary>
struct Sieve(Sieve.Kind kind, float q, float lift = 0)
{
    public enum Kind { Low, High, Band, Bell }

    readonly float damp = 1 / q;
    float memory1, memory2;

    // What the next memories and the result take from both memories and from the input.
    Vector3 next1, next2, result;

    public void Tune(float hz)
    {
        float g = MathF.Tan(MathF.PI * Math.Clamp(hz, 10, Sound.Rate * .47f) / Sound.Rate);
        float a = 1 / (1 + g * (g + damp)), b = g * a, c = g * b;
        next1 = new(2 * a - 1, -2 * b, 2 * b);
        next2 = new(2 * b, 1 - 2 * c, 2 * c);
        Vector3 low = new(b, 1 - c, c), band = new Vector3(a, -b, b) * damp;
        result = kind switch
        {
            Kind.Low => low,
            Kind.High => Vector3.UnitZ - band - low,
            Kind.Band => band,
            _ => Vector3.UnitZ + band * lift,
        };
    }

    public void Run(Span<float> samples)
    {
        float m1 = memory1, m2 = memory2;
        float a1 = next1.X, a2 = next1.Y, ax = next1.Z, b1 = next2.X, b2 = next2.Y, bx = next2.Z, r1 = result.X, r2 = result.Y, rx = result.Z;
        foreach (ref float sample in samples)
        {
            float input = sample;
            sample = MathF.FusedMultiplyAdd(r1, m1, MathF.FusedMultiplyAdd(r2, m2, rx * input));
            float m = MathF.FusedMultiplyAdd(a1, m1, MathF.FusedMultiplyAdd(a2, m2, ax * input));
            m2 = MathF.FusedMultiplyAdd(b2, m2, MathF.FusedMultiplyAdd(b1, m1, bx * input));
            m1 = m;
        }
        (memory1, memory2) = (m1, m2);
    }
}
