using static Master.GameData.UseItemData;

namespace Tallowmark;

/// <summary>What the player lays down.</summary>
public partial class csPlayer
{
    /// <summary>Lays something on the ground.</summary>
    public void InputItemTrash((string Id, int Units, bool Carried) order)
    {
        PlaySound("DropItem_0", follow: true);
        ItemTrash(order);
    }

    /// <summary>The gesture that goes with it.</summary>
    public void DropItem()
    {
        if (!ok_weapon) ani_this.SetTrigger("Drop_t");
    }

    protected override void DropStack(string id, GameData.UseItemData stack, int units, bool carried)
    {
        if (carried && stack.type == Rounds) DropRounds(stack, units);
        else base.DropStack(id, stack, units, carried);
    }

    /// <summary>The player counts rounds by their calibre, not by their stacks.</summary>
    void DropRounds(GameData.UseItemData kind, int units)
    {
        var stacks = Human.carryitem.Select(id => Use.GID(id)?.useiteminfo).OfType<GameData.UseItemData>()
            .Where(stack => stack.type == Rounds && stack.lowtype == kind.lowtype).ToList();
        for (int left = Math.Min(units, stacks.Sum(stack => stack.amount)); left > 0;)
        {
            int pile = Math.Min(left, kind.maxcount);
            if (!LayPile(kind, pile)) return;
            left -= pile;
            foreach (var stack in stacks)
            {
                int taken = Math.Min(stack.amount, pile);
                stack.amount -= taken;
                pile -= taken;
            }
        }
    }
}
