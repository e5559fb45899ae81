namespace Tallowmark;

/// <summary>Plays one sound once, where something is or along with it, then goes back to the pool.</summary>
public class csAudio : Component
{
    AudioSource audio_this;
    SceneObject? tr_target;
    string name_bank = "";
    bool ok_move, ok_active, told;

    /// <summary>What is left of the sound.</summary>
    float active_timing;

    protected override void Created() => audio_this = Object.Get<AudioSource>()!;

    /// <summary>[clip, where or nothing, whether it follows, whether the object there was told of it].</summary>
    public void SetAudioName(object?[] order)
    {
        name_bank = (string)order[0]!;
        tr_target = (SceneObject?)order[1];
        (ok_move, told) = ((bool)order[2]!, (bool)order[3]!);
        if (tr_target != null) Object.Position = tr_target.Position;
        active_timing = audio_this.Clip?.Length ?? 0;
        // The player's own sounds are in the ears, not in the street.
        audio_this.Spatial = tr_target is null or { Name: "Player" } ? 0 : 1;
        ok_active = true;
        audio_this.Play();
    }

    public void ReturnBank()
    {
        ok_active = false;
        if (told) tr_target?.TrySend(nameof(csHuman.AudioEnded), Object);
        csBank.BankInOut(name_bank, 1, Object);
    }

    protected override void Frame()
    {
        if (!ok_active) return;
        if (active_timing < 0)
        {
            ReturnBank();
            return;
        }
        if (ok_move && tr_target != null) Object.Position = tr_target.Position;
        active_timing -= Time.Delta;
    }
}
