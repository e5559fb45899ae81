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

/// <summary>What a room is for. Plans name them in their text.</summary>
enum RoomKind
{
    Living, Study, Bedroom, Child, Kitchen, Bath, Wc, Hall, Corridor,
    Sales, Pharmacy, GunShop, Diner, Office, Reception, Lobby, Store,
    MotelRoom, Ward, Surgery, Classroom, Nave, Sacristy, Council, PoliceHall, Cell, Armoury, Archive, Studio,
    Warehouse, Depot, Garage, WorkHall, Workshop, Plant, Laundry, Tunnel, TramShed,
    Shelter, Sleeping, Greenhouse, Mess, Sleepers, Command, Airlock,
    Lab, Control, Test, ColdStore, Atrium,
}

static class RoomKinds
{
    /// <summary>How unwilling people are to walk through a room on their way to another one.</summary>
    public static int Privacy(this RoomKind kind) => kind switch
    {
        RoomKind.Hall or RoomKind.Corridor or RoomKind.Reception or RoomKind.Nave or RoomKind.Sales or RoomKind.Lobby or RoomKind.Shelter
            or RoomKind.Warehouse or RoomKind.Garage or RoomKind.Tunnel or RoomKind.Atrium => 0,
        RoomKind.Living or RoomKind.Diner or RoomKind.Mess or RoomKind.PoliceHall or RoomKind.WorkHall or RoomKind.GunShop or RoomKind.Pharmacy
            or RoomKind.Sleeping or RoomKind.Control or RoomKind.Council or RoomKind.Test or RoomKind.TramShed or RoomKind.Studio => 1,
        RoomKind.Kitchen or RoomKind.Classroom or RoomKind.Office or RoomKind.Lab or RoomKind.Command or RoomKind.Greenhouse
            or RoomKind.ColdStore or RoomKind.Archive => 4,
        RoomKind.Bedroom or RoomKind.Child or RoomKind.Study or RoomKind.MotelRoom or RoomKind.Ward => 7,
        _ => 9,
    };
}
