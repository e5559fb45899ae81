namespace Tallowmark;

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
