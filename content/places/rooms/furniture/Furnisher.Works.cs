/*
 * Lists the furniture of stores, workshops, police and army rooms and the rooms below the ground,
 * one method for each kind, called through Wishes. The order of the lines is the order of claims
 * on the floor: what stands early narrows the choice for what follows. Some methods fall back on a
 * simpler piece when the first finds no place, and several ask for more in a larger room. Rooms
 * with a track put their vehicle on it through OnTrack before anything else.
 */
using static Tallowmark.Content.ArmyFurniture;
using static Tallowmark.Content.HomeFurniture;
using static Tallowmark.Content.OfficeFurniture;
using static Tallowmark.Content.ShopFurniture;
using static Tallowmark.Content.UsableObjects;
using static Tallowmark.Content.WardFurniture;
using static Tallowmark.Content.WorksFurniture;

namespace Tallowmark.Content;

/// <summary>Rooms for goods, machines, guards and soldiers, and those below the ground.</summary>
sealed partial class Furnisher
{
    void Store()
    {
        Walls(3, LowRack);
        Walls(2, Usable(Crate));
        Walls(2, Usable(CardboardBox));
        Wall(Usable(StorageBox));
        Loose(BinBag, .6f);
    }

    void Warehouse()
    {
        // Over 300 of area up to nine racks are allowed, at exactly 300 still six. The height is
        // set on a copy, so the racks at the walls keep their own.
        Rows(Rack with { Height = 2.6f }, AnyRow, .3f, 3.2f, margin: 3, most: floor.Area > 300 ? 9 : 6);
        Walls(4, Rack, 1, farWalls);
        Middle(Pallets);
        Middle(Pallets);
        Walls(2, Pallets);
        Wall(Drums);
        Wall(Usable(ToolChest));
        Middle(Usable(Crate));
        Loose(Crate);
        Loose(CardboardBox);
    }

    /// <summary>Behind the storekeeper's shutter: nothing for others.</summary>
    void Depot()
    {
        Walls(3, Rack, 0, farWalls);
        Walls(2, LowRack, .5f);
        Wall(Pallets);
        Wall(Armchair(random));
        Wall(Lamp);
    }

    void Garage()
    {
        Middle(CarOnStands);
        // Scenery, since Usable lets a workbench work only in a shelter's own room.
        Wall(Usable(Workbench), -.3f, farWalls);
        Walls(2, Usable(ToolChest));
        Walls(2, Tyres);
        Wall(Drums);
        Wall(Usable(Locker));
        // Tried after the car and the benches, so the van gets only floor that they have left.
        if (floor.Area > 260) Middle(Usable(Van));
        Wall(Usable(Crate));
        Wall(Tyres);
    }

    void WorkHall()
    {
        Middle(Press);
        if (floor.Area > 120) Middle(Press);
        Wall(Usable(Workbench), 0, farWalls);
        Walls(3, LowRack);
        Walls(2, Usable(Crate));
        Wall(Usable(WritingDesk));
        Wall(Drums);
    }

    void Workshop()
    {
        // The low bench is a substitute, tried only when no far wall has room for the workbench.
        if (!Wall(Usable(Workbench), -.3f, farWalls)) Wall(LowBench, 0);
        Walls(2, Usable(ToolChest));
        Wall(Usable(AmmunitionBench), 0, farWalls);
        Wall(Usable(Locker));
        Wall(Drums);
        Wall(Usable(Crate));
    }

    void Machines()
    {
        Middle(Generator);
        Wall(Generator, 0);
        Walls(2, Drums);
        Wall(Usable(ToolChest));
        Wall(Usable(Crate));
    }

    void Laundry()
    {
        Walls(3, WashingMachines, .6f);
        Middle(Table(2));
        Wall(Usable(Wardrobe));
        Walls(2, Usable(StorageBox));
        Wall(Bench, 0);
    }

    void TramShed()
    {
        // First, because a tram has just one possible place, while the other pieces can look for
        // another.
        OnTrack(Tram, 0);
        Middle(Table(4));
        Wall(Stove, 1, [Side.South, Side.West]);
        Wall(Usable(KitchenCupboard), 1, [Side.South, Side.West]);
        Wall(Bench, 0);
        Wall(Usable(ToolChest));
    }

    /// <param name="part">Of the room's length, from its middle.</param>
    void OnTrack(Furniture what, float part)
    {
        // The track is taken to run along the longer side; a square room counts as running north.
        bool east = Room.Plot.Width > Room.Plot.Depth;
        // Track is the line's fixed coordinate: Y when it runs east, X when it runs north. Value
        // throws when the room has no track, so only kinds that have one may call this.
        var (middle, line) = (Room.Plot.Middle, Room.Track!.Value);
        // With a floor 20 wide, a part of .25 lies 5 east of the middle. Parts near .5 or -.5 put
        // the centre at the floor's edge, where Fits refuses the piece.
        var at = east ? new Vector2(middle.X + part * floor.Width, line) : new(line, middle.Y + part * floor.Depth);
        var back = east ? Side.North : Side.East;
        // There is no second try: if this one place is blocked, the piece is left out.
        if (Fits(what, at, back)) Put(what, at, back);
    }

    // ---- police and soldiers

