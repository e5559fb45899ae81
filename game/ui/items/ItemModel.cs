namespace Tallowmark;

/// <summary>The place on a panel where the model of one thing stands. Models are taken from the pool and given back.</summary>
public class ItemModel(SceneObject holder)
{
    string pooled = "";

    public SceneObject Holder => holder;

    /// <summary>The item that is shown, empty for none.</summary>
    public string Item { get; private set; } = "";

    /// <param name="wide">It stands across two cells.</param>
    public virtual void Show(string item, bool wide = false)
    {
        Clear();
        Item = item;
        pooled = Use.ItemBankName(2, item, 2) + (wide ? "_Big" : "");
        var model = csBank.Take(pooled, holder);
        if (Use.GID(item)?.weaponinfo is { } weapon && model.ChildCount > 0) csDropObj.ShowAttachments(model.Child(0), weapon);
        model.SetActive(true);
    }

    public virtual void Clear()
    {
        holder.LocalAngles = Vector3.Zero;
        if (Item == "") return;
        csBank.Give(pooled, holder.Child(0));
        Item = "";
    }
}

/// <summary>Clothes with the player in them.</summary>
public class WornModel(SceneObject holder) : ItemModel(holder)
{
    public override void Show(string item, bool wide = false)
    {
        base.Show(item, wide);
        Wear(true);
    }

    public override void Clear()
    {
        if (Item != "") Wear(false);
        base.Clear();
    }

    /// <summary>The model has both: first the clothes alone.</summary>
    void Wear(bool on)
    {
        var clothes = Holder.Child(0);
        clothes.Child(0).SetActive(!on);
        clothes.Child(1).SetActive(on);
    }
}
