using static Master.BuildingType;
using static Master.GameData;

namespace Tallowmark;

/// <summary>How often what appears in rooms, and where.</summary>
public partial class csBuilding
{
    protected override (float Height, float Length) Sky => (50, 52);

    protected override (int Dead, int Nobody) PeopleOdds => (10, 25);

    protected override (int Normal, int Outlaw, int Soldier, int Trader) AnybodyOdds => (30, 80, 85, 100);

    /// <summary>Shelters and places of the story are complete.</summary>
    protected override int ThingOdds(csGenGizmo marker) => marker.itemtype switch
    {
        _ when !IsOpen => 100,
        csGenGizmo.ItemType.Weapone => 46,
        csGenGizmo.ItemType.Drop => 66,
        csGenGizmo.ItemType.Costume => 51,
        csGenGizmo.ItemType.Active when marker.item_index != OfferBox => 61,
        csGenGizmo.ItemType.Door when marker.item_index == House => 71,
        _ => 100,
    };

    protected override (int Most, int Tries) Newcomers => (6, 20);

    protected override int NewSurvivors => 20;

    protected override int Settled { get => Record.time; set => Record.time = value; }

    protected override int[] RestockOdds { get; } = [85, 50, 20];

    protected override bool ThingsVanish => IsOpen;

    /// <summary>Rooms take up little of the square in which they stand: whoever looks for a spot looks where there is a floor.</summary>
    protected override Vector3 Anywhere(int attempt)
    {
        for (int i = 0; i < 50; i++)
        {
            var spot = base.Anywhere(attempt);
            if (Physics.Ray(spot + new Vector3(0, Sky.Height, 0), -Vector3.UnitY, Sky.Length, Ground, out _)) return spot;
        }
        return Object.Position;
    }

    protected override Vector3? RePos() => FreeSpot(100, Anywhere, Boxes);

    Vector3 DoorInGen(Vector3 vec_door) => FreeSpot(37, i => Near(vec_door with { Y = Object.Position.Y }, 4 + i), People, Layer.All, room: 1.5f) ?? vec_door;

    /// <summary>What a box in a shelter or a place of the story holds stays as it is: time 0 says so. Machines and the radio need theirs.</summary>
    protected override void SettleContents(GameData.ActiveData box)
    {
        if (Record.type is Shelter or StoryPlace && box.type is GameData.ActiveData.Container or GameData.ActiveData.OldCorpse) box.time = 0;
    }

    protected override bool ComesBack(string id, GameData.ItemInfo item) =>
        item.itemtype != Subway && (item.journalinfo is not { } paper || !Use.Knows(paper.num));

    protected override string MarkedDoor(int type, int amount)
    {
        if (type is Outside or FarExit) return NewItem(Door, type, amount);
        if (type == House) return DoorToClass(amount);
        return type is Shelter or StoryPlace or StoryHouse or CartridgeShop or WatchRoom && HoldsDoorTo(amount) ? NewItem(Door, type, amount) : "";
    }

    protected override string OrderedDoor(int type, int amount) => NewItem(Door, type, amount);

    /// <summary>What waits for another paper is laid down later.</summary>
    protected override string MarkedJournal(int group, int number) =>
        Use.GetBI().tutorial == 1 && Tale.WaitsFor(group * 1000 + number) == 0 ? MakeJournal(group, number) : "";
}
