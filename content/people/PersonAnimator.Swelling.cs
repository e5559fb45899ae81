namespace Tallowmark.Content;

/// <summary>
/// The belly of those who burst and the throat of those who spit: it fills, and shines the more the fuller it is.
/// Whoever has one holds nothing, so it takes the bone of the held thing.
/// </summary>
public sealed partial class PersonAnimator
{
    public static readonly Vector3 Belly = new(0, .22f, .1f), Throat = new(0, -.08f, .16f);

    Renderer? skin;
    Particles? foam;
    Light? heat;
    float pressure, beat;

    protected override void Finish(Span<Matrix4x4> bones)
    {
        if (Motions.Sac == Sac.None) return;
        skin ??= Object.GetBelow<Renderer>()!;
        bool belly = Motions.Sac == Sac.Belly;
        if (belly) Burn();
        else Fill();

        // it beats ever faster
        beat = (beat + Time.Delta * (.7f + 7 * pressure * pressure)) % 1;
        float throb = MathF.Pow(MathF.Max(0, MathF.Sin(beat * MathF.Tau)), 3);
        float size = belly ? 1 + .3f * pressure + (.025f + .1f * pressure) * throb : .55f + .5f * pressure + .04f * throb;
        skin.Flare = belly ? -.15f + .3f * throb + pressure * (.5f + 2 * throb) : -.7f + pressure;
        if (heat != null) (heat.Enabled, heat.Intensity) = (pressure > .1f, pressure * (1 + 2.5f * throb));
        bones[Bone.Held] = Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(belly ? Belly : Throat) * bones[belly ? Bone.Chest : Bone.Head];
    }

    void Burn()
    {
        heat ??= Object.GetBelow<Light>();
        bool burns = !IsDead && deed?.Name == "swell";
        pressure = burns ? MathF.Min(1, pressure + Time.Delta * (1.15f - pressure)) : 0;
    }

    /// <summary>Foam at the mouth says that it gathers.</summary>
    void Fill()
    {
        foam ??= Head?.GetBelow<Particles>();
        bool gathers = !IsDead && foam is { Playing: true };
        pressure = Math.Clamp(pressure + Time.Delta * (gathers ? 1.4f : -5), 0, 1);
    }
}
