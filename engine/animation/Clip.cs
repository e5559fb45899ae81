namespace Wick;

/// <summary>One motion, baked to 40 poses a second.</summary>
public sealed class Clip
{
    public const int Rate = 40;

    public string Name { get; }
    public float Length { get; }
    public bool Loop { get; }

    /// <summary>Laid over whatever plays: its poses are differences that begin and end with nothing.</summary>
    public bool Added { get; }

    /// <summary>When the blow of this motion lands, in seconds; 0 without one.</summary>
    public float Hit { get; }

    /// <summary>Where a standing person enters a gait: one foot below the body, the other passing.</summary>
    public float SetOff { get; }

    readonly float[] poses;
    readonly int last;

    internal Clip(ClipDraft draft, float[] poses)
    {
        (Name, Length, Loop, Added, Hit, SetOff) = (draft.Name, draft.Length, draft.Loop, draft.Added, draft.Hit, draft.SetOff);
        this.poses = poses;
        last = poses.Length / Channel.Count - 1;
    }

    Clip(string name, Clip of, float[] poses)
    {
        (Name, Length, Loop, Added, Hit, SetOff) = (name, of.Length, of.Loop, of.Added, of.Hit, of.SetOff);
        this.poses = poses;
        last = of.last;
    }

    public void Sample(float time, Span<float> pose)
    {
        float at = (Loop ? time % Length : Math.Clamp(time, 0, Length)) * Rate;
        int frame = Math.Min((int)at, last);
        float part = at - frame;
        var from = poses.AsSpan(frame * Channel.Count, Channel.Count);
        var to = poses.AsSpan(Math.Min(frame + 1, last) * Channel.Count, Channel.Count);
        for (int channel = 0; channel < Channel.Count; channel++)
            pose[channel] = from[channel] + (to[channel] - from[channel]) * part;
    }

    internal Clip Mirrored(string name)
    {
        var mirrored = new float[poses.Length];
        for (int at = 0; at < poses.Length; at += Channel.Count)
            Channel.Mirror(poses.AsSpan(at, Channel.Count), mirrored.AsSpan(at, Channel.Count));
        return new Clip(name, this, mirrored);
    }
}
