using System.Collections;
using static Master.GameData;

namespace Tallowmark;

/// <summary>The cell as the player left it, but for what time has done.</summary>
public partial class csMap
{
    IEnumerator OldGen_Co()
    {
        // Copies: the lists themselves may change on the way.
        string[] people = [.. Record.charlist], things = [.. Record.itemlist];
        var doors = things.Where(id => Use.GID(id)?.itemtype == Door).ToArray();
        for (int i = 0; i < people.Length; i++)
        {
            if (Use.CCD(people[i]) is not { } character) continue;
            Try($"character {people[i]}", () => Restore(people[i], character, doors));
            if (i < SlowThings) yield return null;
        }
        for (int i = 0; i < things.Length; i++)
        {
            if (Use.GID(things[i]) is not { } item) continue;
            Restore(things[i], item);
            if (i < SlowThings) yield return null;
        }
        if (Use.isMBOpen(num_mymap) && !IsDefence) Try("newcomers", LongTimeGen);
        Try("story", StoryChecks);
    }

    void Restore(string id, GameData.CharacterInfo character, string[] doors)
    {
        int roll = Stays(character) ? 100 : Rand.Range(0, 100);
        if (roll is >= 2 and <= 5 && doors.Length > 0 && WentIn(id, doors[Rand.Range(0, doors.Length)])) return;
        Barter.Renew(character);
        var place = character.pos.ToVector();
        if (place.LengthSquared() <= 0.001f) place = Object.ToLocal(DoorInGen());
        place = OutOfWalls(place);
        Appear(id, character.chartype, place, AnyTurn(), dead: roll < 2);
    }

    /// <summary>Somebody has gone into an ordinary building meanwhile, and will be met there.</summary>
    static bool WentIn(string id, string door) => Use.GetBuildingInfo(Use.GIDD(door).building_conect)?.TakesIn(id) == true;

    protected override bool ComesBack(string id, GameData.ItemInfo item)
    {
        if (item.doorinfo is { } door && !StillHere(door))
        {
            Record.itemlist.Remove(id);
            return false;
        }
        KeepWithinReach(item);
        return item.activeinfo is not { index: SupplyBox } || !ReplaceSupply(id);
    }

    /// <summary>Doors to certain buildings move with their table rows.</summary>
    bool StillHere(GameData.DoorData door) =>
        door.type == BuildingType.House || Use.GetBuildingInfo(door.building_conect) is { } building && HoldsDoorTo(building.index);
}
