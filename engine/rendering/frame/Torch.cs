namespace Wick;

/// <summary>The one spot light that throws shadows of everything it meets.</summary>
sealed class Torch
{
    public Light? Source { get; private set; }

    public bool On => Source != null;

    /// <summary>Otherwise it shines through everything, which costs less.</summary>
    public bool Shadows { get; private set; }

    public Vector3 From { get; private set; }
    public Vector3 Way { get; private set; }
    public Vector3 Color { get; private set; }

    /// <summary>The cosine where the cone ends and where it has its full strength, and its reach.</summary>
    public Vector3 Shape { get; private set; }

    public void Find(Vector3 focus)
    {
        Light? nearest = null;
        float best = 15 * 15;
        foreach (var light in Light.All)
        {
            if (light.Kind != LightKind.Spot || light.Intensity <= 0) continue;
            float far = Vector3.DistanceSquared(light.Object.Position, focus);
            if (light.First) far = 0;
            if (far < best) (nearest, best) = (light, far);
        }
        Source = nearest;
        if (nearest == null) return;

        Shadows = nearest.Shadows;
        From = nearest.Object.Position;
        Way = nearest.Object.Forward;
        Color = nearest.Color.Rgb * new Vector3(1.6f, 1.47f, 1.17f) * nearest.Intensity;
        // what the eye takes for the edge lies well inside the cone, and its light is seen three times as far
        float half = nearest.Angle / 2 * MathF.PI / 180;
        Shape = new(MathF.Cos(half * .78f), MathF.Cos(half * .455f), nearest.Range * 3);
    }
}
