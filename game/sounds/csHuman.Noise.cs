namespace Tallowmark;

/// <summary>What others hear of somebody: the message "SendNoise".</summary>
/// <param name="Reach">How far it is heard.</param>
/// <param name="Source">The tag of who makes it.</param>
public readonly record struct Noise(Vector3 Place, float Reach, string Source);

/// <summary>What others hear of somebody, and the sounds of their work.</summary>
public partial class csHuman
{
    readonly List<SceneObject> hearers = [];

    /// <summary>Everybody else within that distance hears something from here.</summary>
    public void ActiveNoise(float dis_noise)
    {
        Physics.Overlap(Object.Position + Shoulder, dis_noise, Layer.Mask(Layer.Character), hearers);
        Noise noise = new(Object.Position, dis_noise, Object.Tag);
        foreach (var hearer in hearers)
            if (hearer != Object) hearer.TrySend("SendNoise", noise);
    }

    // ---- the sounds of its work

    /// <summary>The emitter of the long sound that it makes now.</summary>
    SceneObject? obj_audiotemp;

    /// <summary>Plays a sound here once. A reported one is remembered, so that breaking off the work can silence it.</summary>
    protected void PlaySound(string clip, bool follow = false, bool report = false) => new Cue(clip, Object, follow, report).Play();

    void GetAudio(SceneObject obj_temp) => obj_audiotemp = obj_temp;

    /// <summary>A sound has ended: its emitter may soon be somebody else's.</summary>
    public void AudioEnded(SceneObject emitter)
    {
        if (obj_audiotemp == emitter) obj_audiotemp = null;
    }

    void StopAudio()
    {
        if (obj_audiotemp is not { Active: true } emitter) return;
        obj_audiotemp = null;
        emitter.Send(nameof(csAudio.ReturnBank));
    }
}
