using static Master.GameData.WeaponData;

namespace Tallowmark;

/// <summary>The weapons and things at hand: each button shows a model of what it holds, with rounds or count.</summary>
public partial class csUI
{
    readonly SceneObject[] obj_weaponquick = new SceneObject[2], obj_useitemquick = new SceneObject[2];

    readonly ItemView[] weaponquick = new ItemView[2], useitemquick = new ItemView[2];

    /// <summary>Hints for both use slots: keyboard, then gamepad.</summary>
    readonly SceneObject[,] obj_quickkey = new SceneObject[2, 2];

    void BindQuickSlots()
    {
        for (int i = 0; i < 2; i++)
        {
            obj_weaponquick[i] = obj_base.Need("BottomUI/Button_WeaponQuick_" + i);
            obj_useitemquick[i] = obj_base.Need("BottomUI/Button_Quick_" + i);
            (weaponquick[i], useitemquick[i]) = (new(obj_weaponquick[i]), new(obj_useitemquick[i]));
            obj_quickkey[0, i] = obj_base.Need($"BottomUI/Button_HotKeyPC/Label_Text_{5 - i}");
            obj_quickkey[1, i] = obj_base.Need($"BottomUI/Button_HotKeyPad/Label_Text_{5 - i}");
        }
    }

    void QuickSlotUpdate()
    {
        var player = Player;
        for (int i = 0; i < 2; i++)
        {
            // Bare hands show as an empty slot.
            ShowAtHand(obj_weaponquick[i], weaponquick[i], Use.GID(player.weaponslot[i]) is { weaponinfo.type: Melee or Gun } ? player.weaponslot[i] : "");
            ShowAtHand(obj_useitemquick[i], useitemquick[i], Use.GID(player.quickslot[i]) is { useiteminfo: not null } ? player.quickslot[i] : "");
        }
    }

    static void ShowAtHand(SceneObject button, ItemView view, string id)
    {
        if (view.Item != id)
        {
            if (id == "") view.Clear();
            else view.Show(id);
            button.Need<Sprite>("Sprite_Back_Slot").Enabled = id == "";
            // Melee weapons have nothing to count.
            button.Need<Sprite>("Sprite_Back_2").Enabled = Use.GID(id) is { useiteminfo: not null } or { weaponinfo.type: Gun };
        }
        if (id != "") view.Refresh(Use.GID(id)?.useiteminfo?.amount ?? 1);
    }

    void PlaceUseSlots(int x)
    {
        for (int i = 0; i < 2; i++, x += 110)
        {
            obj_useitemquick[i].LocalPosition = new(x, 57, 0);
            obj_quickkey[0, i].LocalPosition = obj_quickkey[1, i].LocalPosition = new(x + 30, 92, 0);
        }
    }

    /// <summary>After work on a weapon: its model is taken anew, with the parts that it has by now.</summary>
    public void QuickSlotUpdateReset()
    {
        for (int i = 0; i < 2; i++) ShowAtHand(obj_weaponquick[i], weaponquick[i], "");
    }
}
