namespace Tallowmark.Content;

/// <summary>What can be searched or used in a room, and where the same things are only scenery.</summary>
sealed partial class Furnisher
{
    // rows of the game's table of usable objects
    const int
        CardboardBox = 1, Crate = 2, StorageBox = 3, Bin = 4, Drawers = 5, KitchenCupboard = 6, Fridge = 7, Locker = 8, Safe = 9, Bookshelf = 10,
        Desk = 11, Wardrobe = 12, Till = 13, DrinksMachine = 14, MedicineMachine = 15, AmmunitionMachine = 16, MedicineCabinet = 18, ToolChest = 19,
        ShopShelf = 20, Rucksack = 21, Van = 23, GunCabinet = 26, Handbag = 27, SportsBag = 30, BinBag = 31, Suitcase = 32, FilingCabinet = 33,
        SchoolLocker = 35, Traveller = 36, Bedside = 39, OfferBox = 40, Workbench = 41, AmmunitionBench = 43, BombBench = 44, Radio = 45, Terminal = 47,
        Storage = 49;

    int Cloth => Decor.Of(taste).Cloth;

    /// <summary>Where a shelter is, people keep house; elsewhere the same things are scenery. Devices of the story stand in their own places.</summary>
    Furniture Usable(int row) => Furniture.Of(row, Cloth, Decor.Of(taste).Trim, usable: row switch
    {
        OfferBox or Workbench or AmmunitionBench or BombBench or Storage => premises.IsShelter && Room.Kind == RoomKind.Shelter,
        Radio => false,
        Terminal => premises.Needs.Contains(Terminal),
        _ => true,
    });

    /// <summary>Something for sale, at a wall or out in the room, and on no paper.</summary>
    public bool AddMachine(int row, bool wall, IEnumerable<Vector2> papers)
    {
        kept.AddRange(papers.Select(paper => Plot.Around(paper, 1.8f, 1.8f)));
        return wall ? Wall(Usable(row), 1, farWalls) : Middle(Usable(row));
    }
}
