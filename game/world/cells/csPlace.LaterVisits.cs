using static Master.GameData;

namespace Tallowmark;

/// <summary>A later visit: people and things come back from the saved lists, changed by the time that has passed.</summary>
public abstract partial class csPlace
{
    /// <summary>Seconds of play after which things may be gone, and restocking machines get new goods.</summary>
    const int Hour = 3600;

    /// <summary>What lies here may be carried off while nobody looks.</summary>
    protected virtual bool ThingsVanish => true;

    /// <summary>Whether it is still to be there; if not, it is gone for good.</summary>
    protected virtual bool ComesBack(string id, GameData.ItemInfo item) => true;

    /// <summary>Big zombies are always where they were.</summary>
    protected static bool Stays(GameData.CharacterInfo character) => character.humaninfo.IsBig;

    protected void Restore(string id, GameData.ItemInfo item) => Try($"item {id}", () =>
    {
        if (!ComesBack(id, item) || Vanished(item)) Use.GIDR(id);
        else if (item.itemtype == Active) RestoreBox(id, item);
        else Show(id, item.pos.ToVector(), item.rot.ToVector());
    });

    /// <summary>The longer a thing lies on the ground, the likelier it is gone.</summary>
    bool Vanished(GameData.ItemInfo item)
    {
        if (!ThingsVanish) return false;
        var (time, oneIn) = item switch
        {
            { weaponinfo: { } weapon } => (weapon.time, 3),
            { useiteminfo: { } stack } => (stack.time, 2),
            { costumeinfo: { } costume } => (costume.time, 4),
            _ => (int.MaxValue, 1),
        };
        return Rand.Range(Hour, 5 * Hour) < Use.GetBI().totaltime - time && Rand.Range(0, oneIn) == 0;
    }
}
