namespace Tallowmark.Content;

/// <summary>A straight piece of wall between two rooms, or between a room and the outside.</summary>
/// <param name="RunsEast">From west to east, else from south to north.</param>
/// <param name="Low">The room to the south or west of it; null outside.</param>
/// <param name="High">The room to the north or east of it; null outside.</param>
readonly record struct WallPiece(bool RunsEast, float At, float From, float To, Room? Low, Room? High)
{
    public const float Outer = .6f, Inner = .45f;

    /// <summary>An outer wall behind everything: the only ones that one sees whole.</summary>
    public bool IsFar => High == null;

    public bool IsNear => Low == null;

    public float Thickness => IsFar || IsNear ? Outer : Inner;

    /// <summary>The middle of its thickness: outer walls stand outside the rooms.</summary>
    public float Line => IsFar ? At + Outer / 2 : IsNear ? At - Outer / 2 : At;

    public Room Inside => (Low ?? High)!;

    public Side Side => IsFar ? RunsEast ? Side.North : Side.East : RunsEast ? Side.South : Side.West;

    public bool Has(Doorway doorway) => doorway.RunsEast == RunsEast && doorway.Wall == At && doorway.Middle > From && doorway.Middle < To;
}
