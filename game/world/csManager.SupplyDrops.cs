namespace Tallowmark;

/// <summary>Locked boxes of supplies come down in the city.</summary>
public partial class csManager
{
    /// <summary>Puts a locked supply box somewhere into the city; false when the map has no place for one.</summary>
    public static bool AddSupplyDrop()
    {
        for (int i = 0; i < 1000; i++)
        {
            // The whole city within its rim.
            var cell = CellId(150000 + Rand.Range(23, 49), 150000 + Rand.Range(24, 46));
            if (Use.GetMapList(cell) == null) continue;
            GameData.SupplyInfo drop = new();
            drop.SetSupply([GameData.NewItem(GameData.Active, csPlace.SupplyBox, 1), cell]);
            Use.GetSI().Add(drop);
            return true;
        }
        return false;
    }
}
