namespace Tallowmark;

/// <summary>
/// Twenty cells in four rows, numbered from 1, that show things as small models. Whatever takes two cells is drawn across both.
/// A model is exchanged only when another thing comes into its cell.
/// </summary>
public sealed class ItemGrid
{
    public const int Columns = 5, Count = 20;

    /// <summary>Each cell has a look for small things and one for large ones.</summary>
    readonly Look[] small = new Look[Count + 1], large = new Look[Count + 1];

    /// <summary>The item in each cell, empty for none.</summary>
    public readonly string[] Items = new string[Count + 1];

    /// <summary>Takes a cell that stands on the panel already.</summary>
    public void Add(int number, SceneObject cell) =>
        (small[number], large[number], Items[number]) = (new(cell.Need("Small")), new(cell.Need("Large")), "");

    public SceneObject Cell(int number) => small[number].Widget.Parent!;

    /// <summary>Shows things that <see cref="csUI.ItemArray"/> has put in order. What doesn't fit isn't shown.</summary>
    /// <param name="capacity">Cells after these are marked as missing.</param>
    /// <param name="chosen">This one is marked.</param>
    /// <param name="slots">Whether to mark what the player has at hand.</param>
    /// <returns>The holder of the chosen thing's model, so that it can turn.</returns>
    public SceneObject? Show(List<string> things, int capacity, string chosen, bool slots)
    {
        SceneObject? turning = null;
        int cell = 1;
        foreach (var thing in things)
        {
            int cells = thing == "" ? 1 : Use.GetInvenSlot(thing);
            if (cell + cells - 1 > Count) break;
            if (thing == "") Leave(cell, capacity);
            else if (Fill(cell, thing, cells == 2, thing == chosen, slots) is { } holder) turning = holder;
            if (cells == 2) Cover(cell + 1);
            cell += cells;
        }
        for (; cell <= Count; cell++) Leave(cell, capacity);
        return turning;
    }

    /// <summary>Has a thing drawn anew that has changed.</summary>
    public void Forget(string thing)
    {
        int cell = Array.IndexOf(Items, thing);
        if (cell > 0) Empty(cell);
    }

    SceneObject? Fill(int cell, string thing, bool wide, bool chosen, bool slots)
    {
        var look = (wide ? large : small)[cell];
        if (Items[cell] != thing)
        {
            Empty(cell);
            Items[cell] = thing;
            look.Show(thing, wide);
        }
        Switch(cell, !wide, wide);
        look.Box.Enabled = true;
        look.Lock.Enabled = false;
        look.Back.Color = csUI.color_set[chosen ? csUI.Green : csUI.Light];
        look.Refresh(Use.GID(thing)?.useiteminfo?.amount ?? 1);
        if (slots) look.ShowSlot();
        if (chosen) return look.Holder;
        look.Holder.LocalAngles = Vector3.Zero;
        return null;
    }

    void Leave(int cell, int capacity)
    {
        Empty(cell);
        Switch(cell, true, false);
        small[cell].Box.Enabled = false;
        small[cell].Lock.Enabled = cell > capacity;
        small[cell].Back.Color = cell > capacity ? csUI.color_set[csUI.Grey] : Color.White;
    }

    /// <summary>The thing at its left lies over this cell.</summary>
    void Cover(int cell)
    {
        Empty(cell);
        Switch(cell, false, false);
    }

    void Empty(int cell)
    {
        if (Items[cell] == "") return;
        Items[cell] = "";
        small[cell].Clear();
        large[cell].Clear();
    }

    void Switch(int cell, bool one, bool two)
    {
        small[cell].Widget.SetActive(one);
        large[cell].Widget.SetActive(two);
    }

    sealed class Look(SceneObject widget) : ItemView(widget)
    {
        public readonly SceneObject Widget = widget;
        public readonly Sprite Back = widget.Need<Sprite>("Sprite_Back"), Lock = widget.Need<Sprite>("Sprite_Lock");
        public readonly TouchBox Box = widget.Need<TouchBox>("");
    }
}
