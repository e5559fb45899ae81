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

    /// <summary>Rails run through it, lengthwise; this is their middle. One can walk beside them.</summary>
    public float? Track => Kind switch
    {
        RoomKind.Tunnel => (Plot.Width > Plot.Depth ? Plot.Middle.Y : Plot.Middle.X) - 1,
        RoomKind.TramShed => (Plot.Width > Plot.Depth ? Plot.North : Plot.East) - 2.5f,
        _ => null,
    };

    public float Edge(Side side) => side switch
    {
        Side.North => Plot.North,
        Side.East => Plot.East,
        Side.South => Plot.South,
        _ => Plot.West,
    };
}
