namespace Tallowmark;

/// <summary>How guns of a table row sound and are handled. What they do is in the table itself.</summary>
/// <param name="Shot">Clip of the shot without its number.</param>
/// <param name="Sounds">How many such clips there are.</param>
/// <param name="Burst">Seconds within which the next shot is less well aimed.</param>
/// <param name="Beam">How far the dot of a laser sight is seen.</param>
/// <param name="Deed">The group of guns whose use the player's achievements count.</param>
/// <param name="Reload">Number of the clip for a new magazine.</param>
public sealed record Firearm(string Shot, int Sounds, float Burst, float Beam, int Deed, int Reload, Casing? Casing)
{
    static readonly Firearm unknown = new("", 0, 0, 0, 0, 0, null);

    static readonly Dictionary<int, Firearm> models = new()
    {
        [15] = new("Pistol_", 2, 1, 4, 4, 4, Casing.Pistol),
        [16] = new("Reverb_", 2, 1, 4, 4, 7, Casing.Pistol),
        [17] = new("Assault_0_", 3, 1.5f, 4, 4, 3, Casing.Rifle),
        [18] = new("Pistol_", 2, 1.5f, 7, 5, 1, Casing.Pistol),
        [19] = new("SMG_0_", 3, 2, 7, 5, 2, Casing.Smg),
        [20] = new("SMG_1_", 2, 2, 7, 5, 2, Casing.Smg),
        [21] = new("Shotgun_0_", 3, 1, 3, 6, 9, Casing.Shell),
        [22] = new("Shotgun_0_", 3, 3, 3, 6, 0, Casing.Shell) { LoadsShells = true, WorkedByHand = true },
        [23] = new("Shotgun_1_", 2, 3, 3, 6, 0, Casing.Shell) { LoadsShells = true, WorkedByHand = true },
        [24] = new("Assault_0_", 3, 2.5f, 15, 7, 5, Casing.Rifle),
        [25] = new("Assault_1_", 3, 2.5f, 15, 7, 7, Casing.Rifle),
        [26] = new("Sniper_", 3, 3, 20, 7, 8, Casing.Rifle) { WorkedByHand = true },
        [27] = new("MiniGun_", 3, 4, 3, 8, 0, Casing.Minigun),
        [41] = new("Assault_0_", 3, 1.5f, 7, 4, 2, Casing.Rifle),
        [42] = new("Shotgun_0_", 3, 1, 3, 6, 0, Casing.Shell) { LoadsShells = true, FiresAll = true },
        [43] = new("Shotgun_1_", 2, 2, 3, 6, 8, Casing.Shell),
    };

    public static Firearm Of(int row) => models.GetValueOrDefault(row, unknown);

    /// <summary>Shells go in one by one.</summary>
    public bool LoadsShells { get; init; }

    /// <summary>All barrels go off at once.</summary>
    public bool FiresAll { get; init; }

    /// <summary>A pump or bolt is heard after each shot.</summary>
    public bool WorkedByHand { get; init; }
}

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
