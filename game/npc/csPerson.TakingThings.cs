using static Master.GameData;
using static Master.GameData.WeaponData;

namespace Tallowmark;

/// <summary>What people do with what they come to: things on the ground and boxes.</summary>
public abstract partial class csPerson
{
    const int MostThings = 20;

    /// <summary>It has a thing from the ground in its hands. Most of them are of no use to anybody.</summary>
    void GetDropObj(string id)
    {
        if (!Happens(24))
        {
            Use.GIDR(id);
            return;
        }
        ItemGet(id);
        ItemMax();
    }

    /// <summary>What is too much to carry falls to the ground again, the latest things first.</summary>
    public void ItemMax()
    {
        var things = Human.carryitem;
        for (int before = int.MaxValue; things.Count < before && things.Count(IsLoad) > MostThings;)
        {
            before = things.Count;
            ItemTrash((things[^1], Use.GID(things[^1])?.useiteminfo?.amount ?? 1, true));
        }
    }

    static bool IsLoad(string id) => Use.GID(id) is { itemtype: UseItem or Costume } or { weaponinfo.type: Melee or Gun };

    /// <summary>It has searched a box. The fuller that was, the likelier something is missing now.</summary>
    void GetActiveObj(string id)
    {
        var box = Use.GIDA(id);
        if (box.type != ActiveData.Container || box.carryitem.Count == 0 || !Happens(4 * box.carryitem.Count - 1)) return;
        var lost = box.carryitem[Rand.Range(0, box.carryitem.Count)];
        GameData.BoxLeave(id, lost);
        Use.GIDR(lost);
    }
}
