namespace Tallowmark;

/// <summary>The order of things in a grid.</summary>
public partial class csUI
{
    /// <summary>
    /// Reorders things so that nothing that takes two cells begins in the last column, where half of it would fall into the next
    /// row. Small things change places with it; where there are none, an empty name leaves the cell free.
    /// </summary>
    public static List<string> ItemArray(List<string> things)
    {
        int walks = things.Count;
        for (int i = 0, cell = 1; i < things.Count; i++)
        {
            if (cell % ItemGrid.Columns == 0 && IsLarge(things[i]))
            {
                int later = things.FindIndex(i + 1, IsSmall);
                if (i > 0 && IsSmall(things[i - 1]))
                {
                    Swap(i - 1, i);
                    cell++;
                }
                else if (later > 0) Swap(i, later);
                else if (i < things.Count - 1 && walks-- > 0 && EarlierPair(things, i) is >= 0 and var pair)
                {
                    Swap(pair, i);
                    // Everything in between has moved by a cell.
                    (i, cell) = (-1, 1);
                    continue;
                }
                else things.Insert(i, "");
            }
            cell += IsLarge(things[i]) ? 2 : 1;
        }
        return things;

        void Swap(int a, int b) => (things[a], things[b]) = (things[b], things[a]);
    }

    /// <summary>The first of two small things side by side, before the end and not in the last column; -1 without any.</summary>
    static int EarlierPair(List<string> things, int end)
    {
        for (int j = 0, cell = 1; j < end - 1; j++)
        {
            if (cell % ItemGrid.Columns != 0 && IsSmall(things[j]) && IsSmall(things[j + 1])) return j;
            cell += IsLarge(things[j]) ? 2 : 1;
        }
        return -1;
    }

    static bool IsLarge(string thing) => thing != "" && Use.GetInvenSlot(thing) == 2;

    static bool IsSmall(string thing) => thing != "" && Use.GetInvenSlot(thing) != 2;
}
