namespace Wick;

/// <summary>How a source is heard, if there is a device.</summary>
public sealed partial class AudioSource
{
    Voice? voice;

    /// <summary>How loud it is at the listener, from 0 to its volume.</summary>
    public float Heard => Mute ? 0 : Volume * Blend.Lerp(1, Reach(Vector3.Distance(Object.Position, Listener.Place)), Spatial);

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
}
