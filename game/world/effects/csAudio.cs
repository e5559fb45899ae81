namespace Tallowmark;

/// <summary>Plays one sound once, then goes back to the pool.</summary>
public partial class csAudio : Component
{
    public void SetAudioName(object?[] order) { }
}
