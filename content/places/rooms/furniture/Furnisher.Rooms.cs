/*
 * Picks the furnishing routine for one room by Room.Kind, and places the single pieces that tell
 * of the house or of what happened in it. Furnish asks Wishes for a method and runs it;
 * AddShowpiece and AddTrace bypass that choice and try one piece at most. They share the room's
 * floor, its taken plots and its random stream, so the order of the calls decides who gets a place
 * and what is drawn.
 */
using static Tallowmark.Content.UsableObjects;

namespace Tallowmark.Content;

/// <summary>What each kind of room wants.</summary>
sealed partial class Furnisher
{
    public void Furnish() => Wishes()();

    /// <summary>What only this house has comes first: it gets the best wall, before there are windows in it.</summary>
    public void AddShowpiece(Furniture? piece)
    {
        if (piece == null) return;
        // Front is the depth of free floor that Fits demands before a piece, so only a piece
        // without one may go to the middle. goals[0] is the point 1.3 inside the first doorway, so
        // the room must have a goal by now.
        if (piece.Front > 0) Wall(piece, -.4f, farWalls, near: goals[0], pull: .15f);
        else Middle(piece);
    }

    /// <summary>
    /// Returns the method without running it, so a kind without an arm throws before Furnish has
    /// placed anything.
    /// </summary>
    Action Wishes() => Room.Kind switch
    {
        RoomKind.Living => Living,
        RoomKind.Study => Study,
        RoomKind.Bedroom or RoomKind.MotelRoom => Bedroom,
        RoomKind.Child => Child,
        RoomKind.Kitchen => Kitchen,
        RoomKind.Bath => Bathroom,
        RoomKind.Wc => Lavatory,
        RoomKind.Hall or RoomKind.Corridor => Passage,
        RoomKind.Sales => Sales,
        RoomKind.Pharmacy => Pharmacy,
        RoomKind.GunShop => GunShop,
        RoomKind.Diner => Diner,
        RoomKind.Office => Office,
        RoomKind.Reception => Reception,
        RoomKind.Lobby => Lobby,
        RoomKind.Store => Store,
        RoomKind.Ward => Ward,
        RoomKind.Surgery => Surgery,
        RoomKind.Classroom => Classroom,
        RoomKind.Nave => Nave,
        RoomKind.Sacristy => Sacristy,
        RoomKind.Council => Council,
        RoomKind.PoliceHall => PoliceHall,
        RoomKind.Cell => Cell,
        RoomKind.Armoury => Armoury,
        RoomKind.Archive => Archive,
        RoomKind.Studio => Studio,
        RoomKind.Warehouse => Warehouse,
        RoomKind.Depot => Depot,
        RoomKind.Garage => Garage,
        RoomKind.WorkHall => WorkHall,
        RoomKind.Workshop => Workshop,
        RoomKind.Plant => Machines,
        RoomKind.Laundry => Laundry,
        RoomKind.Tunnel => Tunnel,
        RoomKind.TramShed => TramShed,
        RoomKind.Shelter => Shelter,
        RoomKind.Sleeping => Sleeping,
        RoomKind.Greenhouse => Greenhouse,
        RoomKind.Mess => Mess,
        RoomKind.Sleepers => Sleepers,
        RoomKind.Command => Command,
        RoomKind.Airlock => Airlock,
        RoomKind.Lab => Lab,
        RoomKind.Control => Control,
        RoomKind.Test => Test,
        RoomKind.ColdStore => ColdStore,
        RoomKind.Atrium => Atrium,
        _ => throw new InvalidOperationException($"nobody knows how to furnish {Room.Kind}"),
    };

    /// <summary>The large piece that tells what happened here.</summary>
    public void AddTrace(Happening what)
    {
        if (what == Happening.LastStand) Middle(ArmyFurniture.Cover, random.Next(-12, 12));
        // The or patterns all belong to the one "is" test, so Looted is required for each of the
        // five kinds.
        if (what == Happening.Looted && Room.Kind is RoomKind.Sales or RoomKind.GunShop or RoomKind.Pharmacy or RoomKind.Archive or RoomKind.Living)
            Middle(ShopFurniture.FallenShelf, random.Next(-14, 14));
        if (what == Happening.Flight) Loose(Suitcase);
    }
}
