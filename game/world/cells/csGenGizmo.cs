namespace Tallowmark;

/// <summary>
/// Marks a spot of a cell or an interior where something may stand on the first visit. Position and turn are the
/// object's own; what the numbers mean depends on the kind of thing.
/// </summary>
public class csGenGizmo : Component
{
    public enum Choice { Char = 1, Item, UsePro, DestoryObj }

    public enum CharType { Normal = 2, Outlaw, Sordier, Zombie, Trader, Random }

    public enum ItemType { Weapone = 1, Drop, Costume, Active, Door, Journal, Subway, Event }

    public Choice choice = Choice.Item;
    public CharType charchoice = CharType.Normal;
    public ItemType itemtype = ItemType.Weapone;

    /// <summary>Row of the thing's table, 0 for any; type of a door; group of a journal; number of a wall or barricade.</summary>
    public int item_index;

    /// <summary>Size of a stack; building or building classes behind a door; number of a journal in its group.</summary>
    public int item_amout;

    /// <summary>A note for authors.</summary>
    public string obj_name = "";
}
