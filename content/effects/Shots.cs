using static Tallowmark.Content.Bursts;
using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>Everything that a shot leaves: fire at the muzzle, a line through the air, a casing, and what it hits.</summary>
static class Shots
{
    [Template("Prefab/Effect/GunFire_0")]
    static SceneObject MuzzleFire() => Effect(.7f,
        Glow(1, "FFE2A0", (0, .5f), (.05f, .07f), (.6f, .75f), spread: 5),
        Glow(2, "FF9A3C", (1, 2), (.05f, .07f), (.45f, .6f), spread: 5).At(0, 0, .25f),
        Glow(2, "FF8430", (2, 4), (.05f, .07f), (.25f, .4f), spread: 5).At(0, 0, .55f),
        Sparks(7, "FFD890", (14, 28), (.04f, .07f), spread: 65, fall: 0, size: .07f),
        Cloud(4, "A8A49A", (1, 3.5f), (.3f, .6f), (.3f, .5f), spread: 25, alpha: .22f))
        .Lit("FFC070", range: 7, intensity: 1.5f, seconds: .09f);

    /// <summary>Forward is away from whoever was hit. Part of the blood flies up, where it is seen from every side.</summary>
    [Template("Prefab/Effect/GunHit_0")]
    static SceneObject HitPerson() => Effect(1,
        Sparks(6, "FFE4C0", (12, 22), (.05f, .08f), spread: 80, fall: 0, size: .06f).At(0, 0, .5f),
        Chips(10, "8E2019", (1.5f, 4.5f), (.3f, .6f), (.08f, .18f), spread: 60).At(0, 0, .4f),
        Chips(7, "7A1F1A", (2.5f, 4.5f), (.35f, .6f), (.08f, .18f), spread: 50).Upwards().At(0, .3f, .3f),
        Cloud(4, "7A201A", (.6f, 1.8f), (.2f, .4f), (.4f, .65f), rise: -1, alpha: .65f).At(0, .2f, .5f));

    [Template("Prefab/Effect/GunHitObj_0")]
    static SceneObject HitWall() => Effect(1.1f,
        Cloud(6, "C4BAA6", (.8f, 3.2f), (.35f, .8f), (.3f, .55f), spread: 45, alpha: .5f),
        Chips(8, "7C7466", (2.5f, 6), (.3f, .6f), (.07f, .16f), spread: 50),
        Sparks(4, "FFDFA0", (8, 15), (.06f, .12f), spread: 65));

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
