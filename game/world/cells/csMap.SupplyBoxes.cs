using static Master.GameData;

namespace Tallowmark;

/// <summary>Locked boxes that come down somewhere in the city, one after another.</summary>
public partial class csMap
{
    /// <summary>Supply boxes that were assigned to this cell and have not come down yet.</summary>
    void SupplyActive()
    {
        foreach (var drop in Use.GetSI())
        {
            if (drop.num_map != num_mymap || drop.num_state != SupplyInfo.ToBeDropped || RePos() is not { } spot) continue;
            if (!Use.ItemCheckSimple(drop.num_box)) drop.num_box = NewItem(Active, SupplyBox, 1);
            Show(drop.num_box, Object.ToLocal(spot), new Vector3(0, Rand.Range(0f, 360f), 0));
            drop.num_state = SupplyInfo.InItsCell;
        }
    }

    protected override void Leave(SceneObject thing)
    {
        var id = ItemOf(thing);
        if (Use.GID(id) is not { activeinfo.index: SupplyBox } || !ReplaceSupply(id)) base.Leave(thing);
    }

    /// <summary>A supply box that is locked for good, or emptied, is taken away, and another comes down somewhere in the city.</summary>
    static bool ReplaceSupply(string box)
    {
        var drop = Use.GetSI().Find(drop => drop.num_box == box);
        bool over = drop == null ? Use.GIDA(box).carryitem.Count == 0 : drop.num_state == SupplyInfo.LockedForGood;
        if (!over) return false;
        if (drop != null) Use.GetSI().Remove(drop);
        Discard(box);
        AddSupplyDrop();
        return true;
    }

    /// <summary>Puts a locked supply box somewhere into the city; false when the map has no place for one.</summary>
    public static bool AddSupplyDrop()
    {
        for (int i = 0; i < 1000; i++)
        {
            // The whole city within its rim.
            var cell = csManager.CellId(150000 + Rand.Range(23, 49), 150000 + Rand.Range(24, 46));
            if (Use.GetMapList(cell) == null) continue;
            SupplyInfo drop = new();
            drop.SetSupply([NewItem(Active, SupplyBox, 1), cell]);
            Use.GetSI().Add(drop);
            return true;
        }
        return false;
    }
}
