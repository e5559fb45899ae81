using static Master.GameData.WeaponData;

namespace Tallowmark;

/// <summary>Laying things on the ground.</summary>
public partial class csHuman
{
    /// <summary>What there must be none of between the character and a spot; the ground itself counts, where it rises.</summary>
    static readonly int Between = Layer.Mask(Layer.Ground, Layer.Wall, Layer.Building, Layer.Usable, Layer.Prop, Layer.Door);

    static readonly int OnSpot = Between | Layer.Mask(Layer.Item);

    /// <summary>
    /// Units count for stacks only. What isn't carried comes from a box, whose panel
    /// takes it out itself. What is worn stays on, and bare hands can't be put down.
    /// </summary>
    public void ItemTrash((string Id, int Units, bool Carried) order)
    {
        var (id, units, carried) = order;
        LeaveWork();
        if (ok_reload) StopCoroutineD(nameof(Reload_Co));
        switch (Use.GID(id))
        {
            case { weaponinfo.type: Melee or Gun }:
                if (GenPos(id)) LetGoOf(id, carried);
                break;
            case { costumeinfo: not null } when id != Human.usecostume:
                if (GenPos(id)) LetGoOf(id, carried);
                break;
            case { useiteminfo: { } stack }:
                DropStack(id, stack, units, carried);
                ItemArray();
                break;
        }
    }

    void LetGoOf(string id, bool carried)
    {
        FreeSlots(id);
        if (carried) Human.LeaveItem(id);
    }

    /// <summary>The same weapon may be in both slots.</summary>
    protected void FreeSlots(string weapon)
    {
        for (int slot = 0; slot < 2; slot++)
            if (Human.weaponslot[slot] == weapon) QuickWeaponOut(slot);
    }

    protected virtual void DropStack(string id, GameData.UseItemData stack, int units, bool carried)
    {
        if (units < stack.amount)
        {
            if (units > 0 && LayPile(stack, units)) stack.amount -= units;
            return;
        }
        while (stack.amount > stack.maxcount)
        {
            if (!LayPile(stack, stack.maxcount)) return;
            stack.amount -= stack.maxcount;
        }
        if (GenPos(id) && carried) Human.LeaveItem(id);
    }

    /// <summary>Lays down units of the same kind; they still have to be taken off the stack.</summary>
    protected bool LayPile(GameData.UseItemData kind, int units)
    {
        var pile = GameData.NewStack(kind.index, units);
        if (GenPos(pile)) return true;
        Use.GIDR(pile);
        return false;
    }

    /// <summary>Lays an item on free ground nearby, or at the character's feet where there is none. Nowhere else than in a place can it lie.</summary>
    public bool GenPos(string num_item)
    {
        if (obj_map?.Find("Obj") is not { } things) return false;
        var spot = FreeSpot() ?? Object.Position;
        var away = spot - Object.Position;
        var thing = csBank.Take(Use.ItemBankName(2, num_item, 1), things);
        thing.Position = spot + new Vector3(0, 0.1f, 0);
        // It faces who laid it down.
        thing.Angles = new(0, MathF.Atan2(away.X, away.Z) * 180 / MathF.PI + 180, 0);
        SetTime(Use.GID(num_item)!);
        thing.SetActive(true);
        thing.Send(nameof(csDropObj.SetDropObjNum), num_item);
        return true;
    }

    /// <summary>What nobody picks up for long is gone some day.</summary>
    static void SetTime(GameData.ItemInfo item)
    {
        int now = Use.GetBI().totaltime;
        if (item.weaponinfo != null) item.weaponinfo.time = now;
        if (item.useiteminfo != null) item.useiteminfo.time = now;
        if (item.costumeinfo != null) item.costumeinfo.time = now;
    }

    /// <summary>Looks in wider and wider rings, ahead first and straight on, then to the sides, then behind.</summary>
    Vector3? FreeSpot()
    {
        for (int ring = 0; ring < 20; ring++)
            foreach (int front in (ReadOnlySpan<int>)[1, -1])
                for (int step = 0; step < 15; step++)
                    foreach (int side in (ReadOnlySpan<int>)[1, -1])
                    {
                        float turn = 0.0714f * step;
                        var way = front * Vector3.Normalize(Vector3.Transform(new(side * turn, 0, 1 - turn), Object.Rotation));
                        if (FreeGround(way, 1 + 1.4f * ring) is { } spot) return spot;
                    }
        return null;
    }

    Vector3? FreeGround(Vector3 way, float distance)
    {
        if (Physics.Ray(Object.Position + new Vector3(0, 0.5f, 0), way, distance, Between, out _)) return null;
        var above = Object.Position + way * distance + new Vector3(0, 50, 0);
        return Physics.Ray(above, -Vector3.UnitY, 60, OnSpot, out var hit) && hit.Object is { Layer: Layer.Ground, Tag: not "WATER" } && IsInReach(hit.Point) ? hit.Point : null;
    }

    /// <summary>From behind furniture in a corner nobody could pick it up again.</summary>
    bool IsInReach(Vector3 spot) => PathSystem.Current?.NearestGround(spot, Object.Position) is not { } way || Vector3.Distance(way, spot) < 1.5f;
}
