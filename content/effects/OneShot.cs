namespace Tallowmark.Content;

/// <summary>An effect that ends by itself: its light fades, then it leaves the scene.</summary>
sealed class OneShot : Component
{
    public float Seconds = 1;

    /// <summary>How long its light shines.</summary>
    public float Flash = .1f;

    Light? light;
    float age, strength;

    protected override void Created()
    {
        light = Object.GetBelow<Light>();
        strength = light?.Intensity ?? 0;
    }

    protected override void Frame()
    {
        age += Time.Delta;
        if (light != null) Fade(light);
        if (age >= Seconds) Object.Destroy();
    }

    void Fade(Light light)
    {
        light.Intensity = strength * MathF.Max(0, 1 - age / Flash);
        if (age >= Flash) light.Enabled = false;
    }
}
