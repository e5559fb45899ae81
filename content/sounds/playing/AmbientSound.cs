namespace Tallowmark.Content;

/// <summary>The sound of its object swells while there is a reason for it, and dies away after. The rules know nothing of it.</summary>
sealed class AmbientSound : Component
{
    AudioSource sound;
    float loudest;

    /// <summary>Asked of its own object in every frame.</summary>
    public Func<SceneObject, bool> While { get; set; } = _ => true;

    /// <summary>How long it takes to come and to go.</summary>
    public float Seconds { get; set; } = 1;

    protected override void Created()
    {
        sound = Object.Get<AudioSource>()!;
        (loudest, sound.Volume) = (sound.Volume, 0);
    }

    protected override void Frame()
    {
        bool on = Use.GetBI().soundonoff == 1 && While(Object);
        sound.Volume = Math.Clamp(sound.Volume + (on ? loudest : -loudest) * Time.RealDelta / Seconds, 0, loudest);
        if (sound.Volume > 0) sound.Play();
        else sound.Stop();
    }
}
