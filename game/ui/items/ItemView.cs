using static Master.GameData.WeaponData;

namespace Tallowmark;

/// <summary>One thing in a cell or on a card: with its model, how many there are, how worn it is and which slot it is ready in.</summary>
public class ItemView(SceneObject widget) : ItemModel(widget.Need("Obj"))
{
    readonly Label amount = widget.Need<Label>("Label_Text_1");
    readonly Label? slot = widget.Find("Label_Text_2")?.Get<Label>();
    readonly Sprite? worn = widget.Find("Sprite_Dura")?.Get<Sprite>(), mark = widget.Find("Sprite_Slot")?.Get<Sprite>();

    public override void Clear()
    {
        base.Clear();
        amount.Text = "";
        if (slot != null) slot.Text = "";
        foreach (var sign in (ReadOnlySpan<Sprite?>)[worn, mark])
            if (sign != null) sign.Enabled = false;
    }

    /// <summary>Writes what changes while the thing is shown.</summary>
    /// <param name="units">How many there are of what comes in stacks.</param>
    public virtual void Refresh(int units)
    {
        var item = Use.GID(Item)!;
        amount.Text = item switch
        {
            { useiteminfo: not null } => units.ToString(),
            { weaponinfo: { type: Gun } gun } => $"{gun.maginammo}/{gun.mag}",
            _ => "",
        };
        if (worn == null) return;
        float left = item switch
        {
            { weaponinfo: { } weapon } => weapon.durathis / weapon.dura,
            // Of a wreck nothing is left that could wear out.
            { costumeinfo: { } costume } => costume.dura > 0 ? costume.durathis / costume.dura : 0,
            _ => 1,
        };
        worn.Enabled = left <= 0.15f;
        worn.Color = left <= 0.0001f ? csUI.color_set[csUI.Red] : Color.White;
    }

    /// <summary>Marks what the player wears, and what is ready in a slot, with the slot's number.</summary>
    public void ShowSlot()
    {
        var player = Use.CCDH("1");
        var (slots, icon) = Use.GID(Item)!.itemtype switch
        {
            GameData.Weapon => (player.weaponslot, "Icon_82"),
            GameData.UseItem => (player.quickslot, "Icon_80"),
            _ => ([], "Icon_78"),
        };
        int number = Array.IndexOf(slots, Item) + 1;
        slot!.Text = number > 0 ? number.ToString() : "";
        mark!.Enabled = number > 0 || Item == player.usecostume;
        mark.Name = icon;
    }
}
