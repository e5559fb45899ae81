using static Tallowmark.Content.HomeFurniture;
using static Tallowmark.Content.UsableObjects;

namespace Tallowmark.Content;

/// <summary>Rooms to live in, with what people had in them.</summary>
sealed partial class Furnisher
{
    void Living()
    {
        bool big = floor.Area > 110;
        switch (taste % 4)
        {
            // in front of the television
            case 0:
                Wall(SofaAndTable(random), -.6f, farWalls);
                Wall(Television, -.3f);
                if (big) Middle(Table(4, forOne: premises.Row == Site.DresslersHouse));
                break;
            // round a large table
            case 1:
                Middle(Table(6));
                Wall(Piano, 0, farWalls);
                Walls(2, LowBookcase, 0);
                break;
            // by the fire, among books
            case 2:
                Wall(Stove, 0, farWalls);
                Walls(2, Armchair(random), 0);
                Walls(2, Usable(Bookshelf), .4f, farWalls);
                Middle(Table(2));
                break;
            // with a sofa that looks into the room
            default:
                Middle(SofaAndTable(random));
                Wall(LowBookcase);
                Wall(Television);
                Wall(Plant);
                break;
        }
        Wall(Usable(Bookshelf));
        Wall(Usable(Drawers), .6f);
        Wall(Armchair(random));
        if (premises.Kind == HouseKind.Bedsit) Wall(Bed(Cloth, 3));
        Wall(Lamp);
        Wall(Plant);
        if (big) Wall(Usable(Drawers));
    }

    void Kitchen()
    {
        Wall(Usable(Fridge), 2, farWalls);
        Wall(Sink, -.5f, farWalls);
        Wall(Stove, 0, farWalls);
        Walls(3, Usable(KitchenCupboard), 1, [Side.North, Side.East, Side.West]);
        Walls(2, Usable(KitchenCupboard), .5f);
        if (floor.Area > 52) Middle(Table(random.Pick(2, 4)));
        Wall(Usable(Bin), 2);
    }

    void Bedroom()
    {
        bool big = floor.Area > 60;
        Wall(Bed(Cloth, big ? 4.2f : 3, usable: premises.Needs.Contains(SleepingPlace)), -1, big ? farWalls : [Side.North, Side.East, Side.West, Side.South]);
        Wall(Usable(Bedside), 0, near: The("bed"));
        Wall(Usable(Wardrobe));
        if (Room.Kind == RoomKind.MotelRoom)
        {
            Wall(Basin);
            Wall(Usable(WritingDesk), .4f);
        }
        else Wall(Usable(Drawers));
        if (big) Wall(Usable(WritingDesk), 0);
        if (floor.Area > 75) Wall(Armchair(random));
        Wall(Lamp);
        Loose(Suitcase, .5f);
    }

    void Child()
    {
        Wall(Bed(random.Pick(0xB98A4A, 0x5E7F80), 2.3f));
        Wall(Usable(Wardrobe));
        Wall(LowBookcase);
        Middle(Toys);
        Wall(Usable(WritingDesk));
    }

    void Study()
    {
        Wall(Usable(WritingDesk), -.6f, farWalls);
        Walls(3, Usable(Bookshelf));
        Walls(2, LowBookcase);
        Wall(Armchair(random));
        Wall(Usable(Safe), 2);
        Wall(Lamp);
        Wall(Plant);
    }

    void Bathroom()
    {
        Wall(Bath);
        Wall(Toilet, .4f);
        Wall(Basin, 0);
        Wall(Usable(MedicineCabinet));
    }

    void Lavatory()
    {
        Walls(premises.IsShelter || premises.Kind == HouseKind.Flat ? 1 : 2, Toilet, .4f);
        Wall(Basin);
        Wall(Usable(Bin));
    }

    void Passage()
    {
        Wall(Usable(random.Pick(Drawers, Bedside)));
        Wall(Plant, .2f);
        Loose(Handbag, .5f);
        Loose(SportsBag, .4f);
        if (floor.Width + floor.Depth < 26) return;
        Wall(Usable(DrinksMachine), .5f, farWalls);
        Wall(Usable(Bin));
        Walls(2, OfficeFurniture.Bench, 0);
        Wall(Usable(random.Pick(CardboardBox, StorageBox)));
    }

    // ---- shelters: what they are there for comes first

    void Shelter()
    {
        Wall(Usable(Workbench), -.4f, farWalls);
        Wall(Usable(Storage), .5f);
        Wall(Usable(OfferBox), .5f);
        if (premises.Needs.Contains(BombBench) || floor.Area > 105)
        {
            Wall(Usable(AmmunitionBench), 0, farWalls);
            Wall(Usable(BombBench), 0, farWalls);
        }
        Wall(WorksFurniture.DrumOven, 1.2f, farWalls);
        if (!Wall(SofaAndTable(random), -.2f, farWalls)) Wall(Armchair(random));
        Middle(Table(2));
        Wall(Plant);
        Wall(Lamp);
        Walls(2, Usable(Bookshelf));
        Wall(Stove);
        Walls(2, Usable(Crate));
        Wall(WorksFurniture.Drums);
    }

    void Sleeping()
    {
        Wall(Bed(Cloth, 3, usable: true), 1, [Side.North, Side.East, Side.West, Side.South]);
        Wall(Usable(Bedside), 0, near: The("bed"));
        Wall(Usable(Wardrobe));
        Wall(Usable(Drawers));
        Wall(Lamp);
        Wall(Usable(Bookshelf));
        Loose(Rucksack, .7f);
    }

    void Greenhouse()
    {
        Rows(NatureFurniture.Bed, Side.North, .8f, 1.6f, margin: 1.4f, most: 6);
        Walls(2, NatureFurniture.LemonTree, 1, farWalls);
        Walls(3, NatureFurniture.LemonTree);
        Walls(4, Plant, 0);
        Wall(Usable(ToolChest));
    }
}
