namespace Wick;

/// <summary>A motion as it is written: keys, with swings and steps on top. Baking turns it into a <see cref="Clip"/>.</summary>
sealed class ClipDraft(string name, float length, bool loop, bool added)
{
    /// <summary>A pose to reach. <c>Stop</c> arrives at full speed (an impact), <c>Go</c> leaves at full speed.</summary>
    public sealed record Key(float Time, float[] Pose, bool Stop, bool Go);

    /// <summary>Breathing, swinging, trembling: a sine on one channel.</summary>
    public sealed record Wave(int Channel, float Size, float Cycles, float Phase);

    public string Name => name;
    public float Length => length;
    public bool Loop => loop;
    public bool Added => added;
    public float Hit { get; set; }
    public float SetOff => Gaits.Count > 0 ? length * Gaits[0].GroundPart / 2 : 0;

    public readonly List<Key> Keys = [];
    public readonly List<Wave> Waves = [];
    public readonly List<Gait> Gaits = [];

    public Clip Bake()
    {
        if (loop && Keys.Count > 1 && Keys[^1].Time < length) Keys.Add(Keys[0] with { Time = length });
        int last = (int)MathF.Round(length * Clip.Rate);
        var poses = new float[(last + 1) * Channel.Count];
        for (int frame = 0; frame <= last; frame++)
            Draw(frame / (float)Clip.Rate, poses.AsSpan(frame * Channel.Count, Channel.Count));
        if (Gaits.Count > 0) Settle(poses, last);
        return new Clip(this, poses);
    }

    void Draw(float time, Span<float> pose)
    {
        float turn = time / length;
        for (int channel = 0; channel < Channel.Count; channel++) pose[channel] = Curve(channel, time);
        foreach (var gait in Gaits) gait.AddTo(pose, turn, length);
        foreach (var wave in Waves) pose[wave.Channel] += wave.Size * MathF.Sin(MathF.Tau * (turn * wave.Cycles + wave.Phase));
    }

    /// <summary>Flows through the keys without ever shooting past one: the slope is 0 wherever a value turns round.</summary>
    float Curve(int channel, float time)
    {
        if (Keys.Count == 1 || time <= Keys[0].Time) return Keys[0].Pose[channel];
        if (time >= Keys[^1].Time) return Keys[^1].Pose[channel];

        int at = 0;
        while (at < Keys.Count - 2 && time >= Keys[at + 1].Time) at++;
        Key from = Keys[at], to = Keys[at + 1];
        float span = to.Time - from.Time, x = (time - from.Time) / span;
        float fast = 2.4f * Rise(at, channel) * span;
        float leave = from.Go ? fast : from.Stop ? 0 : Slope(at, channel) * span;
        float arrive = to.Stop ? fast : to.Go ? 0 : Slope(at + 1, channel) * span;

        float square = x * x, cube = square * x;
        return (2 * cube - 3 * square + 1) * from.Pose[channel] + (cube - 2 * square + x) * leave
            + (3 * square - 2 * cube) * to.Pose[channel] + (cube - square) * arrive;
    }

    float Rise(int key, int channel) =>
        (Keys[key + 1].Pose[channel] - Keys[key].Pose[channel]) / (Keys[key + 1].Time - Keys[key].Time);

    float Slope(int key, int channel)
    {
        int last = Keys.Count - 1;
        if (!loop && (key == 0 || key == last)) return 0;
        float before = Rise(key == 0 ? last - 1 : key - 1, channel), after = Rise(key == last ? 0 : key, channel);
        return before * after <= 0 ? 0 : 2 * before * after / (before + after);
    }

    /// <summary>A walker sinks when the legs are far apart. The skeleton would do it at the last moment; here it becomes a soft bob.</summary>
    static void Settle(float[] poses, int last)
    {
        const int Reach = 3;
        var sink = new float[last];
        for (int frame = 0; frame < last; frame++) sink[frame] = Skeleton.Sink(poses.AsSpan(frame * Channel.Count, Channel.Count));

        var deepest = new float[last];
        for (int frame = 0; frame < last; frame++)
            for (int near = -Reach; near <= Reach; near++)
                deepest[frame] = MathF.Max(deepest[frame], sink[(frame + near + last) % last]);

        for (int frame = 0; frame <= last; frame++)
            for (int near = -Reach; near <= Reach; near++)
                poses[frame * Channel.Count + Channel.Hip + 1] -= deepest[(frame + near + last) % last] / (2 * Reach + 1);
    }
}
