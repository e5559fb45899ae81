namespace Tallowmark;

/// <summary>Plays one sound once, where something is or along with it, then goes back to the pool.</summary>
public class csAudio : Component
{
    AudioSource audio_this;
    Cue sound;
    bool ok_active;

    /// <summary>What is left of the sound.</summary>
    float active_timing;

    protected override void Created() => audio_this = Object.Get<AudioSource>()!;

    public void SetAudioName(Cue cue)
    {
        sound = cue;
        if (sound.Place != null) Object.Position = sound.Place.Position;
        active_timing = audio_this.Clip?.Length ?? 0;
        // The player's own sounds are in the ears, not in the street.
        audio_this.Spatial = sound.Place is null or { Name: "Player" } ? 0 : 1;
        ok_active = true;
        audio_this.Play();
    }

    public void ReturnBank()
    {
        ok_active = false;
        if (sound.Report) sound.Place?.TrySend(nameof(csHuman.AudioEnded), Object);
        csBank.Give(sound.Clip, Object);
    }

    protected override void Frame()
    {
        if (!ok_active) return;
        if (active_timing < 0)
        {
            ReturnBank();
            return;
        }
        if (sound is { Follow: true, Place: { } place }) Object.Position = place.Position;
        active_timing -= Time.Delta;
    }
}
