namespace Wick;

/// <summary>
/// One running clip. A new one starts at once; the difference to the old pose is carried along and dies away, so two clips
/// are never sampled side by side.
/// </summary>
public sealed class Track
{
    readonly float[] last = new float[Channel.Count], carried = new float[Channel.Count];
    float fade, left, speed = 1;

    public Clip? Clip { get; private set; }
    public float Time { get; private set; }
    public bool Done => Clip == null || !Clip.Loop && Time >= Clip.Length;

    /// <summary>The person sits, kneels or crouches.</summary>
    public bool Low => last[Channel.Hip + 1] < -.4f;

    public void Play(Clip clip, float fade, float speed = 1, float from = 0)
    {
        (Clip, Time, this.speed) = (clip, from, speed);
        this.fade = left = fade;
        if (fade <= 0) return;
        clip.Sample(from, carried);
        for (int channel = 0; channel < Channel.Count; channel++) carried[channel] = last[channel] - carried[channel];
    }

    /// <summary>Moves on and writes the pose.</summary>
    public void Step(float seconds, Span<float> pose)
    {
        Time += seconds * speed;
        if (Clip!.Loop && Time >= Clip.Length) Time %= Clip.Length;
        Clip.Sample(Time, pose);
        if (left > 0)
        {
            left = MathF.Max(0, left - seconds);
            Carry(pose, Blend.Ease(left / fade));
        }
        pose.CopyTo(last);
    }

    /// <summary>Moves on and lays the clip over a pose; nothing once it has ended.</summary>
    public void StepOver(float seconds, Span<float> pose)
    {
        if (Done)
        {
            last.AsSpan().Clear();
            return;
        }
        Span<float> added = stackalloc float[Channel.Count];
        Step(seconds, added);
        for (int channel = 0; channel < Channel.Count; channel++) pose[channel] += added[channel];
    }

    void Carry(Span<float> pose, float weight)
    {
        for (int channel = 0; channel < Channel.Count; channel++) pose[channel] += carried[channel] * weight;
        StepAcross(pose, Channel.FootL, weight);
        StepAcross(pose, Channel.FootR, weight);
    }

    /// <summary>A lifted foot comes down early, and one that has to go somewhere else steps there instead of sliding.</summary>
    void StepAcross(Span<float> pose, int foot, float weight)
    {
        float down = MathF.Pow(weight, 5) - weight;
        float lift = MathF.Min(.16f, .4f * MathF.Abs(carried[foot + 2])) * 4 * weight * (1 - weight);
        pose[foot + 1] += carried[foot + 1] * down + lift;
    }
}
