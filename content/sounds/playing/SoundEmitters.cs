using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>One for each sound of the game's list: it plays its clip where it is put, then goes back to the pool.</summary>
static class SoundEmitters
{
    /// <summary>How far off a sound is heard as it is, and where it ends. The first beginning that fits counts.</summary>
    static readonly (string Beginning, float Near, float Far)[] reach =
    [
        ("Bomb_0", 5, 40), ("Bomb_", 15, 120),
        ("Pistol_Bullet", 3, 20), ("SMG_Bullet", 3, 20), ("Rifle_Bullet", 3, 20),
        ("Shotgun_Bullet", 3, 20), ("MiniGun_Bullet", 3, 20), ("Shotgun_Reload", 3, 20),
        ("Pistol_", 10, 90), ("Reverb_", 10, 90), ("Assault_", 10, 90), ("SMG_", 10, 90), ("Shotgun_", 10, 90), ("Sniper_", 10, 90), ("MiniGun_", 10, 90),
        ("Melee", 5, 40), ("ZombieRange", 5, 40), ("Sil", 5, 30), ("Door", 5, 40), ("BunkerDoor", 5, 40), ("FenceOpen", 5, 40), ("Manhole", 5, 40),
        ("House", 5, 40), ("BoxOpen", 5, 40), ("WaterIn", 5, 40), ("Spark", 5, 40),
        ("", 3, 20),
    ];

    [Template("Prefab/Audio/Weapon/{name}")]
    [Template("Prefab/Audio/Nomal/{name}")]
    static SceneObject Emitter(string name)
    {
        var (_, near, far) = Array.Find(reach, r => name.StartsWith(r.Beginning, StringComparison.Ordinal));
        return Node("").Tagged("AUDIO")
            .With<AudioSource>(source => (source.Clip, source.Near, source.Far) = (AudioClip.Find(Sounds.Folder + name), near, far))
            .With<csAudio>()
            .With<VariedPitch>(varied => varied.Most = Spread(name));
    }

    /// <summary>How much higher or lower it may come out: what comes from hands, feet and powder is never the same twice.</summary>
    static float Spread(string name) =>
        name.StartsWith("Step") || name.Contains("_Bullet_") ? .07f
        : name.StartsWith("Melee") || name.StartsWith("Zombie") ? .05f
        : Array.Exists(["Pistol_", "Reverb_", "Assault_", "SMG_", "Shotgun_",
            "Sniper_", "MiniGun_", "Sil", "BoxOpen", "Door", "GetItem", "DropItem"], name.StartsWith) ? .025f
        : 0;
}

/// <summary>Every time the sound on this object begins, it is a little higher or lower.</summary>
sealed class VariedPitch : Component
{
    AudioSource? source;

    public float Most { get; set; }

    protected override void Activated()
    {
        source ??= Object.Get<AudioSource>();
        if (source != null && Most > 0) source.Pitch = 1 + Most * (Random.Shared.NextSingle() * 2 - 1);
    }
}
