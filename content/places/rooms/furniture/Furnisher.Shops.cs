/*
 * Lists the furniture of shops, offices, halls, schools, churches and sickrooms, one method for
 * each kind of room, called through Wishes. A method tries its pieces from top to bottom, and each
 * one that stands takes floor from those after it, so moving a line changes which pieces are left
 * out. Pieces that refer to another, such as a till or a lectern, come after it. Variants and row
 * directions are drawn from the room's own seeded random, so an added draw also changes the later
 * ones.
 */
using static Tallowmark.Content.HomeFurniture;
using static Tallowmark.Content.OfficeFurniture;
using static Tallowmark.Content.ShopFurniture;
using static Tallowmark.Content.UsableObjects;
using static Tallowmark.Content.WardFurniture;

namespace Tallowmark.Content;

/// <summary>Rooms where people bought, ate, waited, worked and learnt.</summary>
sealed partial class Furnisher
{
    /// <summary>
    /// Draws anew at each read, so two reads in one room may differ. Keep the side in a local if
    /// two calls must agree.
    /// </summary>
    Side AnyRow => random.Pick(Side.North, Side.East);

    void Sales()
    {
        Wall(Counter(4.4f), .3f);
        Beside(Usable(Till), "counter");
        Rows(Usable(ShopShelf), AnyRow, .1f, 2.4f, margin: 2.2f);
        Walls(2, Usable(Fridge), 1, farWalls);
        Wall(Usable(DrinksMachine));
        Walls(3, Usable(ShopShelf));
        Loose(CardboardBox);
        Loose(CardboardBox, .6f);
    }

    void GunShop()
    {
        Walls(4, Usable(GunCabinet), .6f, farWalls);
        Middle(Counter(5.4f, 0x6B5840));
        Wall(Usable(AmmunitionMachine));
        // Of this room's two counters only the middle one has been tried by now; the one at the
        // wall comes after the till.
        Beside(Usable(Till), "counter");
        Wall(Counter(3.6f, 0x6B5840), .3f);
        Wall(Usable(Safe), 2);
        Walls(2, Usable(Crate));
        // Only scenery here: Usable makes a workbench usable in the shelter room of a shelter and
        // nowhere else.
        Wall(Usable(Workbench), 0, farWalls);
        Wall(Usable(FilingCabinet));
        Loose(Crate, .7f);
        Loose(SportsBag, .6f);
    }

    void Pharmacy()
    {
        Walls(3, Usable(MedicineCabinet), .8f, farWalls);
        Middle(Counter(5, 0x9FBFB2));
        Beside(Usable(Till), "counter");
        Wall(Usable(MedicineMachine));
        Rows(Usable(ShopShelf), AnyRow, .1f, 2.6f, margin: 2.6f, most: 4);
        Wall(Plant);
        Walls(2, Usable(Drawers));
        Loose(CardboardBox);
    }

    void Diner()
    {
        Wall(Counter(6, 0x6F4A44), 0, farWalls);
        Walls(2, Usable(Fridge), 1, farWalls);
        // Booth(random) is evaluated once, before Walls runs, so all five are asked for with the
        // same variant.
        Walls(5, Booth(random));
        Rows(Table(4), AnyRow, 1, 1.2f, margin: 2.6f, most: 5);
        Middle(Table(4));
        Wall(Usable(DrinksMachine));
        Beside(Usable(Till), "counter");
        Walls(2, Plant);
    }

    void Office()
    {
        Wall(Usable(WritingDesk), -.5f);
        // The two tests add up: an area of 120 asks for two desks, 100 for one, 45 for none. The
        // class name is needed because plain Desk is a row number in this class.
        if (floor.Area > 45) Middle(OfficeFurniture.Desk);
        if (floor.Area > 100) Middle(OfficeFurniture.Desk);
        Walls(2, Usable(FilingCabinet));
        Wall(Usable(Bookshelf));
        Wall(Plant);
        Wall(Usable(Bin));
    }

    void Reception()
    {
        Middle(Counter(5, till: false));
        Walls(3, Bench, -.2f);
        Wall(Usable(MedicineMachine), 1, farWalls);
        Wall(Usable(DrinksMachine), 1, farWalls);
        Walls(2, Plant);
        Wall(Usable(FilingCabinet));
        Loose(Suitcase, .7f);
        Loose(Handbag, .5f);
    }

    void Lobby()
    {
        Middle(Counter(5, 0x8A7A60, till: false));
        Walls(2, Bench, 0);
        Walls(2, Bust, .4f, farWalls);
        Walls(3, Plant);
        Wall(Usable(DrinksMachine), 1, farWalls);
        Wall(Usable(Bookshelf));
        Loose(Suitcase, .6f);
    }

