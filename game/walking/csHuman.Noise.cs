namespace Tallowmark;

/// <summary>What others hear of somebody: the message "SendNoise".</summary>
/// <param name="Reach">How far it is heard.</param>
/// <param name="Source">The tag of who makes it.</param>
public readonly record struct Noise(Vector3 Place, float Reach, string Source);

/// <summary>Steps, what others hear of somebody, and the sounds of their work.</summary>
public partial class csHuman
{
    /// <summary>What a ground sounds like under a foot, and how far.</summary>
    sealed record Ground(float Loudness, string[] Clips)
    {
        public static Ground Of(float loudness, string clip, int from, int to) =>
            new(loudness, [.. Enumerable.Range(from, to - from).Select(number => clip + number)]);
    }

    static readonly Dictionary<string, Ground> grounds = new()
    {
        ["CONCRETE"] = Ground.Of(3, "StepConc_", 0, 2),
        ["GRASS"] = Ground.Of(1.8f, "StepGrass_", 0, 3),
        ["WOOD"] = Ground.Of(4.2f, "StepWood_", 0, 3),
        ["WATER"] = Ground.Of(5.5f, "StepWater_", 0, 4),
        ["DIRTY"] = Ground.Of(3.6f, "StepDirty_", 0, 4),
        ["DIRT"] = Ground.Of(3.6f, "StepDirty_", 0, 4),
        ["CLAY"] = Ground.Of(2.5f, "StepGrass_", 3, 6),
        ["GLAY"] = Ground.Of(2.5f, "StepGrass_", 3, 6),
    };

    static readonly Ground unknown = Ground.Of(0, "StepGrass_", 0, 3);

    readonly List<SceneObject> hearers = [];
    float timing_step;

    void ActiveFootStep(int state_moving)
    {
        if (Use.CCD(num_mychar) == null) return;
        if (state_moving is 0 or 3)
        {
            // The first step comes soon after setting off.
            timing_step = 0.2f;
            return;
        }
        bool runs = state_moving == 2;
        timing_step += Time.Delta;
        if (timing_step <= (runs ? 0.3f : 0.4f)) return;
        timing_step = 0;
        if (Physics.Ray(Object.Position + Vector3.UnitY, -Vector3.UnitY, 1.4f, Layer.Mask(Layer.Ground), out var hit))
            Tread(grounds.GetValueOrDefault(hit.Object.Tag, unknown), runs);
    }

    void Tread(Ground ground, bool runs)
    {
        PlaySound(ground.Clips[Rand.Range(0, ground.Clips.Length)]);

        float radius = 1;
        if (ground != unknown) radius += ground.Loudness - 0.005f * Dexterity;
        if (runs && radius > 0.01f) ActiveNoise(3 * radius);
        else if (!runs && radius > 2.5f) ActiveNoise(radius);
    }

    /// <summary>Everybody else within that distance hears something from here.</summary>
    public void ActiveNoise(float dis_noise)
    {
        Physics.Overlap(Object.Position + Shoulder, dis_noise, Layer.Mask(Layer.Character), hearers);
        Noise noise = new(Object.Position, dis_noise, Object.Tag);
        foreach (var hearer in hearers)
            if (hearer != Object) hearer.TrySend("SendNoise", noise);
    }

    // ---- the sounds of its work

    /// <summary>The emitter of the long sound that it makes now.</summary>
    SceneObject? obj_audiotemp;

    /// <summary>Plays a sound here once. A reported one is remembered, so that breaking off the work can silence it.</summary>
    protected void PlaySound(string clip, bool follow = false, bool report = false) => new Cue(clip, Object, follow, report).Play();

    void GetAudio(SceneObject obj_temp) => obj_audiotemp = obj_temp;

    /// <summary>A sound has ended: its emitter may soon be somebody else's.</summary>
    public void AudioEnded(SceneObject emitter)
    {
        if (obj_audiotemp == emitter) obj_audiotemp = null;
    }

    void StopAudio()
    {
        if (obj_audiotemp is not { Active: true } emitter) return;
        obj_audiotemp = null;
        emitter.Send(nameof(csAudio.ReturnBank));
    }
}