    void PoliceHall()
    {
        Middle(OfficeFurniture.Desk);
        Middle(OfficeFurniture.Desk);
        if (floor.Area > 130) Middle(OfficeFurniture.Desk);
        Wall(Counter(4.4f, 0x4A5F74, till: false), 0);
        Walls(3, Usable(FilingCabinet));
        Wall(Usable(Locker));
        Wall(Usable(Safe));
        Wall(Usable(DrinksMachine), 1, farWalls);
    }

    void Cell()
    {
        Wall(Cot, 1, [Side.North, Side.East, Side.West, Side.South]);
        Wall(Toilet);
    }

    void Armoury()
    {
        Walls(4, Usable(GunCabinet), .7f, farWalls);
        Walls(2, RifleStand, 0);
        Walls(2, Usable(Locker), .7f);
        Walls(2, Usable(Crate));
        Wall(Usable(AmmunitionBench), 0);
        Middle(Counter(3, 0x4A5248));
    }

    void Mess()
    {
        // Rows returns how many it placed, so the single smaller table appears only when there are
        // none.
        if (Rows(Table(6, 0xB9A58C), AnyRow, 1.2f, 1.4f, margin: 1.6f, most: 4) == 0) Middle(Table(4, 0xB9A58C));
        if (!Wall(Counter(5, 0x7E8A84, till: false))) Wall(Sink);
        Wall(Usable(Fridge));
        Wall(Usable(DrinksMachine));
        Walls(2, Usable(Bin));
    }

    void Sleepers()
    {
        // Both counts are cut to whole numbers: an area of 90 asks for three bunks and three camp
        // beds, 28 for one bunk and no camp bed. Bunks choose first, and only at the far walls.
        Walls((int)(floor.Area / 26), Bunk, .6f, farWalls);
        Walls((int)(floor.Area / 30), CampBed, .6f);
        Walls(2, Usable(Locker));
        Loose(SportsBag);
        Loose(Rucksack, .7f);
    }

    void Command()
    {
        Wall(ControlDesk, -.5f, farWalls);
        Middle(Table(6));
        if (floor.Area > 150) Middle(OfficeFurniture.Desk);
        Wall(Usable(Radio));
        // Works only if the premises' Needs contain Terminal; otherwise it is scenery, as the
        // radio above is in any room.
        Wall(Usable(Terminal));
        Walls(2, Usable(FilingCabinet));
        Wall(Usable(Locker));
    }

    void Airlock()
    {
        Walls(2, Usable(Locker));
        Walls(2, Bench, 0);
        Wall(Usable(Crate));
        Loose(Rucksack, .6f);
    }

    // ---- below the ground

    void Tunnel()
    {
        // On a floor 40 long the cart stands between 4 before the middle and 16 beyond it.
        OnTrack(Cart, random.Range(-.1f, .4f));
        Walls(2, Generator, .4f);
        Walls(3, Drums);
        Walls(4, Usable(Crate));
        Walls(2, Pallets);
        Wall(Usable(ToolChest));
        // The pick is made once, before Walls runs, so both are boxes of the same kind.
        Walls(2, Usable(random.Pick(CardboardBox, StorageBox)));
        Loose(Traveller, .7f);
    }

    void Lab()
    {
        Wall(LabBench, -.5f, farWalls);
        Middle(LabBench);
        if (floor.Area > 120) Middle(LabBench);
        Wall(Usable(MedicineCabinet));
        Wall(Basin);
        Wall(Usable(Locker));
        Wall(Usable(Safe));
        Wall(ControlDesk, 0, farWalls);
        Loose(StorageBox, .6f);
    }

    void Control()
    {
        Wall(ControlDesk, -1, farWalls);
        Wall(ControlDesk, -.5f, farWalls);
        // One desk is asked for above 60 of area and another for each further 80: 60 gives none,
        // 140 one, 200 two and 300 three. The count goes down whether or not a desk finds a place,
        // so the loop ends in a full room too.
        for (float room = floor.Area; room > 60; room -= 80) Middle(OfficeFurniture.Desk);
        Wall(Usable(Terminal), .3f);
        Walls(2, Usable(Locker));
        Walls(2, Usable(FilingCabinet));
        Wall(Usable(Radio));
        Wall(Usable(Drawers));
    }

    void Test()
    {
        Wall(ControlDesk, -1, farWalls);
        // The side is fixed here, so unlike AnyRow this draws no number. The tanks come before the
        // bed and the benches, which must fit around them.
        Rows(Tank, Side.North, 4.2f, 4.6f, margin: 4.4f, most: 4);
        Middle(WardFurniture.Bed(random));
        Wall(LabBench, 0, farWalls);
        Walls(2, Generator);
        Walls(2, Usable(Locker));
        Walls(2, Usable(Crate));
        Wall(Usable(MedicineCabinet));
        Wall(Drums);
    }

    void ColdStore()
    {
        Walls(4, Rack, 1, farWalls);
        // The racks at the far walls are already standing, so these rows get the floor that is
        // left.
        Rows(LowRack, AnyRow, .4f, 2.2f, margin: 2.6f);
        Walls(3, Usable(Fridge), 1, farWalls);
        Walls(2, Usable(StorageBox));
        Middle(Usable(Crate));
    }
}
