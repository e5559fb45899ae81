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
