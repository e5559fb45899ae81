namespace Wick;

/// <summary>
/// Simple motion in game time: a marker that turns and bobs, a spinning barrel, a sign that swells.
/// It is laid over the authored pose, and what a motion doesn't use it leaves alone.
/// </summary>
public sealed class ClipPlayer : Component
{
    /// <param name="Spin">Degrees a second about each axis.</param>
    /// <param name="Swing">Units to either side, there and back in <paramref name="Period"/> seconds.</param>
    /// <param name="Swell">Part of the size by which it grows and shrinks in the same time.</param>
    public sealed record Motion(string Name, Vector3 Spin = default, Vector3 Swing = default, float Swell = 0, float Period = 1);

    Vector3 position, angles, scale;
    Motion? playing;
    float time;

    /// <summary>What it can play; the first is the default.</summary>
    public Motion[] Motions = [];

    /// <summary>The part that moves: the object itself when there is none.</summary>
    public SceneObject? Part;

    public float Speed = 1;

    /// <summary>Starts by itself whenever the object comes on.</summary>
    public bool PlaysAtOnce = true;

    /// <summary>Plays the motion of that name, or the default one. One that runs already goes on.</summary>
    public void Play(string? name = null)
    {
        var next = name == null ? Motions.FirstOrDefault() : Array.Find(Motions, motion => motion.Name == name);
        if (next == null || next == playing) return;
        Stop();
        var part = Part ?? Object;
        (position, angles, scale) = (part.LocalPosition, part.LocalAngles, part.LocalScale);
        (playing, time) = (next, 0);
    }

    /// <summary>Ends the motion; the part goes back to where it began.</summary>
    public void Stop()
    {
        if (playing == null) return;
        time = 0;
        Lay(playing);
        playing = null;
    }

    protected override void Activated()
    {
        if (PlaysAtOnce) Play();
    }

    protected override void Deactivated() => Stop();

    protected internal override void Animate()
    {
        if (playing == null || Time.Delta == 0) return;
        time += Time.Delta * Speed;
        Lay(playing);
    }

    void Lay(Motion motion)
    {
        var part = Part ?? Object;
        float swing = MathF.Sin(time / motion.Period * MathF.Tau);
        if (motion.Spin != default) part.LocalAngles = angles + motion.Spin * time;
        if (motion.Swing != default) part.LocalPosition = position + motion.Swing * swing;
        if (motion.Swell != 0) part.LocalScale = scale * (1 + motion.Swell * swing);
    }
}
