namespace Tallowmark;

/// <summary>What a gun throws out after a shot: its model and size, how it rings, how fast it flies.</summary>
public sealed record Casing(int Kind, string Model, Vector3 Size, string Clip, int FirstClip, float Speed)
{
    static readonly Vector3 small = new(0.3f, 0.3f, 0.8f);

    public static readonly Casing
        Pistol = new(1, "Bullet_0", small, "Pistol_Bullet_", 2, 5),
        Smg = new(1, "Bullet_0", small, "SMG_Bullet_", 0, 7),
        Minigun = new(1, "Bullet_0", small, "MiniGun_Bullet_", 0, 3),
        Shell = new(2, "Bullet_1", new(0.5f, 0.5f, 1), "Shotgun_Bullet_", 0, 5),
        Rifle = new(3, "Bullet_0", new(0.4f, 0.4f, 1), "Rifle_Bullet_", 0, 10);

    /// <summary>To the right and up, seen from the shooter. The barrels of a minigun just let it drop.</summary>
    public Vector3 Flight() => Speed * (this == Minigun
        ? new Vector3(Rand.Range(-0.5f, 0.5f), Rand.Range(0, 0.2f), Rand.Range(-0.4f, 0.4f))
        : new Vector3(Rand.Range(0.7f, 1.2f), Rand.Range(0.75f, 1.25f), Rand.Range(-0.4f, 0.4f)));
}
