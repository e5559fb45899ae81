namespace Wick;

/// <summary>
/// Plays one clip. State and position are kept here, whether anybody can hear it or not: muted, at volume 0 or
/// without a sound device it still plays, and it goes on while game time stands still.
/// </summary>
public sealed class AudioSource : Component
{
    enum State { Stopped, Playing, Paused }

    State state;
    float position;
    Voice? voice;

    public AudioClip? Clip { get; set; }
    public float Volume { get; set; } = 1;

    /// <summary>1 plays as recorded; 0 holds the sound, silently.</summary>
    public float Pitch { get; set; } = 1;

    public bool Mute { get; set; }
    public bool Loop { get; set; }

    /// <summary>1 is heard from where it is, 0 everywhere alike.</summary>
    public float Spatial { get; set; }

    /// <summary>In space: as loud as recorded up to this distance.</summary>
    public float Near { get; set; } = 5;

    /// <summary>In space: silent from this distance on.</summary>
    public float Far { get; set; } = 40;

    /// <summary>How loud it is at the listener, from 0 to its volume.</summary>
    public float Heard => Mute ? 0 : Volume * Blend.Lerp(1, Reach(Vector3.Distance(Object.Position, Listener.Place)), Spatial);

    float Reach(float distance)
    {
        float left = Math.Clamp((Far - distance) / (Far - Near), 0, 1);
        return left * left;
    }

    /// <summary>Where in the picture it is: -1 far to the left, 1 far to the right.</summary>
    float Side
    {
        get
        {
            var way = Object.Position - Listener.Place;
            return Vector3.Dot(way, Camera.ViewRight) / (way.Length() + Near) * Spatial;
        }
    }

    public bool Playing => state == State.Playing;

    /// <summary>Seconds from the start of the clip.</summary>
    public float Position => position;

    /// <summary>Goes on after a pause, starts anew after a stop or the end.</summary>
    public void Play()
    {
        if (Clip == null || !Awake) return;
        if (state == State.Stopped) position = 0;
        state = State.Playing;
    }

    public void Pause()
    {
        if (state != State.Playing) return;
        state = State.Paused;
        voice?.Hold();
    }

    public void Stop()
    {
        state = State.Stopped;
        position = 0;
        voice?.End();
    }

    protected override void Deactivated() => Stop();

    protected internal override void Animate()
    {
        if (state != State.Playing || Clip == null) return;
        Sound(Clip);
        position += Time.RealDelta * Pitch;
        if (position < Clip.Length) return;
        if (Loop) position %= Math.Max(Clip.Length, 0.01f);
        else RingOut();
    }

    void Sound(AudioClip clip)
    {
        // a loop can begin anywhere: no file is opened before somebody hears it
        if (voice == null && Loop && Heard == 0) return;
        voice ??= Speakers.VoiceFor(clip, Loop);
        voice?.Sound(Heard, Pitch, Side, position);
    }

    /// <summary>The end by the clock. The device is a moment behind, and plays the rest.</summary>
    void RingOut()
    {
        voice?.Leave();
        Stop();
    }
}
