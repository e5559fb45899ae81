using static Master.GameData.ActiveData;

namespace Master;

public static partial class GameData
{
    /// <summary>A piece of furniture as its table row describes it, still empty.</summary>
    static ActiveData MakeActive(BaseData.ActiveOrigin row)
    {
        var active = new ActiveData
        {
            index = row.index,
            name = row.name,
            type = row.type,
            lowtype = row.lowtype,
            size = row.size,
            time = BI.totaltime,
        };
        // Containers remember what they tend to hold, vending machines what they sell.
        if (row.type is Container or OldCorpse)
            active.subinfo = [.. row.subinfo.Select(rule => new ActiveInfo { itemtype = rule.itemtype, type = rule.type })];
        if (row.type == Machine)
            active.subinfo = [.. row.subinfo.Select(ware => new ActiveInfo { index = ware.index })];
        return active;
    }

    static void FirstContents(ActiveData active)
    {
        switch (active.type)
        {
            case Container or OldCorpse: FillContainer(active); break;
            case Machine: FillMachine(active); break;
            case SupplyBox: FillCrate(active); break;
        }
    }
}