    /// <summary>The hall of Wick House: doors on all sides, and much room before them.</summary>
    void Atrium()
    {
        Middle(Counter(6, 0xB9C4C0, till: false));
        Walls(4, Bench, 0, [Side.South, Side.West]);
        Walls(6, Plant);
        // Two separate calls, so each group draws its own variant.
        Middle(SofaAndTable(random));
        Middle(SofaAndTable(random));
        Middle(Tank);
        Wall(Usable(Till), 0, [Side.South, Side.West]);
        Loose(Suitcase);
        Loose(Handbag);
    }

    void Council()
    {
        Wall(Lectern, -2, [Side.North]);
        // Tables are only a substitute for pews: one row is enough to skip both, and the plain
        // table is tried only when the meeting table finds no place.
        if (Rows(Pew, Side.South, .3f, 1.1f, 2.4f, 1.2f, 8) == 0 && !Middle(MeetingTable)) Middle(Table(6, 0x7A5A40));
        Walls(2, Bust, .4f, farWalls);
        Walls(3, Usable(Bookshelf), .4f, farWalls);
        Walls(2, Plant);
    }

    void Archive()
    {
        // The height is set on a copy, so the shelves along the walls below keep their own.
        Rows(Usable(Bookshelf) with { Height = 2.6f }, AnyRow, .1f, 2.2f, margin: 2.2f);
        Walls(6, Usable(FilingCabinet));
        Wall(Usable(WritingDesk));
        Walls(3, Usable(Bookshelf), 1, farWalls);
        Loose(CardboardBox);
        Loose(CardboardBox);
    }

    void Studio()
    {
        Wall(SofaAndTable(random), 0, farWalls);
        Middle(MixingDesk);
        Walls(2, Usable(Bookshelf), 1, farWalls);
        Wall(Usable(WritingDesk));
        Wall(ControlDesk, 0, farWalls);
        Wall(Armchair(random));
        Wall(Usable(Radio));
        Wall(Plant);
    }

    /// <summary>All look at the blackboard.</summary>
    void Classroom()
    {
        // rather before a window than not at all
        if (!Wall(Blackboard, -1, farWalls) && !Wall(Blackboard with { Height = 1 }, -1, farWalls)) return;
        // Relies on the board being the newest entry in All, which is why the method returns above
        // when no board stands.
        var (board, at) = (All[^1].Back, All[^1].At);
        // Without a Front, Fits asks for no free strip before the desk. The standing place that
        // Put keeps free depends on Row and is not affected.
        var teacher = Usable(WritingDesk) with { Front = 0 };
        // The desk stands 3.5 into the room from the board and 1.6 to one side, clear of the line
        // straight before it. A board at (5, 9.8) on the north wall gives (6.6, 6.3); on the east
        // wall the side step goes south.
        var seat = at + board.Ahead() * 3.5f + (board == Side.North ? new Vector2(1.6f, 0) : new(0, -1.6f));
        if (Fits(teacher, seat, board.Opposite())) Put(teacher, seat, board.Opposite());
        Rows(SchoolDesk, board.Opposite(), .6f, .5f, margin: 1.9f, most: 16);
        Wall(Usable(Bookshelf));
        Wall(Usable(SchoolLocker));
        Wall(Usable(Drawers));
    }

    /// <summary>All look at the altar.</summary>
    void Nave()
    {
        // The altar goes to the end of the longer axis: 18 by 10 gives east, 10 by 18 north, and a
        // square room north as well.
        var end = floor.Width > floor.Depth ? Side.East : Side.North;
        Wall(Altar, -2, [end]);
        Wall(Organ, 1, farWalls);
        Wall(Lectern, 0, farWalls, near: The("altar"));
        Rows(Pew, end.Opposite(), .3f, .95f, 3, 1);
        Walls(4, Bust, .3f, farWalls);
    }

    void Sacristy()
    {
        Wall(Usable(Wardrobe));
        Wall(Usable(Drawers));
        Wall(Usable(WritingDesk));
        Wall(Usable(Bookshelf));
        Loose(Crate, .5f);
    }

    // ---- for the sick

    void Ward()
    {
        // One bed for each full 34 of area: 100 asks for two, anything below 34 for none. All are
        // asked for with the one variant drawn here.
        Walls((int)(floor.Area / 34), WardFurniture.Bed(random), .7f, [Side.North, Side.South, Side.East, Side.West]);
        Wall(Usable(MedicineCabinet));
        Wall(Basin);
        Middle(FoldingScreen);
        Loose(CardboardBox, .2f);
    }

    void Surgery()
    {
        Middle(WardFurniture.Bed(random));
        Walls(2, Usable(MedicineCabinet));
        Wall(Basin);
        Wall(LabBench, 0);
        Middle(FoldingScreen);
        Wall(Usable(Bin));
    }
}
