using static Tallowmark.Content.Bursts;
using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>Everything that a shot leaves: fire at the muzzle, a line through the air, a casing, and what it hits.</summary>
static class Shots
{
    [Template("Prefab/Effect/GunFire_0")]
    static SceneObject MuzzleFire() => Effect(.7f,
        Glow(2, "FFD27A", (.5f, 1.5f), (.05f, .08f), (.8f, 1.1f), spread: 5),
        Glow(4, "FF9A3C", (5, 9), (.04f, .08f), (.3f, .5f), spread: 8),
        Sparks(5, "FFE6A8", (12, 20), (.05f, .1f), spread: 16, fall: 0),
        Cloud(3, "9A968C", (.8f, 2), (.3f, .6f), (.2f, .35f), spread: 20, alpha: .35f))
        .Lit("FFC070", range: 7, intensity: 1.5f, seconds: .09f);

    /// <summary>Forward is away from whoever was hit.</summary>
    [Template("Prefab/Effect/GunHit_0")]
    static SceneObject HitPerson() => Effect(1,
        Chips(11, "7A1F1A", (1.5f, 5), (.35f, .7f), (.07f, .16f), spread: 45),
        Cloud(4, "6E201C", (.5f, 1.6f), (.25f, .5f), (.25f, .45f), rise: -1, alpha: .55f));

    [Template("Prefab/Effect/GunHitObj_0")]
    static SceneObject HitWall() => Effect(1.1f,
        Cloud(5, "B8AE9C", (.6f, 2.2f), (.35f, .8f), (.22f, .4f), spread: 50, alpha: .5f),
        Chips(6, "8C8474", (2, 5), (.3f, .6f), (.05f, .1f), spread: 55),
        Sparks(3, "FFDFA0", (5, 9), (.06f, .14f), spread: 60));

    [Template("Prefab/Effect/BulletTrail_0")]
    static SceneObject Tracer() => Node("").With<LineStrip>(line => (line.Width, line.Color, line.EndColor) = (.07f, Color.Hex("FFE9B4", .1f), Color.Hex("FFE9B4", .85f)));

    /// <summary>Large enough to be seen; the game makes it slimmer for each sort of gun.</summary>
    [Template("Prefab/Other/Bullet_0")]
    static SceneObject Casing() => Ejected(casing);

    [Template("Prefab/Other/Bullet_1")]
    static SceneObject Shell() => Ejected(shell);

    static readonly Mesh casing = Mesh.Make(kit =>
    {
        kit.Flat = true;
        kit.Smooth(0xE0B552).Forward(0, 0, -.14f, 6, (.12f, 0), (.12f, .22f), (.08f, .28f));
        kit.Smooth(0x6B5426).Forward(0, 0, -.145f, 6, (.135f, 0), (.135f, .025f));
    });

    static readonly Mesh shell = Mesh.Make(kit =>
    {
        kit.Flat = true;
        kit.Smooth(0xA8402F).Forward(0, 0, -.08f, 7, (.13f, 0), (.13f, .22f));
        kit.Smooth(0xE0B552).Forward(0, 0, -.14f, 7, (.145f, 0), (.145f, .07f));
    });

    static SceneObject Ejected(Mesh mesh) => Node("").OnLayer(Layer.Debris)
        .With<Renderer>(r => r.Mesh = mesh)
        .With<BoxCollider>(box => box.Size = new(.25f, .25f, .28f))
        .With<Body>().With<csBullet>();
}
