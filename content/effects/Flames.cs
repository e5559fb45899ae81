using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>Fires and clouds that last: the game starts and stops them.</summary>
static class Flames
{
    /// <summary>The flames of a fire place or of a burning body.</summary>
    /// <param name="size">1: a camp fire.</param>
    public static SceneObject Fire(float size) => Node("FireEff",
        // The flames point up, and their own smoke rises ahead of them.
        Node("Smoke").At(0, 0, 1.1f * size).With<Particles>(p =>
        {
            Lasting(p, ParticleLook.Cloud, rate: 5, "4E4A48", .35f);
            (p.Radius, p.Spread, p.Speed, p.Life, p.Size, p.Growth) = (.2f * size, 10, (.8f, 1.4f), (1.4f, 2.4f), (.4f * size, .7f * size), 3);
            (p.Gravity, p.Wind) = (-.5f, .8f);
            p.AtOnce = true;
        }))
        .Turned(0, pitch: -90).With<Particles>(p =>
        {
            Lasting(p, ParticleLook.Glow, rate: 34, "FFA63C", .8f);
            (p.Radius, p.Spread, p.Speed, p.Life, p.Size, p.Growth) = (.38f * size, 12, (.9f, 2.2f), (.35f, .8f), (.5f * size, .9f * size), .25f);
            p.EndColor = Color.Hex("D8401C", 0);
            p.Gravity = -1.2f;
        })
        .With<AudioSource>(crackle => (crackle.Clip, crackle.Loop, crackle.Spatial, crackle.Near, crackle.Far) = (Sounds.Clip("Fire"), true, 1, 3, 18))
        .With<AmbientSound>(crackle => crackle.While = fire => fire.Get<Particles>()!.Playing);

    /// <summary>Infected air, about four units wide.</summary>
    public static SceneObject Virus() => Node("VirusEff").At(0, .7f).Turned(0, pitch: -90).With<Particles>(p =>
    {
        Lasting(p, ParticleLook.Cloud, rate: 5, "8FA84E", .34f);
        (p.Maximum, p.Radius, p.Spread, p.Speed, p.Life, p.Size, p.Growth) = (40, 1.7f, 80, (.05f, .25f), (3, 6), (1.1f, 1.9f), 1.5f);
        p.Wind = .12f;
    });

    static void Lasting(Particles p, ParticleLook look, float rate, string color, float alpha)
    {
        (p.Look, p.Rate, p.AtOnce) = (look, rate, false);
        p.Color = Color.Hex(color, alpha);
    }

    // The light stands close over the body: a stronger one would drown the flames.
    [Template("Prefab/Other/FireHuman")]
    static SceneObject BurningBody() => Node("", Fire(.8f)).OnLayer(Layer.Debris)
        .With<Light>(l => (l.Range, l.Intensity, l.Color) = (9, 3, Color.Hex("804D24"))).With<csFireHuman>();

    // ---- what spitters throw and leave

    static readonly Mesh glob = Mesh.Make(kit =>
    {
        (kit.Soft, kit.Flat) = (.4f, true);
        kit.Glowing(0x9BD048).Blob(default, new(.8f), .12f, 0);
    });

    /// <summary>The game shows it at a third of this size.</summary>
    [Template("Prefab/Other/ZombieRange")]
    static SceneObject Spit() => Glob().With<csZombieRange>();

    [Template("Prefab/Other/ZombieRangeDefence")]
    static SceneObject SpitAtTheFence() => Glob().With<csZombieRangeDefence>();

    static SceneObject Glob() =>
        Node("",
            Node("Obj").With<Renderer>(r => r.Mesh = glob),
            Node("Eff_0").With<Particles>(p =>
            {
                Lasting(p, ParticleLook.Glow, rate: 40, "A6E04A", .6f);
                (p.Radius, p.Round, p.Spread, p.Speed, p.Life, p.Size, p.Growth) = (.15f, true, 180, (0, .4f), (.25f, .5f), (.8f, 1.6f), .2f);
                p.Gravity = 2;
            }))
        .OnLayer(Layer.Debris)
        .With<SphereCollider>(c => (c.Radius, c.Trigger) = (.8f, true)).With<Body>(b => b.Gravity = false);

    [Template("Prefab/Other/ZombieRangeVirus")]
    static SceneObject LeftCloud() => Node("", Virus()).With<csZombieRangeVirus>();
}
