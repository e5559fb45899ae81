namespace Tallowmark.Content;

sealed record Window(Side Side, float From, float To, float Sill);

sealed class Room(RoomKind kind, Plot plot, int number)
{
    public readonly RoomKind Kind = kind;
    public readonly Plot Plot = plot;

    /// <summary>Its place in the plan; what happens in one room never changes another.</summary>
    public readonly int Number = number;

    public readonly List<Doorway> Doorways = [];
    public readonly List<Window> Windows = [];

    public float Edge(Side side) => side switch
    {
        Side.North => Plot.North,
        Side.East => Plot.East,
        Side.South => Plot.South,
        _ => Plot.West,
    };
}
