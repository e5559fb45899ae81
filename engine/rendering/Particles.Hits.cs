namespace Wick;

public sealed partial class Particles
{
    static readonly int solids = Layer.Mask(Layer.Ground, Layer.Wall, Layer.Building, Layer.Character, Layer.Usable, Layer.Prop);

    readonly record struct Landing(SceneObject Object, Vector3 Point);

    List<Landing>? landings;

    /// <summary>Where the particles that have just landed on an object met it; asked from within <see cref="Component.ParticleHit"/>.</summary>
    public void HitsOn(SceneObject other, List<Vector3> points)
    {
        points.Clear();
        foreach (var landing in landings ?? [])
            if (landing.Object == other) points.Add(landing.Point);
    }

    /// <summary>Finds at the start what a particle will meet on its straight way, and shortens its life to that.</summary>
    static SceneObject? Meet(Vector3 from, Vector3 speed, ref float life)
    {
        float pace = speed.Length();
        if (pace == 0 || !Physics.Ray(from, speed, pace * life, solids, out var hit)) return null;
        life = hit.Distance / pace;
        return hit.Object;
    }

    void Land(in Grain grain)
    {
        if (grain.Meets is { Active: true } other) (landings ??= []).Add(new(other, grain.Place + grain.Speed * (grain.Life - grain.Age + Time.Delta)));
    }

    void TellHits()
    {
        if (landings is not { Count: > 0 }) return;
        for (int i = 0; i < landings.Count; i++)
        {
            var other = landings[i].Object;
            if (landings.FindIndex(landing => landing.Object == other) < i) continue;
            Object.Notify(nameof(ParticleHit), other, static (component, what) => component.ParticleHit(what));
            other.Notify(nameof(ParticleHit), Object, static (component, whose) => component.ParticleHit(whose));
        }
        landings.Clear();
    }
}
