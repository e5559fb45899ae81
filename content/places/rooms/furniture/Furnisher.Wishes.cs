/*
 * Ties a room's kind to its furnishing method and holds what those methods share: the row numbers
 * of usable objects and the rule for when such an object works. Furnish runs the method that
 * Wishes returns, and that method turns rows into furniture through Usable. AddMark, AddMachine
 * and AddTrace place single pieces outside that choice. They all compete for the same floor, so a
 * piece placed earlier can keep a later one out.
 */
namespace Tallowmark.Content;

/// <summary>What each kind of room wants.</summary>
sealed partial class Furnisher
{
    // rows of the game's table of usable objects
    const int
        CardboardBox = 1, Crate = 2, StorageBox = 3, Bin = 4, Drawers = 5, KitchenCupboard = 6, Fridge = 7, Locker = 8, Safe = 9, Bookshelf = 10,
        Desk = 11, Wardrobe = 12, Till = 13, DrinksMachine = 14, MedicineMachine = 15, AmmunitionMachine = 16, MedicineCabinet = 18, ToolChest = 19,
        ShopShelf = 20, Rucksack = 21, Van = 23, GunCabinet = 26, Handbag = 27, SportsBag = 30, BinBag = 31, Suitcase = 32, FilingCabinet = 33,
        SchoolLocker = 35, Traveller = 36, Bedside = 39, OfferBox = 40, Workbench = 41, AmmunitionBench = 43, BombBench = 44, Radio = 45, Terminal = 47,
        Storage = 49;

    /// <summary>
    /// Depends on taste alone, so rooms furnished with the same taste get the same cloth.
    /// </summary>
    int Cloth => Decor.Of(taste).Cloth;

    /// <summary>Where a shelter is, people keep house; elsewhere the same things are scenery. Devices of the story stand in their own places.</summary>
    Furniture Usable(int row) => Furniture.Of(row, Cloth, Decor.Of(taste).Trim, usable: row switch
    {
        OfferBox or Workbench or AmmunitionBench or BombBench or Storage => premises.IsShelter && Room.Kind == RoomKind.Shelter,
        Radio => false,
        Terminal => premises.Needs.Contains(Terminal),
        _ => true,
    });

    /// <summary>
    /// The first pair of brackets chooses the method, the second runs it.
    /// </summary>
    public void Furnish() => Wishes()();

    /// <summary>What only this house has comes first: it gets the best wall, before there are windows in it.</summary>
    public void AddMark(Furniture? mark)
    {
        if (mark == null) return;
        // A mark with a Front needs free floor before it and goes to a far wall, drawn towards the
        // first doorway's goal; goals must not be empty. If no wall takes it, the middle is not
        // tried instead.
        if (mark.Front > 0) Wall(mark, -.4f, farWalls, near: goals[0], pull: .15f);
        else Middle(mark);
    }

    /// <summary>Something for sale, at a wall or out in the room, and on no paper.</summary>
    public bool AddMachine(int row, bool wall, IEnumerable<Vector2> papers)
    {
        // Must come before the placing, because Fits refuses plots that meet a kept one. A paper
        // at (3, 4) keeps 2.1 to 3.9 by 3.1 to 4.9 free, and this stays so for later pieces even
        // if the machine finds no place.
        kept.AddRange(papers.Select(paper => Plot.Around(paper, 1.8f, 1.8f)));
        return wall ? Wall(Usable(row), 1, farWalls) : Middle(Usable(row));
    }

    /// <summary>
    /// Each new RoomKind needs an arm here, or Furnish throws. Plant leads to Machines, as the name
    /// Plant already stands for a piece of furniture in the room methods.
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
        // Next leaves out its upper bound, so this gives -12 to 11. The number is drawn only when
        // the branch is taken; other happenings leave the random stream as it was.
        if (what == Happening.LastStand) Middle(ArmyFurniture.Cover, random.Next(-12, 12));
        if (what == Happening.Looted && Room.Kind is RoomKind.Sales or RoomKind.GunShop or RoomKind.Pharmacy or RoomKind.Archive or RoomKind.Living)
            Middle(ShopFurniture.FallenShelf, random.Next(-14, 14));
        if (what == Happening.Flight) Loose(Suitcase);
    }
}
