using static Master.BuildingType;
using static Master.GameData;

namespace Tallowmark;

/// <summary>How often what appears in the street, and where.</summary>
public partial class csMap
{
    protected override (float Height, float Length) Sky => (100, 150);

    protected override (int Dead, int Nobody) PeopleOdds => (7, 45);

    protected override (int Normal, int Outlaw, int Soldier, int Trader) AnybodyOdds => (15, 65, 70, 85);

    protected override int ThingOdds(csGenGizmo marker) => marker.itemtype switch
    {
        csGenGizmo.ItemType.Weapone => 41,
        csGenGizmo.ItemType.Drop => 36,
        csGenGizmo.ItemType.Costume => 31,
        csGenGizmo.ItemType.Active when marker.item_index != OfferBox => 41,
        csGenGizmo.ItemType.Door when marker.item_index == House => 46,
        _ => 100,
    };

    protected override (int Most, int Tries) Newcomers => (10, 10);

    protected override int NewSurvivors => 15;

    protected override int Settled { get => Record.time; set => Record.time = value; }

    protected override int[] RestockOdds { get; } = [70, 40, 15];

    protected override Vector3? RePos() => FreeSpot(25, Anywhere, Boxes | Layer.Mask(Layer.Door));

    /// <summary>Where somebody stands who has come in by no known way.</summary>
    Vector3 DoorInGen() => FreeSpot(12, i => Near(Object.Position, 20 + 3 * i), People) ?? Object.Position;

    /// <summary>
    /// Many cells share a template: its marker for the door of one certain building makes that door only in the building's
    /// own cell, and elsewhere perhaps a door to an ordinary one.
    /// </summary>
    protected override string MarkedDoor(int type, int amount)
    {
        if (type == FarExit) return NewItem(Door, type, amount);
        if (type == House) return DoorToClass(amount);
        if (type is not (Shelter or StoryPlace or StoryHouse or CartridgeShop or WatchRoom) || !BaseData.BuildingList.TryGetValue(amount, out var building)) return "";
        return building.genname == num_mymap ? NewItem(Door, type, amount) : DoorToClass(building.lowtype);
    }

    protected override string OrderedDoor(int type, int amount)
    {
        if (type == House) return DoorToClass(amount);
        return type is Shelter or StoryPlace or StoryHouse or CartridgeShop && HoldsDoorTo(amount) ? NewItem(Door, type, amount) : "";
    }

    protected override string MarkedSubway(int index) => Use.GetSubway(index)?.genname == num_mymap ? NewItem(Subway, index, 1) : "";

    protected override string OrderedSubway(int index) => NewItem(Subway, index, Use.GetSubway(index)?.genname == num_mymap ? 1 : 2);
}
