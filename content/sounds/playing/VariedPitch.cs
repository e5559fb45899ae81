namespace Tallowmark.Content;

/// <summary>Every time the sound on this object begins, it is a little higher or lower.</summary>
sealed class VariedPitch : Component
{
    AudioSource? source;

    public float Most { get; set; }

    protected override void Activated()
    {
        source ??= Object.Get<AudioSource>();
        if (source != null && Most > 0) source.Pitch = 1 + Most * (Random.Shared.NextSingle() * 2 - 1);
    }
}
