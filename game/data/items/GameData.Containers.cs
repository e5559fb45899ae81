using static Master.GameData.WeaponData;

namespace Master;

public static partial class GameData
{
    /// <summary>Takes an item out of a container; the item itself stays in the world.</summary>
    public static void BoxLeave(string num_item, string num_carryitem) => Use.GIDA(num_item).carryitem.Remove(num_carryitem);

    /// <summary>
    /// Puts an item into a container. Use items first fill the stacks of their type and sub-type, which may be the end
    /// of the item; what is more than a full stack is split up as long as there is room.
    /// </summary>
    public static void BoxIn(string num_item, string num_carryitem)
    {
        var box = Use.GIDA(num_item);
        if (ItemDic[num_carryitem].useiteminfo is { } stack)
        {
            if (PourAway(stack, box))
            {
                ItemDic.Remove(num_carryitem);
                return;
            }
            SplitInto(box, stack);
        }
        box.carryitem.Add(num_carryitem);
    }

    /// <summary>True when the container's stacks took everything.</summary>
    static bool PourAway(UseItemData stack, ActiveData box)
    {
        foreach (var other in StacksOf(box.carryitem))
        {
            if (other.type != stack.type || other.lowtype != stack.lowtype || other.amount >= other.maxcount) continue;

            int moved = Math.Min(other.maxcount - other.amount, stack.amount);
            other.amount += moved;
            stack.amount -= moved;
            if (stack.amount == 0) return true;
        }
        return false;
    }

    static void SplitInto(ActiveData box, UseItemData stack)
    {
        for (int cells = Cells(box); cells < box.size && stack.amount > stack.maxcount; cells++)
        {
            box.carryitem.Add(NewItem(UseItem, stack.index, stack.maxcount));
            stack.amount -= stack.maxcount;
        }
    }

    static int Cells(ActiveData box) => box.carryitem.Sum(id => ItemDic[id] switch
    {
        { weaponinfo: { type: Melee or Gun } weapon } => weapon.inven,
        { useiteminfo: { } stack } => stack.inven,
        { costumeinfo: { } costume } => costume.inven,
        _ => 0,
    });

    /// <summary>Merges the container's partial stacks of the same row and removes what that emptied.</summary>
    public static void BoxArrayItem(string num_itembox)
    {
        var held = Use.GIDA(num_itembox).carryitem;
        MergeStacks(held);
        foreach (var id in EmptyStacks(held))
        {
            held.Remove(id);
            ItemDic.Remove(id);
        }
    }

    public static void RemoveItem(string num_item) => ItemDic.Remove(num_item);

    static List<UseItemData> StacksOf(List<string> held) =>
        [.. held.Select(id => ItemDic[id].useiteminfo).OfType<UseItemData>()];

    static List<string> EmptyStacks(List<string> held) =>
        [.. held.Where(id => ItemDic[id].useiteminfo is { amount: < 1 })];

    /// <summary>Fills earlier stacks from later ones of the same row. The order stays, emptied stacks too.</summary>
    static void MergeStacks(List<string> held)
    {
        var stacks = StacksOf(held);
        for (int first = 0; first < stacks.Count; first++)
        {
            for (int second = first + 1; second < stacks.Count; second++)
            {
                if (stacks[second].index != stacks[first].index) continue;
                int moved = Math.Min(stacks[first].maxcount - stacks[first].amount, stacks[second].amount);
                if (moved <= 0) continue;
                stacks[first].amount += moved;
                stacks[second].amount -= moved;
            }
        }
    }
}
