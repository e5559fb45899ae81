namespace Tallowmark;

/// <summary>Sounds at a place.</summary>
public partial class csManager
{
    public void ActiveAudio(Cue sound)
    {
        if (!csBank.Has(sound.Clip) || Use.GetBI().soundonoff != 1) return;
        var emitter = csBank.Take(sound.Clip);
        emitter.SetActive(true);
        emitter.Send(nameof(csAudio.SetAudioName), sound);
        if (sound.Report) sound.Place?.Send("GetAudio", emitter);
    }

    public void SetSoundOnOff()
    {
        bool mute = Use.GetBI().soundonoff == 0;
        foreach (var sound in rain_sounds) sound.Mute = mute;
        audio_lightning.Mute = mute;
    }
}

/// <summary>A sound to be heard once: what the messages "ActiveAudio" and "SetAudioName" carry.</summary>
/// <param name="Place">Where it is heard. The player's own sounds, and those without a place, are in the ears.</param>
/// <param name="Follow">Whether it moves along with the place.</param>
/// <param name="Report">Whether the object there is told by "GetAudio" which emitter plays, so that it can end the sound early.</param>
public readonly record struct Cue(string Clip, SceneObject? Place, bool Follow = false, bool Report = false)
{
    public void Play() => csManager.obj_this.Send(nameof(csManager.ActiveAudio), this);
}
