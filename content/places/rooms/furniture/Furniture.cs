namespace Tallowmark.Content;

/// <summary>
/// Something that people put into a room. It is drawn round the middle of its footprint, with its back to +z, where the wall
/// is, and its front to -z.
/// </summary>
sealed record Furniture(string Name, float Width, float Depth, float Height, Action<MeshKit> Draw)
{
    /// <summary>Free floor that people need before it.</summary>
    public float Front { get; init; } = 1.5f;

    /// <summary>How far it stands off the wall: somebody works behind a counter.</summary>
    public float OffWall { get; init; }

    /// <summary>Its row among the things that can be searched or used; 0 for scenery.</summary>
    public int Row { get; init; }

    /// <summary>Stands flush beside others of its kind.</summary>
    public bool Fitted { get; init; }

    /// <summary>Hangs on the wall, or lies flat: nobody bumps into it.</summary>
    public bool Passable { get; init; }

    /// <summary>A piece of the game's list of things to search, as it looks in this house.</summary>
    /// <param name="usable">False for plain scenery that looks the same.</param>
    public static Furniture Of(int row, int cloth, int wood, bool usable)
    {
        var piece = UsableObjects.Piece(row)!;
        // what can't be searched mostly stands open and empty already
        return new($"object {row}", piece.Width + .1f, piece.Depth + .1f, piece.Height, kit => piece.Draw(kit, new(kit.Chance(.35f), cloth, wood)))
        {
            Front = 1.6f,
            Row = usable ? row : 0,
            Fitted = row is 6 or 7 or 8 or 10 or 18 or 26 or 33 or 35,
        };
    }
}
