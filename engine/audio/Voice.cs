using Raylib_cs;

namespace Wick;

/// <summary>What the sound device plays for one source. It is brought in line with the source in every frame.</summary>
abstract class Voice
{
    enum State { Silent, Playing, Held }

    State state;

    public void Sound(float volume, float pitch, float side, float position)
    {
        // the device can't play at no speed at all
        if (pitch <= 0)
        {
            Hold();
            return;
        }
        // the device counts from the right; even from far aside, both ears hear something
        Set(volume, pitch, .5f - .35f * side);
        if (state == State.Silent) Begin(position);
        if (state == State.Held) GoOn();
        state = State.Playing;
    }

    public void Hold()
    {
        if (state != State.Playing) return;
        Pause();
        state = State.Held;
    }

    public void End()
    {
        if (state != State.Silent) Cut();
        Leave();
    }

    /// <summary>Lets the device play what is left of a clip.</summary>
    public void Leave() => state = State.Silent;

    protected abstract void Set(float volume, float pitch, float pan);
    protected abstract void Begin(float position);
    protected abstract void Pause();
    protected abstract void GoOn();
    protected abstract void Cut();

    /// <summary>A short clip, unpacked once for all who play it. It always begins at its start.</summary>
    public sealed class Short(Sound unpacked) : Voice
    {
        readonly Sound sound = Raylib.LoadSoundAlias(unpacked);

        protected override void Set(float volume, float pitch, float pan)
        {
            Raylib.SetSoundVolume(sound, volume);
            Raylib.SetSoundPitch(sound, pitch);
            Raylib.SetSoundPan(sound, pan);
        }

        protected override void Begin(float position) => Raylib.PlaySound(sound);
        protected override void Pause() => Raylib.PauseSound(sound);
        protected override void GoOn() => Raylib.ResumeSound(sound);
        protected override void Cut() => Raylib.StopSound(sound);
    }

    /// <summary>Music, rain, a hum: read from the file while it plays, round and round without a gap.</summary>
    public sealed class Looping(Music stream) : Voice
    {
        readonly Music stream = stream with { Looping = true };

        protected override void Set(float volume, float pitch, float pan)
        {
            Raylib.SetMusicVolume(stream, volume);
            Raylib.SetMusicPitch(stream, pitch);
            Raylib.SetMusicPan(stream, pan);
            Raylib.UpdateMusicStream(stream);
        }

        protected override void Begin(float position)
        {
            Raylib.PlayMusicStream(stream);
            if (position > 0) Raylib.SeekMusicStream(stream, position);
        }

        protected override void Pause() => Raylib.PauseMusicStream(stream);
        protected override void GoOn() => Raylib.ResumeMusicStream(stream);
        protected override void Cut() => Raylib.StopMusicStream(stream);
    }
}
